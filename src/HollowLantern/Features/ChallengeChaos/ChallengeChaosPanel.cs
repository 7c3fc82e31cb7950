using Engine;

namespace HollowLantern;

/// <summary>The temple of chaos on the event tab.</summary>
public sealed class ChallengeChaosPanel : ChallengeStagePanel
{
    [Field] private List<ChallengeChaosSlotView> _divineBeastViews = [];

    protected override ChallengeEntry Entry => ChallengeEntry.Chaos;
    protected override string TicketShop => "UIShop_Challenge_Chaos";
    protected override long AutoPlayState => UserState.UI_Challenge_Chaos_AutoPlay;
    protected override int UnlockedStage => Math.Min(UserData.Data.ChallengeChaos.UnlockedStage, ChallengeStageTable.Chaos.LastStage);
    protected override int SelectedStage
    {
        get => UserData.Data.ChallengeChaos.SelectedStage;
        set => UserData.Data.ChallengeChaos.SetSelectedStage(value);
    }

    public override void OnClickStage() => UIManager.Instance.OpenUI<UIChallengeChaosStage>(list =>
    {
        if (list is not null) list.OnSelectStage += view => SelectedStage = view.Data.Stage;
    });

    protected override void Listen(UserData data, Action onChange, bool isOn)
    {
        if (isOn) data.OnChallengeChaosChanged += onChange;
        else data.OnChallengeChaosChanged -= onChange;
    }

    protected override void ShowDeck(Game game, out LargeNumber hp, out LargeNumber atk)
    {
        (hp, atk) = (LargeNumber.Zero, LargeNumber.Zero);
        foreach (var view in _divineBeastViews)
        {
            view.Set(game);
            view.OnSelect -= OnSelectSlot;
            view.OnSelect += OnSelectSlot;
            hp += view.Hp;
            atk += view.Atk;
        }
    }

    private static void OnSelectSlot(ChallengeChaosSlotView view) => UIManager.Instance.OpenUI<UIBattleDivineBeast>(picker => picker?.Set(view.Id));
}
