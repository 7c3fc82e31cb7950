namespace HollowLantern.Tests.Battle;

public sealed class EntityTests : BattleStage
{
    [Fact]
    public void All_hits_of_a_step_land_and_the_brick_dies_in_the_next()
    {
        var block = Put(Soft);
        Assert.True(block.BeHit(Attack(8)));
        Assert.True(block.BeHit(Attack(8)));
        Assert.Equal(-6, block.Hp);
        Play();
        Assert.False(block.IsActive);
        Assert.False(block.BeHit(Attack(8)));
        Play(2);
        Assert.Empty(Game.Entities);
        Assert.Same(block, Put(Soft));
    }

    [Theory]
    [InlineData(0, 0, 1, 0)]
    [InlineData(100, 0, 3, 1)]
    [InlineData(0, 100, 10, 1)]
    [InlineData(100, 100, 10, 1)]
    public void A_super_critical_hit_is_drawn_before_a_critical_one(float crit, float superCrit, int dmg, int draws)
    {
        var block = Put(Soft, config: property => property.HpMax = 100);
        var other = new Random(Game.Setting.Seed);
        for (var i = 0; i < draws; i++) other.NextDouble();
        block.BeHit(Attack(1, crit, superCrit));
        Assert.Equal(100 - dmg, block.Hp);
        Assert.Equal(other.NextDouble(), Game.Rand.NextDouble());
    }

    [Fact]
    public void It_is_hit_only_once_it_has_come_and_leaves_when_its_time_is_over()
    {
        AddXml("Game/Entity/Prefab/soft", """
            <GameBlock id="soft" blockId="2001" displayRoot="#this" deadTime="0.1">
              <animationSet><creation type="scale" duration="0.1" curve="0 0, 1 1"/><death type="scale" duration="0.1" curve="0 1, 1 0"/></animationSet>
            </GameBlock>
            """);
        var block = Put(Soft, config: property => property.LifeTime = 0.2f);
        Assert.False(block.BeHit(Attack(1)));
        Play(8);
        Assert.True(block.BeHit(Attack(1)));
        Play(12);
        Assert.False(block.IsActive);
        Play(10);
        Assert.True(block.IsValid);
        Play(8);
        Assert.False(block.IsValid);
    }

    [Fact]
    public void Who_listens_can_keep_off_hits_and_death_until_it_goes_back_to_its_pool()
    {
        var block = Put(Soft);
        block.OnEntityBeforeBeHit += (GameEntity _, ref bool isBlocked, ref bool _) => isBlocked = true;
        block.OnEntityBeforeDie += (GameEntity _, ref bool isBlocked, ref bool _) => isBlocked = true;
        Assert.False(block.BeHit(Attack(99)));
        Assert.Equal(10, block.Hp);
        Assert.True(block.Die());
        Assert.True(block.IsLive);
        block.Deactivate();
        Play();
        Assert.Same(block, Put(Soft));
        Assert.True(block.BeHit(Attack(99)));
        Assert.False(block.Die());
    }

    [Fact]
    public void More_health_at_most_does_not_heal_and_less_takes_it_away()
    {
        var block = Put(Soft);
        LargeNumber max = 6;
        block.OnEntityRefreshProperty += (_, property) => property.HpMax = max;
        block.RefreshProperty();
        Assert.Equal(6, block.Hp);
        max = 50;
        block.RefreshProperty();
        Assert.Equal(6, block.Hp);
        block.Heal(7);
        Assert.Equal(13, block.Hp);
        block.SetHp(70);
        Assert.Equal(50, block.Hp);
    }

    [Fact]
    public void An_immortal_one_is_hit_without_harm()
    {
        var block = Put(Soft, config: property => property.IsImmortal = true);
        Assert.True(block.BeHit(Attack(99, crit: 100)));
        block.SetHp(0);
        Play(2);
        Assert.True(block.IsLive);
    }

    [Fact]
    public void An_attacker_hears_of_its_hits_until_it_comes_back_as_another()
    {
        var (attacker, target) = (Put(Soft), Put(Hard, config: property => property.Team = 1));
        var told = new List<string>();
        Listen();
        var attack = new GameAttackInfo(attacker, 0) { Atk = 4 };
        Assert.True(attack.IsTarget(target));
        Assert.False(attack.IsTarget(attacker));
        target.BeHit(attack);

        attacker.Deactivate();
        Play();
        Assert.Same(attacker, Put(Soft));
        Listen();
        target.BeHit(attack);
        Assert.Equal(["4 False"], told);

        void Listen() => attacker.OnEntityFeedback += (_, _, dmg, isDie) => told.Add($"{dmg.ToInt()} {isDie}");
    }

    [Fact]
    public void Cracks_deepen_as_it_is_hit_and_hits_light_it_up_for_a_moment()
    {
        AddAtlas("Cracks", "1", "2", "3", "4");
        AddXml("Cracks/all", "<GameBlockCrackData sprite1='Cracks/1' sprite2='Cracks/2' sprite3='Cracks/3' sprite4='Cracks/4'/>");
        AddXml("Game/Entity/Prefab/soft", """
            <GameBlock id="soft" blockId="2001" cracks="Cracks/all" highlightSprites="#spriteCrack"><SpriteRenderer id="spriteCrack"/></GameBlock>
            """);
        var block = Put(Soft, config: property => property.HpMax = 100);
        var overlay = block.Object.GetBelow<SpriteRenderer>()!;
        foreach (var (dmg, crack) in ((int, string?)[])[(29, null), (5, "1"), (20, "2"), (20, "3"), (20, "4")])
        {
            block.BeHit(Attack(dmg));
            Assert.Equal(crack, overlay.Enabled ? overlay.Sprite!.Name : null);
        }
        Play(3);
        Assert.InRange(overlay.Highlight, 0.3f, 0.79f);
        Play(60);
        Assert.Equal(0f, overlay.Highlight);
    }

    [Fact]
    public void Hits_and_searches_leave_no_garbage()
    {
        for (var i = 0; i < 50; i++) Put(Soft, i, 0f, property => property.HpMax = 1e9);
        var found = new List<GameEntity>();
        var search = new GameTargetSearch { Sequences = [GameTargetSearchType.LowHp, GameTargetSearchType.Up] };
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 20; i++)
            {
                foreach (var entity in Game.FindTargets(new System.Numerics.Vector2(9f, 0f), 5f, GameTargetFilter.Default, found)) entity.BeHit(Attack(1, 50, 50));
                Game.FindTarget(search, GameTargetFilter.Default, out _);
                Play();
            }
        }));
    }
}
