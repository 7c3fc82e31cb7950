using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// Artifacts, tachyons and exploration.
public sealed partial class UpgradeStatus
{
    /// <summary>A cube sums up the artifacts in its slots. Up to three stats come out, each once there is something for it.</summary>
    private void AddMysticCubes(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, cube) in All(game.MysticCubes))
        {
            if (!M.Data.TryGetArtifact(id, out var row)) continue;
            Expression.MysticCubeBonus(cube, out var main, out var legend, out var mystic);
            AddLine(row.Type, row.ValueType, main);
            AddLine(row.LegendType, row.LegendValueType, legend);
            AddLine(row.MysticType, row.MysticValueType, mystic);

            void AddLine(MasterUpgradeType type, MasterUpgradeValueType valueType, double value) =>
                AddSlots(id, type, valueType, value, MysticCube, row.Sort * 10, "mystic_cube", row.Name);
        }
    }

    /// <summary>What the slots of a cube or a system give to one stat, strengthened by ash.</summary>
    private void AddSlots(
        int id, MasterUpgradeType type, MasterUpgradeValueType valueType, double value, MasterElementType source, int index, string place, string? name)
    {
        if (value <= 0.0) return;
        AddBonus(type, valueType, Boosted(id, value), source, index, $"{Text(place)}: {Name(name)}");
        if (_targetEnhances.Values.TryGetValue(id, out var ash)) Explain(type, Multiply, ash, source, index + 1, $"{Text("ragnarok_ash")}");
    }

    private void AddEternityCubes(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, cube) in All(game.EternityCubes))
        {
            if (!cube.IsAllCompleted || !M.Data.TryGetEternityCube(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                var value = Boosted(id, row.SafeGetValueList(i));
                AddBonus(row.TypeList(i), row.SafeGetValueTypeList(i), value, EternityCube, id * 100, $"{Text("eternity_cube")}: {Name("eternity_cube_" + id)}");
                ExplainBoosts(row.TypeList(i), id, EternityCube, id * 100 + 1);
            }
        }
    }

    private void AddTachyonUpgrade(UserData.IReadOnlyGameData game)
    {
        if (game.TachyonProductionLevel < 1) return;
        Expression.TachyonProductionUpgradeBonus(game.TachyonProductionLevel, out var percent);
        AddBonus(MasterUpgradeType.Tachyon, Percent, percent, Tachyon, 0, $"{Text("tachyon_lab")}: {Text("tachyon_upgrade")}");
    }

    private void AddExplorations(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, area) in All(game.ExplorationDimensions))
        {
            if (area.CompletedZoneCount < 1 || !M.Data.TryGetExploration(id, out var row)) continue;
            Expression.ExplorationSimulationUpgradeBonus(game.ExplorationSimulationCoreLevel, area, out var percent);
            Expression.ExplorationCivilLevelBonus(area, out var civil);
            var value = new LargeNumber(area.CompletedZoneCount * row.Value) * percent.ToMultiplier() * civil;
            AddBonus(row.Type, row.ValueType, value, Exploration, id * 10, $"{Text(ExplorationName)}: {Name(row.Name)}");
            if (civil > LargeNumber.One && IsInfoIncluded)
            {
                // Not indented: a civilisation is as good as an area.
                AddUpgradeInfo(row.Type, new(Exploration, id * 10 + 1, 0, $"{Text("civil_level_upgrade")}: {Name(row.Name)}", Multiply, civil));
            }
        }
    }

    private static string ExplorationName =>
        UserData.Data.IsUnlockedContents(ContentsType.SecretAreaExpansion) && UserData.Data.GetNumberStateValue(UserState.Content_DimensionExploration) > 0
            ? "dimension_exploration"
            : "area_exploration";
}
