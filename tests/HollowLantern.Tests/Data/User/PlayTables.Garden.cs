/*
 * Provides the meditation skills, the enlighten and ascension levels and the truth paths, with
 * chance reduced to fixed or even odds. AddGarden clears each list before filling it, so tests
 * meet only these rows. The lists and their settings belong together: a level's target divided by
 * the training speed gives the time it takes.
 */
namespace HollowLantern.Tests.Data.User;

// The truth garden: a run takes an hour, skill 1 always hits and skill 2 never, a grade is worth 1, 2, 3 or 4, and a training fills in 10 seconds.
internal static partial class PlayTables
{
    private static void AddGarden(MasterTables tables)
    {
        tables.MeditationSetting = new() { Time = 3600, CostMax = 200, SkillLevelMax = 3, GradeWeight = [1, 1, 1, 1, 1], GradeWeightPow = [1, 1, 1, 1, 1] };
        tables.Meditation.Clear();
        for (var id = 1; id <= 3; id++)
        {
            // A chance of -1 lies below any roll from 0 up, so skill 2 misses even if the
            // comparison includes its bound. Skill 3 differs from skill 1 by its unlock rank of 5.
            tables.Meditation.Add(new()
            {
                Id = id, BonusId = 100 + id, UnlockRank = id == 3 ? 5 : 1, UnlockCost = 10, UpgradeCost = 20, UpgradeCostup = 5, Chance = id == 2 ? -1 : 100,
                ValueCommon = 1, ValueRare = 2, ValueEpic = 3, ValueLegend = 4,
            });
        }

        tables.Enlighten.Clear();
        tables.Ascension.Clear();
        for (var level = 1; level <= 2; level++)
        {
            // At the base speed of 10, level 1 fills its 100 in 10 seconds and level 2 its 200 in
            // 20. Crystals are worth powers of ten, so a sum shows its parts: 132 is one mystic,
            // three legend and two epic.
            tables.Enlighten.Add(new()
            {
                Level = level, SoulTarget = 100 * level, MindTarget = 100 * level, TruthTarget = 100 * level, SoulCost = 10, SoulCostUp = 2, MindCost = 10, MindCostUp = 2,
                TruthCost = 10, TruthCostUp = 5, EnlightenCost = 7, CrystalEpic = 1, CrystalLegend = 10, CrystalMystic = 100,
            });
            // Five stone grades take five decimal places, readable as long as there are fewer than
            // ten of each.
            tables.Ascension.Add(new()
            {
                Level = level, MindTarget = 100 * level, TimeTarget = 100 * level, TruthTarget = 100 * level, MindCost = 10, MindCostUp = 2, TimeCost = 3, TimeCostUp = 1,
                TruthCost = 10, TruthCostUp = 5, AscensionCost = 7, StoneCommon = 1, StoneRare = 10, StoneEpic = 100, StoneLegend = 1000, StoneMystic = 10000,
            });
        }
        tables.EnlightenSetting = new() { TrainingSpeed = 10, TrainingSpeedUp = 2 };
        tables.AscensionSetting = new() { TrainingSpeed = 10, TrainingSpeedUp = 2 };

        tables.TruthPathSetting = new()
        {
            DayLimit = 2, GridCreationCount = 3, GridSize = 5, CostUnit = 50, CostMax = 500, RedCellMin = 4, RedCellMax = 8, PathResetCost = 30,
            GradeWeight = [1, 1, 1, 1, 1], GradeWeightPow = [1, 1, 1, 1, 1],
        };
        tables.TruthPath.Clear();
        // Equal weights give each path a chance of one in three.
        for (var id = 1; id <= 3; id++)
            tables.TruthPath.Add(new() { Id = id, Weight = 1, UpgradeCost = 10, UpgradeCostup = 5, LevelBonusUp = 50, ValueCommon = 1, ValueRare = 2, ValueEpic = 3, ValueLegend = 4 });
    }
}
