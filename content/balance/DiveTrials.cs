using MasterData;
using QuenAsset;
using static MasterData.MasterGameConstraintType;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>Dives with a handicap. Each gives a bonus for good.</summary>
public static class DiveTrials
{
    public static void Add(MasterTables tables)
    {
        // What is asked for grows with the levels of the dive's own records: a first dive has 20 of each.
        Trial(MasterGameGoalType.Rank, 5, 0, 10, (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Gold, Dives.Gold(3), 0, 15, (FixedRank, 1));
        Trial(MasterGameGoalType.BreakBlock, 1400, 2003, 15, (FixedField, 3));
        Trial(MasterGameGoalType.Power, Dives.Power(5), 0, 20, (LimitedWeapon, 3));
        Trial(MasterGameGoalType.ResearchTier, 7, 0, 20, (GoldDown, 1));
        Trial(MasterGameGoalType.Dmg, Dives.Dmg(6), 0, 25, (LimitedResearch, 2));
        Trial(MasterGameGoalType.BreakBlock, 2500, 2006, 25, (FixedField, 6), (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Rank, 12, 0, 30, (PowerDown, 1));
        Trial(MasterGameGoalType.Gold, Dives.Gold(10), 0, 35, (GoldDown, 2), (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Power, Dives.Power(14), 0, 40, (DmgDown, 1));
        Trial(MasterGameGoalType.Dmg, Dives.Dmg(13), 0, 45, (LimitedWeapon, 5), (LimitedResearch, 4));
        Trial(MasterGameGoalType.BreakBlock, 2000, 2009, 50, (FixedField, 9), (DmgDown, 2));
        Trial(MasterGameGoalType.ResearchTier, 17, 0, 60, (GoldDown, 5));
        Trial(MasterGameGoalType.Rank, 19, 0, 80, (PowerDown, 2), (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Power, Dives.Power(22), 0, 100, (GoldDown, 2), (PowerDown, 2), (DmgDown, 2));

        void Trial(MasterGameGoalType goal, LargeNumber value, int target, double size, params (MasterGameConstraintType Type, int Value)[] constraints)
        {
            var id = tables.DimensionDiveSpecialMission.Count + 1;
            MasterUpgradeType[] stats = [MasterUpgradeType.Gold, AllWeaponDmg, MasterUpgradeType.Power, PrestigeBonus, SciencePoint];
            var bonus = stats[id % stats.Length];
            tables.DimensionDiveSpecialMission.Add(new()
            {
                Id = id, GoalType = goal, GoalTarget = target, GoalValue = value,
                ConstraintTypes = [.. constraints.Select(constraint => constraint.Type)],
                ConstraintValues = [.. constraints.Select(constraint => constraint.Value)],
                BonusTypes = [bonus], BonusValueTypes = [Percent], BonusValues = [Strength.Percent(bonus, size)],
            });
            tables.Bundle($"rw_dive_special_{id}", new Gift(MasterElementType.Gem, 50 + 10 * id), new Gift(MasterElementType.DStar, id));
        }
    }
}
