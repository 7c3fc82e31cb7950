using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// The dimension's techs come first of all: what they boost asks for it later.
public sealed partial class UpgradeStatus
{
    /// <summary>The levels of the soul altar are boosted under keys above the ids of researches.</summary>
    private const int SoulAltarTarget = 1000;

    /// <summary>An owned tech gives all it has. Those of the expansion count in a dive only.</summary>
    private void AddDimensionTechs(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, _) in All(game.DimensionTechUpgrades))
        {
            if (!M.Data.TryGetDimensionTech(id, out var row) || (row.IsExpansion && GameMode != MasterGameModeType.Challenge_Dive)) continue;
            var index = row.IsExpansion ? 1000 + row.Sort : row.Circle * 100 + row.Number;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                var type = row.TypeList(i);
                var (valueType, value) = (row.SafeGetValueTypeList(i), row.SafeGetValueList(i));
                var target = row.SafeGetTargetList(i) + (type == MasterUpgradeType.EnhanceSoulAltar ? SoulAltarTarget : 0);
                if (target == 0) AddBonus(type, valueType, value, DimensionUpgrade, index, $"{TechName(row)}");
                else AddBoost(target, valueType, value, DimensionUpgrade, index, $"{TechName(row)}");
            }
        }
    }

    private static string TechName(MasterDimensionTech row) =>
        Text("dimension_tech") + ": " + (row.IsExpansion ? row.Name : $"{row.Circle}-{row.Number}");

    private void AddDimensionMilestones(UserData.IReadOnlyGameData game)
    {
        foreach (var row in M.Data.DimensionMilestoneList)
        {
            if (row.Level < 1 || row.Level > game.DimensionMilestonePoint) continue;
            AddBonus(row.Type, row.ValueType, row.Value, DimensionUpgrade, 2000 + row.Level, $"{Text("dimension_tech")}: {Text("milestone")} {row.Level}");
        }
    }

    /// <summary>They boost what has the same id: artifacts and gears.</summary>
    private void AddAshUpgrades(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, upgrade) in All(game.AshUpgrades))
        {
            if (upgrade.Level >= 1 && M.Data.TryGetAshUpgrade(id, out var row)) _targetEnhances.Add(id, Percent, row.GetBonus(upgrade.Level));
        }
    }
}
