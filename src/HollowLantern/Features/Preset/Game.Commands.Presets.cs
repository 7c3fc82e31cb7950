namespace HollowLantern;

// Both trees as texts.
public partial class Game
{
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

    public string? BuildDimensionTechPresetData() => _gameData.BuildDimensionTechPresetData();
    public bool IsDimensionTechPresetDataValid(string? data) => _gameData.IsDimensionTechPresetDataValid(data);
    public PresetPreview.PreviewData BuildDimensionTechPresetPreviewData(string? data) => _gameData.BuildDimensionTechPresetPreviewData(data);
    public string? FormatDimensionTechPresetDataWithName(UserPreset.PresetData data) => _gameData.FormatDimensionTechPresetDataWithName(data);

    public bool ApplyDimensionTechPresetData(string? data, bool force)
    {
        var isDone = _gameData.ApplyDimensionTechPresetData(data, force);
        RefreshUpgradeStatus();
        return isDone;
    }
}
