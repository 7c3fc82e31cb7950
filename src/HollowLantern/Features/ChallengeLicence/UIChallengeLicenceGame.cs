using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of a licence run: its gold beside the best ever, and how far the next licence is.</summary>
[UIResourcePath("UI/Game/ChallengeLicence", "UIChallengeLicenceGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLicenceGame : UITimedGame
{
    [Field] private LocalizationText _textPrevScore = null!, _textNextRewardRank = null!;

    /// <summary>Beside the gold, and on the certificate.</summary>
    [Field] private List<LocalizationText> _textRewardRank = [];

    /// <summary>Off until the first licence.</summary>
    [Field] private ToggleComponent? _toggleLicence;
    [Field] private AnimatingLabel _textCurrentScore = null!;
    [Field] private Gauge _gaugeRewardRank = null!;
    [Field] private WiredEvent _onRankUp, _onRewardRankUp;

    private ChallengeLicenceGame? _modeGame;
    private LargeNumber _score;
    private int _rewardRank = -1;

    public override void Init(Game game)
    {
        base.Init(game);
        _modeGame = game as ChallengeLicenceGame;
    }

    public override void OnStartGame()
    {
        base.OnStartGame();
        UserData.Data.OnRankUp += OnRankUp;
    }

    public override void OnCloseGame()
    {
        base.OnCloseGame();
        UserData.Data.OnRankUp -= OnRankUp;
    }

    public override void PostReady()
    {
        base.PostReady();
        if (_modeGame is not { } game) return;
        _textPrevScore.SetText(game.PrevScore.Display());
        _textCurrentScore.Set(game.Score, true);
        ShowLicence(game, isFirst: true);
    }

    public override void Process()
    {
        base.Process();
        if (_modeGame is not { } game || game.Score == _score) return;
        _score = game.Score;
        _textCurrentScore.Set(_score, false);
        ShowLicence(game, isFirst: false);
    }

    private void ShowLicence(ChallengeLicenceGame game, bool isFirst)
    {
        if (isFirst || game.RewardRank != _rewardRank)
        {
            _rewardRank = game.RewardRank;
            E.SetText(_textRewardRank, $"{_rewardRank}");
            E.SetToggle(_toggleLicence, _rewardRank > 0);
            if (!isFirst) _onRewardRankUp.Invoke();
        }
        var (from, next) = (game.RewardRankPrevScore, game.RewardRankNextScore);
        var hasNext = next > LargeNumber.Zero;
        _textNextRewardRank.SetText(hasNext ? "/" + next.Display() : "");
        E.SetGauge(_gaugeRewardRank, hasNext ? ((game.Score - from) / (next - from)).ToFloat() : 0f);
    }

    private void OnRankUp(UserData.IReadOnlyGameData gameData)
    {
        if (gameData == _modeGame?.GameData) _onRankUp.Invoke();
    }
}
