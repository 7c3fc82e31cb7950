/*
 * Fills the tables for artifacts, their settings, the mystic cubes and the eternity cubes. Add
 * turns each entry of _kinds into one row by multiplying its percent with the worth of every
 * grade. AddCubes then builds the eternity cubes from those finished rows, so it has to run after
 * the loop.
 */
using MasterData;
using static MasterData.MasterExtendedGradeType;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>Relics of the old harbour, the mystic cubes that they fill and the eternity cubes that swallow them.</summary>
public static class Artifacts
{
    /// <summary>How much a slot is worth by its grade, from Common to MysticPlus2. Three of one grade make one of the next.</summary>
    private static readonly double[] _worth = [1, 2, 4, 8, 14, 25, 45, 80, 140, 250, 500, 1000, 2000];

    /// <summary>
    /// Percent is the value at Common and grows with _worth; LegendValue and MysticValue go into
    /// the row as they stand. The order of the entries decides Sort.
    /// </summary>
    private static readonly (string Name, MasterUpgradeType Type, double Percent, MasterUpgradeType Legend, double LegendValue,
        MasterUpgradeType Mystic, double MysticValue)[] _kinds =
    [
        ("artifact_wreck_compass", Gold, 5, GoldBrickChance, 5, Gold, 100),
        ("artifact_storm_bell", AllWeaponDmg, 4, CriDmg, 10, AllWeaponDmg, 80),
        ("artifact_captains_ring", Power, 3, CriDmg, 10, Power, 60),
        ("artifact_bone_needle", CriDmg, 3, BulletSpd, 3, SuperCriDmg, 50),
        ("artifact_tin_whistle", Gold, 3, ForgeSpeed, 2, RuneChance, 10),
        ("artifact_ferryman_lantern", DefaultWeaponDmg, 10, DefaultBulletRegen, 5, DefaultWeaponDmg, 200),
        ("artifact_salt_hourglass", SciencePoint, 2, SciencePoint, 20, SciencePoint, 50),
        ("artifact_spirit_mask", PrestigeBonus, 2, PrestigeBonus, 10, PrestigeBonus, 40),
        ("artifact_dragon_anchor", BattleHp, 3, BattleHp, 25, BattleStat, 50),
        ("artifact_whale_harpoon", BattleAtk, 3, BattleAtk, 25, BattleStat, 50),
        ("artifact_twin_mirror", SuperCriDmg, 3, DefaultBulletMax, 5, CriDmg, 50),
        ("artifact_tide_flask", Ether, 0.05, Ether, 0.5, Ether, 1),
        ("artifact_star_telescope", Tachyon, 1, MapDrop, 3, Tachyon, 30),
        ("artifact_masons_hammer", WeaponEnhanceBonus, 2, ChallengeLicenceGold, 50, WeaponEnhanceBonus, 50),
        ("artifact_pearl_crown", DStone, 0.5, RuinDrop, 3, DStone, 20),
    ];

    public static void Add(MasterTables tables)
    {
        foreach (var kind in _kinds)
        {
            // One value for each grade, in the order of _worth: 5 percent gives 5 at Common and
            // 10000 at MysticPlus2. Two decimals are enough for the smallest entry, 0.05, which
            // gives 0.05, 0.1, 0.2 and so on.
            var value = Array.ConvertAll(_worth, worth => Math.Round(worth * kind.Percent, 2));
            // The columns pick their values by position, so _worth must keep its thirteen entries
            // in this order. Count is read before the row goes in, hence the + 1.
            tables.Artifact.Add(new()
            {
                Id = tables.Artifact.IdOf(kind.Name, 15001), Name = kind.Name, Sort = tables.Artifact.Count + 1, Type = kind.Type, ValueType = Percent,
                ValueCommon = value[0], ValueSuperior = value[1], ValueRare = value[2], ValueHeroic = value[3], ValueHeroicPlus = value[4],
                ValueEpic = value[5], ValueEpicPlus = value[6], ValueLegend = value[7], ValueLegendPlus = value[8], ValueLegendPlus2 = value[9],
                ValueMystic = value[10], ValueMysticPlus = value[11], ValueMysticPlus2 = value[12],
                LegendType = kind.Legend, LegendValueType = Percent, LegendValue = kind.LegendValue,
                MysticType = kind.Mystic, MysticValueType = Percent, MysticValue = kind.MysticValue,
            });
        }

        tables.ArtifactSetting = new()
        {
            DsCommon = 3, DsSuperior = 7, DsRare = 18, DsHeroic = 45, DsHeroicPlus = 110, DsEpic = 270, DsEpicPlus = 650,
            DsLegend = 1300, DsLegendPlus = 2600, DsLegendPlus2 = 5400,
            DsMysticToken = 10, DsMysticPlusToken = 25, DsMysticPlusPrism = 20, DsMysticPlus2Token = 60, DsMysticPlus2Prism = 60,
            MergeEpicPlus = 50, MergeLegend = 120, MergeLegendPlus = 250, MergeLegendPlus2 = 30,
            MergeMysticToken = 100, MergeMysticPrism = 100, MergeMysticPlusToken = 240, MergeMysticPlusPrism = 200,
        };
        // The first entry is free; after two steps of 5 each step is 5 dearer than the last.
        tables.MysticCubeSetting = new() { UnlockCost = [0, 5, 10, 20, 35, 55, 80, 110, 145] };
        // Needs the artifact rows from above: with an empty table the remainder in Source would
        // divide by zero.
        AddCubes(tables);
    }

    /// <summary>Each cube asks for five relics that lie side by side in the list, the first one for one, and every further round for a better grade.</summary>
    private static void AddCubes(MasterTables tables)
    {
        // One grade for each round of three cubes: six grades cover exactly the 18 cubes, and a
        // higher count needs more grades here.
        MasterExtendedGradeType[] grades = [Rare, Heroic, HeroicPlus, Epic, EpicPlus, Legendary];
        (MasterUpgradeType Type, double Percent)[] bonuses =
        [
            (AllWeaponDmg, 50), (Gold, 100), (Power, 40), (CriDmg, 30), (PrestigeBonus, 30), (SciencePoint, 40), (MiningSpeed, 3), (BattleStat, 40),
            (SuperCriDmg, 50), (Ether, 2),
        ];
        const int count = 18;
        // Players have cubes half full: those go on asking for the relics that there were at first.
        var relics = tables.Artifact.OrderBy(row => row.Id).Take(15).ToList();
        for (var id = 1; id <= count; id++)
        {
            // Whole division: cubes 1 to 3 are round 0, cubes 16 to 18 round 5.
            var round = (id - 1) / 3;
            // Steps five relics on for each cube and wraps around: cube 2 takes places 5 to 9,
            // cube 3 takes 10 to 14, and cube 4 starts again at 0.
            int Source(int place) => relics[(place + (id - 1) * 5) % relics.Count].Id;
            var grade = id == 1 ? Common : grades[round]; // The first one is complete within three days.
            // The second bonus lies four places after the first in a list of ten, so the two
            // always differ: cube 8 gets BattleStat and, past the end, Gold.
            var (first, second) = (bonuses[(id - 1) % bonuses.Length], bonuses[(id + 3) % bonuses.Length]);
            // Cubes open two ranks apart. Bonuses grow with the round: cube 18 gives 40 * 6 = 240
            // of BattleStat and 100 * 6 = 600 of Gold.
            tables.EternityCube.Add(new()
            {
                Id = id, Sort = id, UnlockRank = Tutorials.Rank(ContentsType.Sanctum) + 2 * (id - 1), ArtifactCount = id == 1 ? 1 : 5,
                Artifact1 = Source(0), Grade1 = grade, Artifact2 = Source(1), Grade2 = grade, Artifact3 = Source(2), Grade3 = grade,
                Artifact4 = Source(3), Grade4 = grade, Artifact5 = Source(4), Grade5 = grade,
                TypeList = [first.Type, second.Type], ValueTypeList = [Percent, Percent],
                ValueList = [first.Percent * (round + 1), second.Percent * (round + 1)],
            });
        }
    }
}
