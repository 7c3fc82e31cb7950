// Made from the schema by Master.Generator. Change the schema instead.
#nullable enable
using Google.FlatBuffers;
using QuenAsset;

namespace MasterData;

/// <summary>how good a thing is</summary>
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
    /// <summary>upper bound; nothing carries it</summary>
    Max = 9,
    /// <summary>the look of golden clocks and maps</summary>
    Golden = 90,
}

/// <summary>grades with the plus steps of artifacts and gears</summary>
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
    /// <summary>upper bound; nothing carries it</summary>
    Max = 15,
    /// <summary>the look of golden clocks and maps</summary>
    Golden = 90,
}

/// <summary>other names of the upper grades, for the shine of an icon</summary>
public enum MasterSpecialGradeType
{
    None = 0,
    /// <summary>Rare</summary>
    Ethereal = 1,
    /// <summary>Heroic</summary>
    Arcane = 2,
    /// <summary>Epic</summary>
    Prime = 3,
    /// <summary>Legendary</summary>
    Divine = 4,
    /// <summary>Mystic</summary>
    Celestial = 5,
    /// <summary>Eternal</summary>
    Ultimate = 6,
}

/// <summary>days of the week</summary>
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

/// <summary>how a product is paid</summary>
public enum MasterCostType
{
    None = 0,
    /// <summary>through the store's purchase service</summary>
    Cash = 1,
    /// <summary>by watching an ad</summary>
    Ads = 2,
    /// <summary>with something the player holds</summary>
    Item = 3,
}

/// <summary>the parts of a currency that is counted in two; None is both together</summary>
public enum MasterCurrencyType
{
    None = 0,
    Paid = 1,
    Free = 2,
}

/// <summary>what moves a shop place to its next product</summary>
public enum MasterProductStageType
{
    None = 0,
    /// <summary>when it is bought out</summary>
    Purchase = 1,
    /// <summary>nothing reads it</summary>
    Login = 2,
}

/// <summary>what a player must have done before buying</summary>
public enum MasterProductSaleType
{
    None = 0,
    /// <summary>bought the named product</summary>
    PurchaseProduct = 1,
    /// <summary>reached the rank</summary>
    AchievedRank = 2,
    /// <summary>had a first prestige</summary>
    FirstPrestige = 3,
    /// <summary>got a first legendary card</summary>
    FirstLegendCard = 4,
    /// <summary>nothing more</summary>
    Membership = 5,
}

/// <summary>when bought counts start again at 0</summary>
public enum MasterProductResetType
{
    None = 0,
    Day = 1,
    Week = 2,
    Month = 3,
}

/// <summary>when a shop place is shown; None is always</summary>
public enum MasterProductDisplayType
{
    None = 0,
    /// <summary>until its time is over</summary>
    BeforeExpired = 1,
    /// <summary>once no waiting time locks it</summary>
    AfterUnlocked = 2,
    /// <summary>inside its sale window</summary>
    WithIn = 3,
}

/// <summary>card tickets</summary>
public enum MasterGachaTicketType
{
    None = 0,
    Gacha = 1,
    LegendGacha = 2,
    LegendSelect = 3,
    EpicGacha = 4,
}

/// <summary>the game's modes, each with its own data</summary>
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

/// <summary>boosters, each adding percents to one stat</summary>
public enum MasterBoosterType
{
    None = 0,
    Gold = 1,
    Damage = 2,
    Power = 3,
}

/// <summary>what a surprise box holds</summary>
public enum MasterSurpriseBoxType
{
    None = 0,
    Reward = 1,
    Buff = 2,
}

/// <summary>elements of the new world</summary>
public enum MasterNewWorldModeType
{
    None = 0,
    Fire = 1,
    Water = 2,
    Magic = 3,
}

/// <summary>challenges, each with its own tickets</summary>
public enum MasterChallengeModeType
{
    None = 0,
    Wall = 1,
    Licence = 2,
    Chaos = 3,
    Lagrange = 4,
    Dive = 5,
}

/// <summary>what stands on a board</summary>
public enum MasterEntityType
{
    None = 0,
    Block = 1,
    Object = 2,
}

/// <summary>how a bonus works; None keeps the larger value</summary>
public enum MasterUpgradeValueType
{
    None = 0,
    /// <summary>adds</summary>
    Add = 1,
    /// <summary>multiplies by 1 + value / 100</summary>
    Percent = 2,
    /// <summary>multiplies</summary>
    Multiply = 3,
    /// <summary>divides</summary>
    Divide = 4,
}

/// <summary>soul upgrades of a weapon</summary>
public enum MasterSoulUpgradeType
{
    None = 0,
    DmgBonus = 1,
    EnhanceCostDown = 2,
}

/// <summary>counts that multiply a bonus of the network hub</summary>
public enum MasterNetworkHubReferType
{
    None = 0,
    /// <summary>1 after ten years of blessing</summary>
    DecadeBlessing = 1,
    /// <summary>1 after a hundred</summary>
    CenturyBlessing = 2,
    /// <summary>1 after a thousand</summary>
    MillenniumBlessing = 3,
    /// <summary>acceleration of the blessing</summary>
    BlessingAccel = 4,
    /// <summary>levels of all revelations</summary>
    RelveationUpgrade = 5,
    DestinyRank = 6,
    QuantumRank = 10,
    /// <summary>levels of all quantum upgrades</summary>
    QuantumUpgrade = 11,
    /// <summary>levels of all upgrades of the hub</summary>
    NetworkHubUpgrade = 12,
    /// <summary>always 0</summary>
    TCount = 13,
    DoomRank = 20,
    /// <summary>levels of all ash upgrades</summary>
    AshUpgrade = 21,
    /// <summary>always 0</summary>
    DimensionOverlap = 22,
}

/// <summary>switches of the system manager</summary>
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

/// <summary>boards of the best</summary>
public enum MasterLeaderboardType
{
    None = 0,
    Rank = 1,
    ChallengeWall = 2,
    ChallengeLicence = 3,
}

/// <summary>leagues of a board, lowest first</summary>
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

/// <summary>how a profile picture opens; None is by being granted</summary>
public enum MasterProfileItemUnlockType
{
    None = 0,
    /// <summary>by rank</summary>
    AchievedRank = 1,
}

/// <summary>what a special mission of the dive forbids</summary>
public enum MasterGameConstraintType
{
    None = 0,
    /// <summary>no rank-up</summary>
    FixedRank = 1,
    /// <summary>no research above this tier</summary>
    LimitedResearch = 10,
    /// <summary>only this field</summary>
    FixedField = 20,
    /// <summary>only the first weapons, this many</summary>
    LimitedWeapon = 30,
    /// <summary>less gold every 5 seconds, by percent</summary>
    GoldDown = 40,
    /// <summary>less power every 5 seconds, by percent</summary>
    PowerDown = 41,
    /// <summary>less damage every 5 seconds, by percent</summary>
    DmgDown = 42,
    /// <summary>no soul menu</summary>
    NoSoulMenu = 50,
}

/// <summary>what a special mission of the dive asks for</summary>
public enum MasterGameGoalType
{
    None = 0,
    Rank = 1,
    ResearchTier = 2,
    Gold = 10,
    Power = 11,
    /// <summary>damage in a second</summary>
    Dmg = 12,
    /// <summary>broken bricks of one kind</summary>
    BreakBlock = 20,
}
