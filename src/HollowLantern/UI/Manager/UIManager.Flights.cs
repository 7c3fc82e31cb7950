using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>What flies over the screen to the place where it is counted.</summary>
public partial class UIProjectile : UIComponent
{
    /// <summary>Where a flight begins or ends: at an object, or at a place.</summary>
    public readonly record struct TargetInfo(Transform? Transform, Vector3 Position);
}

public partial class UIManager
{
    /// <summary>Lets what was earned fly from a place to its counter.</summary>
    public void PlayCurrencyAnimation(ElementId elementId, LargeNumber amount, UIProjectile.TargetInfo start, bool isAnimatingValueAdded, Action<UIProjectile>? onHit) { }

    public void ClearCurrencyAnimations() { }
}
