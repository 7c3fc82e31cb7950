using Extended = MasterData.MasterExtendedGradeType;
using Special = MasterData.MasterSpecialGradeType;
using Standard = MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>From one scale of grades to another.</summary>
public static partial class Extensions
{
    /// <summary>Without the plus steps.</summary>
    public static Standard ToStandard(this Extended grade) => grade switch
    {
        Extended.Common => Standard.Common,
        Extended.Superior => Standard.Superior,
        Extended.Rare => Standard.Rare,
        Extended.Heroic or Extended.HeroicPlus => Standard.Heroic,
        Extended.Epic or Extended.EpicPlus => Standard.Epic,
        Extended.Legendary or Extended.LegendaryPlus or Extended.LegendaryPlus2 => Standard.Legendary,
        Extended.Mystic or Extended.MysticPlus or Extended.MysticPlus2 => Standard.Mystic,
        Extended.Eternal => Standard.Eternal,
        _ => Standard.None,
    };

    public static Extended ToExtended(this Standard grade) => grade switch
    {
        Standard.Common => Extended.Common,
        Standard.Superior => Extended.Superior,
        Standard.Rare => Extended.Rare,
        Standard.Heroic => Extended.Heroic,
        Standard.Epic => Extended.Epic,
        Standard.Legendary => Extended.Legendary,
        Standard.Mystic => Extended.Mystic,
        Standard.Eternal => Extended.Eternal,
        _ => Extended.None,
    };

    /// <summary>The upper six grades under their other names.</summary>
    public static Special ToSpecial(this Standard grade) =>
        grade is >= Standard.Rare and <= Standard.Eternal ? (Special)(grade - 2) : Special.None;

    public static Standard ToStandard(this Special grade) =>
        grade is >= Special.Ethereal and <= Special.Ultimate ? (Standard)(grade + 2) : Standard.None;

    /// <summary>How many pluses follow the grade's name.</summary>
    public static int GetPlusGrade(this Extended grade) => grade switch
    {
        Extended.HeroicPlus or Extended.EpicPlus or Extended.LegendaryPlus or Extended.MysticPlus => 1,
        Extended.LegendaryPlus2 or Extended.MysticPlus2 => 2,
        _ => 0,
    };

    public static ExtendedGradeTypeFlag ToFlag(this Extended grade) =>
        grade is >= Extended.Common and <= Extended.Eternal ? (ExtendedGradeTypeFlag)(1 << (int)grade - 1) : ExtendedGradeTypeFlag.None;

    public static StandardGradeTypeFlag ToFlag(this Standard grade) =>
        grade is >= Standard.Common and <= Standard.Eternal ? (StandardGradeTypeFlag)(1 << (int)grade - 1) : StandardGradeTypeFlag.None;
}
