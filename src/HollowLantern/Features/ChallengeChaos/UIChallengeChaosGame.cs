using System.Numerics;
using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of the temple of chaos: the monster above, the three beasts below, blow for blow.</summary>
[UIResourcePath("UI/Game/ChallengeChaos", "UIChallengeChaosGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeChaosGame : UIDuelGame
{
    /// <summary>So long before a blow the beasts set out, and so long they take back.</summary>
    private const float WayThere = 0.14f, WayBack = 0.3f;

    [Field] private LocalizationText? _textMonsterCount, _textMonsterHp, _textMonsterAtk;
    [Field] private ToggleComponent? _toggleMonsterStat, _toggleElite, _toggleBoss;
    [Field] private Gauge? _gaugeMonsterHp;
    [Field] private List<BattleDivineBeastView> _divineBeastViews = [];

    /// <summary>The beasts on the stage.</summary>
    [Field] private List<BeastPicture> _performers = [];
    [Field] private WiredEvent _onPlayerAttack, _onMonsterAttack, _onMonsterCreate, _onMonsterDie, _onDrop, _onReward;

    private ChallengeChaosGame _modeGame = null!;

    protected override long AutoPlayState => UserState.UI_Challenge_Chaos_AutoPlay;
    protected override MasterChallengeModeType Ticket => MasterChallengeModeType.Chaos;

    public override void Init(Game game)
    {
        base.Init(game);
        _modeGame = (ChallengeChaosGame)game;
        _modeGame.OnPlayerAttack += OnPlayerAttack;
        _modeGame.OnMonsterAttack += OnMonsterAttack;
        _modeGame.OnMonsterCreate += OnMonsterCreate;
        _modeGame.OnMonsterDie += OnMonsterDie;
    }

    public override void PostReady()
    {
        base.PostReady();
        ShowMonsterCount();
        for (var i = 0; i < _divineBeastViews.Count; i++)
        {
            var id = Deck.DivineBeasts.Places._SafeGet(i);
            var isThere = Deck.DivineBeasts.IsCandidate(id);
            var (hp, atk) = isThere ? Deck.DivineBeasts.StrengthOf(id, _game.UpgradeStatus) : default;
            _divineBeastViews[i].Set(isThere ? new(Deck.DivineBeasts.InfoOf(id), hp, atk) : default);
            if (i >= _performers.Count) continue;
            _performers[i].Object.Parent!.SetActive(isThere);
            if (isThere) _performers[i].Show(id);
        }
        RefreshMonsterStat();
    }

    public override void Process()
    {
        base.Process();
        Perform();
    }

    public void RefreshMonsterStat()
    {
        E.SetToggle(_toggleMonsterStat, _modeGame.Monster is not null);
        E.SetToggle(_toggleElite, _modeGame.MonsterType == DuelGame.MonsterUnitType.Elite);
        E.SetToggle(_toggleBoss, _modeGame.MonsterType == DuelGame.MonsterUnitType.Boss);
        ShowHealth(_modeGame.MonsterStat, _textMonsterHp, _gaugeMonsterHp, _textMonsterAtk);
    }

    protected override void OnDropReward() => _onDrop.Invoke();

    protected override void OnGetReward()
    {
        base.OnGetReward();
        _onReward.Invoke();
    }

    /// <summary>They are at the monster in the moment in which its health goes down.</summary>
    private void Perform()
    {
        var stat = _modeGame.PlayerStat;
        var (until, since) = (stat.AttackTimer, stat.AttackPeriod - stat.AttackTimer);
        var way = since < WayBack ? 1f - since / WayBack : _modeGame.Monster is { IsLive: true } && until < WayThere ? 1f - Math.Max(until, 0f) / WayThere : 0f;
        way *= way;
        for (var i = 0; i < _performers.Count; i++)
        {
            var place = (RectTransform)_performers[i].Transform;
            place.AnchoredPosition = new Vector2((_performers.Count - 1 - 2 * i) * 50f, 215f) * way;
            place.LocalScale = new(1f + 0.12f * way);
        }
    }

    private void OnPlayerAttack(LargeNumber damage)
    {
        RefreshMonsterStat();
        _onPlayerAttack.Invoke();
    }

    private void OnMonsterAttack(LargeNumber damage)
    {
        ShowBlow(damage);
        _onMonsterAttack.Invoke();
    }

    private void OnMonsterCreate()
    {
        RefreshMonsterStat();
        _onMonsterCreate.Invoke();
    }

    private void OnMonsterDie()
    {
        RefreshMonsterStat();
        ShowMonsterCount();
        _onMonsterDie.Invoke();
    }

    private void ShowMonsterCount()
    {
        E.SetText(_textMonsterCount, $"{_modeGame.MonsterCount}");
        ShowLanterns(_modeGame.MonsterCount, M.Data.ChallengeChaosSetting.MonsterCount);
    }
}
