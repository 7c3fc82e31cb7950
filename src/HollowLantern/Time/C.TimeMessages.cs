using Engine;

namespace HollowLantern;

/// <summary>Durations in words, and how long something will take.</summary>
public static partial class C
{
    private const long LongestWait = 100_000_000;

    /// <summary>"2 days 3 hours", "5 minutes 10 seconds" in the player's language.</summary>
    public static string GetTimeMessage(int seconds) => Format(TimeMessage(seconds));
    public static string GetTimeMessage(double seconds) => GetTimeMessage((int)Math.Ceiling(seconds));

    /// <summary>Writes it on a screen, where it follows the language.</summary>
    public static void SetTimeMessage(LocalizationText? text, int seconds) => Show(text, TimeMessage(seconds));
    public static void SetTimeMessage(LocalizationText? text, double seconds) => SetTimeMessage(text, (int)Math.Ceiling(seconds));

    /// <summary>The same with "left" behind it.</summary>
    public static string GetTimeRemainMessage(int seconds) => Format(TimeRemainMessage(seconds));
    public static string GetTimeRemainMessage(double seconds) => GetTimeRemainMessage((int)Math.Ceiling(seconds));

    public static void SetTimeRemainMessage(LocalizationText? text, int seconds) => Show(text, TimeRemainMessage(seconds));
    public static void SetTimeRemainMessage(LocalizationText? text, double seconds) => SetTimeRemainMessage(text, (int)Math.Ceiling(seconds));

    /// <summary>The text's key and its two numbers.</summary>
    private static (string Key, int First, int Second) TimeMessage(int seconds) => seconds switch
    {
        >= 86_400 => ("day_hour", seconds / 86_400, seconds % 86_400 / 3600),
        < 3600 => ("minute_second", seconds / 60, seconds % 60),
        _ => ("hour_minute", seconds / 3600, seconds % 3600 / 60),
    };

    private static (string Key, int First, int Second) TimeRemainMessage(int seconds)
    {
        var message = TimeMessage(seconds);
        return message with { Key = message.Key + "_r" };
    }

    private static string Format((string Key, int First, int Second) message) => Localization.SafeFormat(message.Key, message.First, message.Second);

    private static void Show(LocalizationText? text, (string Key, int First, int Second) message)
    {
        if (text.Exists()) text.SetTextKey(message.Key, message.First, message.Second);
    }

    /// <summary>Whole seconds until the target is reached; -1 when it never is.</summary>
    public static long GetExpectationTimes(double current, double target, double speed) =>
        speed > 0.0 ? (long)Math.Min(Math.Ceiling((target - current) / speed), LongestWait) : -1;

    public static long GetExpectationTimes(LargeNumber current, LargeNumber target, LargeNumber speed) =>
        speed > LargeNumber.Zero ? GetExpectationTimes(0.0, ((target - current) / speed).ToDouble(), 1.0) : -1;

    public static string GetExpectationTimesMessage(long seconds) => seconds switch
    {
        < 0 => "-",
        < 86_400_000 => GetTimeDigit(seconds),
        _ => WithUnit("1000", TimeUnit.Days).TrimEnd(':', ' ') + "+",
    };
}
