using MasterData;

namespace Balance;

/// <summary>The gold that a run of the licence challenge must earn for each licence.</summary>
public static class Licences
{
    private const int Count = 60;

    /// <summary>A run of five minutes brings the gold of some rank of the ladder. With the last ranks it hardly gets farther, so the last licences lie close together.</summary>
    private static readonly (int Licence, double Rank)[] _marks = [(1, 1.5), (4, 3.1), (12, 15), (22, 30), (39, 48.8), (58, 60.9), (Count, 62.2)];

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
