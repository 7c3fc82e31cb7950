namespace HollowLantern;

/// <summary>What the player does goes to three services, with the player's consent. All of them write into the day's file on this machine.</summary>
public partial class L
{
    /// <summary>A switch for each of the services.</summary>
    public record struct TrackingSetting(bool Firebase, bool GameAnalytics, bool Adjust);

    /// <summary>How the attribution service begins.</summary>
    public sealed class AdjustSetting
    {
        public string AppToken = "";
        public AdjustEnvironment Environment;
        public AdjustLogLevel LogLevel = AdjustLogLevel.Verbose;
        public bool AllowSuppressLogLevel;
    }

    public enum AdjustEnvironment { Sandbox = 0, Production = 1 }
    public enum AdjustLogLevel { Verbose = 1, Debug = 2, Info = 3, Warn = 4, Error = 5, Assert = 6, Suppress = 7 }

    private const string EventFolder = "event";

    private readonly TrackingService _analytics = new("analytics"), _gameAnalytics = new("game"), _attribution = new("attribution");

    /// <summary>Which were started, and which may be called at all.</summary>
    private TrackingSetting _trackingInitialized, _trackingEnabled;

    private bool _isTrackingEnabled;

    /// <summary>The player's consent, as it was last applied.</summary>
    public static bool IsTrackingEnabled => Instance._isTrackingEnabled;

    public AdjustSetting AdjustSettingData { get; } = new();

    /// <summary>The analytics service is ready, or can't be used.</summary>
    public static void InitFirebase(bool isEnabled) =>
        Instance._trackingInitialized.Firebase = Instance._trackingEnabled.Firebase = isEnabled;

    /// <summary>Applies the player's consent.</summary>
    public static void SetTracking(bool isEnabled)
    {
        var log = Instance;
        if (log._trackingEnabled.Firebase && isEnabled != log._isTrackingEnabled) log._analytics.IsOn = isEnabled;
        if (log._trackingEnabled.GameAnalytics && !log._trackingInitialized.GameAnalytics)
        {
            log._trackingInitialized.GameAnalytics = log._gameAnalytics.IsOn = true;
            log._gameAnalytics.Send("start");
        }
        if (log._trackingEnabled.Adjust)
        {
            var isNew = !log._trackingInitialized.Adjust;
            log._trackingInitialized.Adjust = true;
            log._attribution.IsOn = isEnabled;
            if (isNew) log._attribution.Send("start", [new("environment", log.AdjustSettingData.Environment)]);
        }
        log._isTrackingEnabled = isEnabled;
    }

    /// <summary>Tells the services how far the player is, and whether he pays.</summary>
    public static void UpdateUserSegment()
    {
        var log = Instance;
        if (!log._isTrackingEnabled) return;
        var data = UserData.Data;
        var rank = data.MainGame.AchievedRank;
        if (log._trackingEnabled.Firebase)
            log._analytics.Send("user", [new("id", data.UserId), new("level", $"{rank}"), new("isPaying", $"{data.Shop.TotalIAPCount > 0}")]);
        if (!log._trackingEnabled.GameAnalytics) return;
        log._gameAnalytics.Send("dimensions", [new("1", $"{rank / 10}"), new("2", $"{rank % 10}"), .. BracketOf(rank) is { } bracket ? [new TrackingData("3", bracket)] : (TrackingData[])[]]);
    }

    /// <summary>"1-5", "6-10" and so on up to rank 50; none above.</summary>
    private static string? BracketOf(int rank)
    {
        if (rank > 50) return null;
        var first = Math.Max(rank - 1, 0) / 5 * 5;
        return $"{first + 1}-{first + 5}";
    }

    /// <summary>Adds a line to the day's file of events.</summary>
    internal static void WriteEvent(string service, string name, ReadOnlySpan<TrackingData> details)
    {
        if (Surroundings.Scene is null) return;
        var now = C.ToKoreanTime(C.DateTimeUtcNow);
        Append(EventFolder, now, $"{Text(now, TimeFormat)}\t{service}\t{name}\t{string.Join(", ", details.ToArray())}\n");
    }
}
