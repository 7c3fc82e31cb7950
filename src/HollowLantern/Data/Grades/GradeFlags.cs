namespace HollowLantern;

/// <summary>A choice of grades, as the filters of artifacts keep it.</summary>
[Flags]
public enum ExtendedGradeTypeFlag
{
    None = 0,
    Common = 1,
    Superior = 2,
    Rare = 4,
    Heroic = 8,
    HeroicPlus = 16,
    Epic = 32,
    EpicPlus = 64,
    Legendary = 128,
    LegendaryPlus = 256,
    LegendaryPlus2 = 512,
    Mystic = 1024,
    MysticPlus = 2048,
    MysticPlus2 = 4096,
    Eternal = 8192,
    All = -1,
}

[Flags]
public enum StandardGradeTypeFlag
{
    None = 0,
    Common = 1,
    Superior = 2,
    Rare = 4,
    Heroic = 8,
    Epic = 16,
    Legendary = 32,
    Mystic = 64,
    Eternal = 128,
    All = -1,
}
