using static MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>What a mystic card asks for besides its copies.</summary>
public readonly record struct MysticCardCost(int Mold, int Token, int PrismCard);

/// <summary>What the next level of a card costs.</summary>
public static partial class C
{
    /// <summary>Copies for the next level; the last row goes on for ever. -1 for a grade without a price.</summary>
    public static int GetCardLevelUpCount(bool isUltimate, MasterStandardGradeType grade, int level)
    {
        if (isUltimate)
        {
            return M.Data.TryGetUltimateCardLevel(NextUltimateLevel(level), out var ultimate)
                ? ByGrade(grade, ultimate.CountNormal, ultimate.CountHeroic, ultimate.CountEpic, ultimate.CountLegendary) : -1;
        }
        return M.Data.TryGetCardLevel(NextLevel(level), out var row)
            ? ByGrade(grade, row.CountNormal, row.CountHeroic, row.CountEpic, row.CountLegendary) : -1;
    }

    /// <summary>Spell books for the next level, by the same rules.</summary>
    public static int GetCardLevelUpSpellBook(bool isUltimate, MasterStandardGradeType grade, int level)
    {
        if (isUltimate)
        {
            return M.Data.TryGetUltimateCardLevel(NextUltimateLevel(level), out var ultimate)
                ? ByGrade(grade, ultimate.SpellBookNormal, ultimate.SpellBookHeroic, ultimate.SpellBookEpic, ultimate.SpellBookLegenday) : -1;
        }
        return M.Data.TryGetCardLevel(NextLevel(level), out var row)
            ? ByGrade(grade, row.SpellBookNormal, row.SpellBookHeroic, row.SpellBookEpic, row.SpellBookLegenday) : -1;
    }

    /// <summary>Copies from a level to the highest.</summary>
    public static int GetCardLevelUpCountToMax(MasterStandardGradeType grade, int level)
    {
        var count = 0;
        for (; level < M.CardLevelMax; level++) count += GetCardLevelUpCount(false, grade, level);
        return count;
    }

    public static bool TryGetMysticCardCost(int level, out MysticCardCost cost)
    {
        var isFound = M.Data.TryGetCardLevel(NextLevel(level), out var row);
        cost = isFound ? new(row.MysticMold, row.MysticToken, row.MysticPrismCard) : default;
        return isFound;
    }

    private static int NextLevel(int level) => Math.Min(level + 1, M.CardLevelMax);
    private static int NextUltimateLevel(int level) => Math.Min(level + 1, M.DefinedUltimateCardLevelMax);

    private static int ByGrade(MasterStandardGradeType grade, int normal, int heroic, int epic, int legendary) => grade switch
    {
        Common or Superior or Rare => normal,
        Heroic => heroic,
        Epic => epic,
        Legendary => legendary,
        _ => -1,
    };
}
