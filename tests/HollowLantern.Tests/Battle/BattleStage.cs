using MasterData.Tests;

namespace HollowLantern.Tests.Battle;

/// <summary>A running game with an empty field, to put bricks onto.</summary>
public abstract class BattleStage : GameStage
{
    protected const int Soft = 2001, Hard = 2002, Big = 2101, Rare = 2102;

    private readonly UserData _dataBefore = UserData.Data;

    protected BattleStage()
    {
        M.UseSource(() => Tables().ToBytes());
        M.Load(force: true);
        UserData.Data = new();
        UserData.Data.Ready();

        App.Types.AddAssembly(typeof(BattleStage).Assembly);
        App.Layers.Set(Main.Layers);
        AddXml("Game/common", "<GameCommonData damageMarkNoise='0' currencyMarkNoise='0'/>");
        AddXml("Game/test", "<TestGame commonData='Game/common'><Object id='field' with='GameField'/><Object id='effector' with='GameEffector'/></TestGame>");
        foreach (var (id, name) in (ReadOnlySpan<(int, string)>)[(Soft, "soft"), (Hard, "hard"), (Big, "big"), (Rare, "rare")])
            AddXml("Game/Entity/Prefab/" + name, $"<GameBlock id='{name}' blockId='{id}' layer='EntityTarget' with='BoxCollider' BoxCollider.size='2 1' targetCollider='#this'/>");

        Game = App.Scene.Instantiate(App.Resources.Load<Template>("Game/test")!).Get<TestGame>()!;
        Game.Begin(GameManager.Instance);
    }

    protected TestGame Game { get; }

    protected virtual MasterTables Tables()
    {
        var tables = SmallTables.Make();
        tables.Block.Clear();
        tables.Block.AddRange(
            new() { Id = Soft, Name = "soft", Field = 1, Hp = 10, Reward = 3 },
            new() { Id = Hard, Name = "hard", Field = 2, Hp = 1000, Reward = 7 },
            new() { Id = Big, Name = "big", IsSpecial = true, Hp = 2, Width = 2, Height = 3 },
            new() { Id = Rare, Name = "rare", IsSpecial = true, Hp = 2, DayLimit = 3 });
        tables.GameSetting = new() { HighBlockChancePeriod = 5 };
        return tables;
    }

    /// <summary>A brick that has come to life.</summary>
    protected GameBlock Put(int id, float x = 0f, float y = 0f, Action<GameEntity.Property>? config = null)
    {
        var block = Game.CreateBlock(id, new(x, y), (_, property) =>
        {
            (property.Team, property.HpMax) = (HollowLantern.Game.BlockTeam, 10);
            config?.Invoke(property);
        })!;
        Play();
        return block;
    }

    protected void Play(int frames = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < frames; i++) Game.Process(seconds);
    }

    protected static GameAttackInfo Attack(LargeNumber atk, float crit = 0f, float superCrit = 0f) =>
        new(HollowLantern.Game.PlayerTeam, GameTargetFilter.Default, default(System.Numerics.Vector2), 0)
        {
            Atk = atk, Crit = crit, SuperCrit = superCrit, CritDmgMultiplier = 3, SuperCritDmgMultiplier = 10,
        };

    public override void Dispose()
    {
        Game.CloseGame(false);
        base.Dispose();
        UserData.Data = _dataBefore;
        GameTables.Use();
    }
}

/// <summary>A game without rules of its own.</summary>
public sealed class TestGame : Game
{
    public override MasterGameModeType GameMode => MasterGameModeType.Main;
    public override UpgradeStatus.ContentType UpgradeStatusContentTypes => default;
    public override UpgradeStatus.TemporaryType UpgradeStatusTemporaryTypes => default;
    public override bool IsModeContentEnabled => false;
    public override bool IsScienceMenuEnabled => false;
    public override bool IsArtSocietyMenuEnabled => false;
    public override bool IsWheelOfLifeEnabled => false;
    public override bool IsDimensionMenuEnabled => false;
    public override bool IsMineEnabled => false;
    public override bool IsSurpriseBoxEnabled => false;
    public override bool IsGoldDrop => true;
    public override bool IsRuneDrop => false;

    public Func<int, int[]> Lines { get; set; } = static _ => [];

    public override IReadOnlyList<int> GetLineBlocks(int distance) => Lines(distance);

    /// <summary>Asked of the default weapon: a tap, or a touch that lasts.</summary>
    public List<string> Shots { get; } = [];

    public override void FireDefaultWeapon(bool isFreeFire, bool isContinuous, System.Numerics.Vector2? targetPosition = null)
    {
        Shots.Add(isContinuous ? "hold" : "tap");
        base.FireDefaultWeapon(isFreeFire, isContinuous, targetPosition);
    }

    public void SetBeast(int id) => _masterDivineBeast = M.Data.GetDivineBeast(id);

    public void Begin(GameManager manager)
    {
        _gameData = (UserData.GameData)UserData.Data.MainGame;
        Init(manager);
        EngineInit(App.Layers);
        PreLoad();
        PreReady();
        StartGame();
    }
}
