namespace HollowLantern;

// Gold changes many times a frame, so its event only marks what the next frame does once.
public sealed partial class ResearchPanel
{
    private void Listen(bool isOn)
    {
        _save.OnSystemAssistStateChanged -= OnSystemAssistStateChanged;
        _save.OnGoldChanged -= OnGoldChanged;
        _save.OnTierDataChanged -= OnTierDataChanged;
        if (Game is null) return;
        Game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        Game.OnRankChanged -= OnRankChanged;
        if (!isOn) return;
        _save = UserData.Data;
        _save.OnSystemAssistStateChanged += OnSystemAssistStateChanged;
        _save.OnGoldChanged += OnGoldChanged;
        _save.OnTierDataChanged += OnTierDataChanged;
        Game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Game.OnRankChanged += OnRankChanged;
    }

    private void Rebuild()
    {
        _scrollPanel.Clear(false);
        Refresh(Game);
    }

    private void OnSystemAssistStateChanged(MasterSystemAssistType type) => Rebuild();
    private void OnUpgradeStatusChanged(UpgradeStatus prev, UpgradeStatus current) => _scrollPanel.Refresh();
    private void OnRankChanged() => Rebuild();

    private void OnGoldChanged(UserData.IReadOnlyGameData gameData)
    {
        if (gameData == GameData) _isGoldChanged = _isRefreshAssistResourceStateReserved = true;
    }

    private void OnTierDataChanged(UserData.IReadOnlyGameData gameData, int tier)
    {
        if (gameData != GameData || _scrollPanel.Content is not { } content) return;
        var position = content.AnchoredPosition;
        Rebuild();
        if (!_isAssistProcessing) Main.NextFrame(this, () => content.AnchoredPosition = position);
    }
}
