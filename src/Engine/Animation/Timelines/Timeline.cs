namespace Engine;

/// <summary>Tracks of clips laid out over time; the plan that a <see cref="TimelinePlayer"/> plays.</summary>
public sealed class Timeline : DataAsset
{
    public TimelineTrack[] Tracks { get; set; } = [];

    /// <summary>Length in seconds; 0 goes up to the end of the last clip.</summary>
    public float FixedDuration { get; set; }

    public float Duration => FixedDuration > 0f
        ? FixedDuration
        : Tracks.SelectMany(static track => track.Clips).Select(static clip => clip.Start + clip.Duration).DefaultIfEmpty(0f).Max();
}

/// <summary>
/// A row of clips for one bound thing. A track of one's own derives from <see cref="TimelineTrack{TClip}"/> and brings
/// the mixer that does the work.
/// </summary>
public abstract class TimelineTrack
{
    /// <summary>The name by which a player's owner binds something to it.</summary>
    public string Name { get; set; } = "";

    /// <summary>Names from the player's object down to the bound one; empty for the player's own.</summary>
    public string Target { get; set; } = "";

    public abstract IReadOnlyList<TimelineClip> Clips { get; }

    /// <summary>Makes what plays the track; each player has its own.</summary>
    protected internal abstract TrackMixer CreateMixer();

    /// <summary>What the mixer works on when nothing else was bound: the target itself, or a component of it.</summary>
    protected internal virtual object? FindBinding(SceneObject target) => target;
}

/// <summary>A track whose clips are of one class.</summary>
public abstract class TimelineTrack<TClip> : TimelineTrack where TClip : TimelineClip
{
    private TClip[] _items = [];

    public TClip[] Items { get => _items; set => _items = value; }

    public sealed override IReadOnlyList<TimelineClip> Clips => _items;
}

/// <summary>A stretch of a track.</summary>
public abstract class TimelineClip
{
    /// <summary>Seconds from the start of the timeline.</summary>
    public float Start { get; set; }

    public float Duration { get; set; } = 1f;

    /// <summary>How fast the clip's own time runs.</summary>
    public float Speed { get; set; } = 1f;

    /// <summary>What one player keeps for this clip, such as a copy of settings that change while it plays.</summary>
    protected internal virtual object? CreateInstance() => null;
}
