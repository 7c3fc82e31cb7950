using System.Globalization;

namespace HollowLantern;

/// <summary>
/// Gifts that the service hands out once. The save notes the moment before it asks: when the game ends after the service has
/// given and before a save has the gift, the next call says since when nothing has arrived, and gets it again.
/// </summary>
public partial class PlatformManager
{
    /// <summary>What the service hasn't answered yet.</summary>
    private readonly HashSet<string> _askedGifts = [];

    /// <param name="state">The save's note. It goes with <see cref="EndGift"/>, in the same step in which the gift is given.</param>
    private async Task<string> CallForGift(string function, string state, params (string Name, object Value)[] arguments)
    {
        var values = arguments.ToDictionary(argument => argument.Name, argument => argument.Value);
        if (_askedGifts.Add(state))
        {
            if (UserData.Data.GetStateValue(state) is > 0 and var since) values["since"] = since.ToString(CultureInfo.InvariantCulture);
            else
            {
                UserData.Data.SetState(state, Timestamp.Now);
                await SaveFirst();
            }
        }
        try
        {
            return await Service.Functions.Call(function, values);
        }
        finally
        {
            _askedGifts.Remove(state);
        }
    }

    /// <summary>The service notes gifts by player. One whose game goes on under another has had his.</summary>
    /// <exception cref="Backend.ServiceException">It could not be told so.</exception>
    internal Task KeepGifts(string userId) => Service.Functions.Call("KeepGifts", new Dictionary<string, object> { ["userId"] = userId });

    /// <summary>Ends when the save as it is now is on the disk. A driven run stands still meanwhile.</summary>
    internal static Task SaveFirst()
    {
        UserData.SaveToFile();
        if (IsDriven) UserData.Saving.Wait();
        return UserData.Saving;
    }

    private static void EndGift(string state) => UserData.Data.RemoveState(state);
}
