using Engine;

namespace HollowLantern;

/// <summary>
/// Takes down once a day how the player stands, for those who look after the balance. The records of a month lie in a file here
/// and in the player's store, where those of other machines join them.
/// </summary>
public sealed partial class Watcher : Component
{
    public const int Version = 1;
    public const string DataFileName = "z";

    private static Watcher? _instance;
    private static Task _saving = Task.CompletedTask;

    private int _timeSeconds;
    private Timestamp _todayTimestamp;
    private WatchData? _data;

    public static Watcher Instance => Fixture.Get(ref _instance, nameof(Watcher));

    public static bool IsStateValid => Main.IsSystemReady && PlatformManager.Instance.IsGamePlaying;

    protected override void OnUpdate()
    {
        var seconds = (int)App.Clock.UnscaledTime;
        if (seconds == _timeSeconds) return;
        _timeSeconds = seconds;
        OnTimeSeconds();
        Timestamp today = C.DateTimeNow.Date;
        if (today == _todayTimestamp) return;
        _todayTimestamp = today;
        OnDateChanged();
    }

    private void OnTimeSeconds()
    {
        if (!IsStateValid) return;
        _cloudErrorWait--;
        if (_data is null)
        {
            _data = LoadFromFile();
            _data.Record();
            SaveToFile(_data);
            return;
        }
        if (_isCloudProcessing) return;
        if (!_isCloudDataLoaded) _ = LoadFromCloud();
        if (_isCloudDataLoaded && !_isCloudDataSaved) _ = SaveToCloud();
    }

    /// <summary>The next second begins the new day's records.</summary>
    private void OnDateChanged()
    {
        if (!IsStateValid) return;
        _data = null;
        _isCloudDataLoaded = _isCloudDataSaved = false;
        _cloudErrorWait = 0;
    }

    /// <summary>Months of different years share a name, so that a year's files are enough for ever.</summary>
    internal static string GetDataFileName(DateTime dateTime) => $"{DataFileName}{dateTime.Month:00}";

    private static WatchData LoadFromFile()
    {
        var today = WatchData.Today;
        try
        {
            var name = GetDataFileName((DateTime)today);
            if (DataUtil.IsExist(name) && DataUtil.ReadFromFile<WatchData>(name, DataUtil.Options.All) is { Version: Version } data) return data;
        }
        catch (Exception)
        {
            // The player loses nothing, and the cloud may still have those days.
        }
        return new(Version, today);
    }

    /// <summary>The records go with the player's game, or the next one's would begin with them.</summary>
    internal static void Forget()
    {
        _saving.Wait();
        (Instance._data, Instance._isCloudDataLoaded, Instance._isCloudDataSaved) = (null, false, false);
        for (var month = 1; month <= 12; month++) DataUtil.DeleteFile(GetDataFileName(new(2000, month, 1)));
    }

    private static void SaveToFile(WatchData data)
    {
        var copy = data.Copy();
        _saving = Task.Factory.StartNew(() =>
        {
            try
            {
                DataUtil.WriteToFile(GetDataFileName((DateTime)copy.Timestamp), copy, DataUtil.Options.All);
            }
            catch (Exception)
            {
                // The cloud gets it all the same.
            }
        }, TaskCreationOptions.LongRunning);
    }
}
