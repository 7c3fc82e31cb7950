namespace HollowLantern;

/// <summary>What the player has seen, unlocked and decided.</summary>
public partial class UserData
{
    public ResultCode SetState(StateData data)
    {
        if (string.IsNullOrWhiteSpace(data.Id)) return ResultCode.InvalidArgument;
        _states[data.Id] = data;
        OnStateChanged.SafeInvoke(data.Id);
        return ResultCode.Success;
    }

    public bool IsUnlockedContents(ContentsType type) => type == ContentsType.None || _unlockedContents.Contains(type);

    public ResultCode UnlockProfileImage(int id)
    {
        _unlockedProfileImages.Add(id);
        return ResultCode.Success;
    }
}
