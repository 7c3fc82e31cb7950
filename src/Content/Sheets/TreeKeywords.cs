using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Content.Sheets;

/// <summary>The words by which designers call a bonus when they draw a tree, and what a bonus is worth unless they say so.</summary>
public static class TreeKeywords
{
    private const MasterUpgradeValueType Unsaid = MasterUpgradeValueType.None;

    /// <summary>Without a value type or a usual value the sheet must not leave it to the tool.</summary>
    private static readonly (string Word, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double? Usual)[] _bonuses =
    [
        ("골드", Gold, Percent, 20), ("파워", Power, Percent, 20),
        ("대미지", AllWeaponDmg, Percent, 15), ("공속", AllWeaponSpd, Percent, 5), ("무기레벨", AllWeaponLevel, Add, 25),
        ("치댐", CriDmg, Percent, 15), ("슈치댐", SuperCriDmg, Percent, 15),
        ("강화", WeaponEnhanceBonus, Percent, 15), ("무기비용", WeaponEnhanceCostDown, Percent, -50),
        ("황금벽돌", GoldBrickChance, Multiply, 1.1), ("보석벽돌", DiamondBrickChance, Multiply, 1.1),
        ("룬", RuneChance, Multiply, 1.05), ("룬추가", Rune, Unsaid, null),
        ("벽돌HP", BlockHpDown, Percent, -25), ("연구비용", ResearchCostDown, Percent, -50), ("랭크업", RankPowerDown, Percent, -50),
        ("영혼강화", SoulEnhanceMaxLevelUp, Add, 1), ("신수HP", DivineBeastHpDown, Percent, -50), ("영혼", PrestigeBonus, Percent, 25),
        ("광산속도", MiningSpeed, Percent, 10), ("광산시간", MiningTimeLimit, Add, 1800),
        ("과학", SciencePoint, Percent, 20), ("과학랭크", ScienceRank, Add, 1), ("제련속도", ForgeSpeed, Percent, 5),
        ("에테르", Ether, Percent, 5), ("명상", MeditationTime, Percent, null), ("차원", DStone, Percent, 1),
        ("아티팩트", ArtifactDrop, Add, 1), ("라그랑주", LagrangeDrop, Unsaid, null),
        ("전투HP", BattleHp, Percent, 15), ("전투공격", BattleAtk, Percent, 15), ("전투", BattleStat, Unsaid, null),
        ("연구", EnhanceResearch, Percent, null), ("영혼제단", EnhanceSoulAltar, Percent, null),
        ("신수", EnhanceDivineBeast, Percent, null), ("영원의함", EnhanceEternityCube, Percent, null),
        ("연구보존", KeepResearch, Add, null), ("필드보존", KeepField, Add, null), ("랭크보존", KeepRank, Add, null),
        ("파워이월", SavePower, Add, null), ("영혼이월", SaveSoul, Add, null),
        ("영겁의벽", ChallengeWallBlockHpDown, Percent, null), ("황금제단", ChallengeLicenceGold, Percent, null),
        ("축복에너지", BlessingEnergy, Unsaid, null), ("축복가속", BlessingAccelLevel, Unsaid, null), ("기적의결정", MiracleCrystal, Unsaid, null),
        ("계시의빛", RevelationLight, Unsaid, null), ("운명에너지", DestinyEnergy, Unsaid, null),
        ("양자", QuantumPoint, Unsaid, null), ("양자랭크", QuantumRank, Unsaid, null), ("초월수정", TCrystal, Unsaid, null), ("종말의재", Ash, Unsaid, null),
        ("S강화", RankSpecialBonusUp, Percent, null), ("S단축", RankSpecialBonusTime, Add, null),
    ];

    /// <summary>The word must stand there exactly; anything else is no bonus, and is named.</summary>
    public static MasterUpgradeType ParseUpgradeType(string value)
    {
        var type = Array.Find(_bonuses, bonus => bonus.Word == value).Type;
        return type == MasterUpgradeType.None ? Miss(type, "Can't parse type: " + value) : type;
    }

    /// <summary>How values of the bonus come together.</summary>
    public static MasterUpgradeValueType GetValueType(MasterUpgradeType type)
    {
        var valueType = Find(type).ValueType;
        return valueType == Unsaid ? Miss(valueType, $"No value type: {type}") : valueType;
    }

    /// <summary>What a node gets whose cell names a bonus and nothing else.</summary>
    public static double GetDefaultValue(MasterUpgradeType type) => Find(type).Usual ?? Miss(0.0, $"No default value: {type}");

    private static (string Word, MasterUpgradeType Type, MasterUpgradeValueType ValueType, double? Usual) Find(MasterUpgradeType type) =>
        type == MasterUpgradeType.None ? default : Array.Find(_bonuses, bonus => bonus.Type == type);

    private static T Miss<T>(T value, string message)
    {
        Console.Error.WriteLine(message);
        return value;
    }
}
