using Engine;

namespace QuenAsset;

/// <summary>Lets taps through where the object's image is clear.</summary>
public sealed class RaycastConfigurator : Component
{
    protected override void OnCreate()
    {
        if (Get<Image>() is { } image) image.IsHitByShape = true;
    }
}
