using Engine;

namespace HollowLantern;

/// <summary>The techs of other dimensions: each dimension gives a point, and a point lights one. The outer ring comes later.</summary>
public sealed class DimensionTechPanel : TreePanel
{
    [Field] private PresetPanel _presetPanel = null!;
    [Field] private LocalizationText? _textPoint, _textResetCost;
    [Field] private ToggleComponent? _toggleExpansion, _toggleExpansionTechSelected, _toggleReset;

    protected override IEnumerable<TreeNode> Nodes => M.Data.DimensionTechList.Select(NodeOf);

    public void OnClickReset() => UIManager.Instance.OpenUI<UIDimensionReset>();

    internal static TreeNode NodeOf(MasterDimensionTech row) => new(
        row.Id, new(row.X, row.Y), row.Circle, row.Number, row.Left, row.Right, row.Up, row.Down, row.Grade, row.SafeGetTypeList(0), row.IsExpansion);

    protected override ResultCode Light(Game game, int id) => game.DimensionTechUpgrade(id);
    protected override bool IsLit(int id) => GameData!.DimensionTechUpgrades.ContainsKey(id);

    protected override void OnCreate()
    {
        base.OnCreate();
        _presetPanel.Set(
            () => Game?.BuildDimensionTechPresetData(),
            text => Game?.IsDimensionTechPresetDataValid(text) ?? false,
            ApplyPreset,
            preset => Game?.FormatDimensionTechPresetDataWithName(preset),
            text => Game?.BuildDimensionTechPresetPreviewData(text) ?? default);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        MainManager.Instance.OnAfterDimensionReset -= TellReset;
        save.OnGemChanged -= Draw;
        save.OnUnlockedContentsChanged -= Draw;
        save.OnDTechPointChanged -= OnTreeChanged;
        save.OnDimensionRankChanged -= OnTreeChanged;
        save.OnDimensionTechUpgradeChanged -= OnTreeChanged;
        if (!isOn) return;
        MainManager.Instance.OnAfterDimensionReset += TellReset;
        save.OnGemChanged += Draw;
        save.OnUnlockedContentsChanged += Draw;
        save.OnDTechPointChanged += OnTreeChanged;
        save.OnDimensionRankChanged += OnTreeChanged;
        save.OnDimensionTechUpgradeChanged += OnTreeChanged;
    }

    protected override void Draw()
    {
        var isExpanded = UserData.Data.IsUnlockedContents(ContentsType.DimensionExpansion);
        Map.ShowExpansion(isExpanded);
        E.SetToggle(_toggleExpansion, isExpanded);
        ShowLit(GameData?.DimensionTechUpgrades.Keys ?? []);
        E.SetText(_textPoint, GameData is null ? "" : $"{GameData.DimensionTechPoint}/{GameData.TotalDimensionTechPoint}");
        E.SetText(_textResetCost, GameData is null ? "" : $"{Game!.GetDimensionResetCost():N0}");
        E.SetToggle(_toggleReset, GameData is { DimensionTechUpgrades.Count: > 0 });
        ShowResetPrice(GameData is null ? 0 : Game!.GetDimensionResetCost());
    }

    protected override void ShowInfo(int id)
    {
        var isExpansion = M.Data.GetDimensionTech(id) is { ByteBuffer: not null, IsExpansion: true };
        var isAble = GameData is { DimensionTechPoint: >= 1 } data && (!isExpansion || data.DimensionTechUpgrades.Count >= M.Data.DimensionTechSetting.ExpansionTechCount);
        E.SetToggle(_toggleExpansionTechSelected, isExpansion);
        ((DimensionTechInfoPanel)InfoPanel).Set(id, isAble, id == M.DimensionTechCenterId || GameData?.DimensionTechUpgrades.ContainsKey(id) == true);
    }

    private bool ApplyPreset(string? text, bool force)
    {
        var isApplied = Game?.ApplyDimensionTechPresetData(text, force) ?? false;
        if (this.Exists()) Draw();
        return isApplied;
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Draw();
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data, int id) => OnTreeChanged(data);
}
