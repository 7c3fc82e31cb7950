using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Three minutes against a wall without end. It slides down whenever its lowest rows are gone, and how far the player has come stays for the next run.</summary>
public sealed partial class ChallengeWallGame : TimedGame
{
    private const int LastWallBlock = 2201;

    /// <summary>Lines a second.</summary>
    [Field] private float _lineProcessSpeed = 2f;

    /// <summary>What slides down with the bricks, tile upon tile.</summary>
    [Field] private List<SpriteRenderer> _wall = [];

    private int _fieldMax, _prevDataDistance, _savedDistance, _lastBlockLineDistance;
    private bool _isCheckLineReserved, _isSliding, _hasLastBlock;
    private MasterBlock _lastBlock;
    private LargeNumber _lastBlockHp;

    public override MasterGameModeType GameMode => MasterGameModeType.Challenge_Wall;

    public override int PlayTime => M.Data.ChellengeWallSetting.PlayTime;

    protected override int SavedTime
    {
        get => Record.Time;
        set => Record.SetTime(value);
    }

    /// <summary>Lines that have come down. One more may have been made already and wait above the field.</summary>
    private int Distance => Math.Min(Field.LineCreatedNumber, Field.LineNumber);

    private static UserData.ChallengeWallData Record => UserData.Data.ChallengeWall;

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        _gameData = (UserData.GameData)UserData.Data.ChallengeGame;
        UILayout = new()
        {
            Menu = LobbyWindow.MenuType.Main, DisplayCurrencyType = UILobbyTop.DisplayCurrencyType.None, NoBottomMenu = true,
            NoWeaponBuyAndEnhance = true, HideHaveNotWeapon = true, NoResearchAndFieldPanel = true, NoUpgradeCount = true,
        };
        Field.OnConfigBlock += OnConfigBlock;
    }

    public override IEnumerator Load()
    {
        yield return OpenScreen<UIChallengeWallGame>();
        _prevDataDistance = _savedDistance = Record.Distance;
        _fieldMax = M.GetFieldMax(MasterGameModeType.Main);
        var setting = M.Data.ChellengeWallSetting;
        _lastBlockLineDistance = setting.LinePerLevel * (_fieldMax - setting.LinePerLevelEarlyLength);
        for (var i = 0; i < setting.LinePerLevelEarlyLength; i++) _lastBlockLineDistance += setting.LinePerLevelEarly(i);
        _hasLastBlock = M.TryGetBlockByField(_fieldMax, out _lastBlock);
        _lastBlockHp = _hasLastBlock ? C.ParseLargeNumberWithCache(_lastBlock.Hp) : new(1.0, 1000);
        yield return base.Load();
    }

    public override IEnumerator Ready()
    {
        SetClock();
        var setting = M.Data.ChellengeWallSetting;
        Field.SetBlockCreationMode(GameField.BlockCreationModeType.Line);
        Field.SetLineProcessSpeed(_lineProcessSpeed);
        Field.SetLineSize(2 * setting.BlockPerLine, setting.BlankLineCount);
        Field.SetLineData(Record.Distance, null, 0f, null, 0f);
        _gameData.ModifyBullet(_upgradeStatus.Get(MasterUpgradeType.DefaultBulletMax, 1) - _gameData.Bullet);
        yield return base.Ready();
    }

    public override void StartGame()
    {
        base.StartGame();
        _isCheckLineReserved = true;
    }

    public override void OnInvalidateEntity(GameEntity entity)
    {
        base.OnInvalidateEntity(entity);
        _isCheckLineReserved = true;
    }

    protected override void OnProcess()
    {
        RunClock();
        if (Distance != _savedDistance)
        {
            _savedDistance = Distance;
            Record.SetDistance(_savedDistance);
            RefreshUpgradeStatus(); // Damage grows with the distance.
        }
        if (_isCheckLineReserved && !Field.IsCreating)
        {
            _isCheckLineReserved = false;
            CheckLines();
        }
        MoveWall();
        if (RemainedPlayTime <= 0f) FinishGame();
    }

    protected override void Leave() => FinishGame();

    public void FinishGame()
    {
        if (!End()) return;
        Record.SetDistance(Distance);
        Record.SetTime(0);
        var (before, distance) = (_prevDataDistance, Record.Distance);
        if (PlatformManager.Instance.RemoteConfig.IsLeaderboardAvailable)
            _ = PlatformManager.Instance.SummitLeaderboardScore(MasterLeaderboardType.ChallengeWall, distance);
        ShowResult<UIChallengeWallGameResult>(result => result.Set(before, distance), isGain: distance > before);
    }

    /// <summary>For developers.</summary>
    public void SetLineSize(int size) => Field.SetLineSize(size, M.Data.ChellengeWallSetting.BlankLineCount);

    /// <summary>It comes to rest with a thud.</summary>
    private void MoveWall()
    {
        foreach (var part in _wall) part.Transform.LocalPosition = part.Transform.LocalPosition with { Y = -Field.LineDistance % part.Tile.Y };
        if (_isSliding && !Field.IsCreating) SoundManager.Instance.Play("battle/sfx_wall_thud", false);
        _isSliding = Field.IsCreating;
    }

    /// <summary>Lets the wall come down by the rows that have become free below it.</summary>
    private void CheckLines()
    {
        var low = Field.Rect.YMax + 0.5f;
        foreach (var entity in ForEachEntity(BlockTeam))
            if (entity is { EntityType: GameEntityType.Block, IsLive: true }) low = Math.Min(low, entity.Position.Y);
        var gap = (int)MathF.Round(low - (Field.Rect.YMin + 0.5f + Field.LineBlank));
        if (gap > 0) Field.AddLine(gap);
    }
}
