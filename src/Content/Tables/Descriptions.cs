using HollowLantern;
using MasterData;

namespace Content.Tables;

/// <summary>What players read of a row of the master data, in the language of the moment.</summary>
public static class Descriptions
{
    /// <summary>How far a player is with whatever an innovation grows with, or a golden cube's rank.</summary>
    private const int SomeProgress = 10;

    /// <summary>Its name; none for rows without.</summary>
    public static string? NameOf(object row) => row switch
    {
        MasterEternityCube cube => Localization.GetName(cube),
        MasterDimensionDiveSpecialMission dive => Localization.Get($"name_dive_special_{dive.Id}"),
        MasterDimensionTech tech => tech.Name, // These two are names as they stand.
        MasterNetworkHub hub => hub.Name,
        _ => NamedValues.Read(row, "Name") is string { Length: > 0 } name ? Localization.GetName(name) : null,
    };

    /// <summary>What it does at a level and at the next; nothing for rows that do nothing by themselves.</summary>
    public static IEnumerable<string> Of(object row, int level) => (row switch
    {
        MasterUpgrade it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterSoulAltar it => [Localization.GetDesc(it)],
        MasterInnovation it => [Localization.GetDesc(it, SomeProgress, level, includeNext: true)],
        MasterCard it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterDivineBeast it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterModeScience it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterModeDimension it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterGoldenCubePower it => [Localization.GetDesc(it, SomeProgress, level, includeNext: true)],
        MasterTruthTree it => [Localization.GetDesc(it)],
        MasterTruthUpgrade it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterDimensionTech it => [Localization.GetDesc(it)],
        MasterDimensionMilestone it => [Localization.GetDesc(it)],
        MasterDimensionDiveObjective it => Enum.GetValues<DimensionalDiveTargetType>().Select(type => Localization.GetDesc(it, type)),
        MasterDimensionDiveSpecialMission it => [Localization.GetConstraintDesc(it), Localization.GetGoalDesc(it), Localization.GetDesc(it)],
        MasterRevelation it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterEternityCube it => [Localization.GetDesc(it)],
        MasterQuantumUpgrade it => [Localization.GetDesc(it, level, includeNext: true)],
        MasterArtifact it => [Localization.GetDesc(it, MasterExtendedGradeType.Mystic)],
        MasterDimensionalGear it => [Localization.GetDescMain(it, MasterExtendedGradeType.Mystic), Localization.GetDescLegend(it), Localization.GetDescMystic(it)],
        MasterItemStat it => Enumerable.Range(0, 3).Select(mode => Localization.GetItemDesc(it.Id, mode, it.Grade)).Distinct(),
        MasterItem it => Enum.GetValues<MasterStandardGradeType>().Select(grade => Localization.GetItemDesc(it.Id, 0, grade)).Distinct(),
        MasterWeapon it => [Localization.GetDesc(it.Name), .. (it.IsDefault ? Array.Empty<int>() : [1, 2, 3]).Select(grade => Localization.GetWeaponSpecialBonus(it, grade))],
        MasterMission it => [Localization.GetDesc(it)],
        _ => Array.Empty<string>(),
    }).Where(text => text != "");
}
