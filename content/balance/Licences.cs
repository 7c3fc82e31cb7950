using MasterData;

namespace Balance;

/// <summary>The gold that a run of the licence challenge must earn for each licence.</summary>
public static class Licences
{
    private const int Count = 60;

    public static void Add(MasterTables tables)
    {
        for (var level = 1; level <= Count; level++) tables.Licence.Add(new() { Level = level, Gold = Curve.Grow(1e6, 6, 1.01, level - 1) });
    }
}
