using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>What the player's ranks and fields pay, level by level.</summary>
[UIResourcePath("UI/Pass", "UIPass"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIPass : UIPopup
{
    /// <summary>After these ranks and fields the next pass begins.</summary>
    private static readonly int[] _rankEnds = [21, 30, 42], _fieldEnds = [33, 46, 60];

    [Field] private ToggleComponent? _toggleEpicFieldPass2, _toggleEpicRankPass2, _toggleEpicFieldPass3, _toggleEpicRankPass3, _toggleEpicFieldPass4, _toggleEpicRankPass4;

    /// <summary>Which of the passes is looked at, by its number. Those of a kind share one track.</summary>
    [Field] private ToggleGroupComponent? _rankPass, _fieldPass;
    [Field] private PassPanel _rankTrack = null!, _fieldTrack = null!;
    [Field] private ProductView _rankOffer = null!, _fieldOffer = null!;

    protected override void OnLoad()
    {
        base.OnLoad();
        Turn(_rankPass, _rankTrack, _rankOffer);
        Turn(_fieldPass, _fieldTrack, _fieldOffer);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        UIManager.Instance.OnTimeSeconds += Reveal;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UIManager.Instance.OnTimeSeconds -= Reveal;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Reveal();
        E.SetToggle(_rankPass, $"{1 + Ended(_rankEnds, UserData.Data.MainGame.AchievedRank)}");
        E.SetToggle(_fieldPass, $"{1 + Ended(_fieldEnds, UserData.Data.MainGame.AchievedField)}");
    }

    /// <summary>Has the track and what is sold beside it follow the number.</summary>
    private static void Turn(ToggleGroupComponent? passes, PassPanel track, ProductView offer)
    {
        if (!passes.Exists()) return;
        var (normal, epic, state, shop) = (track.MissionIdNormal, track.MissionIdEpic, track.EpicPassId, offer.ShopId);
        passes.OnValueChanged += value =>
        {
            var later = int.Parse(value ?? "1") - 1;
            track.Set(normal + 2 * later, epic + 2 * later, 0, later == 0 ? state : $"{state}_{later + 1}");
            offer.Set(shop, later);
        };
    }

    /// <summary>Shows the numbers of the passes that have begun, also behind the open page.</summary>
    private void Reveal()
    {
        var game = UserData.Data.MainGame;
        Reveal(Ended(_rankEnds, game.AchievedRank), _toggleEpicRankPass2, _toggleEpicRankPass3, _toggleEpicRankPass4);
        Reveal(Ended(_fieldEnds, game.AchievedField), _toggleEpicFieldPass2, _toggleEpicFieldPass3, _toggleEpicFieldPass4);
    }

    private static void Reveal(int ended, params ReadOnlySpan<ToggleComponent?> later)
    {
        for (var i = 0; i < later.Length; i++) E.SetToggle(later[i], i < ended);
    }

    private static int Ended(int[] ends, int achieved) => ends.Count(end => achieved > end);
}
