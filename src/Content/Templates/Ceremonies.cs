using HollowLantern;
using MasterData;

namespace Content.Templates;

/// <summary>What the reward popup plays for draws.</summary>
public static class Ceremonies
{
    /// <summary>A gacha that has no ceremony must say so, or each of its draws asks in vain for one of its name.</summary>
    /// <param name="isWritten">Whether there is a template for a path.</param>
    public static IEnumerable<string> Faults(MasterTables tables, Predicate<string> isWritten) =>
        from row in tables.Gacha
        where !row.NoAnimation && !UIReward.IsShownByGrade(row.Id) && !isWritten("UI/Reward/gacha_" + row.Id)
        select $"Gacha {row.Id}: there is no template \"UI/Reward/gacha_{row.Id}\". Write it, or set NoAnimation.";
}
