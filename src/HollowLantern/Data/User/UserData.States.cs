namespace HollowLantern;

/// <summary>What the player has seen, unlocked and decided. What was never stored reads as 0.</summary>
public partial class UserData
{
    public long GetStateValue(string id) => GetState(id).Value;

    public StateData GetState(string id)
    {
        TryGetState(id, out var data);
        return data;
    }

    public bool TryGetState(string id, out StateData data)
    {
        if (_states.TryGetValue(id, out data)) return true;
        data = new() { Id = id };
        return false;
    }

    public ResultCode SetState(string id, long value) => SetState(new() { Id = id, Value = value });

    public ResultCode SetState(StateData data)
    {
        if (string.IsNullOrWhiteSpace(data.Id)) return ResultCode.InvalidArgument;
        _states[data.Id] = data;
        OnStateChanged.SafeInvoke(data.Id);
        return ResultCode.Success;
    }

    public ResultCode RemoveState(string id)
    {
        _states.Remove(id);
        OnStateChanged.SafeInvoke(id);
        return ResultCode.Success;
    }

    public long GetNumberStateValue(long id) => GetNumberState(id).Value;

    public NumberStateData GetNumberState(long id)
    {
        TryGetNumberState(id, out var data);
        return data;
    }

    public bool TryGetNumberState(long id, out NumberStateData data)
    {
        if (_numberStates.TryGetValue(id, out data)) return true;
        data = new() { Id = id };
        return false;
    }

    public ResultCode SetNumberState(long id, long value) => SetNumberState(new() { Id = id, Value = value });

    public ResultCode SetNumberState(NumberStateData data)
    {
        _numberStates[data.Id] = data;
        OnNumberStateChanged.SafeInvoke(data.Id);
        return ResultCode.Success;
    }

    public ResultCode RemoveNumberState(long id)
    {
        _numberStates.Remove(id);
        OnNumberStateChanged.SafeInvoke(id);
        return ResultCode.Success;
    }

    public int GetTutorialStep(int id) => GetTutorial(id).Step;

    public TutorialData GetTutorial(int id)
    {
        TryGetTutorial(id, out var data);
        return data;
    }

    public bool IsTutorialCompleted(int id) => GetTutorialStep(id) < 0;

    public bool TryGetTutorial(int id, out TutorialData data)
    {
        if (_tutorials.TryGetValue(id, out data)) return true;
        data = new() { Id = id };
        return false;
    }

    public ResultCode SetTutorial(TutorialData data)
    {
        if (data.Id < 1) return ResultCode.InvalidArgument;
        if (data.Step == GetTutorialStep(data.Id)) return ResultCode.Success;
        _tutorials[data.Id] = data;
        OnTutorialChanged.SafeInvoke(data.Id);
        return ResultCode.Success;
    }

    public ResultCode RemoveTutorial(int id)
    {
        _tutorials.Remove(id);
        return ResultCode.Success;
    }

    public bool IsUnlockedContents(ContentsType type) =>
        type == ContentsType.None || PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked || _unlockedContents.Contains(type);

    public ResultCode UnlockContents(ContentsType type)
    {
        _unlockedContents.Add(type);
        OnUnlockedContentsChanged.SafeInvoke();
        return ResultCode.Success;
    }

    /// <summary>Closes the expansions again, all but those of the dimension and the warframe.</summary>
    public ResultCode ResetAllContentExpansion()
    {
        Close(ContentsType.TruthGardenExpansion, UserState.ContentExpansionReady_TruthGarden, UserState.Content_TruthGardenExpansion);
        Close(ContentsType.SecretAreaExpansion, UserState.ContentExpansionReady_SecretArea, UserState.Content_Omega, UserState.Content_DimensionExploration, UserState.Content_Ruler);
        Close(ContentsType.OracleExpansion, UserState.ContentExpansionReady_Oracle, UserState.Content_OracleExpansion);
        Close(ContentsType.NexusExpansion, UserState.ContentExpansionReady_Nexus, UserState.Content_NexusExpansion);
        Close(ContentsType.RagnarokExpansion, UserState.ContentExpansionReady_Ragnarok, UserState.Content_RagnarokExpansion);
        return ResultCode.Success;

        void Close(ContentsType type, params ReadOnlySpan<long> states)
        {
            _unlockedContents.Remove(type);
            foreach (var state in states) _numberStates.Remove(state);
        }
    }

    public bool IsUnlockedProfileImage(int id) => _unlockedProfileImages.Contains(id);

    public ResultCode UnlockProfileImage(int id)
    {
        _unlockedProfileImages.Add(id);
        return ResultCode.Success;
    }

    public bool IsSystemAssistEnabled(MasterSystemAssistType type) => GetNumberStateValue(UserState.SystemAssist + (int)type) > 0;

    public ResultCode SetSystemAssist(MasterSystemAssistType type, bool isEnabled)
    {
        if (!M.Data.TryGetSystemAssist(row => row.Type == type, out var assist)) return ResultCode.NotFoundSystemAssist;
        if (_mainGame.AchievedRank < assist.UnlockRank) return ResultCode.NotUnlocked;
        SetNumberState(UserState.SystemAssist + (int)type, isEnabled ? 1 : 0);
        OnSystemAssistStateChanged.SafeInvoke(type);
        return ResultCode.Success;
    }
}
