using Engine;

namespace HollowLantern;

/// <summary>A place of a deck.</summary>
public abstract class DeckSlotView : GameContentsUI
{
    public enum ButtonActionType { None = 0, Equip = 1, Unequip = 2, Change = 3 }

    [Field] private int _slotIndex;
    [Field] private DeckView _view = null!;
    [Field] private Selectable? _button;
    [Field] private ToggleComponent? _toggleEquip, _toggleUnequip, _toggleChange;

    private Action? _stopListening;
    private int _chosenId;

    public event Action<DeckSlotView>? OnSelect;

    public int SlotIndex => _slotIndex;
    public int Id => (uint)_slotIndex < Deck.Places.Count ? Deck.Places[_slotIndex] : 0;

    /// <summary>What a tap does.</summary>
    public ButtonActionType ButtonAction { get; private set; }

    private protected abstract Deck Deck { get; }

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    /// <summary>Says what a tap will do for whoever is chosen now; 0 is nobody.</summary>
    internal void Choose(int id)
    {
        _chosenId = id;
        ButtonAction = id < 1 ? ButtonActionType.None : id == Id ? ButtonActionType.Unequip : Id < 1 ? ButtonActionType.Equip : ButtonActionType.Change;
        E.SetToggle(_toggleEquip, ButtonAction == ButtonActionType.Equip);
        E.SetToggle(_toggleUnequip, ButtonAction == ButtonActionType.Unequip);
        E.SetToggle(_toggleChange, ButtonAction == ButtonActionType.Change);
        E.SetInteractable(_button, ButtonAction != ButtonActionType.None || Id > 0);
    }

    protected override void Refresh(Game? game)
    {
        _stopListening?.Invoke();
        _stopListening = null;
        base.Refresh(game);
        if (GameData is null) return;
        Draw();
        _stopListening = Deck.Listen(UserData.Data, Draw);
    }

    private void Draw()
    {
        var isThere = Deck.IsCandidate(Id);
        _view.Object.SetActive(isThere);
        if (isThere)
        {
            var (hp, atk) = Deck.StrengthOf(Id, Game!.UpgradeStatus);
            _view.Set(new(Deck.InfoOf(Id), hp, atk));
        }
        else _view.Set(default);
        Choose(_chosenId);
    }
}
