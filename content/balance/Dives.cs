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
        tables.ModeContentDimensionSetting = new() { DStoneDivider = Curve.Round(tables.SoulAt(Tutorials.Rank(ContentsType.Prestige) + 2), 1) };
        AddTracks(tables);
        AddUpgrades(tables);
        DiveTrials.Add(tables);
    }

    private static void AddTracks(MasterTables tables)
    {
        MasterUpgradeType[] specials = [AllWeaponDmg, Gold, Power, CriDmg, SciencePoint];
        for (var level = 1; level <= Levels; level++)
        {
            LargeNumber? Target(LargeNumber target) => level == 1 ? null : Curve.Round(target, 2);
            double Worth(MasterUpgradeType type) => Math.Round(Strength.Percent(type, 10 + 2 * level), 1);
            var special = specials[level % specials.Length];
            tables.DimensionDiveObjective.Add(new()
            {
                Level = level, GoldBonus = tables.Rank.Find(rank => rank.Rank == level)?.GoldBonus,
                SpecialBonusType = [special], SpecialBonusValueType = [Percent], SpecialBonusValue = [Strength.Percent(special, 50)],
                RankTarget = Target(tables.PowerAt(level)), DiveRankType = AllWeaponDmg, DiveRankValueType = Percent, DiveRankValue = Worth(AllWeaponDmg),
                DmgLevelTarget = Target(tables.PowerAt(level) * 0.02), DmgLevelType = CriDmg, DmgLevelValueType = Percent, DmgLevelValue = Worth(CriDmg),
                GoldLevelTarget = Target(tables.GoldAt(level)), GoldLevelType = Gold, GoldLevelValueType = Percent, GoldLevelValue = Worth(Gold),
                PowerLevelTarget = Target(tables.PowerAt(level) * 3), PowerLevelType = Power, PowerLevelValueType = Percent, PowerLevelValue = Worth(Power),
                SoulLevelTarget = Target(tables.SoulAt(level + Tutorials.Rank(ContentsType.Prestige))), SoulLevelType = PrestigeBonus,
                SoulLevelValueType = Percent, SoulLevelValue = Worth(PrestigeBonus),
                SciencePointLevelTarget = Target(Curve.Grow(100, 5, level - 2)), SciencePointLevelType = SciencePoint,
                SciencePointLevelValueType = Percent, SciencePointLevelValue = Worth(SciencePoint),
                DStoneLevelTarget = Target(Curve.Grow(1, 2.5, level - 2)), DStoneLevelType = DStone, DStoneLevelValueType = Percent,
                DStoneLevelValue = Worth(DStone),
            });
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
            (Gold, 1.5), (AllWeaponDmg, 1.5), (Power, 1.4), (PrestigeBonus, 1.35), (SciencePoint, 1.35),
            (CriDmg, 1.3), (SuperCriDmg, 1.3), (MiningSpeed, 1.4), (RankSpecialBonusUp, 1.1), (DStone, 1.15),
        ];
        foreach (var (type, up) in upgrades)
        {
            var place = tables.ModeDimension.Count;
            tables.ModeDimension.Add(new()
            {
                Id = 24001 + place, Sort = place + 1, TypeList = [type], ValueTypeList = [Multiply], MaxLevel = 100, ValueUp = [up],
                Cost = Curve.Grow(1, 3, place), CostUp = 1.6,
            });
        }
    }
}
