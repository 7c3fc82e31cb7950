// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>How good a thing is.</summary>
public enum MasterStandardGradeType
{
    None = 0,
    Common = 1,
    Superior = 2,
    Rare = 3,
    Heroic = 4,
    Epic = 5,
    Legendary = 6,
    Mystic = 7,
    Eternal = 8,
    /// <summary>Upper bound; nothing carries it.</summary>
    Max = 9,
    /// <summary>The look of golden clocks and maps.</summary>
    Golden = 90,
}

/// <summary>Grades with the plus steps of artifacts and gears.</summary>
public enum MasterExtendedGradeType
{
    None = 0,
    Common = 1,
    Superior = 2,
    Rare = 3,
    Heroic = 4,
    HeroicPlus = 5,
    Epic = 6,
    EpicPlus = 7,
    Legendary = 8,
    LegendaryPlus = 9,
    LegendaryPlus2 = 10,
    Mystic = 11,
    MysticPlus = 12,
    MysticPlus2 = 13,
    Eternal = 14,
    /// <summary>Upper bound; nothing carries it.</summary>
    Max = 15,
    /// <summary>The look of golden clocks and maps.</summary>
    Golden = 90,
}

/// <summary>Other names of the upper grades, for the shine of an icon.</summary>
public enum MasterSpecialGradeType
{
    None = 0,
    /// <summary>Rare.</summary>
    Ethereal = 1,
    /// <summary>Heroic.</summary>
    Arcane = 2,
    /// <summary>Epic.</summary>
    Prime = 3,
    /// <summary>Legendary.</summary>
    Divine = 4,
    /// <summary>Mystic.</summary>
    Celestial = 5,
    /// <summary>Eternal.</summary>
    Ultimate = 6,
}

/// <summary>Days of the week.</summary>
public enum MasterDayType
{
    None = 0,
    Mon = 1,
    Tue = 2,
    Wed = 3,
    Thu = 4,
    Fri = 5,
    Sat = 6,
    Sun = 7,
}

/// <summary>How a product is paid.</summary>
public enum MasterCostType
{
    None = 0,
    /// <summary>Through the store's purchase service.</summary>
    Cash = 1,
    /// <summary>By watching an ad.</summary>
    Ads = 2,
    /// <summary>With something the player holds.</summary>
    Item = 3,
}

/// <summary>The parts of a currency that is counted in two; None is both together.</summary>
public enum MasterCurrencyType
{
    None = 0,
    Paid = 1,
    Free = 2,
}

/// <summary>What moves a shop place to its next product.</summary>
public enum MasterProductStageType
{
    None = 0,
    /// <summary>When it is bought out.</summary>
    Purchase = 1,
    /// <summary>Nothing reads it.</summary>
    Login = 2,
}

/// <summary>What a player must have done before buying.</summary>
public enum MasterProductSaleType
{
    None = 0,
    /// <summary>Bought the named product.</summary>
    PurchaseProduct = 1,
    /// <summary>Reached the rank.</summary>
    AchievedRank = 2,
    /// <summary>Had a first prestige.</summary>
    FirstPrestige = 3,
    /// <summary>Got a first legendary card.</summary>
    FirstLegendCard = 4,
    /// <summary>Nothing more.</summary>
    Membership = 5,
}

/// <summary>When bought counts start again at 0.</summary>
public enum MasterProductResetType
{
    None = 0,
    Day = 1,
    Week = 2,
    Month = 3,
}

/// <summary>When a shop place is shown; None is always.</summary>
public enum MasterProductDisplayType
{
    None = 0,
    /// <summary>Until its time is over.</summary>
    BeforeExpired = 1,
    /// <summary>Once no waiting time locks it.</summary>
    AfterUnlocked = 2,
    /// <summary>Inside its sale window.</summary>
    WithIn = 3,
}

/// <summary>Card tickets.</summary>
public enum MasterGachaTicketType
{
    None = 0,
    Gacha = 1,
    LegendGacha = 2,
    LegendSelect = 3,
    EpicGacha = 4,
}

/// <summary>The game's modes, each with its own data.</summary>
public enum MasterGameModeType
{
    None = 0,
    Main = 1,
    DivineBeast = 2,
    NewWorld_Fire = 10,
    NewWorld_Water = 11,
    NewWorld_Magic = 12,
    Challenge_Wall = 20,
    Challenge_Licence = 21,
    Challenge_Chaos = 22,
    Challenge_Lagrange = 23,
    Challenge_Dive = 24,
}

/// <summary>Boosters, each adding percents to one stat.</summary>
public enum MasterBoosterType
{
    None = 0,
    Gold = 1,
    Damage = 2,
    Power = 3,
}

/// <summary>What a surprise box holds.</summary>
public enum MasterSurpriseBoxType
{
    None = 0,
    Reward = 1,
    Buff = 2,
}

/// <summary>Elements of the new world.</summary>
public enum MasterNewWorldModeType
{
    None = 0,
    Fire = 1,
    Water = 2,
    Magic = 3,
}

/// <summary>Challenges, each with its own tickets.</summary>
public enum MasterChallengeModeType
{
    None = 0,
    Wall = 1,
    Licence = 2,
    Chaos = 3,
    Lagrange = 4,
    Dive = 5,
}

/// <summary>What stands on a board.</summary>
public enum MasterEntityType
{
    None = 0,
    Block = 1,
    Object = 2,
}

/// <summary>How a bonus works; None keeps the larger value.</summary>
public enum MasterUpgradeValueType
{
    None = 0,
    /// <summary>Adds.</summary>
    Add = 1,
    /// <summary>Multiplies by 1 + value / 100.</summary>
    Percent = 2,
    /// <summary>Multiplies.</summary>
    Multiply = 3,
    /// <summary>Divides.</summary>
    Divide = 4,
}

/// <summary>Soul upgrades of a weapon.</summary>
public enum MasterSoulUpgradeType
{
    None = 0,
    DmgBonus = 1,
    EnhanceCostDown = 2,
}

/// <summary>Counts that multiply a bonus of the network hub.</summary>
public enum MasterNetworkHubReferType
{
    None = 0,
    /// <summary>1 after ten years of blessing.</summary>
    DecadeBlessing = 1,
    /// <summary>1 after a hundred.</summary>
    CenturyBlessing = 2,
    /// <summary>1 after a thousand.</summary>
    MillenniumBlessing = 3,
    /// <summary>Acceleration of the blessing.</summary>
    BlessingAccel = 4,
    /// <summary>Levels of all revelations.</summary>
    RelveationUpgrade = 5,
    DestinyRank = 6,
    QuantumRank = 10,
    /// <summary>Levels of all quantum upgrades.</summary>
    QuantumUpgrade = 11,
    /// <summary>Levels of all upgrades of the hub.</summary>
    NetworkHubUpgrade = 12,
    /// <summary>Always 0.</summary>
    TCount = 13,
    DoomRank = 20,
    /// <summary>Levels of all ash upgrades.</summary>
    AshUpgrade = 21,
    /// <summary>Always 0.</summary>
    DimensionOverlap = 22,
}

/// <summary>Switches of the system manager.</summary>
public enum MasterSystemAssistType
{
    None = 0,
    Research = 1,
    ResearchPlus = 2,
    WeaponBuy = 10,
    WeaponEnhance = 11,
    WeaponEquip = 12,
    FieldUnlock = 20,
    SoulUpgrade = 30,
    SoulEnhance = 31,
    SoulAltar = 32,
    InnovationLab = 40,
    InnovationWeapon = 41,
    InnovationBrick = 42,
    DevilOrderCorruption = 50,
    DevilOrderDecay = 51,
    DevilOrderCurse = 52,
}

/// <summary>Boards of the best.</summary>
public enum MasterLeaderboardType
{
    None = 0,
    Rank = 1,
    ChallengeWall = 2,
    ChallengeLicence = 3,
}

/// <summary>Leagues of a board, lowest first.</summary>
public enum MasterLeaderboardTierType
{
    None = 0,
    Brick = 1,
    Bronze = 2,
    Silver = 3,
    Gold = 4,
    Platinum = 5,
    Diamond = 6,
    Master = 7,
    GrandMaster = 8,
    BrickGod = 9,
}

/// <summary>How a profile picture opens; None is by being granted.</summary>
public enum MasterProfileItemUnlockType
{
    None = 0,
    /// <summary>By rank.</summary>
    AchievedRank = 1,
}

/// <summary>What a special mission of the dive forbids.</summary>
public enum MasterGameConstraintType
{
    None = 0,
    /// <summary>No rank-up.</summary>
    FixedRank = 1,
    /// <summary>No research above this tier.</summary>
    LimitedResearch = 10,
    /// <summary>Only this field.</summary>
    FixedField = 20,
    /// <summary>Only the first weapons, this many.</summary>
    LimitedWeapon = 30,
    /// <summary>Less gold every 5 seconds, by percent.</summary>
    GoldDown = 40,
    /// <summary>Less power every 5 seconds, by percent.</summary>
    PowerDown = 41,
    /// <summary>Less damage every 5 seconds, by percent.</summary>
    DmgDown = 42,
    /// <summary>No soul menu.</summary>
    NoSoulMenu = 50,
}

/// <summary>What a special mission of the dive asks for.</summary>
public enum MasterGameGoalType
{
    None = 0,
    Rank = 1,
    ResearchTier = 2,
    Gold = 10,
    Power = 11,
    /// <summary>Damage in a second.</summary>
    Dmg = 12,
    /// <summary>Broken bricks of one kind.</summary>
    BreakBlock = 20,
}

/// <summary>Everything a player can hold, earn, raise or be shown.</summary>
public enum MasterElementType
{
    None = 0,
    /// <summary>Counted in two parts, paid and free.</summary>
    Gem = 1,
    Mileage = 2,
    /// <summary>Level of the mileage ladder.</summary>
    MileageRank = 3,
    MileageExp = 4,
    /// <summary>Amount: days.</summary>
    PrismPass = 9,
    BoosterPoint = 10,
    /// <summary>Tag: the missions it counts for.</summary>
    MissionPoint = 11,
    /// <summary>Id: the challenge.</summary>
    ChallengeTicket = 12,
    /// <summary>Id: the event.</summary>
    EventPoint = 13,
    Rune = 14,
    /// <summary>Id: the divine beast.</summary>
    TracePiece = 15,
    Blessing = 16,
    ExStar = 17,
    /// <summary>Id: the divine beast.</summary>
    ExPoint = 18,
    EventCoin = 19,
    /// <summary>Id 1: the golden one.</summary>
    MagicClock = 20,
    /// <summary>Id 1: the golden one.</summary>
    Map = 21,
    RuinShard = 22,
    RuinStone = 23,
    /// <summary>Counted in two parts, paid and free.</summary>
    PrismKey = 24,
    PrismCard = 25,
    DShard = 26,
    DCube = 27,
    PrismTicket = 28,
    ChallengeExTicket = 29,
    DStar = 30,
    NicknameTicket = 80,
    Gold = 100,
    Power = 101,
    Soul = 102,
    SpellBook = 103,
    /// <summary>Id: the kind of ticket.</summary>
    CardTicket = 104,
    SciencePoint = 105,
    PrestigeBonusPoint = 106,
    Ether = 107,
    TruthSeed = 108,
    PrismCrystal = 109,
    DStone = 110,
    DTechPoint = 111,
    Tachyon = 112,
    /// <summary>Time of acceleration.</summary>
    WheelOfLifeAccel = 113,
    PrismStone = 114,
    TruthCrystal = 115,
    MysticToken = 116,
    EternalToken = 117,
    /// <summary>Id: the card.</summary>
    CardMold = 118,
    TruthStone = 119,
    /// <summary>Not used.</summary>
    DFuel = 120,
    BlessEnergy = 121,
    MiracleCrystal = 122,
    RevelationLight = 123,
    DestinyEnergy = 124,
    QuantumPoint = 125,
    TCrystal = 126,
    Ash = 127,
    Research = 200,
    Weapon = 210,
    /// <summary>Id: the card, or below 0 for any card of the grade.</summary>
    Card = 220,
    /// <summary>Id: the weapon; sub-id: the soul upgrade.</summary>
    SoulUpgrade = 230,
    /// <summary>Id: the weapon; sub-id: the soul upgrade.</summary>
    SoulEnhance = 231,
    SoulAltar = 232,
    Innovation = 240,
    DevilOrderUpgrade = 241,
    WarAIUpgrade = 242,
    GoldenCubeUpgrade = 243,
    TruthTreeUpgrade = 250,
    MeditationUpgrade = 251,
    MysticCube = 252,
    EternityCube = 253,
    Enlighten = 254,
    TruthPath = 255,
    ChaosChamber = 256,
    Exploration = 257,
    SimulationRoom = 258,
    KardashevDevice = 259,
    /// <summary>Id and grade.</summary>
    Artifact = 260,
    Ascension = 261,
    TruthPathUpgrade = 262,
    TruthUpgrade = 263,
    DimensionUpgrade = 270,
    /// <summary>Id and grade.</summary>
    DimensionalGear = 271,
    Oracle = 272,
    OracleBlessing = 273,
    OracleMiracle = 274,
    OracleRevelation = 275,
    OracleDestiny = 276,
    Nexus = 277,
    QuantumCore = 278,
    QuantumUpgrade = 279,
    NetworkHub = 280,
    TEngine = 281,
    /// <summary>Not used.</summary>
    TEngineUpgrade = 282,
    Overmind = 283,
    Ragnarok = 284,
    Doomfire = 285,
    AshUpgrade = 286,
    DimensionalAccel = 287,
    DimensionalOverlap = 288,
    DimensionalSystem = 289,
    MainGrade = 300,
    ExtendedGrade = 301,
    GameMode = 302,
    Leaderboard = 303,
    LeaderboardTier = 304,
    Tier = 310,
    Rank = 311,
    /// <summary>Id: the rank.</summary>
    RankIcon = 312,
    /// <summary>Id: the rank.</summary>
    RankFrame = 313,
    Field = 314,
    ScienceRank = 315,
    DevilOrderRank = 316,
    WarAIRank = 317,
    GoldenCubeRank = 318,
    DimensionRank = 319,
    EpicUpgrade = 320,
    EpicWeaponUpgrade = 321,
    CommonUpgrade = 322,
    DestinyRank = 323,
    QuantumRank = 324,
    DoomRank = 325,
    DimensionalDiveRank = 326,
    RankSpecialBonus = 327,
    Brick = 330,
    Character = 340,
    ProfileFrame = 341,
    ProfileIcon = 342,
    ProfileBanner = 343,
    /// <summary>Id: the booster; amount: seconds.</summary>
    Booster = 350,
    /// <summary>Id: the challenge.</summary>
    Challenge = 360,
    SpecialMission = 361,
    Event = 370,
    Mission = 380,
    /// <summary>Id and grade.</summary>
    ConsumableItem = 390,
    /// <summary>Tag: the reward; grants its whole bundle.</summary>
    RewardBox = 400,
    /// <summary>Tag: the gacha; draws at once.</summary>
    Gacha = 401,
    /// <summary>Tag: the membership.</summary>
    Membership = 402,
    SurpriseReward = 403,
    SurpriseBuff = 404,
    /// <summary>Id and grade; starts at once.</summary>
    EventBuff = 405,
    /// <summary>Id: the special buff.</summary>
    SpecialBuff = 406,
    DivineBeast = 410,
    SystemAssist = 420,
    ForgeLevel = 430,
    Bullet = 500,
    Status = 501,
    Bonus = 502,
    Shop = 600,
    /// <summary>Tag "mile": refreshes the mileage shop.</summary>
    ShopRefresh = 601,
    PiggyBankPoint = 700,
    BuffEvent = 800,
}

/// <summary>The stats that bonuses act on.</summary>
public enum MasterUpgradeType
{
    None = 0,
    /// <summary>Gold of bricks and mine.</summary>
    Gold = 1,
    /// <summary>Power of damage dealt and mine.</summary>
    Power = 2,
    /// <summary>Bullets regained in a second.</summary>
    DefaultBulletRegen = 10,
    /// <summary>Most bullets.</summary>
    DefaultBulletMax = 11,
    /// <summary>Damage of the default weapon.</summary>
    DefaultWeaponDmg = 20,
    /// <summary>Firing speed of the default weapon.</summary>
    DefaultWeaponSpd = 21,
    /// <summary>Bullets of a shot of the default weapon.</summary>
    DefaultWeaponUpgrade = 22,
    /// <summary>Above 0: its bullets bounce.</summary>
    DefaultWeaponBounce = 23,
    /// <summary>Above 0: the stronger default weapon.</summary>
    DefaultWeaponEnhance = 24,
    AllWeaponDmg = 30,
    AllWeaponSpd = 31,
    /// <summary>Most enhance levels of weapons.</summary>
    AllWeaponLevel = 32,
    BulletSpd = 40,
    /// <summary>Life of bullets.</summary>
    BulletDuration = 41,
    BulletSize = 42,
    CriChance = 50,
    CriDmg = 51,
    SuperCriChance = 52,
    SuperCriDmg = 53,
    /// <summary>Percent.</summary>
    DoubleShotChance = 60,
    /// <summary>Percent of damage for each enhance level.</summary>
    WeaponEnhanceBonus = 70,
    /// <summary>Weapon prices and enhance costs.</summary>
    WeaponEnhanceCostDown = 71,
    /// <summary>Above 0: tapping gives the tap buff.</summary>
    TapBuff = 100,
    /// <summary>Tap buff for each stack.</summary>
    TapBuffBonus = 101,
    /// <summary>Most tap buff.</summary>
    TapBuffMax = 102,
    /// <summary>From 1 on the default weapon fires on its own.</summary>
    AutoTap = 103,
    GoldBrickChance = 110,
    DiamondBrickChance = 111,
    RuneChance = 112,
    /// <summary>More runes of a drop.</summary>
    Rune = 113,
    BlockHpDown = 200,
    ResearchCostDown = 201,
    RankPowerDown = 202,
    SoulEnhanceMaxLevelUp = 203,
    DivineBeastHpDown = 204,
    /// <summary>Soul of a prestige.</summary>
    PrestigeBonus = 300,
    /// <summary>Gold, power and runes of the mine.</summary>
    MiningSpeed = 310,
    /// <summary>Seconds of mining that count.</summary>
    MiningTimeLimit = 311,
    /// <summary>Items only: pays mining time at once.</summary>
    FastMining = 312,
    /// <summary>Science points of a step.</summary>
    SciencePoint = 320,
    /// <summary>Added to the science rank.</summary>
    ScienceRank = 321,
    /// <summary>Items only: pays science time at once.</summary>
    FastSciencePoint = 322,
    /// <summary>Divides the time of recipes.</summary>
    ForgeSpeed = 330,
    Ether = 340,
    MeditationTime = 341,
    /// <summary>Highest skill of a meditation.</summary>
    MeditationSkillLevel = 342,
    Tachyon = 343,
    /// <summary>Items only: pays ether time at once.</summary>
    FastEther = 344,
    /// <summary>Not used.</summary>
    DFuel = 345,
    /// <summary>Highest level of a cell.</summary>
    TruthPathCellLevel = 346,
    /// <summary>From 1 on: mystic meditations.</summary>
    MeditationMysticGrade = 347,
    /// <summary>From 1 on: mystic cells.</summary>
    TruthPathMysticGrade = 348,
    /// <summary>Dimension stones of the wheel of life.</summary>
    DStone = 350,
    /// <summary>Percent more.</summary>
    ArtifactDrop = 360,
    MapDrop = 361,
    RuinDrop = 362,
    LagrangeDrop = 363,
    /// <summary>Not used.</summary>
    DropControl = 369,
    BattleHp = 370,
    BattleAtk = 371,
    /// <summary>Both BattleHp and BattleAtk.</summary>
    BattleStat = 372,
    /// <summary>All bonuses of a research; needs a target.</summary>
    EnhanceResearch = 380,
    /// <summary>All bonuses of a level of the soul altar; needs a target.</summary>
    EnhanceSoulAltar = 381,
    /// <summary>All bonuses of a divine beast; needs a target.</summary>
    EnhanceDivineBeast = 382,
    /// <summary>All bonuses of an eternity cube; needs a target.</summary>
    EnhanceEternityCube = 383,
    /// <summary>Research tiers kept at rank-up.</summary>
    KeepResearch = 400,
    /// <summary>Fields kept at rank-up.</summary>
    KeepField = 401,
    /// <summary>Ranks kept at prestige.</summary>
    KeepRank = 402,
    /// <summary>Percent of power kept at rank-up.</summary>
    SavePower = 410,
    /// <summary>Percent of soul kept at dimension warp.</summary>
    SaveSoul = 411,
    ChallengeWallBlockHpDown = 500,
    ChallengeLicenceGold = 510,
    BlessingEnergy = 520,
    /// <summary>Highest acceleration of the blessing.</summary>
    BlessingAccelLevel = 521,
    MiracleCrystal = 522,
    MiracleCrystalConversionCapacity = 523,
    /// <summary>Seconds.</summary>
    MiracleCrystalConversionTime = 524,
    MiracleChance = 525,
    MiracleValue = 526,
    RevelationLight = 527,
    DestinyEnergy = 528,
    QuantumPoint = 530,
    /// <summary>Added to the quantum rank.</summary>
    QuantumRank = 531,
    /// <summary>Divides the time of a step.</summary>
    QuantumPointSpeed = 532,
    /// <summary>Not used.</summary>
    TEngineModule = 533,
    /// <summary>Not used.</summary>
    TEngineEnergy = 534,
    /// <summary>Not used.</summary>
    TCrystal = 535,
    RuneIncinerationSpeed = 540,
    RuneIncinerationCapacity = 541,
    Ash = 542,
    /// <summary>Special bonuses of the dive.</summary>
    RankSpecialBonusUp = 600,
    /// <summary>Seconds off the wait for the dive's next special bonus.</summary>
    RankSpecialBonusTime = 601,
}

/// <summary>Counts that an innovation can grow with.</summary>
public enum MasterUpgradeReferType
{
    None = 0,
    ResearchTier = 1,
    AllResearchLevel = 2,
    WeaponCount = 3,
    AllWeaponEnhanceLevel = 4,
    FieldMax = 5,
    AllCardLevel = 6,
    AllSoulUpgradeLevel = 7,
    AllDivineBeastLevel = 8,
    ChallengeWallDistance = 10,
    ChallengeLicenceRank = 11,
    ScienceRank = 20,
    DevilOrderRank = 21,
    Rank = 22,
    WarAIRank = 23,
    AllInnovationResearchLevel = 24,
    AllSoulEnhanceLevel = 25,
    GoldenCubeRank = 26,
    TruthTreeUpgrade = 27,
    DimensionRank = 28,
    AllDivineBeastExLevel = 29,
    ChallengeChaosStage = 30,
    QuantumRank = 31,
    DestinyRank = 32,
    ChallengeLagrangeStage = 33,
    DoomRank = 34,
    CivilLevel = 35,
    Enlightenment = 36,
    Ascension = 37,
}

/// <summary>What missions count.</summary>
public enum MasterMissionType
{
    None = 0,
    Login = 1,
    /// <summary>Subtype: the event.</summary>
    EventLogin = 2,
    /// <summary>Keeps the highest.</summary>
    LoginCount = 3,
    BreakBlock = 10,
    ClearBoard = 11,
    FireBullet = 12,
    /// <summary>A large number.</summary>
    GetGold = 20,
    /// <summary>A large number.</summary>
    GetPower = 21,
    /// <summary>A large number.</summary>
    GetSoul = 22,
    GetCard = 23,
    /// <summary>A large number.</summary>
    GetDStone = 24,
    /// <summary>Subtype: the tag of the points.</summary>
    GetMissionPoint = 25,
    /// <summary>A large number.</summary>
    GetSciencePoint = 26,
    /// <summary>Subtype: the main event; keeps the highest.</summary>
    GetEventPoint = 27,
    GetEther = 28,
    GetPrismCristal = 29,
    Research = 30,
    /// <summary>A large number.</summary>
    GetTachyon = 31,
    GetBoosterPoint = 32,
    /// <summary>A large number.</summary>
    GetQuantumPoint = 33,
    /// <summary>Not used.</summary>
    GetDFuel = 34,
    /// <summary>A large number.</summary>
    GetDestinyEnergy = 35,
    /// <summary>A large number.</summary>
    GetTCrystal = 36,
    /// <summary>A large number.</summary>
    GetAsh = 37,
    EnhanceWeapon = 40,
    LevelUpCard = 41,
    DivineBeastEx = 42,
    SoulUpgradeAndEnhance = 50,
    EpicUpgrade = 60,
    RankUp = 70,
    Prestige = 71,
    DimensionWarp = 72,
    GetMiningReward = 80,
    /// <summary>Not used.</summary>
    GetSupplies = 81,
    GetSupriseRewardAndBuff = 82,
    ActiveBooster = 90,
    UseItem = 100,
    UseMagicClock = 101,
    RefreshMileageShop = 110,
    Mileage = 111,
    IAP = 120,
    Ads = 121,
    InnovationUpgrade = 130,
    InnovationWeaponUpgrade = 131,
    InnovationBrickUpgrade = 132,
    DevilOrderRankUpgrade = 140,
    DevilOrderBlockUpgrade = 141,
    DevilOrderDivineBeastUpgrade = 142,
    WarAIResearchUpgrade = 150,
    WarAISoulAltarUpgrade = 151,
    GoldenCubeDivineBeastUpgrade = 152,
    GoldenCubeInnovationUpgrade = 153,
    CompleteMeditation = 190,
    GetArtifact = 200,
    GetArtifactHeroic = 204,
    GetArtifactEpic = 206,
    GetArtifactLegend = 208,
    GetArtifactMystic = 209,
    MergeArtifact = 220,
    DissolveArtifact = 221,
    Forge = 230,
    ChallengeWall = 240,
    ChallengeLicence = 241,
    ChallengeChaos = 242,
    SearchZoneCount = 243,
    ChallengeLagrange = 244,
    ChallengeDive = 245,
    Challenge = 249,
    OracleBlessingCharge = 250,
    OracleRevelationUpgrade = 252,
    OracleDestinyUpgrade = 253,
    QuantumUpgrade = 260,
    NetworkHubUpgrade = 270,
    /// <summary>Not used.</summary>
    TEngineUpgrade = 271,
    /// <summary>Not used.</summary>
    OvermindUpgrade = 272,
    RuneIncineration = 280,
    AshUpgrade = 281,
    /// <summary>Not used.</summary>
    DimensionalAccelFuel = 282,
    GetDimensionalGear = 300,
    GetDimensionalGearHeroic = 302,
    GetDimensionalGearEpic = 303,
    GetDimensionalGearLegend = 304,
    GetDimensionalGearMystic = 305,
    MergeDimensionalGear = 306,
    DissolveDimensionalGear = 307,
    /// <summary>Not used.</summary>
    CharacterCount = 1000,
    /// <summary>Keeps the highest.</summary>
    AchievedRank = 1001,
    /// <summary>Keeps the highest.</summary>
    AchievedField = 1002,
    /// <summary>Keeps the highest.</summary>
    LicenceLevel = 1003,
    /// <summary>Keeps the highest.</summary>
    AchievedTruthTree = 1004,
    /// <summary>Keeps the highest.</summary>
    ChallengeWallDistance = 1005,
    /// <summary>Keeps the highest.</summary>
    MaxCardLevel = 1006,
    /// <summary>Keeps the highest.</summary>
    SoulAltarLevel = 1007,
    /// <summary>Keeps the highest.</summary>
    MaxBoostLevel = 1008,
    /// <summary>Keeps the highest.</summary>
    ScienceRank = 1009,
    /// <summary>Keeps the highest.</summary>
    DevilOrderRank = 1010,
    /// <summary>Keeps the highest.</summary>
    WarAIRank = 1011,
    /// <summary>Keeps the highest.</summary>
    GoldenCubeRank = 1012,
    /// <summary>Keeps the highest.</summary>
    MaxLevelDivineBeast = 1013,
    /// <summary>Keeps the highest.</summary>
    EternityCubeActivation = 1014,
    /// <summary>Keeps the highest.</summary>
    DimensionRank = 1015,
    /// <summary>Keeps the highest.</summary>
    ForgeLevel = 1016,
    /// <summary>Keeps the highest.</summary>
    EnlightenLevel = 1017,
    /// <summary>Keeps the highest.</summary>
    MysticCard = 1018,
    /// <summary>Keeps the highest.</summary>
    DestinyRank = 1019,
    /// <summary>Keeps the highest.</summary>
    QuantumRank = 1020,
    /// <summary>Keeps the highest.</summary>
    DoomRank = 1021,
    /// <summary>Not used.</summary>
    DimensionalOverlap = 1022,
    /// <summary>Keeps the highest.</summary>
    AscensionLevel = 1023,
    /// <summary>Keeps the highest.</summary>
    DimensionalDiveRank = 1024,
    /// <summary>Keeps the highest.</summary>
    DimensionalDiveDmgRank = 1025,
    /// <summary>Keeps the highest.</summary>
    DimensionalDiveGoldRank = 1026,
    /// <summary>Keeps the highest.</summary>
    DimensionalDivePowerRank = 1027,
    /// <summary>Keeps the highest.</summary>
    DimensionalDiveSoulRank = 1028,
    /// <summary>Keeps the highest.</summary>
    DimensionalDiveSciencePointRank = 1029,
    /// <summary>Keeps the highest.</summary>
    DimensionalDiveDStoneRank = 1030,
}
