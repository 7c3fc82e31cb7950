/*
 * Prices the next slot of a mystic cube or dimensional system and adds up what the filled slots
 * give. Both bonus methods take the same path: they zero their results, look up the master row by
 * the data's id, then add the row's value for the grade in each slot. The player's data is only
 * read.
 */
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern;

/// <summary>Mystic cubes and dimensional systems: slots that artifacts and gears fill.</summary>
public static partial class Expression
{
    // In prism crystals, by the slots that are open already.
    public static int MysticCubeSlotUnlockPrice(int unlockedSlotCount) => M.Data.MysticCubeSetting.ClampedUnlockCost(unlockedSlotCount);
    public static int DimensionalSystemSlotUnlockPrice(int unlockedSlotCount) => M.Data.DimensionalSystemSetting.ClampedUnlockCost(unlockedSlotCount);

    /// <summary>What all slots give together. The upper grades add stats of their own.</summary>
    public static ResultCode MysticCubeBonus(UserData.MysticCubeData data, out double mainValue, out double legendValue, out double mysticValue)
    {
        // Set before the lookup, so a caller that gets NotFoundArtifact finds zeros here.
        mainValue = legendValue = mysticValue = 0.0;
        if (!M.Data.TryGetArtifact(data.Id, out var row)) return ResultCode.NotFoundArtifact;
        foreach (var slot in data.Slots ?? [])
        {
            // A grade value of zero or less adds nothing to any sum.
            if (slot.ItemGradeValue <= 0) continue;
            var grade = (MasterExtendedGradeType)slot.ItemGradeValue;
            mainValue += row.GetValue(grade);
            // Compares the enum's numbers, so the grades must keep their rising order. The two
            // tests don't exclude each other: one slot can add to both sums, on top of its main
            // value.
            if (grade >= Legendary) legendValue += row.LegendValue;
            if (grade >= Mystic) mysticValue += row.MysticValue;
        }
        return ResultCode.Success;
    }

    /// <inheritdoc cref="MysticCubeBonus"/>
    public static ResultCode DimensionalSystemBonus(
        UserData.DimensionalSystemData data, out double mainValue1, out double mainValue2, out double legendValue, out double mysticValue)
    {
        mainValue1 = mainValue2 = legendValue = mysticValue = 0.0;
        if (!M.Data.TryGetDimensionalGear(data.Id, out var row)) return ResultCode.NotFoundDGear;
        foreach (var slot in data.Slots ?? [])
        {
            if (slot.ItemGradeValue <= 0) continue;
            var grade = (MasterExtendedGradeType)slot.ItemGradeValue;
            // A gear has two main stats here, at index 0 and 1 of the same grade. GetValue knows
            // no Common or Superior gear and gives 0.0 for them.
            mainValue1 += row.GetValue(grade, 0);
            mainValue2 += row.GetValue(grade, 1);
            if (grade >= Legendary) legendValue += row.LegendValue;
            if (grade >= Mystic) mysticValue += row.MysticValue;
        }
        return ResultCode.Success;
    }
}
