using Balance;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>
/// When each rank should come. A life that keeps to it takes its ranks on these days, whatever power it has, and writes down
/// how much that was: the ladder of ranks follows from it.
/// </summary>
public sealed class Calendar
{
    /// <summary>Ranks up to this one come by themselves: the first evening is set by hand.</summary>
    private const int First = 8;

    private static readonly (int Rank, double Day)[] _aims =
        [(1, 0), (8, 0.25), (10, 1), (24, 3.6), (30, 6), (35, 11), (37, 20), (39, 34), (43, 64), (47, 94), (50, 122), (56, 180), (62, 245), (75, 362)];

    /// <summary>From this rank on power grows by bonuses of its own, and bricks follow the damage.</summary>
    private const int Apart = 34;

    /// <summary>A new rank's bricks have so many more digits than the damage of a second: he can break them before the next one comes.</summary>
    private const double Tough = 3.5;

    private readonly List<(int Rank, double Day)> _marks = [];
    private LargeNumber _power, _damage;

    public static double Aim(int rank)
    {
        var next = Math.Max(Array.FindIndex(_aims, aim => aim.Rank >= rank), 1);
        var ((from, start), (to, end)) = (_aims[next - 1], _aims[next]);
        return start + (end - start) * (rank - from) / (to - from);
    }

    /// <summary>The highest rank whose day has come; none as long as ranks come by themselves.</summary>
    /// <param name="clock">Seconds since the first start.</param>
    public int? RankAt(double clock, int rank)
    {
        if (rank < First) return null;
        while (rank < M.Data.RankList.Count && Aim(rank + 1) * 86400 <= clock) rank++;
        return rank;
    }

    /// <summary>Power and damage of a run fall to nothing with each warp, so what counts is their most.</summary>
    public void Look(LargeNumber power, LargeNumber damagePerSecond)
    {
        if (power > _power) _power = power;
        if (damagePerSecond > _damage) _damage = damagePerSecond;
    }

    public void Write(double clock, int rank, LargeNumber gold, LargeNumber soul)
    {
        _marks.Add((rank, clock / 86400));
        var bricks = rank < Apart ? Digits(_power) - Math.Log10(15 * rank * rank) : Digits(_damage) + Tough;
        RankLadder.Set(rank, Digits(_power), bricks, Digits(soul) - 0.3, Digits(gold) - 1);
        M.Load(force: true);
        _power = _damage = LargeNumber.Zero;
    }

    /// <summary>The rows of the ladder, as the player's wealth makes them.</summary>
    public IEnumerable<string> Describe() => _marks.Select(static mark =>
        $"day {mark.Day,5:0.0}: ({mark.Rank}, {RankLadder.Power(mark.Rank):0.0}, {RankLadder.Hp(Ranks.Field(mark.Rank)):0.0}, {RankLadder.Soul(mark.Rank):0.0}, {RankLadder.Gold(mark.Rank):0.0})");

    private static double Digits(LargeNumber value) => value > LargeNumber.Zero ? value.Log10().ToDouble() : 0;
}
