using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The soul altar. Its levels come in rounds of six, and each round does the same things again.</summary>
public static class SoulAltarLevels
{
    public const int Count = 60;

    public static void Add(MasterTables tables)
    {
        for (var level = 1; level <= Count; level++)
        {
            var (type, kind, values) = ((level - 1) % 6) switch
            {
                0 => ((MasterUpgradeType[])[Gold, AllWeaponDmg], Percent, (double[])[50, 50]),
                1 => ([KeepField], MasterUpgradeValueType.Add, [3]),
                2 => ([AllWeaponDmg, MiningSpeed], Percent, [60, 30]),
                3 => ([KeepResearch], MasterUpgradeValueType.Add, [1]),
                4 => ([Gold, Power], Percent, [80, 30]),
                _ => ([PrestigeBonus, AllWeaponDmg], Percent, [25, 30]),
            };
            tables.SoulAltar.Add(new()
            {
                Level = level, TypeList = [.. type], ValueType = kind, ValueList = [.. values],
                // The first prestige must already buy something.
                Cost = Curve.Round(Ranks.Soul(Ranks.Prestige + level - 1) * Math.Min(0.1 * level, 0.4), 2),
            });
        }
    }
}
