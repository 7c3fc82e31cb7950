using HollowLantern.Tests.Battle;
using static MasterData.MasterGameConstraintType;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Modes;

/// <summary>What the boards of the main game are filled with.</summary>
public sealed class MainGameTests : BattleStage
{
    private const int Gold = 2101, Trace = 2103, Late = 2105, Feast = 2300;

    private readonly MainGame _game;

    public MainGameTests()
    {
        AddXml("Game/main", "<MainGame/>");
        _game = App.Scene.Instantiate(App.Resources.Load<Template>("Game/main")!).Get<MainGame>()!;
        _game.Init(GameManager.Instance);
        _game.PreLoad();
    }

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.Block.Clear();
        tables.Field.Clear();
        for (var field = 1; field <= 12; field++)
        {
            tables.Field.Add(new() { Level = field, Block = 2000 + field, BoardSize = 6 });
            tables.Block.Add(new() { Id = 2000 + field, Field = field, Hp = field * 10 });
        }
        tables.Block.Add(new() { Id = Gold, IsSpecial = true, Field = 1, Chance = [0.2, 0, 0.1] });
        tables.Block.Add(new() { Id = Trace, IsSpecial = true, Field = 1, Chance = [0.3, 0.3] });
        tables.Block.Add(new() { Id = Late, IsSpecial = true, Field = 2, Chance = [1] });
        tables.Block.Add(new() { Id = Feast, IsSpecial = true, Chance = [0.1] });
        tables.Upgrade.Clear();
        tables.Upgrade.Add(new() { Id = 3001, Tier = 1, MaxLevel = 1, Cost = 1, TypeList = [GoldBrickChance], ValueType = Percent, ValueList = [100] });
        tables.Upgrade.Add(new() { Id = 3002, Tier = 1, MaxLevel = 1, Cost = 1, TypeList = [DefaultWeaponEnhance], ValueType = Add, ValueList = [1] });
        tables.Weapon.Clear();
        tables.Weapon.AddRange(new() { Id = 5001, IsDefault = true }, new() { Id = 5099, IsDefault = true });
        tables.MainEvent.Clear();
        tables.MainEvent.Add(new() { Id = "feast", EventId = 3, CollectBlocks = [Feast], CollectBlocksFieldDropRateUp = 0.5 });
        tables.DivineBeast.Clear();
        tables.DivineBeast.Add(new() { Id = 9001, Field = 3 });
        tables.DivineBeastLevel.Clear();
        tables.DivineBeastLevel.Add(new() { Level = 1, TracePiece = 5 });
        tables.GameSetting = new() { BlockFieldLevelRange = 5, BlockChanceWeights = [1, 2, 0, 4, 5], HighBlockChanceWeights = [0, 0, 0, 0, 9] };
        return tables;
    }

    [Theory]
    [InlineData(3, "2001 1, 2002 2", "")]
    [InlineData(12, "2008 1, 2009 2, 2011 4, 2012 5", "2012 9")]
    public void Boards_mix_the_last_fields_bricks_by_their_weights(int field, string normal, string high)
    {
        Enter(field);
        Assert.Equal(normal, Show(_game.BlockCreation.NormalBlocks));
        Assert.Equal(high, Show(_game.BlockCreation.HighNormalBlocks));
        Assert.Equal(field * 10, _game.BlockCreation.SpecialBlockHpStandard);

        static string Show(IEnumerable<WeightValue<int>> list) => string.Join(", ", list.Select(brick => $"{brick.Value} {brick.Weight}"));
    }

    [Fact]
    public void Special_bricks_come_with_the_rank_and_only_as_long_as_they_are_needed()
    {
        Enter(1);
        Assert.Equal([Gold], Specials().Keys);
        Assert.Equal(2, Specials()[Gold].Length);

        UserData.Data.ModifyDivineBeastTracePiece(9001, 4);
        Enter(3);
        Assert.Single(Specials()[Trace]);
        UserData.Data.ModifyDivineBeastTracePiece(9001, 1);
        Enter(3);
        Assert.DoesNotContain(Trace, Specials());
    }

    [Fact]
    public void A_bonus_holds_as_soon_as_it_is_bought()
    {
        Enter(1);
        _game.AddGold(2);
        Assert.Equal(ResultCode.Success, _game.Research(3001, 1));
        Assert.Equal(0.4, Specials()[Gold][0], 1e-6);
        Assert.Equal(ResultCode.Success, _game.Research(3002, 1));
        Assert.Equal(5099, _game.DefaultWeapon?.Id);
    }

    [Fact]
    public void Live_events_bring_bricks_of_their_own_and_more_of_them_on_later_fields()
    {
        UserData.Data.UnlockContents(ContentsType.GameEvent);
        MainManager.Instance.LiveMainEvents = [new() { Id = "feast" }];
        Enter(1);
        Assert.Equal(0.1, Specials()[Feast][0], 1e-9);
        UserData.Data.SetState("feast_pass", 1);
        Enter(3);
        Assert.Equal(0.1 * 2 * 2, Specials()[Feast][0], 1e-9);
    }

    [Fact]
    public void A_mode_of_one_field_has_only_its_brick()
    {
        _game.Constraints[FixedField] = 4;
        Enter(12);
        Assert.Equal(2004, Assert.Single(_game.BlockCreation.NormalBlocks).Value);
        Assert.Empty(_game.BlockCreation.SpecialBlocks);
    }

    private Dictionary<int, double[]> Specials() => _game.BlockCreation.SpecialBlocks.ToDictionary(special => special.Id, special => special.Chances);

    private void Enter(int field) => Assert.Equal(ResultCode.Success, _game.SetField(field));
}
