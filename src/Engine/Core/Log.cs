namespace Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>One line of the log, with the exception that caused it when there is one.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, Exception? Exception)
{
    /// <summary>The user couldn't have something, or called it off: an error to read, but none of the program.</summary>
    public bool IsRefusal { get; init; }

    /// <summary>Something is broken.</summary>
    public bool IsFault => Level == LogLevel.Error && !IsRefusal;
}

/// <summary>Where everything in a run reports. Writes to the console; listeners may mirror it.</summary>
public sealed class Log
{
    private const int MostTold = 20;

    private readonly Lock _gate = new();
    private readonly Dictionary<string, int> _told = [];

    /// <summary>Raised for every line, on the thread that wrote it. A listener that throws is dropped silently.</summary>
    public event Action<LogLine>? Written;

    /// <summary>Lines below this level stay off the console; listeners get them all the same.</summary>
    public LogLevel ConsoleLevel { get; set; } = LogLevel.Info;

    public void Info(string text) => Write(new(LogLevel.Info, text, null));
    public void Warning(string text) => Write(new(LogLevel.Warning, text, null));
    public void Error(string text) => Write(new(LogLevel.Error, text, null));

    public void Refusal(string text) => Write(new(LogLevel.Error, text, null) { IsRefusal = true });

    /// <summary>Logs an exception with its stack. One that comes again and again, as in each frame, is told only so often.</summary>
    public void Exception(Exception exception, string? where = null)
    {
        var text = where is null ? exception.Message : $"{where}: {exception.Message}";
        var count = CountOf(text);
        if (count <= MostTold) Write(new(LogLevel.Error, count < MostTold ? text : text + " (not told any more)", exception));
    }

    private int CountOf(string text)
    {
        lock (_gate)
        {
            if (_told.Count > 1000) _told.Clear();
            return _told[text] = _told.GetValueOrDefault(text) + 1;
        }
    }

    private void Write(LogLine line)
    {
        if (line.Level >= ConsoleLevel)
        {
            lock (_gate)
            {
                try
                {
                    var writer = line.Level == LogLevel.Error ? Console.Error : Console.Out;
                    writer.WriteLine(line.Text);
                    if (line.Exception is not null) writer.WriteLine(line.Exception);
                }
                catch (Exception) { /* The terminal is closed, or was never there, or the disk is full that the output goes to. */ }
            }
        }
        foreach (var listener in Delegate.EnumerateInvocationList(Written))
        {
            try { listener(line); }
            catch (Exception) { /* Reporting a broken reporter would never end. */ }
        }
    }
}
