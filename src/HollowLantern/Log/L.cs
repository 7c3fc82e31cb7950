using System.Diagnostics;

namespace HollowLantern;

/// <summary>The game's log: lines of a category.</summary>
public partial class L
{
    public static void LogAlways(LogCategory category, object? message) => Surroundings.Log.Info(Line(category, message));
    public static void LogError(LogCategory category, object? message) => Surroundings.Log.Error(Line(category, message));

    /// <summary>In development builds only.</summary>
    [Conditional("DEV_BUILD")]
    public static void Log(LogCategory category, object? message) => Surroundings.Log.Info(Line(category, message));

    /// <summary>In development builds only.</summary>
    [Conditional("DEV_BUILD")]
    public static void LogWarning(LogCategory category, object? message) => Surroundings.Log.Warning(Line(category, message));

    private static string Line(LogCategory category, object? message) => $"[{category}] {message}";
}
