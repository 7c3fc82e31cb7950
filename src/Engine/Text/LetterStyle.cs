namespace Engine;

/// <summary>
/// How letters look that must stand out from a picture: a face in one or two colours, a rim with a side below it, a soft
/// shadow. Widths are parts of the letter size.
/// </summary>
public sealed record LetterStyle
{
    /// <summary>Colour of the face's upper edge; the text's own colour is laid over it.</summary>
    public Color Top { get; init; } = Color.White;

    /// <summary>Colour of the face's lower edge.</summary>
    public Color Bottom { get; init; } = Color.White;

    /// <summary>What the strokes gain in width.</summary>
    public float Fat { get; init; }

    /// <summary>Colour of the rim.</summary>
    public Color Rim { get; init; }

    /// <summary>Twice the part of the rim that shows.</summary>
    public float RimWidth { get; init; }

    /// <summary>Depth of the rim's side below.</summary>
    public float Side { get; init; }

    /// <summary>Colour of the rim's side.</summary>
    public Color SideColor { get; init; }

    /// <summary>Strength of the shadow, 0 to 1.</summary>
    public float Shadow { get; init; }

    /// <summary>Strength of the light on the upper edges, 0 to 1.</summary>
    public float Light { get; init; }

    internal LetterShape Shape => new(Fat, RimWidth, Side);
}

/// <summary>What decides the outlines of a style, not its colours.</summary>
internal readonly record struct LetterShape(float Fat, float Rim, float Side);

/// <summary>What a letter is painted of, from back to front. Each is a picture without colour.</summary>
internal enum LetterLayer { Shadow, Side, Rim, Face, Light }
