namespace Backend.Local;

/// <summary>What the service takes from around it: nothing of this comes from the air.</summary>
public sealed record ServiceOptions
{
    /// <summary>Where its file lies. Several games may share it, also at the same time.</summary>
    public required string Folder { get; init; }

    public required ICallKeeper Calls { get; init; }

    /// <summary>The session that this game remembers.</summary>
    public required ISessionKeeper Session { get; init; }

    /// <summary>Signs the sessions, so that nobody can make one up. Another key forgets them all. Asked for once.</summary>
    public required Func<byte[]> Key { get; init; }

    /// <summary>Turns JSON into the text in which messages and calendars travel.</summary>
    public required Func<string, string> Pack { get; init; }

    /// <summary>What the service gives out. Asked for until it is there, on the service's own thread.</summary>
    public Func<ServiceContent> Content { get; init; } = static () => new();

    public TimeProvider Time { get; init; } = TimeProvider.System;
    public Version Version { get; init; } = new(1, 0, 0);

    /// <summary>Takes a line, and whether it tells of a fault. Any thread may call it.</summary>
    public Action<string, bool> Log { get; init; } = static (_, _) => { };

    /// <summary>What is written must outlast a power cut. Tests are faster without.</summary>
    public bool IsLasting { get; init; } = true;

    /// <summary>So long a call waits for another game that uses the file. That needs it for some milliseconds; whoever holds it longer must not hold up the start.</summary>
    public TimeSpan LongestHold { get; init; } = TimeSpan.FromSeconds(0.25);

    /// <summary>After this true time a call fails, as when the disk hangs: the game must not wait for ever.</summary>
    public TimeSpan LongestCall { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>In 100-nanosecond ticks since 1601, as all times of the service.</summary>
    internal long Now => Time.GetUtcNow().UtcDateTime.ToFileTimeUtc();

    /// <summary>When a day begins on this machine. Some days have no midnight, since the clocks go on then.</summary>
    internal long MidnightOf(DateTime day)
    {
        while (Time.LocalTimeZone.IsInvalidTime(day)) day = day.AddMinutes(30);
        return TimeZoneInfo.ConvertTimeToUtc(DateTime.SpecifyKind(day, DateTimeKind.Unspecified), Time.LocalTimeZone).ToFileTimeUtc();
    }
}

/// <summary>Brings answers back to the main thread.</summary>
public interface ICallKeeper
{
    /// <summary>
    /// A call begins, on the main thread. Its answer is given to what this returns, once and from any thread; it runs on the main
    /// thread in a later frame, after the answers to earlier calls.
    /// </summary>
    Action<Action> Begin();
}

/// <summary>Keeps the session token for the next start. Used on the main thread.</summary>
public interface ISessionKeeper
{
    /// <summary>Null without one.</summary>
    string? Token { get; set; }
}
