using MasterData;

namespace Balance;

/// <summary>Ragnarok: runes burn to ash, and ash hardens gears and artifacts.</summary>
public static class Ragnaroks
{
    public static void Add(MasterTables tables)
    {
        tables.RagnarokSetting = new()
        {
            UnlockPenalty = 100, MaxDoomRank = 50, DoomRankExp = 80_000, DoomRankExpUp = 1.5, DoomRankAshBonus = 1.25,
            RuneIncinerationSpeed = 0.1, RuneIncinerationCapacity = 1000, AshConversion = 1,
        };
        foreach (var gear in tables.DimensionalGear) Harden(gear.Id, gear.Name, 5, 2000, 1.12);
        foreach (var artifact in tables.Artifact) Harden(artifact.Id, artifact.Name, 10, 2000, 1.12);

        void Harden(int id, string? name, double bonus, double cost, double costUp) => tables.AshUpgrade.Add(new()
        {
            Id = id, Name = name, Sort = tables.AshUpgrade.Count + 1, MaxLevel = 200, Bonus = bonus, Cost = cost, CostUp = costUp,
        });
    }
}
