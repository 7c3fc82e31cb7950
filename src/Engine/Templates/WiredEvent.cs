namespace Engine;

/// <summary>
/// Calls that a template binds to a moment, as in click="#panel.Hide()". Empty as it stands, so a component only
/// declares the field and invokes it. A call that throws is logged and the next one runs.
/// </summary>
public readonly struct WiredEvent : IWired
{
    private readonly WiredCall[]? _calls;

    internal WiredEvent(WiredCall[]? calls) => _calls = calls;

    /// <summary>How many calls the template wired.</summary>
    public int Count => _calls?.Length ?? 0;

    public void Invoke() => WiredCall.RunAll(_calls, []);

    IWired IWired.With(WiredCall[] calls) => new WiredEvent(calls);
    WiredCall[] IWired.Calls => _calls ?? [];
}

/// <summary>A wired event that carries something; calls written without brackets are handed it.</summary>
public readonly struct WiredEvent<T> : IWired
{
    private readonly WiredCall[]? _calls;

    internal WiredEvent(WiredCall[]? calls) => _calls = calls;

    /// <summary>How many calls the template wired.</summary>
    public int Count => _calls?.Length ?? 0;

    public void Invoke(T value)
    {
        if (_calls is not null) WiredCall.RunAll(_calls, [value]);
    }

    IWired IWired.With(WiredCall[] calls) => new WiredEvent<T>(calls);
    WiredCall[] IWired.Calls => _calls ?? [];
}

/// <summary>A wired event that carries two things.</summary>
public readonly struct WiredEvent<T1, T2> : IWired
{
    private readonly WiredCall[]? _calls;

    internal WiredEvent(WiredCall[]? calls) => _calls = calls;

    /// <summary>How many calls the template wired.</summary>
    public int Count => _calls?.Length ?? 0;

    public void Invoke(T1 first, T2 second)
    {
        if (_calls is not null) WiredCall.RunAll(_calls, [first, second]);
    }

    IWired IWired.With(WiredCall[] calls) => new WiredEvent<T1, T2>(calls);
    WiredCall[] IWired.Calls => _calls ?? [];
}

/// <summary>What loading and copying need of every kind of wired event.</summary>
internal interface IWired
{
    WiredCall[] Calls { get; }
    IWired With(WiredCall[] calls);
}
