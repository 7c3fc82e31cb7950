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

    protected override void OnEnable() => OnAfterUpdate();

    protected override void OnAfterUpdate() =>
        Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)(App.Clock.Time * _spin % 360.0) * (MathF.PI / 180f));
}
