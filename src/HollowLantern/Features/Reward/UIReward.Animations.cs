namespace HollowLantern;

// Which ceremony a draw gets.
public partial class UIReward
{
    /// <summary>The gachas of cards: theirs goes by what was drawn.</summary>
    private static readonly string?[] _gachasByGrade = ["card", "card_epic", "card_legend", "card_legend_select"];

    /// <summary>Whether the draws of a gacha have the ceremony of their grade, and none of their own.</summary>
    public static bool IsShownByGrade(string? gachaId) => _gachasByGrade.AsSpan().Contains(gachaId);

    /// <summary>The ceremony for the best of some rewards: "rare" to "legendary", or "none" for what has no grade.</summary>
    public static string? GetGachaAnimationIdByGrade(IReadOnlyCollection<ElementInfo>? rewards)
    {
        if (rewards is not { Count: > 0 }) return null;
        var best = rewards.Max(static reward => reward.Grade).ToStandard();
        if (best is MasterStandardGradeType.None) return best.ToSnakeCase();
        return ((MasterStandardGradeType)Math.Clamp((int)best, (int)MasterStandardGradeType.Rare, (int)MasterStandardGradeType.Legendary)).ToSnakeCase();
    }

    /// <summary>Whoever draws has shown it already, as a wheel does: the prizes come as any others.</summary>
    private static bool IsWithoutCeremony(ElementInfo gachaInfo) => TryGetGacha(gachaInfo, out var gacha) && gacha.NoAnimation;

    private static bool TryGetGacha(ElementInfo info, out MasterGacha gacha) => M.Data.TryGetGacha(row => row.Mode == info.GameMode && row.Id == info.Tag, out gacha);

    private static GachaRewardPanel? LoadGachaPanel(ElementInfo gachaInfo, List<ElementInfo> rewards)
    {
        if (IsWithoutCeremony(gachaInfo)) return null;
        var isKnown = TryGetGacha(gachaInfo, out var gacha);
        var id = isKnown && !IsShownByGrade(gacha.Id) ? gacha.Id : GetGachaAnimationIdByGrade(rewards);
        return ResourceManager.Instance.LoadGachaRewardPanel(id)?.Root.Get<GachaRewardPanel>();
    }
}
