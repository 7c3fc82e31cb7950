using Engine;

namespace HollowLantern;

/// <summary>The lamp that burns ether to tachyons, every minute as much as the player has chosen.</summary>
public sealed class TachyonLabPanel : GameContentsUI
{
    private const float Minute = 60f;
    private const int MinutesPerDay = 1440;

    [Field] private ToggleComponent? _toggleExpansion, _toggleProductionOff, _toggleEtherEnough, _toggleStop;

    /// <summary>What it burns beside what there is.</summary>
    [Field] private ValueLabel? _labelEther;
    [Field] private LocalizationText? _textUnitUp, _textUnitDown, _textAmountPerEther, _textAmountPerProduction;
    [Field] private LocalizationText? _textProgress, _textScienceRankBonus, _textEtherPerDay, _textUpgrade;
    [Field] private Gauge? _gaugeAmount;
    [Field] private UpgradeView? _upgradeView;
    [Field] private WiredEvent _onUpgrade;

    private bool _isUpgradeLevelMax;

    public void OnClickProductionState() => Change(static game => game.SetTachyonProductionOff(!game.GameData.IsTachyonProductionOff));

    public void OnClickModifyProduction(bool increase) => Change(game =>
        game.SetTachyonProductionEther(game.GameData.TachyonProductionEther + (increase ? 1 : -1) * game.GameData.TachyonProductionUnit));

    public void OnClickModifyUnit(bool increase) => Change(game =>
        game.SetTachyonProductionUnit(increase ? game.GameData.TachyonProductionUnit * 10 : game.GameData.TachyonProductionUnit / 10));

    public void OnClickUpgrade()
    {
        if (Change(static game => game.TachyonProductionUpgrade())) _onUpgrade.Invoke();
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (game is null || GameData is null) return;
        ShowProduction(game, GameData);
        if (_upgradeView.Exists()) ShowUpgrade(_upgradeView, GameData.TachyonProductionLevel);
        RefreshProgress();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnRuneChanged -= OnRuneChanged;
        save.OnEtherChanged -= OnEtherChanged;
        save.OnTachyonProductionLevelChanged -= OnLevelChanged;
        save.OnNumberStateChanged -= OnNumberStateChanged;
        if (!isOn) return;
        save.OnRuneChanged += OnRuneChanged;
        save.OnEtherChanged += OnEtherChanged;
        save.OnTachyonProductionLevelChanged += OnLevelChanged;
        save.OnNumberStateChanged += OnNumberStateChanged;
    }

    protected override void OnUpdate() => RefreshProgress();

    private void ShowProduction(Game game, UserData.IReadOnlyGameData data)
    {
        var (ether, unit) = (data.TachyonProductionEther, C.GetShortNumberString(data.TachyonProductionUnit));
        E.SetToggle(_toggleExpansion, ExpandingContents.IsExpandedBy(UserState.Content_Omega));
        E.SetToggle(_toggleProductionOff, data.IsTachyonProductionOff);
        E.SetToggle(_toggleStop, ether == 0);
        ShowSupply(data);
        if (_labelEther.Exists()) _labelEther.ComparingValue = ether;
        E.SetText(_textUnitUp, unit);
        E.SetText(_textUnitDown, "-" + unit);

        var rank = data.GetScienceRank(game.UpgradeStatus);
        Expression.TachyonProduction(1, rank, game.UpgradeStatus, out var perEther);
        Expression.TachyonProduction(ether, rank, game.UpgradeStatus, out var perMinute);
        E.SetText(_textAmountPerEther, "×" + Write(perEther));
        E.SetText(_textAmountPerProduction, "+" + Write(perMinute));
        var bonus = new LargeNumber(M.Data.TachyonSetting.BonusPerScienceRank).Pow(rank);
        E.SetText(_textScienceRankBonus, $"+{bonus.ToPercent().Display()}%");
        E.SetText(_textEtherPerDay, C.GetShortNumberString(ether * MinutesPerDay));
    }

    /// <summary>Small amounts keep what they have behind the point.</summary>
    private static string Write(LargeNumber value) => value < 1.0 ? value.Display(5, false) : value.Display(true);

    private void ShowSupply(UserData.IReadOnlyGameData data) => E.SetToggle(_toggleEtherEnough, data.Ether >= data.TachyonProductionEther);

    private void ShowUpgrade(UpgradeView view, int wholeLevel)
    {
        var isExpanded = ExpandingContents.IsExpandedBy(UserState.Content_Omega);
        var (level, max, tier) = (wholeLevel, M.GetTachyonProductionUpgradeLevelMax(isExpanded), 1);
        if (isExpanded)
        {
            // The levels are counted anew in each tier.
            var setting = M.Data.TachyonSetting;
            for (var i = 0; i < setting.UpgradeLevelLength; i++)
            {
                (max, tier) = (setting.UpgradeLevel(i), i + 1);
                if (level < max || tier == setting.UpgradeLevelLength) break;
                level -= max;
            }
            E.SetTextKey(_textUpgrade, "tachyon_upgrade_n", tier);
        }
        else E.SetTextKey(_textUpgrade, "tachyon_upgrade");
        _isUpgradeLevelMax = level >= max;
        E.LoadIcon(view.Icon, new ElementId { Type = MasterElementType.Tachyon });
        E.LoadIcon(view.CostIcon, new ElementId { Type = MasterElementType.Rune });
        view.SetLevel(level, max, null, isShowMaxLevel: true);
        E.SetLocalizeFunction(view.TextDesc, () => Localization.GetUpgradeDesc(wholeLevel, !_isUpgradeLevelMax, static _ => MasterUpgradeType.Tachyon, 1,
            static _ => MasterUpgradeValueType.Percent, static (_, at) => BonusAt(at), view.DescColorCode));
        E.SetToggle(view.ToggleMax, _isUpgradeLevelMax);
        OnRuneChanged();
    }

    private static double BonusAt(int level) => Expression.TachyonProductionUpgradeBonus(level, out var bonus) == ResultCode.Success ? bonus : 0.0;

    private void RefreshProgress()
    {
        if (GameData is null) return;
        var begin = GameData.TachyonProductionTimestamp;
        var elapsed = begin.IsValid ? Math.Max((float)(Timestamp.Now - begin).TotalSeconds, 0f) : 0f;
        E.SetText(_textProgress, begin.IsValid ? $"{Minute - elapsed:F2}" : "");
        E.SetGauge(_gaugeAmount, elapsed, 0f, Minute);
    }

    private void OnRuneChanged()
    {
        if (_isUpgradeLevelMax || GameData is null || !_upgradeView.Exists()) return;
        if (Expression.TachyonProductionUpgradeCost(GameData.TachyonProductionLevel, out var cost) != ResultCode.Success) return;
        _upgradeView.SetCost(cost, 1, isCounted: true);
        _upgradeView.SetMoney(UserData.Data.Rune);
    }

    private void OnEtherChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) ShowSupply(data);
    }

    private void OnLevelChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Refresh(Game);
    }

    private void OnNumberStateChanged(long key)
    {
        if (key == UserState.Content_Omega) Refresh(Game);
    }

    private bool Change(Func<Game, ResultCode> command)
    {
        if (!Do(command)) return false;
        Refresh(Game);
        return true;
    }
}
