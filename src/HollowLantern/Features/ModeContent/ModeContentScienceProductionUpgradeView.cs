using Engine;

namespace HollowLantern;

/// <summary>One of four ways to raise the production of a dive's science points, each paid with a currency of its own.</summary>
public sealed class ModeContentScienceProductionUpgradeView : GameContentsUI
{
    private const int MaxLevel = 999;

    [Field] private MasterElementType _type;
    [Field] private UpgradeView _view = null!;
    [Field] private WiredEvent _onUpgrade;

    private int _level;

    public void OnClickUpgrade()
    {
        if (GameData is null) return;
        var result = Game!.ModeContentScienceProductionUpgrade(_type, UserData.Data.UpgradeButtonCount);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Show();
        _onUpgrade.Invoke();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnValueChanged -= OnValueChanged;
        save.OnUpgradeButtonCountChanged -= Show;
        if (!isOn) return;
        save.OnValueChanged += OnValueChanged;
        save.OnUpgradeButtonCountChanged += Show;
    }

    private void Show()
    {
        if (GameData is not { } data) return;
        var s = M.Data.ModeContentScienceSetting;
        (_level, var step) = _type switch
        {
            MasterElementType.Gold => (data.ModeContentScienceProductionGoldLevel, s.PointUpgradeGold),
            MasterElementType.Power => (data.ModeContentScienceProductionPowerLevel, s.PointUpgradePower),
            MasterElementType.Soul => (data.ModeContentScienceProductionSoulLevel, s.PointUpgradeSoul),
            MasterElementType.SciencePoint => (data.ModeContentScienceProductionScienceLevel, s.PointUpgradeScience),
            _ => (0, 0.0),
        };
        if (step == 0.0) return;
        var level = _level;
        E.SetLocalizeFunction(_view.TextDesc, () => Localization.GetUpgradeDesc(level, level < MaxLevel, static _ => MasterUpgradeType.SciencePoint, 1,
            static _ => MasterUpgradeValueType.Multiply, (_, at) => new LargeNumber(step).Pow(at), true, _view.DescColorCode));
        _view.SetLevel(_level, MaxLevel, null, isShowMaxLevel: true);
        E.LoadIcon(_view.CostIcon, new ElementId { Type = _type });
        E.SetToggle(_view.ToggleLocked, false);
        E.SetToggle(_view.ToggleMax, _level >= MaxLevel);
        OnValueChanged(new() { Type = _type });
    }

    private void OnValueChanged(ElementId elementId)
    {
        if (elementId.Type != _type || GameData is null || !UserData.Data.TryGetLargeNumberValue(out var money, GameMode, _type)) return;
        Expression.ModeContentSciencePointProductionUpgradeCost(_type, _level, Game!.UpgradeStatus, money, UserData.Data.UpgradeButtonCount, out var cost, out var levels);
        _view.SetCost(cost, levels);
        _view.SetMoney(money);
    }
}
