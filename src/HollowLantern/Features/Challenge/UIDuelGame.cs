using Engine;

namespace HollowLantern;

/// <summary>The screen of a game that is watched: both sides' health, what was found, and whether it begins again by itself.</summary>
public abstract class UIDuelGame : UITimedGame
{
    [Field] private LocalizationText? _textStage, _textPlayerHp, _textPlayerAtk, _textPlayerDmg, _textTicket;
    [Field] private Gauge? _gaugePlayerHp;

    /// <summary>Writes what a blow has taken.</summary>
    [Field] private TweenController? _tweenPlayerDmg;

    /// <summary>On while a few more blows will end it.</summary>
    [Field] private ToggleComponent? _toggleDanger;
    [Field] private ElementPanel? _rewards;
    [Field] private ToggleComponent? _toggleAutoPlay;
    [Field] private DuelLanterns? _lanterns;

    private readonly List<ElementInfo> _rewardData = [];
    private DuelGame _duel = null!;

    protected abstract long AutoPlayState { get; }
    protected abstract MasterChallengeModeType Ticket { get; }

    public override void Init(Game game)
    {
        base.Init(game);
        _duel = (DuelGame)game;
        _duel.OnDropReward += OnDropReward;
        _duel.OnGetReward += OnGetReward;
    }

    public override void PostReady()
    {
        base.PostReady();
        E.SetTextKey(_textStage, $"stage_{Ticket.ToSnakeCase()}", _duel.Stage);
        E.SetText(_textTicket, $"{UserData.Data.GetChallengeTicket(Ticket):N0}");
        if (_tweenPlayerDmg.Exists()) _tweenPlayerDmg.HideImmediately();
        E.SetText(_textPlayerDmg, "");
        RefreshPlayerStat();
        RefreshRewards();
        RefreshAutoPlay();
    }

    public void OnClickAutoPlay()
    {
        UserData.Data.SetNumberState(AutoPlayState, UserData.Data.GetNumberStateValue(AutoPlayState) < 1 ? 1 : 0);
        RefreshAutoPlay();
    }

    public void RefreshPlayerStat()
    {
        const float Danger = 0.3f;
        var stat = _duel.PlayerStat;
        ShowHealth(stat, _textPlayerHp, _gaugePlayerHp, _textPlayerAtk);
        E.SetToggle(_toggleDanger, RatioOf(stat) < Danger);
    }

    public void RefreshRewards()
    {
        _rewardData.Clear();
        foreach (var info in _duel.Rewards) C.Merge(_rewardData, info);
        ShowLoot(_rewards, _rewardData);
    }

    public void RefreshAutoPlay() => E.SetToggle(_toggleAutoPlay, UserData.Data.GetNumberStateValue(AutoPlayState) > 0);

    internal static void ShowLoot(ElementPanel? panel, List<ElementInfo> loot)
    {
        if (!panel.Exists()) return;
        loot.Sort();
        if (loot.Count > 0) panel.SetElements(loot);
        else panel.SetElement(default);
    }

    /// <param name="left">Those that are still to be beaten, the present one among them.</param>
    protected void ShowLanterns(int left, int count)
    {
        if (_lanterns.Exists()) _lanterns.Show(count - left, count);
    }

    protected void ShowBlow(LargeNumber damage)
    {
        E.SetText(_textPlayerDmg, "-" + damage.Display());
        if (_tweenPlayerDmg.Exists())
        {
            _tweenPlayerDmg.HideImmediately();
            _tweenPlayerDmg.Show();
        }
        RefreshPlayerStat();
    }

    protected static void ShowHealth(DuelGame.BattleStat stat, LocalizationText? hp, Gauge? gauge, LocalizationText? atk)
    {
        E.SetText(hp, $"{(stat.Hp < LargeNumber.Zero ? LargeNumber.Zero : stat.Hp).Display()}/{stat.HpMax.Display()}");
        E.SetGauge(gauge, RatioOf(stat));
        E.SetText(atk, stat.Atk.Display());
    }

    protected virtual void OnDropReward() { }
    protected virtual void OnGetReward() => RefreshRewards();

    private static float RatioOf(DuelGame.BattleStat stat) => stat.HpMax > LargeNumber.Zero ? Math.Clamp((stat.Hp / stat.HpMax).ToFloat(), 0f, 1f) : 0f;
}
