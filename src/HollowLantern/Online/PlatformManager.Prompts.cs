namespace HollowLantern;

/// <summary>What the game asks of the player and of the store beside play.</summary>
public partial class PlatformManager
{
    /// <summary>Data for analysis may be gathered on this machine.</summary>
    public bool IsATTAuthorized { get; private set; }

    /// <summary>What is gathered stays on this machine, so no stricter rules hold anywhere.</summary>
    public bool IsUnderGDPR => false;

    /// <summary>It may, and the player hasn't refused it.</summary>
    public bool IsTrackingAvailable => IsATTAuthorized && !IsUnderGDPR && !UserData.Data.DeniedAnalytics;

    public Task CheckPolicy()
    {
        IsATTAuthorized = true;
        return Task.CompletedTask;
    }

    /// <summary>Starts the store's own update where there is one.</summary>
    public async Task CheckForUpdate()
    {
        const string Operation = "Check for update";
        L.LogAlways(LogCategory.Service, "Check for update.");
        if (C.IsNetworkNotReachable) Fail(Operation, "Network not reachable.", ResultCode.NetworkNotReachable);
        if (C.IsNetworkNotReachable || _platform != PlatformType.Android) return;
        try
        {
            var availability = await AppStore.AskForUpdate();
            L.LogAlways(LogCategory.Service, $"Check for update. Result: {availability}");
            if (availability == AppStore.UpdateAvailability.Available) _ = AppStore.Update();
        }
        catch (Exception fault)
        {
            Fail(Operation, fault.Message, ResultCode.ServiceUnavailable);
        }
    }

    /// <summary>Asks once in the life of a save, whatever comes of it.</summary>
    public async Task RequestStoreReview()
    {
        if (UserData.Data.GetStateValue(UserState.StoreReview) > 0 || C.IsNetworkNotReachable) return;
        L.LogAlways(LogCategory.Service, "Request store review.");
        UserData.Data.SetState(UserState.StoreReview, 1);
        if (_platform != PlatformType.Android) return;
        try
        {
            await AppStore.Review();
        }
        catch (Exception fault)
        {
            Fail("Request store review", fault.Message, ResultCode.ServiceUnavailable);
        }
    }
}
