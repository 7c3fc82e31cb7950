using Engine;

namespace QuenAsset;

/// <summary>Lets an object stand as another does, on some axes.</summary>
public sealed class TransformFollower : TransformBinding
{
    [Field] private Transform _target = null!;

    protected override void Apply()
    {
        if (_target.Exists()) Hold(_target.Position, Angles.FromRotation(_target.Rotation), _target.LocalScale, _target.WorldScale);
    }
}
