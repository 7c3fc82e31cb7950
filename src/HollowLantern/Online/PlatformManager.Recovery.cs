using Backend;

namespace HollowLantern;

// A save that operators have mended takes the place of the player's own, once for each version of the game.
public partial class PlatformManager
{
    private string[] RecoveryKeys => RemoteConfig is { IsRecoveryMode: true, RecoveryDataKey: { Length: > 0 } key } ? [key] : [];

    /// <summary>It comes like one that was moved here. The mark that it has travels with it; where there is none, the load goes on.</summary>
    private UserDataSet Recover(UserDataSet set, IReadOnlyDictionary<string, StoredValue> values, DataUtil.Options options)
    {
        if (RecoveryKeys is not [var key] || set is not { Status: UserDataTransferStatusType.None, Latest: { } latest }) return set;
        var mark = "recovery_" + Main.VersionString;
        if (latest.GetStateValue(mark) != 0 || ParseData(values, key, options) is not { } mended) return set;
        mended.SetState(mark, 1);
        return set with { Status = UserDataTransferStatusType.TransferReceive, Transferred = mended, MessageData = RemoteConfig.RecoveryMessageData };
    }
}
