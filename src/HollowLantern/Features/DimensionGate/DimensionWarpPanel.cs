using Engine;

namespace HollowLantern;

/// <summary>How far the dimension stones reach, what would be left of the rank, and the way there.</summary>
public sealed class DimensionWarpPanel : GameContentsUI
{
    /// <summary>A way from one dimension to another, and how much of it is paid.</summary>
    public sealed class ProgressInfo
    {
        [Field] public LocalizationText? TextTitle, TextTarget, TextRankUp;
        [Field] public DoubleAnimatingLabel? TextProgress;
        [Field] public Gauge? GaugeProgress;

        internal void Set(string title, double progress, LargeNumber target, int from, int to, bool isImmediately)
        {
            E.SetTextKey(TextTitle, title);
            if (TextProgress.Exists()) TextProgress.Set(progress * 100.0, isImmediately);
            if (GaugeProgress.Exists()) GaugeProgress.Value = (float)progress;
            E.SetText(TextTarget, target.Display(appendFloatingPointForSmallNumber: false));
            E.SetText(TextRankUp, NameWay(from, to));
        }
    }

    [Field] private ProgressInfo _info1 = new(), _info2 = new();
    [Field] private IconLoader? _iconRank, _iconAfterRank;
    [Field] private LocalizationText? _textAfterRank, _textAfterRankName, _textDimension, _textCost, _textRankUp, _textGain;

    /// <summary>Off when the first way leads to the last dimension.</summary>
    [Field] private ToggleComponent? _toggleNext;
    [Field] private ToggleComponent? _toggleMax, _toggleAvailable;

    /// <summary>After that, numbers run to their new values.</summary>
    private bool _isFirstSet;
    private bool _isChanged;

    public void OnClickDimensionWarp()
    {
        if (GameManager.Instance.Game is not { } game)
        {
            UICommon.OpenError(ResultCode.InstanceError);
            return;
        }
        var result = game.IsDimensionWarpAvailable();
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        var (from, to) = (game.GameData.DimensionRank, game.GameData.GetDimensionWarpTarget(out _));
        UICommon.OpenButton2(
            Localization.Get("dimension_warp"),
            RunLosses.Tell(game, isDimensionLeft: true) + Localization.Format("dimension_warp_confirm", from, to, to - from, C.GetRankNumberName(KeptRank.Of(game))),
            _ => Warp(game));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _isFirstSet = false;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Draw();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnDStoneChanged -= OnDStoneChanged;
        if (isOn) save.OnDStoneChanged += OnDStoneChanged;
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Draw();
    }

    private static string NameWay(int from, int to) => $"{Localization.Get("desc_mission_dimensionrank")} {from} → {to}";

    private static LargeNumber CostOf(int from, int to)
    {
        Expression.DimensionWarpCost(from, to, out var cost);
        return cost;
    }

    private void OnDStoneChanged(UserData.IReadOnlyGameData data) => _isChanged |= data == GameData;

    private void Draw()
    {
        _isChanged = false;
        KeptRank.ShowIcon(_iconRank, GameData!.Rank);
        KeptRank.Show(Game!, _iconAfterRank, _textAfterRank, _textAfterRankName);
        // Later ranks are called by their name alone.
        E.SetActive(_textAfterRank, C.GetRankTier(KeptRank.Of(Game!)) == 1);
        var (rank, last, stones) = (GameData.DimensionRank, M.Data.DimensionWarpSetting.MaxRank, GameData.DStone);
        E.SetText(_textDimension, $"{rank}");
        E.SetToggle(_toggleMax, rank >= last);
        if (rank >= last) DrawLast(rank);
        else
        {
            var reached = GameData.GetDimensionWarpTarget(out var cost);
            var isAvailable = reached > rank;
            var goal = isAvailable ? reached : rank + 1;
            if (!isAvailable) cost = CostOf(rank, goal);
            _info1.Set(isAvailable ? "completed" : "in_progress", isAvailable ? 1.0 : (stones / cost).ToDouble(), cost, rank, goal, !_isFirstSet);
            E.SetToggle(_toggleNext, goal < last);
            if (goal < last)
            {
                var next = CostOf(goal, goal + 1);
                _info2.Set("in_progress", isAvailable ? ((stones - cost) / next).ToDouble() : 0.0, next, goal, goal + 1, !_isFirstSet);
            }
            E.SetToggle(_toggleAvailable, isAvailable);
            E.SetText(_textCost, cost.Display(appendFloatingPointForSmallNumber: false));
            E.SetText(_textRankUp, NameWay(rank, goal));
            E.SetTextKey(_textGain, "dimension_warp_gain", goal - rank);
        }
        _isFirstSet = true;
    }

    private void DrawLast(int rank)
    {
        _info1.Set("in_progress", 0.0, LargeNumber.One, rank, rank, isImmediately: true);
        _info2.Set("in_progress", 0.0, LargeNumber.One, rank, rank, isImmediately: true);
        E.SetToggle(_toggleNext, false);
        E.SetToggle(_toggleAvailable, false);
        E.SetText(_textCost, "");
        E.SetText(_textRankUp, "");
    }

    private void Warp(Game game)
    {
        if (game.IsClosed || GameManager.Instance.Game != game)
        {
            UICommon.OpenError(ResultCode.InstanceError);
            return;
        }
        var (rank, dimension) = (game.GameData.Rank, game.GameData.DimensionRank);
        var result = game.DimensionWarp();
        if (result != ResultCode.Success)
        {
            game.OnRankUpFinished(false);
            UIManager.Instance.ShowToast(result);
            return;
        }
        UIManager.Instance.SetInteraction(this, false);
        var arrival = new NewDimension(() => UIManager.Instance.SetInteraction(this, true));
        UIManager.Instance.OpenUI<UIDimensionWarpFx>(fx =>
        {
            if (fx.Exists()) fx.Set(rank, game.GameData.Rank, dimension, game.GameData.DimensionRank);
            arrival.Follow(fx);
        });
    }
}
