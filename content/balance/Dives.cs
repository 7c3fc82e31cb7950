using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The dimension dive: a run of its own in ten minutes, seven tracks of records, and dives with a handicap.</summary>
public static class Dives
{
    private const int Levels = 60;

    public static void Add(MasterTables tables)
    {
        tables.ChallengeDiveSetting = new()
        {
            LimitTime = 600, SpecialBonusTime = 20, MissionIdRank = 10503, MissionIdDmg = 10504, MissionIdGold = 10505, MissionIdPower = 10506,
            MissionIdSoul = 10507,
            MissionIdSciencePoint = 10508, MissionIdDStone = 10509,
        };
        tables.ModeContentDimensionSetting = new() { DStoneDivider = 100 };
        AddTracks(tables);
        AddUpgrades(tables);
        DiveTrials.Add(tables);
    }

    /// <summary>
    /// The most of a kind that a dive of this level has. Levels lie close together at first: a new diver's few techs shall
    /// be worth a record, too. `simulate dives` tells how far each gets.
    /// </summary>
    /// <param name="first">Zeros of what the first minutes bring.</param>
    /// <param name="last">Those of a dive with all techs.</param>
    public static LargeNumber Depth(int level, double first, double last)
    {
        var zeros = first + (last - first) * Math.Pow((level - 2) / (Levels - 2.0), 1.7);
        return new LargeNumber(10).Pow((int)zeros) * Math.Pow(10, zeros % 1);
    }

    /// <summary>Up to this one the ranks of a dive cost what they do in the main run. Then they follow what a dive can have.</summary>
    private const int FirstRanks = 9;

    private static LargeNumber Rank(int level) => RankLadder.Number(13 + 61 * Math.Pow((level - FirstRanks) / (double)(Levels - FirstRanks), 1.2));

    private static void AddTracks(MasterTables tables)
    {
        MasterUpgradeType[] specials = [AllWeaponDmg, Gold, Power, CriDmg, SciencePoint];
        for (var level = 1; level <= Levels; level++)
        {
            var special = specials[level % specials.Length];
            var row = new DimensionDiveObjectiveRow
            {
                Level = level, GoldBonus = tables.Rank.Find(rank => rank.Rank == level)?.GoldBonus,
                SpecialBonusType = [special], SpecialBonusValueType = [Percent], SpecialBonusValue = [Strength.Percent(special, 100)],
            };
            tables.DimensionDiveObjective.Add(row);
            if (level > 1) AddGoals(row); // Everyone has level 1 from the start, long before the first dive: it gives nothing.
        }

        void AddGoals(DimensionDiveObjectiveRow row)
        {
            var level = row.Level;
            (row.RankTarget, row.DiveRankType, row.DiveRankValueType, row.DiveRankValue) = Goal(level <= FirstRanks ? tables.PowerAt(level) : Rank(level), AllWeaponDmg);
            (row.DmgLevelTarget, row.DmgLevelType, row.DmgLevelValueType, row.DmgLevelValue) = Goal(Depth(level, 5, 60), CriDmg);
            (row.GoldLevelTarget, row.GoldLevelType, row.GoldLevelValueType, row.GoldLevelValue) = Goal(Depth(level, 6, 52), Gold);
            (row.PowerLevelTarget, row.PowerLevelType, row.PowerLevelValueType, row.PowerLevelValue) = Goal(Depth(level, 7, 76), Power);
            (row.SoulLevelTarget, row.SoulLevelType, row.SoulLevelValueType, row.SoulLevelValue) = Goal(Depth(level, 2, 80), PrestigeBonus);
            (row.SciencePointLevelTarget, row.SciencePointLevelType, row.SciencePointLevelValueType, row.SciencePointLevelValue) =
                Goal(Depth(level, 2.49, 13.8), SciencePoint);
            (row.DStoneLevelTarget, row.DStoneLevelType, row.DStoneLevelValueType, row.DStoneLevelValue) = Goal(Depth(level, 0, 60), DStone);

            (LargeNumber?, MasterUpgradeType, MasterUpgradeValueType, double) Goal(LargeNumber target, MasterUpgradeType bonus) =>
                (Curve.Round(target, 2), bonus, Percent, Math.Round(Strength.Percent(bonus, 4 + 2 * level), 1));
        }

        Track(10503, "rank", MasterMissionType.DimensionalDiveRank, MasterElementType.Gem, 20, 2);
        Track(10504, "dmg", MasterMissionType.DimensionalDiveDmgRank, MasterElementType.SpellBook, 20, 10);
        Track(10505, "gold", MasterMissionType.DimensionalDiveGoldRank, MasterElementType.BoosterPoint, 50, 5);
        Track(10506, "power", MasterMissionType.DimensionalDivePowerRank, MasterElementType.Rune, 20, 10);
        Track(10507, "soul", MasterMissionType.DimensionalDiveSoulRank, MasterElementType.Blessing, 2, 1);
        Track(10508, "science_point", MasterMissionType.DimensionalDiveSciencePointRank, MasterElementType.DShard, 5, 2);
        Track(10509, "dstone", MasterMissionType.DimensionalDiveDStoneRank, MasterElementType.DStar, 1, 1);

        void Track(int id, string name, MasterMissionType type, MasterElementType pay, int first, int up)
        {
            var mission = tables.Mission(id, "ch_dive", type, isSequential: false);
            for (var level = 2; level <= Levels; level++)
            {
                tables.Stage(mission, level - 2, level, tables.Bundle($"rw_dive_{name}_{level}", new Gift(pay, first + up * (level - 2))));
            }
        }
    }

    /// <summary>What the dive's own stones buy during a run.</summary>
    private static void AddUpgrades(MasterTables tables)
    {
        (MasterUpgradeType Type, double Up)[] upgrades =
        [
            (Gold, 1.15), (AllWeaponDmg, 1.15), (Power, 1.15), (PrestigeBonus, 1.1), (SciencePoint, 1.1),
            (CriDmg, 1.15), (SuperCriDmg, 1.15), (MiningSpeed, 1.2), (RankSpecialBonusUp, 1.05), (DStone, 1.1),
        ];
        foreach (var (type, up) in upgrades)
        {
            var place = tables.ModeDimension.Count;
            tables.ModeDimension.Add(new()
            {
                Id = 24001 + place, Sort = place + 1, TypeList = [type], ValueTypeList = [Multiply], MaxLevel = 100, ValueUp = [up],
                Cost = Curve.Grow(1, 3, place), CostUp = 2,
            });
        }
    }
}
