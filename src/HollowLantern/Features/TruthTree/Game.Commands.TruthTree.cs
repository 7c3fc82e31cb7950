namespace HollowLantern;

public partial class Game
{
    public ResultCode TruthTreeUpgrade(int id) => Refreshed(_gameData.TruthTreeUpgrade(id, skipEvent: false));
    public ResultCode ResetTruthTree() => Refreshed(_gameData.ResetTruthTree(UserData.Data));
    public ResultCode TruthUpgrade(int id, int upgradeCount) => Refreshed(_gameData.TruthUpgrade(id, _upgradeStatus, upgradeCount));

    public string? BuildTruthTreePresetData() => _gameData.BuildTruthTreePresetData();
    public bool IsTruthTreePresetDataValid(string? data) => _gameData.IsTruthTreePresetDataValid(data);
    public PresetPreview.PreviewData BuildTruthTreePresetPreviewData(string? data) => _gameData.BuildTruthTreePresetPreviewData(data);
    public string? FormatTruthTreePresetDataWithName(UserPreset.PresetData data) => _gameData.FormatTruthTreePresetDataWithName(data);

    public bool ApplyTruthTreePresetData(string? data, bool force)
    {
        var isDone = _gameData.ApplyTruthTreePresetData(data, force);
        RefreshUpgradeStatus(); // It may have taken away more than it could light.
        return isDone;
    }
}
