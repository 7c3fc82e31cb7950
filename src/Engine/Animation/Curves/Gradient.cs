namespace Engine;

public readonly record struct ColorKey(Color Color, float Time) : ITimed;

public readonly record struct AlphaKey(float Alpha, float Time) : ITimed;

internal interface ITimed { float Time { get; } }

/// <summary>How a gradient goes from key to key.</summary>
public enum GradientMode
{
    Blend = 0,

    /// <summary>Each colour up to its key, without passage.</summary>
    Fixed = 1,
}

/// <summary>Colours over a time from 0 to 1. Colour and alpha have keys of their own.</summary>
public sealed class Gradient
{
    private ColorKey[] _colorKeys = [new(Color.White, 0f)];
    private AlphaKey[] _alphaKeys = [new(1f, 0f)];

    public Gradient() { }

    /// <summary>Colours, alpha included, at even distances.</summary>
    public Gradient(params ReadOnlySpan<Color> colors)
    {
        var last = Math.Max(1, colors.Length - 1);
        (_colorKeys, _alphaKeys) = (new ColorKey[colors.Length], new AlphaKey[colors.Length]);
        for (var i = 0; i < colors.Length; i++)
            (_colorKeys[i], _alphaKeys[i]) = (new(colors[i], i / (float)last), new(colors[i].A, i / (float)last));
    }

    /// <summary>The alpha of their colours doesn't count. They are sorted when set.</summary>
    public ColorKey[] ColorKeys { get => _colorKeys; set => _colorKeys = [.. value.OrderBy(static key => key.Time)]; }

    /// <summary>They are sorted when set.</summary>
    public AlphaKey[] AlphaKeys { get => _alphaKeys; set => _alphaKeys = [.. value.OrderBy(static key => key.Time)]; }

    public GradientMode Mode { get; set; }

    /// <summary>The colour at a time; before the first key and after the last one theirs. White without keys.</summary>
    public Color Evaluate(float time)
    {
        var (from, to, part) = Find(_colorKeys, time);
        var color = to < 0 ? Color.White : Color.Lerp(_colorKeys[from].Color, _colorKeys[to].Color, part);
        (from, to, part) = Find(_alphaKeys, time);
        return color.WithAlpha(to < 0 ? 1f : _alphaKeys[from].Alpha + (_alphaKeys[to].Alpha - _alphaKeys[from].Alpha) * part);
    }

    /// <summary>A gradient with the same keys that shares nothing with this one.</summary>
    public Gradient Copy() => new() { ColorKeys = _colorKeys, AlphaKeys = _alphaKeys, Mode = Mode };

    /// <summary>The keys around a time and how far it is on the way between them.</summary>
    private (int From, int To, float Part) Find<T>(T[] keys, float time) where T : struct, ITimed
    {
        var to = 0;
        while (to < keys.Length - 1 && keys[to].Time < time) to++;
        if (to >= keys.Length) return (0, -1, 0f);
        var from = Math.Max(0, to - 1);
        var (start, end) = (keys[from].Time, keys[to].Time);
        return (from, to, Mode == GradientMode.Fixed || end <= start ? 1f : Math.Clamp((time - start) / (end - start), 0f, 1f));
    }
}
