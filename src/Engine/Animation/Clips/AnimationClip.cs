namespace Engine;

/// <summary>A word that a clip says at a time, for whoever plays it.</summary>
public readonly record struct ClipEvent(float Time, string Name, string Argument);

/// <summary>A drawn movement: numbers of an object and of objects below it, over a length in seconds.</summary>
public sealed class AnimationClip(float length, bool isLooping, ClipTrack[] tracks, ClipEvent[] events, Sprite?[] sprites) : EngineObject
{
    public float Length { get; } = length;
    public bool IsLooping { get; } = isLooping;
    public IReadOnlyList<ClipTrack> Tracks { get; } = tracks;

    /// <summary>In order of time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; } = events;

    /// <summary>What the values of a <see cref="ClipProperty.Sprite"/> track stand for.</summary>
    public IReadOnlyList<Sprite?> Sprites { get; } = sprites;

    /// <summary>Poses an object for a time in seconds. A looping clip goes round; another one holds its ends.</summary>
    public void Sample(SceneObject? root, float time)
    {
        if (!root.Exists()) return;
        time = Wrap(time);
        SceneObject? target = root;
        var path = "";
        foreach (var track in tracks)
        {
            if (track.Path != path)
            {
                path = track.Path;
                target = path.Length == 0 ? root : root.Find(path);
            }
            if (!target.Exists()) continue;
            var value = track.Evaluate(time);
            if (track.Property == ClipProperty.Sprite) target.SetSprite(sprites[(int)value]);
            else Set(target, track.Property, value);
        }
    }

    /// <summary>A time brought within the clip.</summary>
    public float Wrap(float time)
    {
        if (!IsLooping || Length <= 0f) return Math.Clamp(time, 0f, Length);
        time %= Length;
        return time < 0f ? time + Length : time;
    }

    private static void Set(SceneObject target, ClipProperty property, float value)
    {
        var transform = target.Transform;
        switch (property)
        {
            case ClipProperty.X when target.Rect is { } rect: rect.AnchoredPosition = rect.AnchoredPosition with { X = value }; break;
            case ClipProperty.Y when target.Rect is { } rect: rect.AnchoredPosition = rect.AnchoredPosition with { Y = value }; break;
            case ClipProperty.X: transform.LocalPosition = transform.LocalPosition with { X = value }; break;
            case ClipProperty.Y: transform.LocalPosition = transform.LocalPosition with { Y = value }; break;
            case ClipProperty.ScaleX: transform.LocalScale = transform.LocalScale with { X = value }; break;
            case ClipProperty.ScaleY: transform.LocalScale = transform.LocalScale with { Y = value }; break;
            case ClipProperty.Turn: transform.LocalEuler = transform.LocalEuler with { Z = value }; break;
            case ClipProperty.Width: target.Rect?.SetSize(0, value); break;
            case ClipProperty.Height: target.Rect?.SetSize(1, value); break;
            case ClipProperty.Alpha: target.SetAlpha(value); break;
            case ClipProperty.Active: target.SetActive(value > 0f); break;
            case ClipProperty.Red or ClipProperty.Green or ClipProperty.Blue when target.Get<Drawable>() is { } drawable:
                drawable.Color = property switch
                {
                    ClipProperty.Red => drawable.Color with { R = value },
                    ClipProperty.Green => drawable.Color with { G = value },
                    _ => drawable.Color with { B = value },
                };
                break;
        }
    }
}
