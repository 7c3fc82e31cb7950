using MasterData;

namespace Balance;

/// <summary>The gold that a run of the licence challenge must earn for each licence.</summary>
public static class Licences
{
    private const int Count = 60;

    /// <summary>A run of five minutes brings the gold that the ladder has about one rank farther, in the first two weeks less. So most ranks are worth a licence, and the last ones the last.</summary>
    private static readonly (int Licence, double Rank)[] _marks = [(1, 1.5), (4, 3.9), (9, 11.5), (13, 22), (22, 29.9), (39, 51.3), (Count, 75.7)];

    public static void Add(MasterTables tables)
    {
        for (var level = 1; level <= Count; level++) tables.Licence.Add(new() { Level = level, Gold = Curve.Round(RankLadder.Number(Gold(RankOf(level)))) });
    }

    private static double RankOf(int licence)
    {
        var next = Math.Max(Array.FindIndex(_marks, mark => mark.Licence >= licence), 1);
        var ((from, first), (to, last)) = (_marks[next - 1], _marks[next]);
        return first + (last - first) * (licence - from) / (to - from);
    }

    private static double Gold(double rank) => double.Lerp(RankLadder.Gold((int)rank), RankLadder.Gold((int)rank + 1), rank % 1);
}
