using System.Collections;

namespace HollowLantern;

/// <summary>Five minutes from nothing to riches. All gold is score, ranks come by themselves, and the best licence stays.</summary>
public sealed class ChallengeLicenceGame : TimedGame
{
    /// <summary>Negative when there is no rank above.</summary>
    private LargeNumber _nextRankPower;

    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Licence;
    public override bool IsGoldDrop => true;

    public override int PlayTime => M.Data.ChallengeLicenceSetting.PlayTime;

    /// <summary>The best of all runs before this one.</summary>
    public int PrevLevel { get; private set; }
    public LargeNumber PrevScore { get; private set; }

    /// <summary>All gold of this run.</summary>
    public LargeNumber Score { get; private set; }

    /// <summary>The licence that this run has reached, with the gold for it and for the next one; that is zero at the top.</summary>
    public int RewardRank { get; private set; }
    public LargeNumber RewardRankPrevScore { get; private set; }
    public LargeNumber RewardRankNextScore { get; private set; }

    protected override int SavedTime
    {
        get => Record.Time;
        set => Record.SetTime(value);
    }

    private static UserData.ChallengeLicenceData Record => UserData.Data.ChallengeLicence;

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        _gameData = (UserData.GameData)UserData.Data.ChallengeGame;
        UILayout = new()
        {
            Menu = LobbyWindow.MenuType.Main, DisplayCurrencyType = UILobbyTop.DisplayCurrencyType.None, NoBottomMenu = true, NoDivineBeast = true,
        };
    }

    public override IEnumerator Load()
    {
        yield return OpenScreen<UIChallengeLicenceGame>();
        (PrevLevel, PrevScore, Score) = (Record.Level, Record.HighScore, LargeNumber.Zero);
        RefreshLicence();
        SetField(_gameData.Field);
        SetRank(_gameData.Rank);
        yield return base.Load();
    }

    public override IEnumerator Ready()
    {
        SetClock();
        Field.CreateBoard(true);
        _gameData.ModifyBullet(_upgradeStatus.Get(MasterUpgradeType.DefaultBulletMax, 1) - _gameData.Bullet);
        yield return base.Ready();
    }

    protected override void OnProcess()
    {
        if (RunClock()) KeepRecord();
        FollowBoards(out _);
        var need = _nextRankPower * _upgradeStatus.Get(MasterUpgradeType.RankPowerDown, LargeNumber.One);
        if (need >= LargeNumber.Zero && _gameData.Power >= need) RankUp(true, _gameData.Rank + 1, withoutReset: true);
        if (RemainedPlayTime <= 0f) FinishGame();
    }

    /// <summary>Counts also what the save refuses.</summary>
    public override ResultCode AddGold(LargeNumber amount)
    {
        Score += amount;
        if (RewardRankNextScore > LargeNumber.Zero && Score >= RewardRankNextScore)
        {
            RefreshLicence();
            KeepRecord();
        }
        return base.AddGold(amount);
    }

    public override LargeNumber GetBlockGold(MasterBlock master) =>
        base.GetBlockGold(master) * _upgradeStatus.Get(MasterUpgradeType.ChallengeLicenceGold, LargeNumber.One);

    protected override void OnChangeRank(bool withoutReset)
    {
        base.OnChangeRank(withoutReset);
        _nextRankPower = M.Data.TryGetRank(_gameData.Rank + 1, out var row) ? C.ParseLargeNumberWithCache(row.Power) : -1.0;
    }

    protected override void BuildBlockCreationChances()
    {
        base.BuildBlockCreationChances();
        foreach (var row in M.Data.BlockList)
            if (!row.IsSpecial) AddNormalBlock(row);
        SetSpecialBlockStandard();
    }

    protected override void Leave() => FinishGame();

    public void FinishGame()
    {
        if (!End()) return;
        var (level, before, score) = (PrevLevel, PrevScore, Score);
        KeepRecord();
        Record.SetTime(0);
        UserData.Data.Mission.Progress(MasterMissionType.LicenceLevel, Record.Level);
        if (PlatformManager.Instance.RemoteConfig.IsLeaderboardAvailable)
            _ = PlatformManager.Instance.SummitLeaderboardScore(MasterLeaderboardType.ChallengeLicence, Expression.ToLeaderboardScore(Record.HighScore));
        ShowResult<UIChallengeLicenceGameResult>(result => result.Set(level, before, score), isGain: score > before);
    }

    /// <summary>Also on the way: a run that is cut short goes on with a new score, and what it had reached is the player's.</summary>
    private void KeepRecord()
    {
        if (RewardRank > Record.Level)
        {
            Record.SetLevel(RewardRank);
            ReserveRefreshUpgradeStatus(); // A machine pays more gold with each licence.
        }
        if (Score > Record.HighScore) Record.SetHighScore(Score);
    }

    private void RefreshLicence()
    {
        RewardRank = C.GetLicenceLevel(Score);
        RewardRankPrevScore = C.GetLicenceScore(RewardRank);
        RewardRankNextScore = C.GetLicenceScore(RewardRank + 1);
    }
}
