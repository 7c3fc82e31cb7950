using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// Turns evenly, whatever way its bullet flies. The turn follows the clock alone: a ball that bounces on is a new bullet each
/// time, and goes on turning as the last one did.
/// </summary>
public sealed class Whirl : Component
{
    /// <summary>Degrees a second, counter-clockwise; without any it stands upright.</summary>
    [Field] private float _spin;

    /// <summary>Instead of turning round it wobbles so many degrees to each side, as fast as its spin.</summary>
    [Field] private float _sway;

    protected override void OnEnable() => OnAfterUpdate();

    protected override void OnAfterUpdate()
    {
        var angle = (float)(App.Clock.Time * _spin % 360.0) * (MathF.PI / 180f);
        if (_sway > 0f) angle = MathF.Sin(angle) * _sway * (MathF.PI / 180f);
        Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle);
    }
}
