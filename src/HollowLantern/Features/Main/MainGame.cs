using System.Collections;
using ContentType = HollowLantern.UpgradeStatus.ContentType;
using TemporaryType = HollowLantern.UpgradeStatus.TemporaryType;

namespace HollowLantern;

/// <summary>The battle that never ends: when a board is broken, the next one comes, of the field that the player chose.</summary>
public sealed partial class MainGame : Game
{
    public override MasterGameModeType GameMode => MasterGameModeType.Main;
    public override ContentType UpgradeStatusContentTypes => ContentType.All;
    public override TemporaryType UpgradeStatusTemporaryTypes => TemporaryType.All;
    public override bool IsModeContentEnabled => false;
    public override bool IsScienceMenuEnabled => true;
    public override bool IsArtSocietyMenuEnabled => true;
    public override bool IsWheelOfLifeEnabled => true;
    public override bool IsDimensionMenuEnabled => true;
    public override bool IsMineEnabled => true;
    public override bool IsSurpriseBoxEnabled => true;
    public override bool IsGoldDrop => true;
    public override bool IsRuneDrop => true;

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        _gameData = (UserData.GameData)UserData.Data.MainGame;
        OnFireDefaultWeapon += static () => UserData.Data.Mission.Progress(MasterMissionType.FireBullet, 1);
    }

    public override IEnumerator Load()
    {
        yield return OpenScreen<UIMainGame>();
        SetField(_gameData.Field);
        SetRank(_gameData.Rank);
        yield return base.Load();
    }

    public override IEnumerator Ready()
    {
        Field.CreateBoard(true);
        yield return base.Ready();
    }

    protected override void OnProcess()
    {
        if (!FollowBoards(out var isSameField)) return;
        if (isSameField) _gameData.SetMaxClearedField(_gameData.Field);
        UserData.Data.Mission.Progress(MasterMissionType.ClearBoard, 1);
    }

    public override void OnDieEntity(GameEntity entity)
    {
        base.OnDieEntity(entity);
        if (entity is { EntityType: GameEntityType.Block, Team: BlockTeam }) UserData.Data.Mission.Progress(MasterMissionType.BreakBlock, 1);
    }

    protected override void OnChangeField(int field)
    {
        base.OnChangeField(field);
        RefreshRuneChance();
        _masterDivineBeast = BeastOf(field);
    }

    public override void RefreshUpgradeStatus()
    {
        base.RefreshUpgradeStatus();
        BuildBlockCreationChances(); // Some bonuses bring more special bricks: from the next board on.
        RefreshRuneChance();
    }

    /// <summary>For developers.</summary>
    public void SetBoardSize(int size) => Field.SetBoardSize(size, false);

    private void RefreshRuneChance() => Expression.RuneChance(_gameData.Field, _upgradeStatus, out _runeDropChance);

    private static MasterDivineBeast? BeastOf(int field)
    {
        foreach (var row in M.Data.DivineBeastList)
            if (row.Field == field) return row;
        return null;
    }
}
