using Engine;

namespace HollowLantern;

// Gold changes many times a frame, so its event only marks what the next frame does once.
public sealed partial class FieldPanel
{
    private bool _isGoldChanged;

    private void RefreshState()
    {
        E.SetToggle(_toggleFieldLock, UserData.Data.GetNumberStateValue(UserState.UI_Field_Locked) > 0);
        E.SetToggle(_toggleDivineBeast, GameManager.Instance.GameMode == MasterGameModeType.Main && UserData.Data.MainGame.AchievedField >= M.DivineBeastFieldMin);
        RefreshAssistState();
    }

    private void RefreshAssistState()
    {
        var isOn = HasFields && UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.FieldUnlock);
        E.SetToggle(_toggleAssistUnlock, isOn);
        E.SetToggle(_toggleAssistUnlockAvailable, isOn && Game!.IsUnlockFieldAssistAvailable());
    }

    private void Listen(bool isOn)
    {
        _save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
        _save.OnGoldChanged -= OnGoldChanged;
        _save.OnFieldChanged -= OnRowsChanged;
        _save.OnUnlockedFieldChanged -= OnRowsChanged;
        _save.OnAchievedRankChanged -= OnRowsChanged;
        _save.OnSelectedFieldChanged -= OnRowsChanged;
        _save.OnAchievedFieldChanged -= OnAchievedFieldChanged;
        _save.OnDivineBeastChanged -= OnDivineBeastChanged;
        if (Game is null) return;
        Game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        Game.OnRankChanged -= OnRankChanged;
        if (!isOn) return;
        _save = UserData.Data;
        _save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        _save.OnGoldChanged += OnGoldChanged;
        _save.OnFieldChanged += OnRowsChanged;
        _save.OnUnlockedFieldChanged += OnRowsChanged;
        _save.OnAchievedRankChanged += OnRowsChanged;
        _save.OnSelectedFieldChanged += OnRowsChanged;
        _save.OnAchievedFieldChanged += OnAchievedFieldChanged;
        _save.OnDivineBeastChanged += OnDivineBeastChanged;
        Game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Game.OnRankChanged += OnRankChanged;
    }

    /// <summary>The beast's panel opens above the sheet, so it can't stay within the page, which cuts off what leaves it.</summary>
    private void ShowOverStage()
    {
        if (!_divineBeastInfoPanel.Exists()) return;
        for (var at = Object.Parent; at.Exists(); at = at.Parent)
            if (at.Get<LobbyWindow>().Exists()) _divineBeastInfoPanel.Object.SetParent(at, false);
    }

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => RefreshAssistState();

    private void OnGoldChanged(UserData.IReadOnlyGameData gameData)
    {
        if (gameData == GameData && UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.FieldUnlock)) _isGoldChanged = true;
    }

    private void OnRowsChanged(UserData.IReadOnlyGameData gameData)
    {
        if (gameData == GameData) RefreshData();
    }

    private void OnAchievedFieldChanged(UserData.IReadOnlyGameData gameData)
    {
        if (gameData == GameData) RefreshState();
    }

    private void OnDivineBeastChanged(int id) => _scrollPanel.Refresh();

    private void OnUpgradeStatusChanged(UpgradeStatus prev, UpgradeStatus current)
    {
        _scrollPanel.Refresh();
        if (_selectedId != 0 && _divineBeastInfoPanel.Exists()) _divineBeastInfoPanel.Refresh();
    }

    private void OnRankChanged() => SetSelectedId(0, true);
}
