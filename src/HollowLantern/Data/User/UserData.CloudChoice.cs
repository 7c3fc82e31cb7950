using static HollowLantern.PlatformManager;

namespace HollowLantern;

/// <summary>Which of two saves is played: the one of this machine, or the one in the cloud.</summary>
public partial class UserData
{
    private static async Task<(ResultCode Code, bool IsAhead)> Settle(UserDataSet set)
    {
        Tell(set);
        if (set.Status != UserDataTransferStatusType.None) return (await TakeTransfer(set), false);
        var (latest, isAhead) = (set.Latest, false);
        if (latest is not null)
        {
            BackUp(latest, set.LatestBytes!);
            isAhead = Data.CloudSequence < latest.CloudSequence;
            if (IsBetter(latest))
            {
                if (!Data.LiveTimestamp.IsValid)
                {
                    L.Log(LogCategory.Data, "New device");
                    L.Write_CloudData_NewDevice();
                }
                else
                {
                    L.Log(LogCategory.Data, $"Use cloud data. isCloudDataSequenceHigh: {isAhead}");
                    L.Write_CloudData_UseCloudData(isAhead);
                }
                Install(latest);
            }
            else
            {
                L.Log(LogCategory.Data, "Use local data.");
                L.Write_CloudData_UseLocalData();
            }
        }
        Accept(set);
        return (ResultCode.Success, isAhead);
    }

    /// <summary>Whoever looks into a lost game finds here what there was to choose from.</summary>
    private static void Tell(UserDataSet set)
    {
        L.LogAlways(LogCategory.Data, $"<Local> {Data.UserId} {(DateTime)Data.LocalSavedTimestamp} ");
        L.LogAlways(LogCategory.Data, $"<Cloud-Status> {set.Status}");
        foreach (var (name, save) in (ReadOnlySpan<(string, UserData?)>)[("Cloud-Latest", set.Latest), ("Cloud-BackUp", set.BackUp), ("Cloud-Transferred", set.Transferred)])
        {
            L.LogAlways(LogCategory.Data, save is null
                ? $"<{name}> null"
                : $"<{name}> {save.UserId} {(DateTime)save.LocalSavedTimestamp} (Playtime: {save.PlayTimeSeconds} {C.GetTimeDigit(save.PlayTimeSeconds, C.TimeUnit.Days, C.TimeUnit.Seconds, C.TimeUnit.Seconds)}))");
        }
    }

    /// <summary>
    /// An operator has brought a save here, or has taken this one away. The transfer ends with the upload of what came of it. Until then
    /// the save remembers that it was taken, or a fault in between would cost what was played since.
    /// </summary>
    private static async Task<ResultCode> TakeTransfer(UserDataSet set)
    {
        var isReceived = set.Status == UserDataTransferStatusType.TransferReceive;
        var isNew = !IsTaken(set);
        if (isNew)
        {
            if (isReceived) L.Write_CloudData_DataTransferReceive();
            else L.Write_CloudData_DataTransferSend();
            var save = isReceived ? set.Transferred! : new();
            save.SetCloudSequence(Math.Max(save.CloudSequence, set.Latest?.CloudSequence ?? 0));
            save.SetState(UserState.TransferTaken, MarkOf(set));
            Install(save);
        }
        Accept(set);
        var code = ResultCode.CloudDataError;
        await SaveToCloud((answer, _) => code = answer);
        if (code == ResultCode.Success) UICommon.OpenButton1TextKey(isReceived ? "data_transfer_completed" : "data_transferred");
        else _settledPlayer = null;
        if (isNew) await Instance.ProcessAdminMessage(set.MessageData, showMessage: true);
        return code;
    }

    private static bool IsTaken(UserDataSet set) => Data.GetStateValue(UserState.TransferTaken) == MarkOf(set);

    /// <summary>Tells one transfer from another; never 0.</summary>
    private static long MarkOf(UserDataSet set) => 1 + (long)((set.Status == UserDataTransferStatusType.TransferReceive ? set.Transferred : set.Latest)?.LocalSavedTimestamp ?? default);

    /// <summary>Whether the cloud's save is to be played. That of another player never stands in its way.</summary>
    private static bool IsBetter(UserData cloud) =>
        !Data.LiveTimestamp.IsValid || (Data.UserId.Length > 0 && Data.UserId != Player) ||
        Data.CloudSequence < cloud.CloudSequence || Data.LocalSavedTimestamp < cloud.LocalSavedTimestamp;

    private static async Task<bool> IsBest()
    {
        var (code, set) = (ResultCode.CloudDataError, default(UserDataSet));
        await LoadSet((answer, _, found) => (code, set) = (answer, found));
        if (code != ResultCode.Success) return false;
        if (set.Status != UserDataTransferStatusType.None ? !IsTaken(set) : set.Latest is { } latest && IsBetter(latest)) return false;
        Accept(set);
        return true;
    }

    private static void Accept(UserDataSet set)
    {
        Data.UserId = Player;
        (_settledPlayer, BackUpData) = (Player, set.BackUp);
    }

    private static void Install(UserData save)
    {
        var before = Data;
        try
        {
            (Data = save).Init();
        }
        catch
        {
            Data = before;
            throw;
        }
        save.UserId = Player;
        if (ReplaceInFile(save)) LastLoad = new(LocalSaveState.Loaded); // What was damaged here is no loss any more.
    }

    /// <summary>Keeps the save as it came, before this version or this day changes it. The calls are made now, so no later upload comes before them.</summary>
    private static void BackUp(UserData latest, byte[] bytes)
    {
        if (!System.Version.TryParse(latest.Version, out var version))
        {
            version = new(0, 0, 0);
            latest.SetVersion("0.0.0");
        }
        L.Write_CloudData_Version(latest.Version);
        if (Instance.RemoteConfig is not { IsFetchCompleted: true, IsBackupDisabled: false }) return;
        if (Main.Version > version)
        {
            L.Write_CloudData_PrevVersionBackUp();
            _ = Instance.SaveToCloud(latest, bytes, UserDataCloudSaveModeType.PrevVersionBackup, DataOptions, null);
        }
        var saved = latest.CloudSavedTimestamp < Timestamp.Now ? latest.CloudSavedTimestamp : Timestamp.Now;
        if (((DateTime)saved).Date >= ((DateTime)Timestamp.Now).Date) return;
        L.Write_CloudData_Day1BackUp();
        _ = Instance.SaveToCloud(latest, bytes, UserDataCloudSaveModeType.Day1Backup, DataOptions, null);
    }
}
