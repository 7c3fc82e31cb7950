/*
 * Finds the text keys and names of bonuses, mostly from the names of the enum members.
 * GetUpgradeDescKey adds a suffix for the value type to the key from BonusKey. GetUpgradeName
 * fills the text of the plain key with 0 and strips digit and signs, so a text like "Gold +{0}%"
 * would leave "Gold". GetNextValueTextKey tries its cases from the top, so exceptions must stand
 * before the general case: Divide on MiracleCrystalConversionTime gets the sign text, any other
 * Divide the divide text. A bonus that no case lists gets null.
 */
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

/// <summary>The words for bonuses.</summary>
public static partial class Localization
{
    /// <summary>
    /// The switch binds tighter than the plus, so it yields only the suffix: Multiply appends "_m"
    /// to the bonus's key, Divide "_d". Other value types use the plain key, the same one that
    /// GetUpgradeName reads.
    /// </summary>
    public static string GetUpgradeDescKey(MasterUpgradeType type, MasterUpgradeValueType valueType) => BonusKey(type) + valueType switch
    {
        Multiply => "_m",
        Divide => "_d",
        _ => "",
    };

    /// <summary>What a list calls a bonus: its description without number and signs. Those on one thing have a name, as they are nothing without it.</summary>
    public static string GetUpgradeName(MasterUpgradeType type) => type is EnhanceResearch or EnhanceSoulAltar or EnhanceDivineBeast or EnhanceEternityCube
        ? GetName("up_" + type.ToString().ToLowerInvariant())
        : SafeFormat(BonusKey(type), 0).Replace("0", "").Replace("%", "").Replace("+", "").Replace("-", "").Trim();

    /// <summary>The text for the value of the next level; none for bonuses that don't show it.</summary>
    public static string? GetNextValueTextKey(MasterUpgradeType type, MasterUpgradeValueType valueType) => (valueType, type) switch
    {
        // Their upgrades tell the whole amount, not the factor.
        (Divide, MiracleCrystalConversionTime) or (Multiply, RuneIncinerationSpeed) => "next_level_value_sign",
        (Divide, _) => "next_level_value_divide",
        (Multiply, MiracleCrystalConversionCapacity or RuneIncinerationCapacity) => "next_level_value_sign",
        (Multiply, _) => "next_level_value_multiply",

        (_, Gold or Power or DefaultWeaponDmg or DefaultWeaponSpd or AllWeaponDmg or AllWeaponSpd or BulletSpd or BulletDuration or BulletSize or
            CriDmg or SuperCriDmg or WeaponEnhanceBonus or WeaponEnhanceCostDown or TapBuffBonus or BlockHpDown or ResearchCostDown or RankPowerDown or
            DivineBeastHpDown or PrestigeBonus or MiningSpeed or SciencePoint or ForgeSpeed or Ether or MeditationTime or Tachyon or DFuel or
            MeditationMysticGrade or TruthPathMysticGrade or DStone or BattleHp or BattleAtk or BattleStat or EnhanceResearch or EnhanceSoulAltar or
            EnhanceDivineBeast or EnhanceEternityCube or SavePower or SaveSoul or ChallengeWallBlockHpDown or ChallengeLicenceGold or BlessingEnergy or
            MiracleCrystal or RevelationLight or DestinyEnergy or QuantumPoint or TCrystal or Ash or DefaultBulletMax or CriChance or SuperCriChance or
            DoubleShotChance or TapBuffMax or GoldBrickChance or DiamondBrickChance or RuneChance or ArtifactDrop or MapDrop or RuinDrop or
            LagrangeDrop or MiracleChance) => "next_level_value_percent",

        (_, Rune or SoulEnhanceMaxLevelUp or MeditationSkillLevel or KeepResearch or KeepField or KeepRank or BlessingAccelLevel or
            MiracleCrystalConversionCapacity or MiracleCrystalConversionTime or MiracleValue) => "next_level_value_sign",

        (_, DefaultWeaponUpgrade or FastMining or ScienceRank or FastSciencePoint or FastEther or DropControl or QuantumRank or TruthPathCellLevel) =>
            "next_level_value",
        (_, MiningTimeLimit) => "next_level_value_minute",
        (_, DefaultBulletRegen) => "next_level_value_per_second",
        _ => null,
    };

    private static string BonusKey(MasterUpgradeType type) => GetDescKey("up_" + type.ToString().ToLowerInvariant());
}
