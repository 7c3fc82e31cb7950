namespace HollowLantern;

/// <summary>What an explored area is good for, as its screens tell it.</summary>
public static class AreaBonus
{
    /// <summary>A bonus is shown by the picture of what it raises.</summary>
    public static ElementId IconOf(MasterExploration row) => new() { Type = MasterElementType.Bonus, Id = (int)row.Type };

    /// <summary>What the simulation room makes of a zone.</summary>
    public static LargeNumber GetSimulation(UserData.IReadOnlyGameData data, UserData.ExplorationDimensionData area)
    {
        Expression.ExplorationSimulationUpgradeBonus(data.ExplorationSimulationCoreLevel, area, out var percent);
        return percent.ToMultiplier();
    }

    public static LargeNumber GetCivilisation(UserData.ExplorationDimensionData area)
    {
        Expression.ExplorationCivilLevelBonus(area, out var factor);
        return factor;
    }

    /// <summary>The percentage of all finished zones.</summary>
    public static LargeNumber GetTotal(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area) =>
        new LargeNumber(area.CompletedZoneCount) * row.Value * GetSimulation(data, area) * GetCivilisation(area);
}
