using Engine;

namespace HollowLantern;

// The parts of the screen that chooses the three for the temple of chaos.
public sealed class BattleDivineBeastPanel : DeckPanel
{
    [Field] private BattleDivineBeastSlotPanel? _slotPanel;
    [Field] private BattleDivineBeastInfoPanel? _infoPanel;

    private protected override Deck Deck => Deck.DivineBeasts;
    private protected override DeckSlotPanel? SlotPanel => _slotPanel;
    private protected override DeckInfoPanel? InfoPanel => _infoPanel;
}

public sealed class BattleDivineBeastSlotPanel : DeckSlotPanel;

public sealed class BattleDivineBeastSlotView : DeckSlotView
{
    private protected override Deck Deck => Deck.DivineBeasts;
}

public sealed class BattleDivineBeastView : DeckView;

public sealed class BattleDivineBeastViewRow : DeckViewRow;

public sealed class BattleDivineBeastInfoPanel : DeckInfoPanel
{
    private protected override Deck Deck => Deck.DivineBeasts;

    public void OnClickBattleHpDetailButton() => OpenDetail(static (ui, mode, id) => ui.SetDivineBeastBattleHp(mode, id));
    public void OnClickBattleAtkDetailButton() => OpenDetail(static (ui, mode, id) => ui.SetDivineBeastBattleAtk(mode, id));

    private void OpenDetail(Action<UIDetail, MasterGameModeType, int> fill)
    {
        var id = Id;
        if (GameManager.Instance.Game is not { } game || !M.Data.DivineBeastMap.ContainsKey(id)) return;
        UIManager.Instance.OpenUI<UIDetail>(ui =>
        {
            if (ui is not null) fill(ui, game.GameMode, id);
        });
    }
}
