using Engine;

namespace QuenAsset;

/// <summary>A field that templates must fill: the content check refuses one that leaves it empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NullErrorAttribute : FieldAttribute
{
    public override bool IsRequired => true;
}

/// <summary>Begins a new group of fields.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DivisionLineAttribute : Attribute
{
    public string? Label { get; set; }
}

/// <summary>A list that reads best as a table.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TableAttribute : Attribute
{
    public enum LabelType { None = 0, Left = 1, Top = 2 }

    public LabelType Label { get; set; }
    public bool DisplayIndex { get; set; } = true;
}

/// <summary>A column of such a table and its share of the width.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TableElementAttribute : Attribute
{
    public string? Label { get; set; }
    public float FlexibleWidth { get; set; } = 1f;
}

/// <summary>A whole number that holds switches, one for each bit.</summary>
public abstract class MaskAttribute(int maxBits) : Attribute
{
    public int MaxBits = maxBits;

    /// <summary>Whether "none" is a choice.</summary>
    public bool UseZero { get; set; }
    public float R { get; set; } = 1f;
    public float G { get; set; } = 1f;
    public float B { get; set; } = 1f;
    public float A { get; set; } = 1f;
    public Color Color => new(R, G, B, A);
}

[AttributeUsage(AttributeTargets.Field)]
public sealed class BitMaskAttribute(int maxBits) : MaskAttribute(maxBits)
{
    public BitMaskAttribute() : this(0) { }
}

[AttributeUsage(AttributeTargets.Field)]
public sealed class LongBitMaskAttribute(int maxBits) : MaskAttribute(maxBits)
{
    public LongBitMaskAttribute() : this(0) { }
}

/// <summary>A field that is shown and not set.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ReadOnlyAttribute : Attribute;
