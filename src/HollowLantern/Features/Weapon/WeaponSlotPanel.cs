namespace HollowLantern;

/// <summary>The five weapons that fire. While one of the list is chosen, each slot is a key that takes it.</summary>
public sealed class WeaponSlotPanel : UIComponent
{
    private readonly List<WeaponSlotView> _slots = [];
    private bool _isInit;
    private Game? _game;

    public event Action<WeaponSlotView>? OnSelect;

    public void Refresh(Game? game)
    {
        Init();
        _game = game;
        foreach (var slot in _slots) slot.Refresh(_game);
    }

    /// <param name="id">The chosen weapon; 0 for none.</param>
    public void Select(int id)
    {
        Init();
        foreach (var slot in _slots)
        {
            slot.ButtonAction = id < 1 ? WeaponSlotView.ButtonActionType.None
                : slot.Data.Id == id ? WeaponSlotView.ButtonActionType.Unequip
                : slot.Data.Id < 1 ? WeaponSlotView.ButtonActionType.Equip
                : WeaponSlotView.ButtonActionType.Change;
        }
    }

    /// <param name="isIdle">The player has a weapon that fires from no slot: the free ones call for it.</param>
    public void Call(bool isIdle)
    {
        foreach (var slot in _slots) slot.Call(isIdle);
    }

    protected override void OnCreate() => Init();

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        Object.GetAllBelow(_slots, includeInactive: true);
        foreach (var slot in _slots) slot.OnSelect += slot => OnSelect?.Invoke(slot);
    }
}
