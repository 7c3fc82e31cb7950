using Engine;

namespace HollowLantern;

/// <summary>What makes an area's searches faster, shorter and more.</summary>
public sealed class AreaExplorationSearchUpgradePanel : GameContentsUIPanel
{
    [Field] private UpgradeView _viewSpeed = null!, _viewSpeedMap = null!, _viewCompress = null!, _viewMulti = null!;
    [Field] private WiredEvent _onUpgradeSpeed, _onUpgradeSpeedMap, _onUpgradeCompress, _onUpgradeMulti;

    private readonly AreaWatch _watch;

    public AreaExplorationSearchUpgradePanel() => _watch = new(() => Refresh(Game));

    public int AreaId { get; private set; }

    public void SetAreaId(int areaId)
    {
        AreaId = areaId;
        Refresh(Game);
    }

    public void OnClickUpgradeSpeed() => Answer(Game?.ExplorationSpeedUpgrade(AreaId, UserData.Data.UpgradeButtonCount), _onUpgradeSpeed);
    public void OnClickUpgradeSpeedMap() => Answer(Game?.ExplorationSpeedMapUpgrade(AreaId), _onUpgradeSpeedMap);
    public void OnClickUpgradeCompress() => Answer(Game?.ExplorationCompressUpgrade(AreaId), _onUpgradeCompress);
    public void OnClickUpgradeMulti() => Answer(Game?.ExplorationMultiUpgrade(AreaId), _onUpgradeMulti);

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _watch.Follow(GameData, AreaId);
        if (GameData is not { } data) return;
        if (M.Data.TryGetExploration(AreaId, out var row)) Show(data, row, data.GetExplorationDimensionData(AreaId));
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnUpgradeButtonCountChanged -= OnUpgradeButtonCountChanged;
        save.OnTachyonChanged -= OnTachyonChanged;
        if (!isOn) return;
        save.OnUpgradeButtonCountChanged += OnUpgradeButtonCountChanged;
        save.OnTachyonChanged += OnTachyonChanged;
    }

    private void Show(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area)
    {
        var level = area.SpeedUpgradeLevel;
        ShowLevel(_viewSpeed, level, row.SpeedUpgradeLevelMax);
        Describe(_viewSpeed, "desc_up_searchspeed_m", "next_level_value_multiply", row.GetSpeedUpgradeValue(level).Display(true), row.GetSpeedUpgradeValue(level + 1).Display(true));
        Expression.ExplorationSpeedUpgradeCost(row, level, data.Tachyon, UserData.Data.UpgradeButtonCount, out var cost, out var count);
        if (_viewSpeed.LabelCost.Exists()) _viewSpeed.LabelCost.Set(new ElementId { GameMode = GameMode, Type = MasterElementType.Tachyon }, cost);
        E.SetText(_viewSpeed.TextUpgradeCount, $"x{count}");

        level = area.SpeedMapUpgradeLevel;
        ShowLevel(_viewSpeedMap, level, row.SpeedUpgradeMapLevelMax, row.SpeedUpgradeMapCost, isGold: false);
        Describe(_viewSpeedMap, "desc_up_searchspeed", "next_level_value_percent", row.GetSpeedMapUpgradeValue(level).ToPercent().ToDouble(), row.GetSpeedMapUpgradeValue(level + 1).ToPercent().ToDouble());

        level = area.CompressUpgradeLevel;
        ShowLevel(_viewCompress, level, row.CompressUpgradeLevelMax, row.CompressUpgradeCost, isGold: true);
        Describe(_viewCompress, "desc_up_infocompress_d", "next_level_value_divide", row.GetCompressUpgradeValue(level).Reciprocal().ToDouble(), row.GetCompressUpgradeValue(level + 1).Reciprocal().ToDouble());

        level = area.MultiUpgradeLevel;
        ShowLevel(_viewMulti, level, row.MultiUpgradeLevelMax, row.MultiUpgradeCost, isGold: true);
        Describe(_viewMulti, "desc_up_multisearch", "next_level_value_sign", level, (double)(level + 1));
    }

    private static void ShowLevel(UpgradeView view, int level, int max)
    {
        view.SetLevel(level, max, null, isShowMaxLevel: true);
        E.SetToggle(view.ToggleMax, level >= max);
    }

    private static void ShowLevel(UpgradeView view, int level, int max, long maps, bool isGold)
    {
        ShowLevel(view, level, max);
        if (view.LabelCost.Exists()) view.LabelCost.Set(new ElementId { Type = MasterElementType.Map, Id = isGold ? 1 : 0 }, maps);
    }

    private static void Describe(UpgradeView view, string key, string nextKey, string value, string next) =>
        E.SetText(view.TextDesc, Localization.GetUpgradeDesc(key, value, next, view.Level >= view.MaxLevel ? null : nextKey, view.DescColorCode));

    private static void Describe(UpgradeView view, string key, string nextKey, double value, double next) =>
        E.SetText(view.TextDesc, Localization.GetUpgradeDesc(key, value, next, view.Level >= view.MaxLevel ? null : nextKey, view.DescColorCode));

    private void Answer(ResultCode? result, WiredEvent onUpgrade)
    {
        if (result is not { } code) return;
        if (code != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(code);
            return;
        }
        onUpgrade.Invoke();
        Refresh(Game);
    }

    private void OnUpgradeButtonCountChanged() => Refresh(Game);

    /// <summary>As many levels as the tachyons pay for become more or fewer.</summary>
    private void OnTachyonChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData && UserData.Data.UpgradeButtonCount <= 0) Refresh(Game);
    }
}
