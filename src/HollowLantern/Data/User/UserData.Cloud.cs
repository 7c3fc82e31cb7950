using System.Text;
using Engine;
using static HollowLantern.PlatformManager;

namespace HollowLantern;

/// <summary>The save in the cloud. Nothing is sent there before it is certain that the save there isn't the better one.</summary>
public partial class UserData
{
    public const string CloudKey_Data = "ud", CloudKey_DataMainBackup = "ud_bu", CloudKey_DataTransferStatus = "ud_tr_status", CloudKey_DataTransferred = "ud_tr";

    /// <summary>For whom both saves were compared in this run.</summary>
    private static string? _settledPlayer;

    /// <summary>The main backup, as it was last read or written.</summary>
    public static UserData? BackUpData { get; private set; }

    private static string Player => Instance.GameServiceUserId;

    /// <summary>Takes the save from the cloud where it is the better one. Only for the title: a running game holds the old one.</summary>
    /// <param name="onResult">Told at last whether the cloud was ahead of this machine.</param>
    public static async Task LoadFromCloud(Action<ResultCode, string?, bool>? onResult)
    {
        if (LastLoad.IsStopped || C.IsNetworkNotReachable)
        {
            onResult.SafeInvoke(LastLoad.IsStopped ? ResultCode.DataError : ResultCode.NetworkNotReachable, null, false);
            return;
        }
        _settledPlayer = null;
        var (code, set, isAhead) = (ResultCode.CloudDataError, default(UserDataSet), false);
        await Instance.LoadFromCloud(DataOptions, (answer, _, found) => (code, set) = (answer, found));
        if (code == ResultCode.Success)
        {
            L.Write_CloudData_Load(set.Latest, set.BackUp, set.Transferred);
            try
            {
                isAhead = await Settle(set);
            }
            catch (Exception fault)
            {
                L.LogError(LogCategory.Data, fault);
                code = ResultCode.CloudDataError;
            }
        }
        onResult.SafeInvoke(code, null, isAhead);
    }

    /// <summary>Writes the save here, and sends it unless the one there is better; the next title settles that.</summary>
    public static Task SaveToCloud(Action<ResultCode, string?>? onResult) => Send(onResult);

    private static async Task Send(Action<ResultCode, string?>? onResult)
    {
        SaveToFile();
        var code = LastLoad.IsStopped ? ResultCode.DataError : C.IsNetworkNotReachable ? ResultCode.NetworkNotReachable :
            !Instance.IsGameServiceLogined ? ResultCode.NotLogined : await IsBest() ? ResultCode.Success : ResultCode.CloudDataError;
        if (code != ResultCode.Success)
        {
            onResult.SafeInvoke(code, null);
            return;
        }
        Data.SetCloudSavedTimestamp(Data.LocalSavedTimestamp);
        Data.SetCloudSequence(Data.CloudSequence + 1);
        SaveToFile(); // Or the cloud would look newer after a sudden end.
        var copy = Data.Copy();
        var mode = UserDataCloudSaveModeType.Default;
        if (BackUpData is null || copy.PlayTimeSeconds >= BackUpData.PlayTimeSeconds) (mode, BackUpData) = (UserDataCloudSaveModeType.DefaultWithMainBackup, copy);
        L.Write_CloudData_Save(copy, mode == UserDataCloudSaveModeType.Default ? null : copy);
        // Driven runs stay equal only without another thread.
        var bytes = Surroundings.Scene?.App.Options.Time is SteppedTime ? Encode(copy) : await Task.Run(() => Encode(copy));
        await Instance.SaveToCloud(copy, bytes, mode, DataOptions, onResult);
    }

    public static Task DeleteInCloud(Action<ResultCode, string?>? onResult) => Instance.DeleteInCloud(onResult);

    /// <summary>The account is gone, and the game with it. Nothing is written until the title has loaded anew.</summary>
    public static void DeleteForGood()
    {
        DeleteInFile();
        LastLoad = new(LocalSaveState.Busy);
    }

    private static async Task<bool> Settle(UserDataSet set)
    {
        var received = set.Status == UserDataTransferStatusType.TransferReceive ? set.Transferred : null;
        if (received is not null || set.Status == UserDataTransferStatusType.TransferSend)
        {
            var save = received ?? new();
            save.SetCloudSequence(Math.Max(save.CloudSequence, set.Latest?.CloudSequence ?? 0));
            Install(save);
            Accept(set);
            await SaveToCloud(null);
            UICommon.OpenButton1TextKey(received is null ? "data_transferred" : "data_transfer_completed");
            return false;
        }
        var (latest, isAhead) = (set.Latest, false);
        if (latest is not null)
        {
            BackUp(latest, set.LatestBytes!);
            isAhead = Data.CloudSequence < latest.CloudSequence;
            if (IsBetter(latest))
            {
                L.Write_CloudData_UseCloudData(isAhead);
                Install(latest);
            }
            else L.Write_CloudData_UseLocalData();
        }
        Accept(set);
        return isAhead;
    }

    /// <summary>Whether the cloud's save is to be played. That of another player never stands in its way.</summary>
    private static bool IsBetter(UserData cloud) =>
        !Data.LiveTimestamp.IsValid || (Data.UserId.Length > 0 && Data.UserId != Player) ||
        Data.CloudSequence < cloud.CloudSequence || Data.LocalSavedTimestamp < cloud.LocalSavedTimestamp;

    private static async Task<bool> IsBest()
    {
        if (_settledPlayer == Player) return true;
        var (code, set) = (ResultCode.CloudDataError, default(UserDataSet));
        await Instance.LoadFromCloud(DataOptions, (answer, _, found) => (code, set) = (answer, found), isLookOnly: true);
        if (code != ResultCode.Success || set.Status != UserDataTransferStatusType.None || (set.Latest is { } latest && IsBetter(latest))) return false;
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
        ReplaceInFile(save);
    }

    /// <summary>Keeps the save as it came, before this version or this day changes it. The calls are made now, so no later upload comes before them.</summary>
    private static void BackUp(UserData latest, byte[] bytes)
    {
        if (!System.Version.TryParse(latest.Version, out var version))
        {
            version = new(0, 0, 0);
            latest.SetVersion("0.0.0");
        }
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

    private static byte[] Encode(UserData save) => DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(J.Encode(save)), DataOptions);
}
