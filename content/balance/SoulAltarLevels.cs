using MasterData;
using QuenAsset;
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
                0 => ((MasterUpgradeType[])[Gold, AllWeaponDmg], Percent, (double[])[100, 60]),
                1 => ([KeepField], MasterUpgradeValueType.Add, [3]),
                2 => ([AllWeaponDmg, MiningSpeed], Percent, [60, 2]),
                3 => ([KeepResearch, KeepRank], MasterUpgradeValueType.Add, [1, 1]),
                4 => ([Gold, Power], Percent, [80, 30]),
                _ => ([PrestigeBonus, AllWeaponDmg], Percent, [25, 30]),
            };
            // Later rounds come when much else makes the player stronger.
            var part = kind == Percent && level > 12 ? 0.4 : 1;
            tables.SoulAltar.Add(new()
            {
                Level = level, TypeList = [.. type], ValueType = kind, ValueList = [.. values.Select(value => value * part)],
                Cost = Curve.Round(Cost(level), 2),
            });
        }
    }

    /// <summary>The first prestige pays for three levels, later ones for about one at each rank.</summary>
    private static LargeNumber Cost(int level) => level switch
    {
        1 => Ranks.Soul(Ranks.Prestige) * 0.05,
        2 => Ranks.Soul(Ranks.Prestige) * 0.15,
        _ => RankLadder.Number(RankLadder.Soul(Ranks.Prestige + level - 3 + Math.Max(level - 20, 0) / 4)) * 0.4,
    };
}
