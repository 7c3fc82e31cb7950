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
        // What a dive collects in ten minutes when it reaches a rank.
        LargeNumber Gold(int rank) => Curve.Round(tables.GoldAt(rank), 1);
        LargeNumber Power(int rank) => Curve.Round(tables.PowerAt(rank), 1);
        LargeNumber Dmg(int rank) => Curve.Round(tables.PowerAt(rank) * 0.02, 1);

        Trial(MasterGameGoalType.Rank, 5, 0, 10, (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Gold, Gold(4), 0, 15, (FixedRank, 1));
        Trial(MasterGameGoalType.BreakBlock, 1400, 2003, 15, (FixedField, 3));
        Trial(MasterGameGoalType.Power, Power(8), 0, 20, (LimitedWeapon, 3));
        Trial(MasterGameGoalType.ResearchTier, 7, 0, 20, (GoldDown, 1));
        Trial(MasterGameGoalType.Dmg, Dmg(12), 0, 25, (LimitedResearch, 2));
        Trial(MasterGameGoalType.BreakBlock, 600, 2006, 25, (FixedField, 6), (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Rank, 22, 0, 30, (PowerDown, 1));
        Trial(MasterGameGoalType.Gold, Gold(15), 0, 35, (GoldDown, 2), (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Power, Power(36), 0, 40, (DmgDown, 1));
        Trial(MasterGameGoalType.Dmg, Dmg(28), 0, 45, (LimitedWeapon, 5), (LimitedResearch, 4));
        Trial(MasterGameGoalType.BreakBlock, 800, 2010, 50, (FixedField, 10), (DmgDown, 2));
        Trial(MasterGameGoalType.ResearchTier, 15, 0, 60, (GoldDown, 5));
        Trial(MasterGameGoalType.Rank, 50, 0, 80, (PowerDown, 2), (NoSoulMenu, 1));
        Trial(MasterGameGoalType.Power, Power(39), 0, 100, (GoldDown, 2), (PowerDown, 2), (DmgDown, 2));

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
