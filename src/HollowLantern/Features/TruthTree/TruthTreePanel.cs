using Engine;

namespace HollowLantern;

/// <summary>The tree of truth: each branch costs a seed, and can be lit from a neighbour that burns.</summary>
public sealed class TruthTreePanel : TreePanel
{
    [Field] private TruthTreeCenterView _centerView = null!;
    [Field] private PresetPanel _presetPanel = null!;
    [Field] private LocalizationText? _textTruthSeed, _textResetCost;
    [Field] private ToggleComponent? _toggleReset;

    protected override IEnumerable<TreeNode> Nodes => M.Data.TruthTreeList.Select(NodeOf);

    public void OnClickReset()
    {
        if (GameData is null) return;
        if (GameData.TruthTreeUpgrades.Count == 0) UIManager.Instance.ShowToast(ResultCode.EmptyTruthTreeUpgrades);
        else UICommon.OpenButton2TextKey("reset", "truth_tree_reset_alert", _ => Reset());
    }

    public override void OnClickPoints() => GetAbove<TruthGardenPanel>().OrNull()?.ShowStone();

    internal static TreeNode NodeOf(MasterTruthTree row) => new(
        row.Id, new(row.X, row.Y), row.Circle, row.Number, row.Left, row.Right, row.Up, row.Down, row.Grade, row.SafeGetTypeList(0));

    protected override ResultCode Light(Game game, int id) => game.TruthTreeUpgrade(id);
    protected override bool IsLit(int id) => GameData!.TruthTreeUpgrades.ContainsKey(id);

    protected override void OnCreate()
    {
        base.OnCreate();
        _presetPanel.Set(
            () => Game?.BuildTruthTreePresetData(),
            text => Game?.IsTruthTreePresetDataValid(text) ?? false,
            (text, force) => Game?.ApplyTruthTreePresetData(text, force) ?? false,
            preset => Game?.FormatTruthTreePresetDataWithName(preset),
            text => Game?.BuildTruthTreePresetPreviewData(text) ?? default);
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnGemChanged -= Draw;
        save.OnTruthSeedChanged -= OnTreeChanged;
        save.OnTruthTreeUpgradeChanged -= OnTreeChanged;
        UIManager.Instance.OnTimeSeconds -= RefreshCentre;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (!isOn) return;
        save.OnGemChanged += Draw;
        save.OnTruthSeedChanged += OnTreeChanged;
        save.OnTruthTreeUpgradeChanged += OnTreeChanged;
        UIManager.Instance.OnTimeSeconds += RefreshCentre;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override void Draw()
    {
        var lit = GameData?.TruthTreeUpgrades;
        var total = UserData.Data.GetTruthSeedTotalCount();
        ShowLit(lit?.Keys ?? []);
        E.SetText(_textTruthSeed, lit is null ? "" : $"{total - lit.Count}/{total}");
        E.SetText(_textResetCost, lit is null ? "" : $"{GameData!.GetTruthSeedResetCost():N0}");
        E.SetToggle(_toggleReset, lit is { Count: > 0 });
        ShowResetPrice(GameData?.GetTruthSeedResetCost() ?? 0);
        RefreshCentre();
    }

    protected override void ShowInfo(int id)
    {
        var lit = GameData?.TruthTreeUpgrades;
        ((TruthTreeInfoPanel)InfoPanel).Set(id, lit is not null && UserData.Data.GetTruthSeedTotalCount() > lit.Count, id == M.TruthTreeCenterId || lit?.ContainsKey(id) == true);
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Draw();
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data, int id) => OnTreeChanged(data);
    private void OnUpgradeStatusChanged(UpgradeStatus before, UpgradeStatus now) => RefreshCentre();
    private void RefreshCentre() => _centerView.Set(GameData is null ? null : Game);

    private void Reset()
    {
        if (!this.Exists() || Game is not { } game) return;
        var result = game.ResetTruthTree();
        if (result == ResultCode.Success) TellReset();
        else UIManager.Instance.ShowToast(result);
    }
}
