namespace Engine;

/// <summary>
/// One property that a <see cref="TweenPlayer"/> moves, within its own part of the player's time. Before its start it
/// holds its first value and after its end its last one; of several tweens that move the same thing, the one that
/// started last has it.
/// </summary>
public abstract class Tween
{
    private SceneObject? _owner;

    /// <summary>The object to move; the player's own when none is set.</summary>
    public SceneObject? Target { get; set; }

    /// <summary>Where its part of the player's time begins, from 0 to 1.</summary>
    public float Start { get; set; }

    /// <summary>Where its part ends, from 0 to 1.</summary>
    public float End { get; set; } = 1f;

    public Interpolation Easing { get; set; }

    /// <summary>What is moved: the target, or the player's own object. A target that was destroyed stays the target.</summary>
    protected SceneObject? Object => Target ?? _owner;

    /// <summary>Another tween holds the first pose, so this one waits for its start.</summary>
    internal bool IsLater { get; set; }

    internal void Bind(SceneObject owner) => _owner = owner;

    /// <summary>Poses for a moment of the player's time.</summary>
    internal void Sample(float time)
    {
        if (IsLater && time < Start) return;
        if (Object.Exists()) Apply(time >= End ? 1f : time <= Start ? 0f : (time - Start) / (End - Start));
    }

    /// <summary>Whether another tween, which starts earlier, moves what this one moves.</summary>
    internal virtual bool MovesSameAs(Tween other) => other.GetType() == GetType() && other.Object == Object;

    /// <summary>Poses for a progress from 0 to 1; the easing has not been applied yet.</summary>
    protected abstract void Apply(float progress);
}

/// <summary>Moves one number. A new kind of tween overrides <see cref="Current"/>.</summary>
public abstract class FloatTween : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1f;

    /// <summary>The number as the target has it now.</summary>
    [NotField]
    public abstract float Current { get; set; }

    protected override void Apply(float progress) => Current = From + (To - From) * Easing.Evaluate(progress);
}
