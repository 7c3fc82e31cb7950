namespace Engine;

/// <summary>A clip as one player plays it.</summary>
public sealed class ClipInput(TimelineClip clip)
{
    public TimelineClip Clip { get; } = clip;

    /// <summary>What the clip made for this player.</summary>
    public object? Instance { get; } = clip.CreateInstance();

    /// <summary>Seconds since the clip's start: negative before it, and on beyond its duration.</summary>
    public float Time { get; internal set; }

    public float Duration => Clip.Duration;
}

/// <summary>Plays one track for one player: is told when a play starts, and asked once for every shown moment.</summary>
public abstract class TrackMixer
{
    /// <summary>The bound thing; null when there is none.</summary>
    public object? Binding { get; internal set; }

    /// <summary>All clips of the track, in its order, whether their time has come or not.</summary>
    public ClipInput[] Inputs { get; internal set; } = [];

    /// <summary>The player was created: whatever can be seen takes the place that it has at the start.</summary>
    protected internal virtual void Rest() { }

    /// <summary>A play starts, from whatever time the inputs tell.</summary>
    protected internal virtual void OnPlay() { }

    /// <summary>Shows the moment that the inputs' times tell.</summary>
    protected internal abstract void Process();
}
