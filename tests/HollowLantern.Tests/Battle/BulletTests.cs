/*
 * Follows bullets from the shot to their return to the pool: waiting, live, broken but still lying
 * there, and gone. The tests set up bricks with Put, fire through Fire and count hits by the
 * health that is lost, where a soft brick starts with 10 and an attack of 1 takes 1. IsActive
 * turns false when a bullet ends, while IsValid holds until its deadTime is over. The last test
 * puts a whole crowd through BusyBattle to watch garbage and speed.
 */
using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>The life of a bullet: what it hits, how often, and how it ends.</summary>
public sealed class BulletTests : BulletStage
{
    /// <summary>
    /// The last number is hits a second. Over 10 seconds a tick of 0.2 makes about 50, so 45 to 51
    /// pass. Without a tick of its own an area hits every half second, about 20 times, at 60 frames
    /// a second as well as at 20.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 60, 5)]
    [InlineData(0f, 60, 2)]
    [InlineData(0f, 20, 2)]
    public void An_area_hits_again_only_after_its_time_however_long_frames_are(float tick, int framesPerSecond, int hits)
    {
        var block = Put(Soft, config: property => property.HpMax = 1000);
        var bullet = Fire("type='fixed'/>", default, config: property => (property.CustomTick, property.LifeTime) = (tick, 30f));
        Play(framesPerSecond * 10, 1f / framesPerSecond);
        Assert.InRange((1000 - block.Hp).ToInt(), hits * 9, hits * 10 + 1);
        Assert.True(bullet.IsLive);
    }

    [Fact]
    public void One_that_flies_on_hits_all_in_its_way_once_and_breaks_outside()
    {
        var (near, far, beside) = (Put(Soft, 0f, 2f), Put(Soft, 0f, 4f), Put(Soft, 3f, 2f));
        var bullet = Fire("deadTime='0.1'/>", new(0f, 1f), config: property => (property.Spd, property.Range) = (1000f, new(20f, 0f)));
        Play(60);
        Assert.Equal((9, 9, 10), (near.Hp.ToInt(), far.Hp.ToInt(), beside.Hp.ToInt()));
        // At 10 units a second the bullet is 17.5 units out after these 105 steps and still flies,
        // far beyond the edge; 8 steps later it is broken. Its deadTime of 0.1 then keeps it valid
        // for some 6 steps.
        Play(45);
        Assert.True(bullet.IsActive);
        Play(8);
        Assert.False(bullet.IsActive);
        Assert.True(bullet.IsValid);
        Play(10);
        Assert.Empty(Game.Bullets);
        // The fields must be the same as above, since Fire makes the bullet's name from them and
        // the pooled bullet is found again by that name.
        Assert.Same(bullet, Fire("deadTime='0.1'/>", new(0f, 1f)));
    }

    [Fact]
    public void Who_loses_its_target_ends_where_it_was()
    {
        var (target, neighbour) = (Put(Soft, 0f, 4f), Put(Soft, 0f, 5f));
        // The area has a radius of 1.5, so ending at (0, 4) it still reaches the neighbour 1 unit
        // away. The other has no size and must miss it; its deadTime of 2 keeps it there so that
        // its place can be read.
        var area = Fire("type='guided'/>", default, target, property => (property.Spd, property.Range) = (400f, new(300f, 0f)));
        var point = Fire("type='guided' deadTime='2'/>", default, target, property => (property.Spd, property.Range) = (400f, default));
        Assert.Equal(1f, area.LifeTime);
        Play(30);
        target.DebugDie();
        Put(Soft, 3f, 4f); // Comes back as another one.
        Play(35);
        Assert.False(area.IsActive || point.IsActive);
        AssertNear(new(0f, 4f), PlaceOf(point));
        Assert.Equal(9, neighbour.Hp);
    }

    [Fact]
    public void A_hit_that_causes_others_doesnt_lose_its_own()
    {
        for (var i = 0; i < 5; i++) Put(Soft, 0f, i);
        var blocks = Game.Entities.ToArray();
        var fired = 0;
        // The short delay keeps the bullet from striking inside Fire, before the handler below is
        // attached.
        var bullet = Fire("type='fixed'/>", new(0f, 2f), config: property => (property.Range, property.FireDelay) = (new(450f, 0f), 0.01f));
        bullet.OnBulletHit += (_, _) =>
        {
            // Finds other bricks, in the middle of the first one's hits.
            if (fired++ == 0) Fire("type='fixed' minTime='1'/>", new(0f, 4f), timeAdjust: 0.1f, config: property => property.Range = default);
        };
        Play();
        Assert.Equal(5, fired);
        Assert.Equal([9, 9, 9, 9, 8], blocks.Select(block => block.Hp.ToInt()));
    }

    [Fact]
    public void An_area_of_its_own_shape_hits_in_every_flight()
    {
        var (inside, outside) = (Put(Soft, 3f, 0f), Put(Soft, 0f, 3f));
        const string fields = "type='fixed' selector='#area' deadTime='0'><Object id='area' with='BoxCollider' BoxCollider.size='6 1'/></GameBullet>";
        // The second flight uses the pooled bullet of the first, so the shape has to work again
        // after a reuse.
        for (var flight = 1; flight <= 2; flight++)
        {
            var bullet = Fire(fields, default, config: property => property.LifeTime = 0.01f);
            Play(5);
            Assert.False(bullet.IsValid);
            Assert.Equal((10 - flight, 10), (inside.Hp.ToInt(), outside.Hp.ToInt()));
        }
    }

    [Fact]
    public void An_area_of_its_own_shape_strikes_as_far_as_ever_when_many_bullets_fly()
    {
        var block = Put(Soft, 3f, 0f);
        for (var i = 0; i < 600; i++) Fire("type='none'/>", default);
        Play();
        Assert.True(Game.Effector.Presence < 0.5f);
        // The box hangs below the display root, which is drawn at less than half its size in this
        // crowd. Its half width of 2.1 reaches the brick at x 3; shrunk along with the root it
        // would end near x 1.
        Fire("type='fixed' selector='#area' displayRoot='#root'><Object id='root'><Object id='area' with='BoxCollider' BoxCollider.size='4.2 1'/></Object></GameBullet>", default);
        Play();
        Assert.Equal(9, block.Hp);
    }

    [Theory]
    [InlineData(-1f)]
    [InlineData(1f)]
    public void A_long_bullet_strikes_what_lies_in_its_way_mirrored_or_not(float side)
    {
        var (ahead, other) = (Put(Soft, 3f * side, 3f), Put(Soft, -3f * side, 3f));
        // The place is almost the origin, so it gives little more than a direction. The bullet is
        // 0.2 wide and 10 long, and its half length of 5 reaches the brick 4.24 away on the
        // diagonal.
        var bullet = Fire("type='fixed' useFlip='true'/>", new(0.001f * side, 0.001f), config: property => property.Range = new(20f, 1000f));
        Play();
        Assert.Equal((9, 10), (ahead.Hp.ToInt(), other.Hp.ToInt()));
        AssertNear(Vector2.Normalize(new(side, 1f)), bullet.AttackInfo.Direction);
    }

    [Fact]
    public void A_late_shot_comes_at_once_and_moves_in_the_next_frame()
    {
        // The shot is 0.2 seconds overdue, yet it starts at the origin with its time at 0. The
        // next step moves it by 0.1, one frame at 6 units a second, and doesn't add the 1.2 units
        // of the delay.
        var bullet = Fire("/>", new(0f, 9f), timeAdjust: 0.5f, config: property => (property.FireDelay, property.Spd) = (0.3f, 600f));
        Assert.True(bullet.IsLive);
        Assert.Equal(0f, bullet.NormalizedTime);
        Assert.Equal(default, PlaceOf(bullet));
        Play();
        AssertNear(new(0f, 0.1f), PlaceOf(bullet));

        var waiting = Fire("/>", new(0f, 9f), config: property => property.FireDelay = 0.3f);
        Play(10);
        Assert.False(waiting.IsCreated);
        Assert.Equal(0f, waiting.NormalizedTime);
    }

    [Fact]
    public void Broken_while_it_waits_it_still_comes_and_then_lies_broken()
    {
        var block = Put(Soft);
        var breaks = 0;
        var bullet = Fire("type='fixed' deadTime='0.1' bodies='#body'><Object id='body'/></GameBullet>", default, config: property => property.FireDelay = 0.1f);
        bullet.OnBulletBreak += _ => breaks++;
        // Only the first call reports a break. The bullet still appears when its delay is over and
        // hits once, but is never live, and it goes after its deadTime.
        Assert.True(bullet.Break());
        Assert.False(bullet.Break());
        Play(10);
        Assert.True(bullet is { IsCreated: true, IsLive: false });
        Assert.Equal(9, block.Hp);
        Play(10);
        Assert.False(bullet.IsValid);
        Assert.Equal(1, breaks);
    }

    [Fact]
    public void A_blank_shot_touches_and_does_nothing()
    {
        var block = Put(Soft);
        var (hits, touches) = (0, 0);
        // This is called before a hit counts, so 0 touches show that the shot is dropped before
        // the brick hears of it.
        block.OnEntityBeforeBeHit += (GameEntity _, ref bool _, ref bool _) => touches++;
        var bullet = Fire("type='fixed' noHitWhenZeroAtk='true'/>", default, attack: Attack(0), config: property => property.LifeTime = 0.1f);
        bullet.OnBulletHit += (_, _) => hits++;
        Play(20);
        Assert.False(bullet.IsActive);
        Assert.Equal((0, 0), (hits, touches));
    }

    [Fact]
    public void Shots_of_the_finger_add_to_each_other_while_they_fly()
    {
        for (var i = 0; i < 3; i++) Fire("type='none'/>", default, config: property => (property.TapBuff, property.LifeTime) = (true, 0.1f));
        Assert.Equal(3, Game.TapBuffStack);
        // The stack goes down with the deactivation itself, without waiting for a step.
        Game.Bullets[0].Deactivate();
        Assert.Equal(2, Game.TapBuffStack);
        Play(20);
        Assert.Equal(0, Game.TapBuffStack);
    }

    [Fact]
    public void An_attack_can_be_written_down_without_the_whole_scene_of_who_made_it()
    {
        var bullet = Fire("/>", Vector2.UnitY, attack: new GameAttackInfo(Put(Soft), 0) { Atk = 5 });
        Assert.Contains("\"Atk\":{\"c\":5.0}", J.Encode(bullet.AttackInfo));
    }

    /// <summary>The time leaves much room for slow machines; the bench tells the real one.</summary>
    [Fact]
    public void A_thousand_bullets_on_two_hundred_bricks_are_no_burden()
    {
        Game.Field.SetBoardSize(20, true);
        // Ten columns and twenty rows fill the field, and the huge health keeps all the bricks
        // standing.
        for (var i = 0; i < 200; i++) Put(Soft, i % 10 * 2 - 9f, i / 10 - 9.5f, property => property.HpMax = 1e50);
        AddXml("Game/Bullet/Prefab/many", "<GameBullet id='many'><properties range='40 0' spd='1400'/></GameBullet>");
        var battle = new BusyBattle(Game, "many") { Bullets = 1000 };
        // Ten seconds of warming up let pools and lists grow before garbage is counted.
        for (var i = 0; i < 600; i++) battle.Step();
        battle.Hits = 0;
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 60; i++) battle.Step();
        }));
        // Makes sure that the measured second was a busy one, with over 100 hits a step.
        Assert.True(battle.Hits > 6000);
        Speed.IsWithin(10, battle.Step);
    }
}
