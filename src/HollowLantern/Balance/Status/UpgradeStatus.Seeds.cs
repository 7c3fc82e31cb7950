using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// What every stat is worth before the first bonus. Stats that aren't here exist only once a source gives them.
public sealed partial class UpgradeStatus
{
    private static readonly MasterUpgradeType[] _ones =
    [
        Gold, Power, DefaultWeaponDmg, DefaultWeaponUpgrade, AllWeaponDmg, AllWeaponSpd, BulletSpd, BulletDuration, BulletSize,
        MasterUpgradeType.WeaponEnhanceCostDown, GoldBrickChance, DiamondBrickChance, RuneChance, BlockHpDown, ResearchCostDown, RankPowerDown,
        DivineBeastHpDown, PrestigeBonus, MiningSpeed, ForgeSpeed, Ether, Tachyon, DFuel, DStone, BlessingEnergy, MiracleCrystal, RevelationLight,
        DestinyEnergy, QuantumPoint, TCrystal, Ash, MapDrop, RuinDrop, LagrangeDrop, BattleHp, BattleAtk, ChallengeWallBlockHpDown, ChallengeLicenceGold,
        RankSpecialBonusUp,
    ];

    private static readonly MasterUpgradeType[] _zeros =
        [DefaultWeaponBounce, DefaultWeaponEnhance, TapBuff, AutoTap, ScienceRank, BlessingAccelLevel, RankSpecialBonusTime];

    /// <summary>Those whose lists of bonuses begin with the zero.</summary>
    private static readonly MasterUpgradeType[] _shownZeros =
        [CriChance, SuperCriChance, DoubleShotChance, Rune, ArtifactDrop, KeepResearch, KeepField, KeepRank, SavePower, SaveSoul];

    /// <summary>What seeded stats were worth then; kept only with the lines that explain them.</summary>
    private readonly Dictionary<MasterUpgradeType, LargeNumber> _starts = [];

    /// <summary>What a stat is worth without any bonus.</summary>
    public LargeNumber GetStart(MasterUpgradeType type) =>
        _starts.TryGetValue(type, out var start) ? start : _ones.Contains(type) ? LargeNumber.One : LargeNumber.Zero;

    /// <summary>Whether a stat counts from 0 up, and is no factor.</summary>
    public static bool IsSum(MasterUpgradeType type) => _zeros.Contains(type) || _shownZeros.Contains(type);

    private void Seed()
    {
        _starts.Clear();
        foreach (var type in _ones) _upgrades.Values[type] = LargeNumber.One;
        foreach (var type in _zeros) _upgrades.Values[type] = LargeNumber.Zero;
        foreach (var type in _shownZeros) Seed(type, LargeNumber.Zero);

        var defaults = M.Data.DefaultValues;
        Seed(DefaultBulletRegen, defaults.BulletRegen);
        Seed(DefaultBulletMax, defaults.BulletMax);
        Seed(DefaultWeaponSpd, defaults.WeaponSpd, Multiply, defaults.WeaponSpd);
        Seed(CriDmg, defaults.CriDmg * 0.01, Percent, defaults.CriDmg);
        Seed(SuperCriDmg, defaults.SuperCriDmg * 0.01, Percent, defaults.SuperCriDmg);
        Seed(TapBuffBonus, defaults.TapBuffBonus, Percent, defaults.TapBuffBonus);
        Seed(TapBuffMax, defaults.TapBuffMax);
        Seed(MiningTimeLimit, defaults.MiningTimeLimit);

        var weapons = M.Data.WeaponSetting;
        Seed(AllWeaponLevel, weapons.EnhanceMaxDefault);
        Seed(WeaponEnhanceBonus, weapons.EnhanceDmgBonus, Percent, weapons.EnhanceDmgBonus);

        Seed(SoulEnhanceMaxLevelUp, M.Data.SoulMenuSetting.MultiplierLevelMax);
        Seed(SciencePoint, M.Data.ScienceSetting.Point);
        Seed(MeditationTime, LargeNumber.One, Add, M.Data.MeditationSetting.Time);
        Seed(MeditationSkillLevel, M.Data.MeditationSetting.SkillLevelMax);
        Seed(MiracleCrystalConversionCapacity, LargeNumber.One);
        Seed(MiracleCrystalConversionTime, M.Data.OracleSetting.MiracleCrystalCreationTime);
        Seed(MiracleChance, M.Data.OracleSetting.MiracleChance);
        Seed(MiracleValue, M.Data.OracleSetting.MiracleValue);
        Seed(RuneIncinerationSpeed, M.Data.RagnarokSetting.RuneIncinerationSpeed);
        Seed(RuneIncinerationCapacity, M.Data.RagnarokSetting.RuneIncinerationCapacity);
    }

    private void Seed(MasterUpgradeType type, LargeNumber value) => Seed(type, value, Add, value);

    private void Seed(MasterUpgradeType type, LargeNumber value, MasterUpgradeValueType shownAs, LargeNumber shown)
    {
        _upgrades.Values[type] = value;
        if (!IsInfoIncluded) return;
        _starts[type] = value;
        AddUpgradeInfo(type, new(MasterElementType.None, 0, 0, null, shownAs, shown));
    }
}
