using Engine;
using QuenAsset;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>What the player's ranks and fields pay, level by level.</summary>
[UIResourcePath("UI/Pass", "UIPass"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIPass : UIPopup
{
    /// <summary>After these ranks and fields the next pass begins.</summary>
    private static readonly int[] _rankEnds = [21, 30, 42], _fieldEnds = [33, 46, 60];

    [Field] private ToggleComponent? _toggleEpicFieldPass2, _toggleEpicRankPass2, _toggleEpicFieldPass3, _toggleEpicRankPass3, _toggleEpicFieldPass4, _toggleEpicRankPass4;

    /// <summary>Which of the passes is looked at, by its number.</summary>
    [Field] private ToggleGroupComponent? _rankPass, _fieldPass;

    protected override void OnOpen()
    {
        base.OnOpen();
        var game = UserData.Data.MainGame;
        Reveal(game.AchievedRank, _rankEnds, _rankPass, _toggleEpicRankPass2, _toggleEpicRankPass3, _toggleEpicRankPass4);
        Reveal(game.AchievedField, _fieldEnds, _fieldPass, _toggleEpicFieldPass2, _toggleEpicFieldPass3, _toggleEpicFieldPass4);
    }

    private static void Reveal(int achieved, int[] ends, ToggleGroupComponent? passes, params ReadOnlySpan<ToggleComponent?> later)
    {
        for (var i = 0; i < ends.Length; i++) E.SetToggle(later[i], achieved > ends[i]);
        E.SetToggle(passes, $"{1 + ends.Count(end => achieved > end)}");
    }
}
