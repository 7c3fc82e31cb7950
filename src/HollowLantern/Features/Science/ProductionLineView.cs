using Engine;

namespace HollowLantern;

/// <summary>A line that raises a production of points, with a price in a currency of its own.</summary>
public abstract class ProductionLineView : GameContentsUI
{
    [Field] private MasterElementType _money;

    /// <summary>The place that it belongs to. Until that opens the line is dark.</summary>
    [Field] private ContentsType _contents;
    [Field] private LocalizationText? _textLevel, _textValue;
    [Field] private ValueLabel? _buy;
    [Field] private ToggleComponent? _toggleLocked;
    [Field] private LocalizationText? _textLocked;
    [Field] private WiredEvent _onUpgrade;

    protected delegate void PriceOf(int level, UpgradeStatus? status, out LargeNumber price);

    /// <param name="Step">What a level multiplies the production by.</param>
    protected readonly record struct Line(int Level, double Step, PriceOf Price, Func<ResultCode> Buy);

    protected abstract Line LineOf(Game game, MasterElementType money);

    public void OnClickUpgrade()
    {
        if (GameData is null || !UserData.Data.IsUnlockedContents(_contents)) return;
        var result = LineOf(Game!, _money).Buy();
        if (result == ResultCode.Success) _onUpgrade.Invoke();
        else UIManager.Instance.ShowToast(result);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnUnlockedContentsChanged -= Show;
        game.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        if (!isOn) return;
        save.OnUnlockedContentsChanged += Show;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    private void Show()
    {
        var isOpen = UserData.Data.IsUnlockedContents(_contents);
        E.SetToggle(_toggleLocked, !isOpen);
        if (!isOpen) E.SetTextKey(_textLocked, "need_achieve_rank", C.GetRankNumberNameWithoutPostfix(C.GetContentsRank(_contents)));
        var line = LineOf(Game!, _money);
        E.SetTextKey(_textLevel, "lv", line.Level);
        E.SetText(_textValue, $"+{(line.Step - 1.0) * 100.0:0.#}%");
        line.Price(line.Level, Game!.UpgradeStatus, out var price);
        if (_buy.Exists()) _buy.Set(new ElementId { GameMode = GameMode, Type = _money }, price);
    }

    /// <summary>A purchase has the bonuses reckoned anew.</summary>
    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => Show();
}
