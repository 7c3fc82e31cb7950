using System.Numerics;
using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>How a bullet flies: straight through all bricks, from edge to edge, or to a place where it bursts.</summary>
/// <param name="Speed">Units a second.</param>
/// <param name="Way">Units until its end.</param>
/// <param name="Ignored">Bonuses that make it stronger instead of faster, longer lived or larger.</param>
internal sealed record Flight(bool IsBlast, float Radius, float Speed, float Way, bool IsBouncing, MasterUpgradeType[] Ignored)
{
    /// <summary>The bonuses make it larger, and let it fly on.</summary>
    public Flight With(UpgradeStatus status)
    {
        return this with { Radius = Radius * Get(BulletSize), Speed = Speed * Get(BulletSpd), Way = Way * Get(BulletSpd) * Get(BulletDuration) };

        float Get(MasterUpgradeType bonus) => Ignored.Contains(bonus) ? 1f : status.Get(bonus, 1f);
    }

    /// <summary>What the other bonuses do for its damage.</summary>
    public LargeNumber Strength(UpgradeStatus status)
    {
        var strength = LargeNumber.One;
        foreach (var bonus in Ignored)
            if (status.TryGet(bonus, out var factor)) strength *= bonus == BulletSize ? factor * factor : factor;
        return strength;
    }

    /// <returns>How many bricks it struck.</returns>
    public int Strike(Board board, Vector2 from, Vector2 aim, LargeNumber damage, List<int> broken)
    {
        if (IsBlast) return board.StrikeAround(aim, Radius, damage, broken);
        var direction = Vector2.Normalize(aim - from);
        if (!IsBouncing) return board.StrikeAlong(from, direction, Way, Radius, damage, broken);

        // On its way back it strikes nothing again that it has just struck.
        var (hits, edge) = (0, board.Size * 0.5f - Radius);
        for (var rest = Way; rest > 0;)
        {
            var (toSide, toEnd) = (Distance(from.X, direction.X), Distance(from.Y, direction.Y));
            var way = Math.Min(rest, Math.Min(toSide, toEnd));
            var again = rest < Way ? Math.Min(way, Speed * Game.BulletHitResetPeriod * 0.5f) : 0;
            hits += board.StrikeAlong(from + direction * again, direction, way - again, Radius, damage, broken);
            from += direction * way;
            rest -= way;
            if (way == toSide) direction.X = -direction.X;
            else direction.Y = -direction.Y;
        }
        return hits;

        float Distance(float at, float speed) => speed == 0 ? float.MaxValue : Math.Max(0, (MathF.Sign(speed) * edge - at) / speed);
    }
}
