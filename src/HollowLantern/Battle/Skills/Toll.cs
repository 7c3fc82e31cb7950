using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A picture of a skill's own that comes with it, swings and leaves by itself. The skill must last as long.</summary>
public sealed class Toll : Component
{
    [Field] private float _duration = 1.8f, _swing = 16f, _swingTime = 0.6f;

    /// <summary>Seconds in which it comes, and goes.</summary>
    private const float Growth = 0.18f;

    private float _time;

    protected override void OnEnable()
    {
        _time = 0f;
        Show();
    }

    protected override void OnAfterUpdate()
    {
        if (_time > _duration) return;
        _time += App.Clock.Delta;
        Show();
    }

    private void Show()
    {
        var size = Math.Clamp(Math.Min(_time, _duration - _time) / Growth, 0f, 1f);
        Transform.LocalScale = new(size * (2f - size));
        var angle = MathF.Sin(_time / _swingTime * MathF.Tau) * _swing * (1f - _time / _duration);
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle * (MathF.PI / 180f));
    }
}
