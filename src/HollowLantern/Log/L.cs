using System.Diagnostics;
using Engine;

namespace HollowLantern;

/// <summary>The game's log: lines of a category, and two files for each day, of what the player did and of what was reported.</summary>
public partial class L : Component
{
    private static L? _instance;

    /// <summary>What development builds tell.</summary>
    [Field] private LogCategory _logCategory = LogCategory.All;

    private bool _isInit;

    public static L Instance => Fixture.Get(ref _instance, "Logger");

    public LogCategory LogCategory { get => _logCategory; set => _logCategory = value; }

    public static void LogAlways(LogCategory category, object? message) => Surroundings.Log.Info(Line(category, message));
    public static void LogError(LogCategory category, object? message) => Surroundings.Log.Error(Line(category, message));

    /// <summary>What a player can't have, or has called off. It reads like an error, and no run has failed by it.</summary>
    public static void LogRefusal(LogCategory category, object? message) => Surroundings.Log.Refusal(Line(category, message));

    /// <summary>In development builds only, so the arguments must do nothing else.</summary>
    [Conditional("DEV_BUILD")]
    public static void Log(LogCategory category, object? message)
    {
        if (IsWanted(category)) Surroundings.Log.Info(Line(category, message));
    }

    /// <summary>In development builds only, so the arguments must do nothing else.</summary>
    [Conditional("DEV_BUILD")]
    public static void LogWarning(LogCategory category, object? message)
    {
        if (IsWanted(category)) Surroundings.Log.Warning(Line(category, message));
    }

    /// <summary>From now on the day's mirror takes what is reported. May run again.</summary>
    public static void Init() => Instance.Begin();

    /// <summary>The game went out of sight, or came back.</summary>
    public static void OnApplicationPause(bool isPaused)
    {
        Instance.PauseAd(isPaused);
        if (isPaused) Write_AppStatus_Background();
        else Write_AppStatus_Foreground();
    }

    protected override void OnCreate() => Begin();

    protected override void OnDestroy()
    {
        if (!_isInit) return;
        App.Log.Written -= Mirror;
        UserData.OnSegmentUpdated -= UpdateUserSegment;
    }

    private void Begin()
    {
        if (_isInit) return;
        _isInit = true;
        App.Log.Written += Mirror;
        _trackingEnabled.GameAnalytics = _trackingEnabled.Adjust = true;
        UserData.OnSegmentUpdated += UpdateUserSegment;
    }

    private static bool IsWanted(LogCategory category) => !_instance.Exists() || (category & ~_instance._logCategory) == 0;
    private static string Line(LogCategory category, object? message) => $"[{category}] {message}";
}
