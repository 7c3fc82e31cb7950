namespace HollowLantern;

/// <summary>When the save is written, here and in the cloud.</summary>
public partial class MainManager
{
    /// <summary>Seconds of play between two saves on this machine.</summary>
    public const int LocalSavePeriod = 5;

    /// <summary>Seconds of play until the next cloud save, by how many there were. The last one stays.</summary>
    public static readonly IReadOnlyList<int> CloudSavePeriod = [300, 300, 300, 300, 300, 300, 600, 600, 600, 600, 600, 600, 1800, 1800, 1800, 3600];

    /// <summary>So often a player hears that nothing can be saved, in seconds.</summary>
    private const double UnsavedWarningPeriod = 60;

    private readonly CloudSaveSchedule _cloudSaves = new();
    private int _localSaveTime;
    private bool _isLocalSaveReserved, _isCloudSaveProcessing;
    private double _nextUnsavedWarning;

    /// <summary>The next second writes the save.</summary>
    public static void ReserveLocalSave() => Instance._isLocalSaveReserved = true;

    /// <summary>The next second that may send the save does so.</summary>
    public static void ReserveCloudSave() => Instance._cloudSaves.Reserve();

    /// <summary>For when the save is deleted: what was reserved would bring it back.</summary>
    public static void DropReservedSaves()
    {
        Instance._isLocalSaveReserved = false;
        Instance._cloudSaves.Reset();
    }

    /// <summary>Hours of play would be lost if nobody knew that the disk is full.</summary>
    private void WarnIfUnsaved()
    {
        if (UserData.IsSaved || App.Clock.UnscaledTime < _nextUnsavedWarning) return;
        _nextUnsavedWarning = App.Clock.UnscaledTime + UnsavedWarningPeriod;
        UIManager.Instance.ShowToastTextKey("data_not_saved_desc");
    }

    private void SaveToFileIfReserved()
    {
        if (!_isLocalSaveReserved) return;
        _isLocalSaveReserved = false;
        UserData.SaveToFile();
    }

    private void CountToSaves()
    {
        if (++_localSaveTime >= LocalSavePeriod) (_localSaveTime, _isLocalSaveReserved) = (0, true);
        if (!_cloudSaves.Tick(isBusy: _isCloudSaveProcessing || C.IsLocalMode() || UserConfig.Load().IsAutoSaveDisabled)) return;
        _ = SaveToCloud();
    }

    private async Task SaveToCloud()
    {
        _isCloudSaveProcessing = true;
        try { await UserData.SaveToCloud((_, _) => _isCloudSaveProcessing = false); }
        finally { _isCloudSaveProcessing = false; } // Also after a fault, or it would have been the run's last save there.
    }

    private void StopCountingToSaves()
    {
        _localSaveTime = 0;
        _cloudSaves.Reset();
    }
}
