namespace Engine;

/// <summary>How colours, fonts and curves are written.</summary>
internal static class DrawnValues
{
    /// <summary>"#F4505C", "ink", "cherry.light", each also with its strength behind it: "ink 50%".</summary>
    public static Color ReadColor(Given given)
    {
        var (name, strength) = Cut(given.Text, '%');
        if (!name.StartsWith('#') || !Color.TryParse(name, out var color))
        {
            color = default;
            var palette = given.Reader.Palette;
            if (palette?.TryGet(name, out color) != true)
                throw new FieldException($"\"{name}\" is no colour like #F4505C{Names.Suggest(name, palette?.Names ?? [])}");
        }
        return strength is { } percent ? color.WithAlpha(color.A * percent / 100f) : color;
    }

    public static Font? ReadFont(Given given) => given.Text.Length == 0 ? null : given.Reader.Fonts.Get(given.Text);

    /// <summary>"honey, cherry" spreads the colours evenly; "honey 0, cherry 0.3, ink 1" says where each stands.</summary>
    public static Gradient ReadGradient(Given given)
    {
        if (!given.IsText(out var text)) return (Gradient)given.Reader.Values.ReadRecord(given, typeof(Gradient), null);
        var stops = FieldValues.Split(text);
        var colors = new ColorKey[stops.Count];
        for (var i = 0; i < colors.Length; i++)
        {
            var (color, time) = Cut(stops[i]);
            colors[i] = new(ReadColor(given.With(color)), time ?? (colors.Length > 1 ? i / (colors.Length - 1f) : 0f));
        }
        return new Gradient { ColorKeys = colors, AlphaKeys = Array.ConvertAll(colors, key => new AlphaKey(key.Color.A, key.Time)) };
    }

    /// <summary>A kind and, behind it, its strength: "accelerate 0.3"; or a curve.</summary>
    public static Interpolation ReadInterpolation(Given given)
    {
        if (!given.IsText(out var text) || text.Contains(',')) return new Interpolation(ReadCurve(given));
        return Interpolation.TryParse(text, out var way) ? way : throw new FieldException($"\"{text}\" is no way between two values{Names.Suggest(text, Enum.GetNames<InterpolationKind>())}");
    }

    /// <summary>Points joined by straight lines, "0 0, 0.3 1.2, 1 1", or an element with keys.</summary>
    public static AnimationCurve ReadCurve(Given given)
    {
        if (!given.IsText(out _)) return (AnimationCurve)given.Reader.Values.ReadRecord(given, typeof(AnimationCurve), null);
        return AnimationCurve.Linear(Array.ConvertAll(given.Read<System.Numerics.Vector2[]>()!, point => (point.X, point.Y)));
    }

    /// <summary>"2" is always 2, "2 5" anything between, "0 0, 1 5" a curve; two curves need an element.</summary>
    public static MinMaxCurve ReadMinMaxCurve(Given given)
    {
        if (!given.IsText(out var text)) return (MinMaxCurve)given.Reader.Values.ReadRecord(given, typeof(MinMaxCurve), null);
        if (text.Contains(',')) return new MinMaxCurve(given.Read<AnimationCurve>()!);
        var ends = given.Read<System.Numerics.Vector2>();
        return text.Contains(' ') ? new MinMaxCurve(ends.X, ends.Y) : new MinMaxCurve(ends.X);
    }

    /// <summary>Takes the number, with its sign behind it, off the end of a text.</summary>
    private static (string Text, float? Number) Cut(string text, char? sign = null)
    {
        text = text.Trim();
        var cut = text.LastIndexOf(' ');
        if (cut < 0 || (sign is not null && text[^1] != sign)) return (text, null);
        var number = text.AsSpan(cut + 1, text.Length - cut - (sign is null ? 1 : 2));
        return float.TryParse(number, System.Globalization.CultureInfo.InvariantCulture, out var value) ? (text[..cut].Trim(), value) : (text, null);
    }
}
