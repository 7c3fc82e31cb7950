/*
 * Adapts the game's formulas, which answer through an out parameter, to the functions of a level
 * that columns hold. Each overload fixes what is not the level, and nothing is worked out until
 * the function is called.
 */
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Tables.Ladders;

/// <summary>Formulas as functions of the level alone, without any bonus.</summary>
internal static class Formula
{
    public delegate void ByLevel<T>(int level, out T result);
    public delegate void ByLevelAndBonus<T>(int level, UpgradeStatus? bonuses, out T result);
    public delegate void ByTypeAndLevel(MasterElementType type, int level, out LargeNumber result);

    public static Func<int, LargeNumber> Of<T>(ByLevel<T> formula) where T : notnull => level =>
    {
        formula(level, out var result);
        return ToLarge(result);
    };

    public static Func<int, LargeNumber> Of<T>(ByLevelAndBonus<T> formula) where T : notnull => level =>
    {
        formula(level, null, out var result);
        return ToLarge(result);
    };

    public static Func<int, LargeNumber> Of(ByTypeAndLevel formula, MasterElementType type) => level =>
    {
        formula(type, level, out var result);
        return result;
    };

    /// <summary>
    /// A LargeNumber passes untouched. Other numbers go through double, so a long beyond 2^53 may
    /// lose its last digits.
    /// </summary>
    private static LargeNumber ToLarge<T>(T value) where T : notnull => value is LargeNumber large ? large : Convert.ToDouble(value);
}
