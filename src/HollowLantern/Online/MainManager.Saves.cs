namespace HollowLantern;

/// <summary>When the save is written: here every few seconds, in the cloud the more rarely the longer play lasts.</summary>
public partial class MainManager
{
    public const int LocalSavePeriod = 5;

    /// <summary>Seconds of play between two cloud saves, by how many there were. The last one stays.</summary>
    public static readonly IReadOnlyList<int> CloudSavePeriod = [300, 300, 300, 300, 300, 300, 600, 600, 600, 600, 600, 600, 1800, 1800, 1800, 3600];

    private int _localSaveTime, _cloudSaveIndex, _cloudSaveTime;
    private bool _isLocalSaveReserved, _isCloudSaveReserved, _isCloudSaveProcessing;

    /// <summary>The next second writes the save.</summary>
    public static void ReserveLocalSave() => Instance._isLocalSaveReserved = true;

    /// <summary>For when the save is deleted: what was reserved would bring it back.</summary>
    public static void DropReservedSaves() => Instance._isLocalSaveReserved = Instance._isCloudSaveReserved = false;

    /// <summary>The next second that may send the save does so.</summary>
    public static void ReserveCloudSave() => Instance._isCloudSaveReserved = true;

    private void SaveToFileIfReserved()
    {
        if (!_isLocalSaveReserved) return;
        _isLocalSaveReserved = false;
        UserData.SaveToFile();
    }

    private void CountToSaves()
    {
        _localSaveTime++;
        _cloudSaveTime++;
        if (_localSaveTime >= LocalSavePeriod) (_localSaveTime, _isLocalSaveReserved) = (0, true);
        if (C.IsLocalMode() || _isCloudSaveProcessing) return;
        if (!_isCloudSaveReserved && _cloudSaveTime < CloudSavePeriod[Math.Min(_cloudSaveIndex, CloudSavePeriod.Count - 1)]) return;
        // Whatever comes of it, the next one is due a period later.
        (_isCloudSaveReserved, _cloudSaveTime, _isCloudSaveProcessing) = (false, 0, true);
        _cloudSaveIndex++;
        _ = UserData.SaveToCloud((_, _) => _isCloudSaveProcessing = false);
    }

    private void ResetSaveSchedule() => (_localSaveTime, _isCloudSaveReserved, _cloudSaveIndex, _cloudSaveTime) = (0, false, 0, 0);
}
