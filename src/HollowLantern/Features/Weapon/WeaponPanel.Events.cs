using Engine;

namespace HollowLantern;

// What happens around the weapons. Gold and bonuses change many times a frame: events only mark, the next frame draws once.
public sealed partial class WeaponPanel
{
    private void Bind(Game game)
    {
        _save = UserData.Data;
        _save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        _save.OnGoldChanged += OnGoldChanged;
        _save.OnWeaponChanged += OnWeaponChanged;
        game.OnRankChanged += OnRankChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    private void Unbind()
    {
        if (_save is { } save)
        {
            _save = null;
            save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
            save.OnGoldChanged -= OnGoldChanged;
            save.OnWeaponChanged -= OnWeaponChanged;
        }
        if (Game is null) return;
        Game.OnRankChanged -= OnRankChanged;
        Game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (GameMode == MasterGameModeType.Main && _scrollPanel.Exists()) _scrollPosition = _scrollPanel.NormalizedPosition;
    }

    /// <summary>A tap on the chosen weapon takes the choice back.</summary>
    private void OnSelectWeapon(WeaponView view)
    {
        var id = view.HasRow ? view.Data.Master.Id : 0;
        SetSelectedId(id == _selectedId ? 0 : id, false);
    }

    private void OnSelectSlot(WeaponSlotView? slot)
    {
        if (slot is null) return;
        if (_selectedId >= 1)
        {
            if (Game is not null && slot.ButtonAction != WeaponSlotView.ButtonActionType.None)
                Game.SetWeapon(slot.SlotIndex, slot.ButtonAction == WeaponSlotView.ButtonActionType.Unequip ? 0 : _selectedId);
            SetSelectedId(0, false);
            return;
        }
        var id = slot.Data.Id;
        SetSelectedId(id, false);
        if (_scrollPanel.Exists()) _scrollPanel.MoveTo(_dataList.FindIndex(data => data.Master.Id == id), false, Beside, Beside);
    }

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => _isRefreshAssistStateReserved = true;

    private void OnGoldChanged(UserData.IReadOnlyGameData gameData)
    {
        if (gameData == GameData) _isRefreshAssistResourceStateReserved = _isGoldChanged = true;
    }

    private void OnWeaponChanged(UserData.IReadOnlyGameData gameData, int id)
    {
        if (gameData == GameData) Redraw();
    }

    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => Redraw();

    private void OnRankChanged() => SetSelectedId(0, true);

    private void Redraw()
    {
        if (_scrollPanel.Exists()) _scrollPanel.MarkDataUpdated();
        _isRefreshInfoReserved = _isRefreshAssistStateReserved = true;
    }
}
