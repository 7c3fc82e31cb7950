namespace HollowLantern;

public enum PayloadFault
{
    /// <summary>There is nothing to read.</summary>
    Missing,
    /// <summary>Cut off, changed, larger than any honest payload, or written with another key or other options.</summary>
    Damaged,
    /// <summary>The text is not the JSON of what was asked for.</summary>
    Unreadable,
    /// <summary>Whole, but written by a newer version of the game.</summary>
    Newer,
}

/// <summary>The one thing that reading a payload fails with, whatever is wrong with it.</summary>
public sealed class PayloadException(PayloadFault fault, string message, Exception? cause = null) : Exception(message, cause)
{
    public PayloadFault Fault { get; } = fault;
}
