using Engine;

namespace HollowLantern;

// The parts of the screen that chooses the three for the Lagrange point.
public sealed class BattleWeaponPanel : DeckPanel
{
    [Field] private BattleWeaponSlotPanel? _slotPanel;
    [Field] private BattleWeaponInfoPanel? _infoPanel;

    private protected override Deck Deck => Deck.Weapons;
    private protected override DeckSlotPanel? SlotPanel => _slotPanel;
    private protected override DeckInfoPanel? InfoPanel => _infoPanel;
}

public sealed class BattleWeaponSlotPanel : DeckSlotPanel;

public sealed class BattleWeaponSlotView : DeckSlotView
{
    private protected override Deck Deck => Deck.Weapons;
}

public sealed class BattleWeaponView : DeckView;

public sealed class BattleWeaponViewRow : DeckViewRow;

public sealed class BattleWeaponInfoPanel : DeckInfoPanel
{
    private protected override Deck Deck => Deck.Weapons;
}
