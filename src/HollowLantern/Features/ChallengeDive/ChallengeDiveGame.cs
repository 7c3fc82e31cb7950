using System.Collections;
using Engine;
using ContentType = HollowLantern.UpgradeStatus.ContentType;

namespace HollowLantern;

/// <summary>
/// The dimension dive: ten minutes with an economy of its own, from nothing to as deep a rank as the breath allows. What it
/// reaches stays as a record. A trial is a dive under conditions, with one goal and no records.
/// </summary>
public sealed partial class ChallengeDiveGame : TimedGame
{
    private const int BonusPeriod = 5;

    private UserData.ChallengeDiveData _diveData = null!;
    private UIChallengeDiveGameResult.ScoreInfo _beforeScore;

    /// <summary>On while this is a trial.</summary>
    [Field] private ToggleComponent? _toggleSpecialMission;

    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Dive;
    public override ContentType UpgradeStatusContentTypes => ContentType.ModeContent;
    public override bool IsModeContentEnabled => true;
    public override bool IsWheelOfLifeEnabled => true;
    public override bool IsGoldDrop => true;

    public override int PlayTime => M.Data.ChallengeDiveSetting.LimitTime;

    /// <summary>The rank whose bonus is on its way; an empty row when there is none.</summary>
    public MasterDimensionDiveObjective MasterSpecialBonus { get; private set; }
    public bool IsSpecialBonusPending => MasterSpecialBonus.ByteBuffer is not null;

    /// <summary>Seconds counted towards it. A new rank on the way doesn't take them.</summary>
    public float RankSpecialBonusTimer { get; private set; }

    /// <summary>Seconds that it takes.</summary>
    public int SpecialBonusTime => M.Data.ChallengeDiveSetting.SpecialBonusTime - _upgradeStatus.Get(MasterUpgradeType.RankSpecialBonusTime, 0);

    protected override int SavedTime
    {
        get => _diveData.Time;
        set => _diveData.SetTime(value);
    }

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        _gameData = (UserData.GameData)UserData.Data.ChallengeGame;
        _diveData = UserData.Data.ChallengeDive;
        _diveData.SetMissionId(SpecialMissionId = Setting.ChallengeDiveGame.SpecialMissionId);
        UILayout = new() { Menu = LobbyWindow.MenuType.Main, NoBottomMenu = true, NoDivineBeast = true };
    }

    public override IEnumerator Load()
    {
        yield return OpenScreen<UIChallengeDiveGame>();
        RankSpecialBonusTimer = _diveData.RankSpecialBonusTimer;
        _beforeScore = UIChallengeDiveGameResult.ScoreInfo.Of(_diveData);
        SetRank(_gameData.Rank);
        yield return base.Load();
    }

    public override IEnumerator Ready()
    {
        Begin(SpecialMissionId);
        SetField(Constraints.TryGetValue(MasterGameConstraintType.FixedField, out var field) ? field : _gameData.Field);
        Field.CreateBoard(true);
        _gameData.ModifyBullet(_upgradeStatus.Get(MasterUpgradeType.DefaultBulletMax, 1) - _gameData.Bullet);
        yield return base.Ready();
    }

    public override void StartGame()
    {
        base.StartGame();
        CheckGoal();
    }

    public override void CloseGame(bool isOnDestroy)
    {
        base.CloseGame(isOnDestroy);
        ForgetMission();
    }

    protected override void OnProcess()
    {
        FollowBoards(out _);
        Breathe(Dps);
        if (RemainedPlayTime <= 0f) FinishGame();
    }

    /// <summary>Takes the clock and the conditions as they are, for a dive for records or a trial.</summary>
    public void Begin(int specialMissionId)
    {
        _diveData.SetMissionId(SpecialMissionId = specialMissionId);
        SetClock();
        SetMission();
        RefreshUpgradeStatus(); // The conditions count from the first shot.
    }

    /// <summary>What a frame of the dive costs and brings, apart from its battle.</summary>
    public void Breathe(LargeNumber dps)
    {
        if (RunClock() && MathF.Ceiling(RemainedPlayTime) % BonusPeriod == 0) RefreshUpgradeStatus(); // A second that has begun is still to be played.
        ProcessSpecialBonus();
        if (SpecialMissionId == 0) RaiseRecords(dps);
        else CheckDmg(dps);
        _lastFrame = Timestamp.Now;
    }

    protected override void OnChangeRank(bool withoutReset)
    {
        base.OnChangeRank(withoutReset);
        // A dive that goes on after a new start of the game may have it already.
        MasterSpecialBonus = M.Data.TryGetDimensionDiveObjective(_gameData.Rank, out var row) && row.SpecialBonusTypeLength > 0
            && row.SpecialBonusType(0) != MasterUpgradeType.None && !_gameData.RankSpecialBonuses.Any(bonus => bonus.Rank == row.Level) ? row : default;
    }

    protected override void BuildBlockCreationChances()
    {
        base.BuildBlockCreationChances();
        if (Constraints.TryGetValue(MasterGameConstraintType.FixedField, out var field))
        {
            if (M.TryGetBlockByField(field, out var block))
            {
                BlockCreation.NormalBlocks.Add(new() { Value = block.Id, Weight = 1f });
                BlockCreation.HighNormalBlocks.Add(new() { Value = block.Id, Weight = 1f });
            }
        }
        else
        {
            foreach (var row in M.Data.BlockList)
                if (!row.IsSpecial) AddNormalBlock(row);
        }
        SetSpecialBlockStandard();
    }

    protected override void Leave() => FinishGame();

    public void FinishGame()
    {
        if (!End()) return;
        var (before, after, mission, isCleared) = (_beforeScore, UIChallengeDiveGameResult.ScoreInfo.Of(_diveData), SpecialMissionId, IsSpecialMissionCleared);
        _diveData.SetMissionId(0);
        _diveData.SetMissionValue(default);
        _diveData.SetTime(0);
        _diveData.SetRankSpecialBonusTimer(0f);
        ShowResult<UIChallengeDiveGameResult>(result => result.Set(before, after, mission, isCleared), isGain: isCleared || mission == 0 && before != after);
    }

    private void ProcessSpecialBonus()
    {
        if (!IsSpecialBonusPending) return;
        SetSpecialBonusTimer(RankSpecialBonusTimer + GameTime.DeltaTime);
        if (RankSpecialBonusTimer < SpecialBonusTime) return;
        var row = MasterSpecialBonus;
        SetSpecialBonusTimer(0f);
        MasterSpecialBonus = default;
        for (var i = 0; i < row.SpecialBonusTypeLength; i++)
        {
            AddRankSpecialBonus(new()
            {
                Rank = row.Level, Type = (int)row.SpecialBonusType(i), ValueType = (int)row.SafeGetSpecialBonusValueType(i), Value = row.SafeGetSpecialBonusValue(i),
            });
        }
    }

    private void SetSpecialBonusTimer(float seconds)
    {
        RankSpecialBonusTimer = seconds;
        _diveData.SetRankSpecialBonusTimer(seconds);
    }
}
