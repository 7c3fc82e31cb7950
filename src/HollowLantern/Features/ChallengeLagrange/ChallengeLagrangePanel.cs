using Engine;

namespace HollowLantern;

/// <summary>The Lagrange point on the event tab. All beasts that the player owns stand behind the three weapons.</summary>
public sealed class ChallengeLagrangePanel : ChallengeStagePanel
{
    [Field] private List<ChallengeLagrangeSlotView> _slots = [];

    protected override ChallengeEntry Entry => ChallengeEntry.Lagrange;
    protected override string TicketShop => "UIShop_Challenge_Lagrange";
    protected override long AutoPlayState => UserState.UI_Challenge_Lagrange_AutoPlay;
    protected override int UnlockedStage => Math.Min(UserData.Data.ChallengeLagrange.UnlockedStage, ChallengeStageTable.Lagrange.LastStage);
    protected override int SelectedStage
    {
        get => UserData.Data.ChallengeLagrange.SelectedStage;
        set => UserData.Data.ChallengeLagrange.SetSelectedStage(value);
    }

    public override void OnClickStage() => UIManager.Instance.OpenUI<UIChallengeLagrangeStage>(list =>
    {
        if (list is not null) list.OnSelectStage += view => SelectedStage = view.Data.Stage;
    });

    protected override void Listen(UserData data, Action onChange, bool isOn)
    {
        if (isOn) data.OnChallengeLagrangeChanged += onChange;
        else data.OnChallengeLagrangeChanged -= onChange;
    }

    protected override void ShowDeck(Game game, out LargeNumber hp, out LargeNumber atk)
    {
        UserData.Data.GetDivineBeastTotalBattleStatus(game.UpgradeStatus, out hp, out atk);
        foreach (var slot in _slots)
        {
            slot.Set();
            slot.OnSelect -= OnSelectSlot;
            slot.OnSelect += OnSelectSlot;
        }
    }

    private static void OnSelectSlot(ChallengeLagrangeSlotView view) => UIManager.Instance.OpenUI<UIBattleWeapon>(picker => picker?.Set(view.Id));
}
