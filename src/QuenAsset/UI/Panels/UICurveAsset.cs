using Engine;

namespace QuenAsset;

/// <summary>A way to come or go that many panels share.</summary>
public sealed class UICurveAsset : DataAsset
{
    /// <summary>The motion itself.</summary>
    [Field] public UICurve Data = UICurve.Default;
}
