namespace HollowLantern;

/// <summary>
/// What players show each other. A record stays the same object for the whole run and is filled anew, so a screen may hold it and
/// draw it again on the events. The player's own records come from the save alone.
/// </summary>
public partial class PlatformManager
{
    private readonly Dictionary<string, ServiceUserProfile> _userProfiles = [];
    private readonly Dictionary<string, ServiceUserStatistics> _userStatistics = [];
    private readonly Stack<List<string>> _idLists = [];

    /// <summary>Either the save of the signed-out player, or the record that changed.</summary>
    public event Action<UserData?, ServiceUserProfile?>? OnUserProfileUpdated;

    /// <inheritdoc cref="OnUserProfileUpdated"/>
    public event Action<UserData?, ServiceUserStatistics?>? OnUserStatisticsUpdated;

    /// <summary>Empty until it is loaded; null without an id.</summary>
    public ServiceUserProfile? GetUserProfile(string? userId) =>
        string.IsNullOrEmpty(userId) ? null : _userProfiles.TryGetValue(userId, out var known) ? known : _userProfiles[userId] = new() { Id = userId };

    /// <inheritdoc cref="GetUserProfile"/>
    public ServiceUserStatistics? GetUserStatistics(string? userId) =>
        string.IsNullOrEmpty(userId) ? null : _userStatistics.TryGetValue(userId, out var known) ? known : _userStatistics[userId] = new() { Id = userId };

    public void UpdateUserProfile(UserData? userData)
    {
        if (userData is null || GetUserProfile(userData.UserId) is not { } profile) return;
        profile.Set(userData);
        profile.IsLoaded = true;
        if (IsShownFromSave(userData)) OnUserProfileUpdated.SafeInvoke(userData, null);
        else OnUserProfileUpdated.SafeInvoke(null, profile);
    }

    public void UpdateUserStatistics(UserData? userData)
    {
        if (userData is null || GetUserStatistics(userData.UserId) is not { } statistics) return;
        statistics.Set(userData);
        statistics.IsLoaded = true;
        if (IsShownFromSave(userData)) OnUserStatisticsUpdated.SafeInvoke(userData, null);
        else OnUserStatisticsUpdated.SafeInvoke(null, statistics);
    }

    /// <summary>Asks for those of the players whom the game doesn't know yet.</summary>
    public async Task LoadUserProfiles(string[]? userIds, Action<ResultCode, string?>? onResult)
    {
        const string Operation = "Load user profiles";
        var code = userIds is not { Length: > 0 } ? Fail(Operation, "Invalid argument.", ResultCode.InvalidArgument) : Refusal(Operation, needsPlayer: false);
        if (code == ResultCode.Success)
        {
            var unknown = _idLists.TryPop(out var free) ? free : [];
            try
            {
                // A drawn row has made an empty record, which is none yet.
                foreach (var id in userIds!)
                {
                    if (!_userProfiles.TryGetValue(id, out var known) || !known.IsLoaded) unknown.Add(id);
                }
                if (unknown.Count > 0) TakeProfiles(await Service.Functions.Call("LoadUserProfiles", new Dictionary<string, object> { ["userIds"] = unknown.ToArray() }));
            }
            catch (Exception fault)
            {
                code = Fail(Operation, fault.ToString(), ResultCode.CloudCodeError);
            }
            finally
            {
                unknown.Clear();
                _idLists.Push(unknown);
            }
        }
        onResult.SafeInvoke(code, null);
    }

    /// <summary>Asks each time: others play on.</summary>
    public async Task LoadUserStatistics(string? userId, Action<ResultCode, string?>? onResult)
    {
        const string Operation = "Load user statistics";
        var code = string.IsNullOrEmpty(userId) ? Fail(Operation, "Invalid argument.", ResultCode.InvalidArgument) : Refusal(Operation, needsPlayer: false);
        if (code == ResultCode.Success)
        {
            try
            {
                TakeStatistics(userId!, await Service.Functions.Call("LoadUserStatistics", new Dictionary<string, object> { ["userId"] = userId! }));
            }
            catch (Exception fault)
            {
                code = Fail(Operation, fault.ToString(), ResultCode.CloudCodeError);
            }
        }
        onResult.SafeInvoke(code, null);
    }

    protected override void OnEnable() => UserData.OnProfileUpdated += UpdateUserProfile;
    protected override void OnDisable() => UserData.OnProfileUpdated -= UpdateUserProfile;

    private void TakeProfiles(string answer)
    {
        if (answer.Length == 0) return;
        foreach (var loaded in J.Decode<ServiceUserProfile[]>(answer))
        {
            if (GetUserProfile(loaded.Id) is not { } profile || profile.IsSame(UserData.Data.UserId)) continue;
            profile.Set(loaded);
            profile.IsLoaded = true;
            OnUserProfileUpdated.SafeInvoke(null, profile);
        }
    }

    private void TakeStatistics(string userId, string answer)
    {
        if (answer.Length == 0) return;
        var text = DataUtil.ProcessForRead(answer, DataUtil.Options.All);
        if (text.Trim() is "" or "null") return;
        var loaded = J.Decode<ServiceUserStatistics>(text);
        var statistics = GetUserStatistics(userId)!;
        if (statistics.IsSame(UserData.Data.UserId)) return;
        statistics.Set(loaded);
        statistics.Id = userId; // Whatever a save says about it.
        statistics.IsLoaded = true;
        OnUserStatisticsUpdated.SafeInvoke(null, statistics);
    }

    /// <summary>Screens draw a signed-out player straight from the save.</summary>
    private bool IsShownFromSave(UserData userData) => userData == UserData.Data && !IsGameServiceLogined;
}
