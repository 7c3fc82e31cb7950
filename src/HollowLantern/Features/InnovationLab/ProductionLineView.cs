/*
 * Shows one upgrade line for the production of science points and buys its levels. The currency
 * decides in LineOf which level, step, price and purchase belong together; Show draws from that
 * and OnClickUpgrade buys through it. Refresh moves the event handlers from the old game to the
 * new one, and each event that concerns this game draws the line again at once. Without GameData
 * nothing is listened to or drawn.
 */
using Engine;

namespace HollowLantern;

/// <summary>Each lab has a line that raises the production of science points, paid with what the lab lives on.</summary>
public sealed class ProductionLineView : GameContentsUI
{
    /// <summary>
    /// Picks the branch in LineOf and is the currency on the buy button, so it must fit the lab in
    /// _contents.
    /// </summary>
    [Field] private MasterElementType _money;

    /// <summary>The lab that it belongs to. Until that opens the line is dark.</summary>
    [Field] private ContentsType _contents;
    [Field] private LocalizationText? _textLevel, _textValue;
    [Field] private ValueLabel? _buy;
    [Field] private ToggleComponent? _toggleLocked;
    [Field] private LocalizationText? _textLocked;
    [Field] private WiredEvent _onUpgrade;

    /// <summary>
    /// Set only while the handlers are attached. It keeps the very object they were added to, so
    /// they can be removed even if UserData.Data is another one by then.
    /// </summary>
    private UserData? _save;

    /// <summary>
    /// Needed because Func can't describe a method with an out parameter.
    /// </summary>
    private delegate void PriceOf(int level, UpgradeStatus? status, out LargeNumber price);

    /// <summary>
    /// Step is a factor, so 1.05 means 5 percent more. Price and Buy are methods not yet called:
    /// making a Line costs nothing and buys nothing.
    /// </summary>
    private readonly record struct Line(int Level, double Step, PriceOf Price, Func<ResultCode> Buy);

    /// <summary>
    /// A click on a locked line does nothing, without a toast. After a success nothing is drawn
    /// here; that is left to the events subscribed in Refresh.
    /// </summary>
    public void OnClickUpgrade()
    {
        if (GameData is null || !UserData.Data.IsUnlockedContents(_contents)) return;
        var result = LineOf(Game!).Buy();
        if (result == ResultCode.Success) _onUpgrade.Invoke();
        else UIManager.Instance.ShowToast(result);
    }

    protected override void Refresh(Game? game)
    {
        // Must come before base.Refresh, while Game is still the one that the handler was added
        // to.
        if (_save is not null)
        {
            _save.OnSciencePointProductionLevelChanged -= OnChanged;
            _save.OnUnlockedContentsChanged -= Show;
            Game!.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        }
        // Cleared even if no new game follows, or the next Refresh would detach again through a
        // Game that is gone.
        _save = null;
        base.Refresh(game);
        if (GameData is null) return;
        _save = UserData.Data;
        _save.OnSciencePointProductionLevelChanged += OnChanged;
        _save.OnUnlockedContentsChanged += Show;
        Game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Show();
    }

    /// <summary>
    /// The four parts of a branch must come from the same lab, or the button would show one price
    /// and buy something else. Any currency not named here falls to the innovation lab's own line.
    /// </summary>
    private Line LineOf(Game game)
    {
        var (data, s) = (game.GameData, M.Data.ScienceSetting);
        return _money switch
        {
            MasterElementType.Soul => new(data.SciencePointProductionDevilOrderLevel, s.PointUpgradeDevilOrder,
                Expression.SciencePointProductionDevilOrderUpgradeCost, game.SciencePointProductionDevilOrderUpgrade),
            MasterElementType.Power => new(data.SciencePointProductionWarAILevel, s.PointUpgradeWarAI,
                Expression.SciencePointProductionWarAIUpgradeCost, game.SciencePointProductionWarAIUpgrade),
            MasterElementType.Gold => new(data.SciencePointProductionGoldenCubeLevel, s.PointUpgradeGoldenCube,
                Expression.SciencePointProductionGoldenCubeUpgradeCost, game.SciencePointProductionGoldenCubeUpgrade),
            _ => new(data.SciencePointProductionInnovationLabLevel, s.PointUpgrade,
                Expression.SciencePointProductionInnovationLabUpgradeCost, game.SciencePointProductionInnovationLabUpgrade),
        };
    }

    /// <summary>
    /// Level, step and price are drawn for a locked line as well; only the words about the needed
    /// rank depend on the lock.
    /// </summary>
    private void Show()
    {
        var isOpen = UserData.Data.IsUnlockedContents(_contents);
        E.SetToggle(_toggleLocked, !isOpen);
        if (!isOpen) E.SetTextKey(_textLocked, "need_achieve_rank", C.GetRankNumberNameWithoutPostfix(C.GetContentsRank(_contents)));
        var line = LineOf(Game!);
        E.SetTextKey(_textLevel, "lv", line.Level);
        // A step of 1.125 shows as +12.5% and 1.05 as +5%, as the format drops a zero after the
        // point.
        E.SetText(_textValue, $"+{(line.Step - 1.0) * 100.0:0.#}%");
        line.Price(line.Level, Game!.UpgradeStatus, out var price);
        if (_buy.Exists()) _buy.Set(new ElementId { GameMode = GameMode, Type = _money }, price);
    }

    /// <summary>
    /// The save reports changes for other game data too; those don't concern this line.
    /// </summary>
    private void OnChanged(UserData.IReadOnlyGameData data)
    {
        if (data == GameData) Show();
    }

    /// <summary>
    /// The price depends on the upgrade status. Show reads it from Game, so the arguments aren't
    /// needed.
    /// </summary>
    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => Show();
}
