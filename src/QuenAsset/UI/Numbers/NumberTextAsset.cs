using Engine;

namespace QuenAsset;

/// <summary>Drawn digits that many number texts share, and how far apart they stand.</summary>
public sealed class NumberTextAsset : DataAsset
{
    /// <summary>From 0 to 9.</summary>
    [Field] public Sprite[] Numbers = [];
    [Field] public float NumberGap = 1f;

    /// <summary>Between thousands; without one they run together.</summary>
    [Field] public Sprite? Comma;
    [Field] public float CommaGap = 1f;

    /// <summary>In front of decimals; without one there are none.</summary>
    [Field] public Sprite? Dot;
    [Field] public float DotGap = 1f;

    /// <summary>Stand for three digits left out; the first is that of none.</summary>
    [Field] public Sprite[] KSprites = [];

    /// <summary>From here on digits are left out.</summary>
    [Field] public int KNumber = 10000;
    [Field] public float KGap = 1f;
}
