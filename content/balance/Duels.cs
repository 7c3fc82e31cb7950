using QuenAsset;

namespace Balance;

/// <summary>
/// The stages of chaos and Lagrange. Each is made for a player of some strength: he wins it by a hair, and whoever has half
/// as much again wins it nearly always. "duels" measures that in the real game.
/// </summary>
public static class Duels
{
    /// <param name="Hp">The health that the player's beasts bring together at each stage.</param>
    /// <param name="Atk">Their attack.</param>
    /// <param name="Blows">So many blows of a usual monster the player stands.</param>
    /// <param name="Strikes">So many of the player's strikes a usual monster stands.</param>
    public sealed record Ladder(LargeNumber[] Hp, LargeNumber[] Atk, double Blows, double Strikes)
    {
        public int Count => Hp.Length;
        public LargeNumber MonsterHp(int stage) => Curve.Round(Atk[stage - 1] * Strikes);
        public LargeNumber MonsterAtk(int stage) => Curve.Round(Hp[stage - 1] / Blows);
    }

    /// <summary>The field whose brick fights in the first stage of Lagrange.</summary>
    public const int FirstLagrange = 20;

    /// <summary>From the first three beasts that a player catches to all that can ever strengthen the last three.</summary>
    public static readonly Ladder Chaos = new(
        Curve.Bend(2850, new(35, 11), Fields.Count, 1.3), Curve.Bend(227, new(2.3, 10), Fields.Count, 1.27), Blows: 110, Strikes: 3.8);

    /// <summary>All beasts count here, and a player has eight of them when it opens.</summary>
    public static readonly Ladder Lagrange = new(
        Curve.Bend(4e5, new(50, 11), Fields.Count - FirstLagrange + 1, 1.5), Curve.Bend(2.5e4, new(3.4, 10), Fields.Count - FirstLagrange + 1, 1.45), Blows: 600, Strikes: 2.5);
}
