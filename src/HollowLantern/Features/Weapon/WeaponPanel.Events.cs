namespace HollowLantern;

public sealed partial class WeaponPanel
{
    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
        save.OnGoldChanged -= OnMoneyChanged;
        save.OnWeaponChanged -= OnWeaponChanged;
        save.OnWeaponSlotChanged -= OnWeaponSlotChanged;
        game.OnRankChanged -= OnRankChanged;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (!isOn) return;
        save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        save.OnGoldChanged += OnMoneyChanged;
        save.OnWeaponChanged += OnWeaponChanged;
        save.OnWeaponSlotChanged += OnWeaponSlotChanged;
        game.OnRankChanged += OnRankChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override void RefreshMoney()
    {
        RefreshAssistResourceState();
        base.RefreshMoney();
    }

    protected override void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary)
    {
        base.OnUpgradeStatusChanged(status, withoutTemporary);
        _isRefreshInfoReserved = _isRefreshAssistStateReserved = true;
    }

    /// <summary>A tap on the chosen weapon takes the choice back. What is still a secret opens no box that would tell it.</summary>
    private void OnSelectWeapon(WeaponView view)
    {
        if (App.Pointer.IsDoubleClick) return;
        var id = view.HasRow && view.State != WeaponView.StateType.Hidden ? view.Data.Master.Id : 0;
        SetSelectedId(id == _selectedId ? 0 : id, false);
    }

    private void OnSelectSlot(WeaponSlotView? slot)
    {
        if (slot is null) return;
        if (slot.ButtonAction != WeaponSlotView.ButtonActionType.Equip && App.Pointer.IsDoubleClick) return; // The first half has chosen what is in it, or has just filled it.
        if (_selectedId >= 1)
        {
            if (Game is not null && slot.ButtonAction != WeaponSlotView.ButtonActionType.None)
                Game.SetWeapon(slot.SlotIndex, slot.ButtonAction == WeaponSlotView.ButtonActionType.Unequip ? 0 : _selectedId);
            SetSelectedId(0, false);
            return;
        }
        var id = slot.Data.Id < 1 ? FindIdle() : slot.Data.Id;
        SetSelectedId(id, false);
        var index = -1;
        for (var i = 0; i < Items.Count; i++)
            if (((WeaponView.ViewData)Items[i]).Master.Id == id) index = i;
        ScrollPanel.MoveTo(index, false, Beside, Beside);
    }

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => _isRefreshAssistStateReserved = true;

    private void OnWeaponChanged(UserData.IReadOnlyGameData gameData, int id)
    {
        if (gameData != GameData) return;
        ScrollPanel.Refresh();
        _isRefreshInfoReserved = _isRefreshAssistStateReserved = true;
    }

    private void OnWeaponSlotChanged(UserData.IReadOnlyGameData gameData, int slot) => _isRefreshAssistStateReserved |= gameData == GameData;

    private void OnRankChanged() => SetSelectedId(0, true);
}
