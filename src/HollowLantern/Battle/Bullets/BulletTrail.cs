using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A trail that is never longer than the way that was flown since the start, or since the last edge.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class BulletTrail : Component
{
    /// <summary>Cosine of the turn that begins a new trail.</summary>
    private const float SharpTurn = 0.7f;

    private SpriteRenderer _sprite = null!;
    private Vector2 _place, _direction;
    private float _way, _shown = 1f;

    /// <summary>From 0 to 1.</summary>
    public float Strength { set => _sprite.Color = Color.White.WithAlpha(value); }

    protected override void OnCreate() => _sprite = Get<SpriteRenderer>()!;

    protected override void OnEnable()
    {
        _place = Place;
        _direction = Vector2.Zero;
        Show(_way = 0f);
    }

    protected override void OnAfterUpdate()
    {
        var step = Place - _place;
        if (step == Vector2.Zero) return;
        var length = step.Length();
        var direction = step / length;
        if (Vector2.Dot(direction, _direction) < SharpTurn) _way = 0f;
        (_place, _direction) = (_place + step, direction);
        _way += length;
        Show(Math.Min(_way / _sprite.Size.Y, 1f));
    }

    private Vector2 Place => Transform.Position is var at ? new(at.X, at.Y) : default;

    private void Show(float part)
    {
        if (part == _shown) return;
        _shown = part;
        Transform.LocalScale = new(1f, part, 1f);
    }
}
