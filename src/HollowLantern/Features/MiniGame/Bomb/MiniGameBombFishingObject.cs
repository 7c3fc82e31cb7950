using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A fish seen from above. Some keep to their shoal, others go their own winding ways.</summary>
public sealed class MiniGameBombFishingObject : ShotTarget
{
    private const float AlignmentWeight = 0.6f, CohesionWeight = 0.4f, SeparationWeight = 0.5f, LerpFactor = 0.08f, AngleLerpFactor = 0.1f, AvoidStrength = 2f;

    [Field] private float _size = 50f;

    /// <summary>Units a second.</summary>
    [Field] private MinMaxFloat _speedRange;
    [Field] private float _seperationDistance = 100f;

    /// <summary>So near to the shore it turns round.</summary>
    [Field] private float _margin = 50f;
    [Field] private TweenController? _die;

    private MiniGameBombFishingPanel _panel = null!;
    private Vector2 _half, _place;
    private float _angle, _speed, _size4Sqr, _seperationDistanceSqr;
    private Quaternion _turn;

    public int Id { get; private set; }

    /// <summary>-1 for one that swims alone.</summary>
    public int FlockId { get; private set; }

    /// <summary>Where it heads.</summary>
    public Vector2 DirectionVec { get; private set; }

    internal Vector2 Place => _place;

    public void Set(MiniGameBombFishingPanel panel, int id, int flockId, Rect pond, Vector2 place)
    {
        (_panel, Id, FlockId, _half, _place) = (panel, id, flockId, pond.Size / 2f, place);
        _angle = UserData.Rand.NextSingle() * MathF.Tau;
        _speed = _speedRange.Rand(UserData.Rand);
        DirectionVec = Heading(_angle);
        (_size4Sqr, _seperationDistanceSqr) = (16f * _size * _size, _seperationDistance * _seperationDistance);
        if (_die.Exists()) _die.HideImmediately();
        _turn = Turn;
        PlayAnim();
        Object.SetActive(true);
    }

    public void PlayDie()
    {
        if (_die.Exists()) _die.Show();
    }

    /// <summary>One step of the fixed measure in which fish decide.</summary>
    internal void Swim(float time, double clock)
    {
        var wish = FlockId < 0 ? Heading(_angle + (float)Math.Sin((clock + Id * 50) * (Id % 5 * 0.001 + 0.002)) * 0.2f) : WithShoal();
        Vector2 inwards = new(Inwards(_place.X, _half.X), Inwards(_place.Y, _half.Y));
        if (inwards != Vector2.Zero) wish += AvoidStrength * Normalise(inwards);
        DirectionVec = DirectionVec * (1f - LerpFactor) + Normalise(wish) * LerpFactor;
        if (DirectionVec.LengthSquared() >= 1e-10f) _angle = MathF.Atan2(DirectionVec.Y, DirectionVec.X);
        _place = Vector2.Clamp(_place + DirectionVec * (_speed * time), -_half, _half);
        _turn = Quaternion.Lerp(_turn, Turn, AngleLerpFactor);
    }

    /// <summary>Moves its picture to where it is.</summary>
    /// <param name="ahead">Seconds since the last step.</param>
    public void Show(float ahead)
    {
        rectTransform.AnchoredPosition = Vector2.Clamp(_place + DirectionVec * (_speed * ahead), -_half, _half);
        Transform.LocalRotation = _turn;
    }

    private Vector2 WithShoal()
    {
        Vector2 middle = default, headings = default, apart = default;
        int near = 0, close = 0;
        foreach (var other in _panel.Shoals)
        {
            if (other.FlockId != FlockId || other == this) continue;
            var way = other._place - _place;
            var distance = way.LengthSquared();
            if (distance < _size4Sqr)
            {
                middle += other._place;
                headings += other.DirectionVec;
                near++;
            }
            if (distance >= _seperationDistanceSqr) continue;
            apart -= way * Math.Clamp((_seperationDistance - MathF.Sqrt(distance)) / _seperationDistance, 0f, 1f);
            close++;
        }
        if (near == 0) return Heading(_angle);
        var wish = AlignmentWeight * Normalise(headings) + CohesionWeight * Normalise(middle / near - _place);
        return close > 0 ? wish + SeparationWeight * Normalise(apart) : wish;
    }

    private float Inwards(float place, float half) => place < _margin - half ? 1f : place > half - _margin ? -1f : 0f;

    private Quaternion Turn => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _angle);

    private static Vector2 Heading(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    private static Vector2 Normalise(Vector2 vector)
    {
        var length = vector.Length();
        return length > 0.00001f ? vector / length : Vector2.Zero;
    }
}
