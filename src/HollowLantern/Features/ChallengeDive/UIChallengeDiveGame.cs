using System.Globalization;
using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of a dive: the breath that is left, the rank with its bonus on the way, and a trial's goal.</summary>
[UIResourcePath("UI/Game/ChallengeDive", "UIChallengeDiveGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeDiveGame : UITimedGame
{
    [Field] private ToggleComponent? _toggleSpecialMission, _toggleSpecialBonusTime;
    [Field] private Template? _modeContentWindowPrefab;
    [Field] private LocalizationText? _textRankNumber, _textSpecialBonusTime;
    [Field] private Gauge? _gaugeSpecialBonusTime;
    [Field] private ChallengeDiveRankUpPanel? _rankUpPanel;
    [Field] private ChallengeDiveGameSpecialObjectiveView? _specialObjectiveView;
    [Field] private WiredEvent _onRankUp, _onGetSpecialBonus;

    /// <summary>Lies over the water: the deeper the rank, the more of it.</summary>
    [Field] private CanvasGroup? _darkness;

    private const float Darkest = 0.78f, DarkerPerRank = 0.12f;

    private ChallengeDiveGame? _modeGame;
    private UserData? _save;
    private bool _isSpecialBonusTimer;

    public override void Init(Game game)
    {
        base.Init(game);
        _modeGame = game as ChallengeDiveGame;
        if (UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) lobby.AddSubContentMenu(_modeContentWindowPrefab);
        if (_specialObjectiveView.Exists() && _modeGame is not null) _specialObjectiveView.Init(_modeGame);
    }

    public override void PostReady()
    {
        base.PostReady();
        _isSpecialBonusTimer = false;
        E.SetToggle(_toggleSpecialBonusTime, false);
        if (_rankUpPanel.Exists()) _rankUpPanel.HideImmediately();
        var isSpecialMission = _modeGame?.SpecialMissionId > 0;
        if (isSpecialMission) _specialObjectiveView.OrNull()?.Ready();
        if (_specialObjectiveView.Exists()) _specialObjectiveView.Object.SetActive(isSpecialMission);
        E.SetToggle(_toggleSpecialMission, isSpecialMission);
        ShowRank();
    }

    public override void OnStartGame()
    {
        base.OnStartGame();
        _save = UserData.Data;
        _save.OnRankUp += OnRankUp;
        _save.OnRankChanged += OnRankChanged;
        _save.OnRankSpecialBonusChanged += OnRankSpecialBonusChanged;
    }

    public override void OnCloseGame()
    {
        base.OnCloseGame();
        if (_save is null) return; // It is also called before a game begins.
        _save.OnRankUp -= OnRankUp;
        _save.OnRankChanged -= OnRankChanged;
        _save.OnRankSpecialBonusChanged -= OnRankSpecialBonusChanged;
        _save = null;
    }

    protected override void OnClose()
    {
        if (UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) lobby.RemoveSubContentMenu();
        if (_specialObjectiveView.Exists()) _specialObjectiveView.Close();
        base.OnClose();
    }

    public override void Process()
    {
        base.Process();
        if (_modeGame is not { } game) return;
        if (game.IsSpecialBonusPending != _isSpecialBonusTimer) E.SetToggle(_toggleSpecialBonusTime, _isSpecialBonusTimer = game.IsSpecialBonusPending);
        if (!_isSpecialBonusTimer) return;
        var (time, counted) = (game.SpecialBonusTime, game.RankSpecialBonusTimer);
        E.SetText(_textSpecialBonusTime, string.Create(CultureInfo.InvariantCulture, $"{time - counted:F1}/{time}"));
        E.SetGauge(_gaugeSpecialBonusTime, counted, new MinMaxFloat(0f, time));
    }

    public void OnClickRankUp()
    {
        if (_rankUpPanel.Exists() && _modeGame?.Constraints.ContainsKey(MasterGameConstraintType.FixedRank) == false) _rankUpPanel.Toggle();
    }

    protected override LargeNumber GetRankRequiredPower(int rank) => DiveTrack.TargetOf(rank, DimensionalDiveTargetType.Rank) ?? LargeNumber.Zero;

    private bool IsOwn(UserData.IReadOnlyGameData gameData) => gameData == _modeGame?.GameData;

    private void ShowRank()
    {
        var rank = _game.GameData.Rank;
        E.SetText(_textRankNumber, $"{rank}");
        if (_darkness.Exists()) _darkness.Alpha = Darkest * (1f - 1f / (1f + (rank - 1) * DarkerPerRank));
    }

    private void OnRankUp(UserData.IReadOnlyGameData gameData)
    {
        if (IsOwn(gameData)) _onRankUp.Invoke();
    }

    private void OnRankChanged(UserData.IReadOnlyGameData gameData)
    {
        if (IsOwn(gameData)) ShowRank();
    }

    private void OnRankSpecialBonusChanged(UserData.IReadOnlyGameData gameData)
    {
        if (!IsOwn(gameData)) return;
        _onGetSpecialBonus.Invoke();
        UIManager.Instance.ShowAchieve(Localization.Get("rank_special_bonus_added"));
    }
}
