using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>What a spark leaves on its way, or what a bolt is: a line from where it came, which fades once it has broken.</summary>
[Requires(typeof(LineRenderer))]
public sealed class BulletThread : Component
{
    private const int PointsMax = 8;

    [Field] private float _width = 0.2f, _fadeDuration = 0.3f;

    /// <summary>How far it strays from the straight way, in units; 0 for a plain line.</summary>
    [Field] private float _jag;

    private readonly Vector2[] _strays = new Vector2[PointsMax];
    private LineRenderer _line = null!;
    private GameBullet? _bullet;
    private float _fade;

    protected override void OnCreate()
    {
        _line = Get<LineRenderer>()!;
        for (var at = Object; at is not null && _bullet is null; at = at.Parent) _bullet = at.Get<GameBullet>();
    }

    protected override void OnEnable()
    {
        _fade = 1f;
        for (var i = 1; i < PointsMax - 1; i++) _strays[i] = App.Random.InsideUnitCircle * _jag;
        Show();
    }

    protected override void OnAfterUpdate()
    {
        if (_fade <= 0f) return;
        if (_bullet is not { IsLive: true, IsValid: true } && _bullet!.IsCreated) _fade = Math.Max(_fade - App.Clock.Delta / _fadeDuration, 0f);
        Show();
    }

    private void Show()
    {
        _line.WidthMultiplier = _bullet is { IsCreated: true } ? _fade * _width * _bullet.CrowdScale : 0f;
        if (_bullet is null) return;
        var (from, to) = _bullet.AttackInfo is var attack ? (attack.FirePosition, attack.Position) : default;
        var count = _jag > 0f ? PointsMax : 2;
        for (var i = 0; i < count; i++) _line.SetWorldPoint(i, new(Vector2.Lerp(from, to, i / (count - 1f)) + _strays[i], 0f));
    }
}
