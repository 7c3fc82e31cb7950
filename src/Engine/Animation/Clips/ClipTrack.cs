namespace Engine;

/// <summary>The numbers that a clip can move.</summary>
public enum ClipProperty : byte
{
    /// <summary>Place: from the anchors for a rectangle, inside the parent for an object of the world.</summary>
    X, Y,
    ScaleX, ScaleY,
    /// <summary>Degrees around the axis that looks at the player, counter-clockwise.</summary>
    Turn,
    Width, Height,
    Alpha, Red, Green, Blue,
    /// <summary>Active while the value is above 0. Jumps at its keys.</summary>
    Active,
    /// <summary>A place in the clip's list of sprites. Jumps at its keys.</summary>
    Sprite,
}

/// <summary>A value at a time; the interpolation is the way there from the key before.</summary>
public readonly record struct ClipKey(float Time, float Value, Interpolation Easing = default);

/// <summary>One moving number of a clip: what it is, on which object, and its keys in order of time.</summary>
/// <param name="Path">Names from the animated object down to the moved one, joined by "/"; empty for the object itself.</param>
public sealed record ClipTrack(string Path, ClipProperty Property, ClipKey[] Keys)
{
    /// <summary>The value at a time; outside the keys that of the nearest one.</summary>
    public float Evaluate(float time)
    {
        if (time < Keys[0].Time) return Keys[0].Value;
        var next = 1;
        while (next < Keys.Length && Keys[next].Time <= time) next++;
        if (next == Keys.Length || Property >= ClipProperty.Active) return Keys[next - 1].Value;
        ref readonly var from = ref Keys[next - 1];
        ref readonly var to = ref Keys[next];
        return from.Value + (to.Value - from.Value) * to.Easing.Evaluate((time - from.Time) / (to.Time - from.Time));
    }
}
