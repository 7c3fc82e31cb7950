using HollowLantern.Tests.Battle;

namespace HollowLantern.Tests.Modes;

public sealed class DropTests : BattleStage
{
    private const int Bar = 2101, Gem = 2102, Trace = 2103, Feast = 2300;

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.Block.Clear();
        tables.Block.AddRange(
            new() { Id = Soft, Name = "soft", Field = 1, Reward = 3 },
            new() { Id = Bar, Name = "bar", IsSpecial = true, BoardGold = 2 },
            new() { Id = Gem, Name = "gem", IsSpecial = true, Reward = 7 },
            new() { Id = Trace, Name = "trace", IsSpecial = true },
            new() { Id = Feast, Name = "feast", IsSpecial = true, EventId = 3, EventPoint = 4 });
        tables.DivineBeastLevel.Clear();
        tables.DivineBeastLevel.Add(new() { Level = 1, TracePiece = 2 });
        return tables;
    }

    public DropTests()
    {
        foreach (var (id, name) in (ReadOnlySpan<(int, string)>)[(Bar, "bar"), (Gem, "gem"), (Trace, "trace"), (Feast, "feast")])
            AddXml("Game/Entity/Prefab/" + name, $"<GameBlock id='{name}' blockId='{id}'/>");
    }

    [Fact]
    public void Gems_event_points_and_trace_pieces_are_the_players_at_once()
    {
        Game.SetBeast(9001);
        foreach (var id in (int[])[Gem, Feast, Trace, Trace, Trace]) Put(id).Die();
        Assert.Equal((7, 4), (UserData.Data.Gem.TotalCount, UserData.Data.GetEventPoint(3)));
        Assert.Equal(2, UserData.Data.GetDivineBeastData(9001).TracePiece); // No more than the next level asks for.
    }

    [Fact]
    public void Damage_is_power_and_counts_for_the_weapon_that_dealt_it()
    {
        var power = Game.UpgradeStatus.Get(MasterUpgradeType.Power);
        var wall = Put(Soft, config: property => property.HpMax = 1000);
        wall.BeHit(Attack(6) with { WeaponData = new() { Id = 5002 } });
        wall.BeHit(Attack(5));
        wall.BeHit(Attack(0) with { WeaponData = new() { Id = 5003 } });
        Assert.Equal(power * 11, Game.GameData.Power);
        Assert.Equal([new(5002, 6)], Game.WeaponDealMap);
    }
}
