using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>The tree of truth: each branch costs a seed, and can be lit from a neighbour that burns.</summary>
public sealed class TruthTreePanel : GameContentsUI
{
    [Field] private TreeMap _map = null!;
    [Field] private TruthTreeCenterView _centerView = null!;
    [Field] private MapZoom _zoom = null!;
    [Field] private TruthTreeInfoPanel _infoPanel = null!;
    [Field] private PresetPanel _presetPanel = null!;
    [Field] private LocalizationText? _textTruthSeed, _textResetCost;
    [Field] private ToggleComponent? _toggleReset, _toggleOneTouch;
    [Field] private WiredEvent _onReset, _onActive;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;

    public event Action? OnReset, OnActive;

    private static bool IsOneTouch => UserData.Data.GetNumberStateValue(UserState.UI_TruthTree_OneTouch) > 0;

    public void ChangeZoom(int step) => _zoom.ChangeZoom(step);

    public void ClearSelection() => Select(0);

    public void OnClickActivate()
    {
        if (_map.SelectedId == 0 || Game is not { } game) return;
        var id = _map.SelectedId;
        if (!_map.IsConnected(id))
        {
            UIManager.Instance.ShowToastTextKey("truth_tree_not_connected");
            return;
        }
        var result = game.TruthTreeUpgrade(id);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        _map.PlayLighting(id);
        _onActive.Invoke();
        OnActive.SafeInvoke();
    }

    public void OnClickReset()
    {
        if (GameData is null) return;
        if (GameData.TruthTreeUpgrades.Count == 0) UIManager.Instance.ShowToast(ResultCode.EmptyTruthTreeUpgrades);
        else UICommon.OpenButton2TextKey("reset", "truth_tree_reset_alert", _ => Reset());
    }

    public void OnClickOneTouch()
    {
        UserData.Data.SetNumberState(UserState.UI_TruthTree_OneTouch, IsOneTouch ? 0 : 1);
        RefreshOneTouch();
    }

    internal static TreeNode NodeOf(MasterTruthTree row) => new(
        row.Id, new(row.X, row.Y), row.Circle, row.Number, row.Left, row.Right, row.Up, row.Down, row.Grade, row.SafeGetTypeList(0));

    protected override void OnCreate()
    {
        _map.Build(M.Data.TruthTreeList.Select(NodeOf));
        _map.OnSelect += OnSelect;
        _presetPanel.Set(
            () => Game?.BuildTruthTreePresetData(),
            text => Game?.IsTruthTreePresetDataValid(text) ?? false,
            (text, force) => Game?.ApplyTruthTreePresetData(text, force) ?? false,
            preset => Game?.FormatTruthTreePresetDataWithName(preset),
            text => Game?.BuildTruthTreePresetPreviewData(text) ?? default);
    }

    protected override void Refresh(Game? game)
    {
        UIManager.Instance.OnTimeSeconds -= RefreshCentre;
        Game?.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (_save is not null)
        {
            _save.OnTruthSeedChanged -= OnTreeChanged;
            _save.OnTruthTreeUpgradeChanged -= OnTreeChanged;
            _save = null;
        }
        base.Refresh(game);
        Draw();
        if (GameData is null) return;
        _save = UserData.Data;
        _save.OnTruthSeedChanged += OnTreeChanged;
        _save.OnTruthTreeUpgradeChanged += OnTreeChanged;
        UIManager.Instance.OnTimeSeconds += RefreshCentre;
        game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        _zoom.Refresh();
        RefreshOneTouch();
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Draw();
    }

    private void OnTreeChanged(UserData.IReadOnlyGameData data, int id) => OnTreeChanged(data);
    private void OnUpgradeStatusChanged(UpgradeStatus before, UpgradeStatus now) => RefreshCentre();
    private void RefreshCentre() => _centerView.Set(GameData is null ? null : Game);

    private void Draw()
    {
        var lit = GameData?.TruthTreeUpgrades;
        var total = UserData.Data.GetTruthSeedTotalCount();
        _map.Show(lit?.Keys ?? []);
        E.SetText(_textTruthSeed, lit is null ? "" : $"{total - lit.Count}/{total}");
        E.SetText(_textResetCost, lit is null ? "" : $"{GameData!.GetTruthSeedResetCost():N0}");
        E.SetToggle(_toggleReset, lit is { Count: > 0 });
        RefreshCentre();
        ShowInfo();
    }

    private void ShowInfo()
    {
        var (id, lit) = (_map.SelectedId, GameData?.TruthTreeUpgrades);
        _infoPanel.Set(id, lit is not null && UserData.Data.GetTruthSeedTotalCount() > lit.Count, id == M.TruthTreeCenterId || lit?.ContainsKey(id) == true);
    }

    private void Select(int id)
    {
        _map.Select(id);
        ShowInfo();
    }

    private void OnSelect(int id)
    {
        if (!IsOneTouch)
        {
            Select(id == _map.SelectedId ? 0 : id);
            return;
        }
        if (GameData?.TruthTreeUpgrades.ContainsKey(id) != false) return;
        _map.Select(id);
        OnClickActivate();
        Select(0);
    }

    private void Reset()
    {
        if (!this.Exists() || Game is not { } game) return;
        var result = game.ResetTruthTree();
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        _onReset.Invoke();
        OnReset.SafeInvoke();
    }

    private void RefreshOneTouch()
    {
        E.SetToggle(_toggleOneTouch, IsOneTouch);
        if (IsOneTouch) Select(0);
    }
}
