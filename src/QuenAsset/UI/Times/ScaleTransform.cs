using System.Numerics;

namespace QuenAsset;

/// <summary>Grows and shrinks its object.</summary>
public sealed class ScaleTransform : AxisTimeComponent
{
    protected override void Refresh() => Transform.LocalScale = Along(Vector3.Zero, Transform.LocalScale);
}
