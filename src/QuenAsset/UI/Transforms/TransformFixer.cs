using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Keeps an object as it was made, on some axes, while its parents move.</summary>
public sealed class TransformFixer : TransformBinding
{
    private Vector3 _initialPosition, _initialAngle, _initialScale, _initialLocalScale;

    protected override void OnCreate() => (_initialPosition, _initialAngle, _initialScale, _initialLocalScale) =
        (Transform.Position, Angles.FromRotation(Transform.Rotation), Transform.WorldScale, Transform.LocalScale);

    protected override void Apply() => Hold(_initialPosition, _initialAngle, _initialLocalScale, _initialScale);
}
