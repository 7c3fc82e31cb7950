using Engine;

namespace QuenAsset;

/// <summary>Puts its object somewhere else each time it appears, turned and scaled by chance.</summary>
public sealed class RandomTransform : Component
{
    [Field] private Coordinate _position = new(), _rotation = new(), _scale = new();

    protected override void OnEnable()
    {
        Transform.LocalPosition = _position.Draw(App.Random, Transform.LocalPosition);
        Transform.LocalEuler = _rotation.Draw(App.Random, Transform.LocalEuler);
        Transform.LocalScale = _scale.Draw(App.Random, Transform.LocalScale);
    }
}
