using System.Numerics;
using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of the Lagrange point: waves above, the player's toys below, and the weapons that he has sent.</summary>
[UIResourcePath("UI/Game/ChallengeLagrange", "UIChallengeLagrangeGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLagrangeGame : UIDuelGame
{
    [Field] private LocalizationText? _textBattleCount;

    /// <summary>Monsters aim between these two.</summary>
    [Field] private RectTransform _targetPositionLeft = null!, _targetPositionRight = null!;
    [Field] private List<DuelWeaponView> _weapons = [];

    /// <summary>The strongest beasts of the player watch from the stage.</summary>
    [Field] private List<BeastPicture> _performers = [];
    [Field] private WiredEvent _onFieldCreate, _onFieldClear, _onPlayerHit, _onDropReward, _onGetReward;

    private ChallengeLagrangeGame _modeGame = null!;

    protected override long AutoPlayState => UserState.UI_Challenge_Lagrange_AutoPlay;
    protected override MasterChallengeModeType Ticket => MasterChallengeModeType.Lagrange;

    public override void Init(Game game)
    {
        base.Init(game);
        _modeGame = (ChallengeLagrangeGame)game;
        _modeGame.OnFieldCreate += OnFieldCreate;
        _modeGame.OnFieldClear += OnFieldClear;
        _modeGame.OnPlayerHit += OnPlayerHit;
    }

    public override void PostReady()
    {
        base.PostReady();
        ShowBattleCount(_modeGame.BattleCount);
        var beasts = Deck.DivineBeasts.Candidates.OrderByDescending(id => Deck.DivineBeasts.StrengthOf(id, _game.UpgradeStatus).Atk).Take(_performers.Count).ToList();
        for (var i = 0; i < _performers.Count; i++) _performers[i].Show(beasts._SafeGet(i));
    }

    public override void Process()
    {
        base.Process();
        for (var i = 0; i < _weapons.Count; i++) _weapons[i].Show(_modeGame, i);
    }

    /// <summary>Somewhere on the player's side of the stage, as a place in the battle.</summary>
    public Vector2 GetTargetPosition(Random rand)
    {
        var (left, right) = (PlaceOf(_targetPositionLeft), PlaceOf(_targetPositionRight));
        var x = new MinMaxFloat(left.X, right.X).Rand(rand);
        return new(x, new MinMaxFloat(left.Y, right.Y).Rand(rand));
    }

    protected override void OnDropReward() => _onDropReward.Invoke();

    protected override void OnGetReward()
    {
        base.OnGetReward();
        _onGetReward.Invoke();
    }

    private Vector2 PlaceOf(RectTransform part) => MainCamera.Instance.ConvertTouchPosition(App.Canvases.PlaceOf(part.Object));

    private void OnFieldCreate() => _onFieldCreate.Invoke();

    private void OnFieldClear()
    {
        ShowBattleCount(_modeGame.BattleCount + 1);
        _onFieldClear.Invoke();
    }

    private void OnPlayerHit(LargeNumber damage)
    {
        ShowBlow(damage);
        _onPlayerHit.Invoke();
    }

    private void ShowBattleCount(int count)
    {
        E.SetText(_textBattleCount, $"{count}");
        ShowLanterns(count, M.Data.ChallengeLagrangeSetting.BattleCount);
    }
}
