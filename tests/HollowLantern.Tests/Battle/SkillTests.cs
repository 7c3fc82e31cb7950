/*
 * Follows bullets that leap from brick to brick or crawl over the field, and checks that skills
 * are reused and cost no memory. Begin registers a skill with its \"bt\" bullet and creates it,
 * and Watch then fills _flights with the start and end of each bullet. A flight is added when its
 * bullet breaks, so the list is in order of breaking. The bricks are immortal, which keeps the
 * targets the same through a whole test.
 */
using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>Skills that leap and crawl, on bricks that nothing breaks.</summary>
public sealed class SkillTests : BulletStage
{
    private const int Weapon = 5007, Starless = 1, Starred = 101;

    private readonly List<(Vector2 From, Vector2 To)> _flights = [];

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.WeaponSetting = new() { StandardPower = 1, SpecialGradeEnhances = [100, 200, 300] };
        tables.Parameter.AddRange(new() { Key = "bt_a_cnt", Value = "1" }, new() { Key = "bt_a_cnt_l", Value = "2" });
        return tables;
    }

    private GameSkill Begin(string template, int level = Starless, Vector2? from = null)
    {
        AddXml("Game/Bullet/Prefab/bt", "<GameBullet id='bt' type='point' deadTime='0'><properties range='10 0' spd='3000'/></GameBullet>");
        AddXml("Game/Skill/Prefab/sk", template);
        return Game.CreateSkill(new() { Id = Weapon, Level = level }, "sk", HollowLantern.Game.PlayerTeam, from, null, 0f)!;
    }

    /// <summary>Plays on, and notes where each new bullet comes from and where it breaks.</summary>
    private void Watch(float seconds)
    {
        // Lives for one call only, so a second Watch would note bullets that are still flying
        // again. Each test calls it once.
        var seen = new HashSet<int>();
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Play();
            foreach (var bullet in Game.Bullets)
                if (bullet.IsValid && seen.Add(bullet.SequenceId))
                {
                    // Taken when the bullet is first seen, because the handler runs only later,
                    // when it breaks.
                    var from = bullet.AttackInfo.FirePosition;
                    bullet.OnBulletBreak += broken => _flights.Add((from, broken.Position));
                }
        }
    }

    /// <summary>
    /// In \"2, then 3\" the first value is for a weapon without a star and the second for one with
    /// it. The speed in params follows the same rule, 800 or 900.
    /// </summary>
    [Theory]
    [InlineData("2", Starless, 2)]
    [InlineData("2, then 3", Starless, 2)]
    [InlineData("2, then 3", Starred, 3)]
    [InlineData("@bt_a_cnt", Starless, 1)]
    [InlineData("@bt_a_cnt", Starred, 2)]
    public void A_value_follows_the_star_of_the_weapon(string count, int level, int balls)
    {
        Put(Soft, config: static property => property.IsImmortal = true);
        Begin($"<GameSkill_RugbyBall bulletId='bt' count='{count}' bounce='0' params='atk 1, spd 800, then 900'/>", level);
        Play();
        Assert.Equal(balls, Game.Bullets.Count);
        // The bullets also carry the id of the weapon that the skill was created with.
        Assert.All(Game.Bullets, bullet => Assert.Equal((level == Starred ? 900f : 800f, Weapon), (bullet.Spd, bullet.AttackInfo.WeaponData.Id)));
    }

    [Fact]
    public void A_ball_bounces_as_often_as_it_may_and_never_twice_in_a_row_to_the_same_brick()
    {
        for (var i = -1; i <= 1; i++) Put(Soft, i * 3, i, static property => property.IsImmortal = true);
        Begin("<GameSkill_GymBall bulletId='bt' count='1' bounce='6' params='atk 1'/>");
        Watch(4f);
        // One flight to the first brick and one for each of the 6 bounces.
        Assert.Equal(7, _flights.Count);
        Assert.All(_flights.Zip(_flights.Skip(1)), pair =>
        {
            // Each flight starts where the one before it ended. Neighbouring bricks are more than
            // 3 apart, so a distance above 1 means another brick.
            AssertNear(pair.First.To, pair.Second.From);
            Assert.True(Vector2.Distance(pair.First.To, pair.Second.To) > 1f);
        });
    }

    [Fact]
    public void A_spark_strikes_nobody_twice_and_then_flies_anywhere()
    {
        // Each brick has a Y of its own, 0, 1 or 2, so three different Y values below mean three
        // different bricks.
        for (var i = 0; i < 3; i++) Put(Soft, i * 2 - 2, i, static property => property.IsImmortal = true);
        Begin("<GameSkill_ChainLightning bulletId='bt' chain='4' chainDistance='500' params='atk 1'/>");
        Watch(4f);
        // The first strike and 4 links of the chain. With only three bricks, the last two flights
        // have no new target and must end away from the places already struck.
        Assert.Equal(5, _flights.Count);
        Assert.Equal(3, _flights.Take(3).Select(flight => flight.To.Y).Distinct().Count());
        Assert.All(_flights.Skip(3), flight => Assert.DoesNotContain(flight.To, _flights.Take(3).Select(first => first.To)));
    }

    [Fact]
    public void Bolts_come_back_when_there_is_nobody_else()
    {
        Put(Soft, 1f, 2f, static property => property.IsImmortal = true);
        Begin("<GameSkill_ThorThunder bulletId='bt' count='2' chain='1' chainDistance='300' params='atk 1'/>");
        Watch(2f);
        // Two bolts with one link each make 4 flights, and the lone brick takes them all. Just two
        // start at the origin, as the links start elsewhere.
        Assert.Equal(4, _flights.Count);
        Assert.All(_flights, flight => AssertNear(new(1f, 2f), flight.To));
        Assert.Equal(2, _flights.Count(flight => flight.From == Vector2.Zero));
    }

    [Fact]
    public void The_beetle_takes_square_steps_until_it_has_left_the_field()
    {
        Put(Soft, 1f, -5.5f, static property => property.IsImmortal = true);
        Begin("<GameSkill_NanoMachine bulletId='bt' params='atk 1' deadTime='0.1'/>");
        Watch(20f);
        Assert.Empty(Game.Bullets);
        Assert.True(_flights[^1].To.Y >= Game.Field.OuterRect.YMax);
        // The first flight is the way to the brick, so only those after it are steps.
        foreach (var (from, to) in _flights.Skip(1))
        {
            var step = to - from;
            // A step is 1 up, or 2 to a side with no change in height at all.
            Assert.True(Vector2.Distance(step, Vector2.UnitY) < 0.01f || (MathF.Abs(MathF.Abs(step.X) - 2f) < 0.01f && step.Y == 0f), $"{step}");
            Assert.InRange(to.X, Game.Field.RangeX.Min, Game.Field.RangeX.Max);
            // Above the field the beetle no longer turns aside, so it is sure to reach the outer
            // edge.
            if (from.Y > Game.Field.RangeY.Max) Assert.True(step.Y > 0f);
        }
    }

    /// <summary>
    /// The skills have a deadTime or bullets that may outlast the half second of a shot, so several
    /// of them can be alive at once.
    /// </summary>
    [Theory]
    [InlineData("<GameSkill_GymBall bulletId='bt' count='2' bounce='3' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_ChainLightning bulletId='bt' chain='4' chainDistance='500' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_ThorThunder bulletId='bt' count='2' chain='3' chainDistance='500' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_NanoMachine bulletId='bt' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_Umbrella bulletId='bt' fireBulletIds='bt' firePeriod='0.1' set='1' lifeTime='1' deadTime='1' params='atk 1'/>")]
    [InlineData("<GameSkill_Zeus bulletId='bt' thunderBulletId='bt' thunderPeriod='0.1' thunderCount='2' thunderDistance='99' thunderParams='atk 1' count='1'/>")]
    [InlineData("<GameSkill_GasBarrel bulletId='bt' boomBulletId='bt' count='3' boomParams='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_BunkerBuster bulletId='bt' boomBulletId='bt' boomPeriod='0.1' boomParams='atk 1' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_Atom centerBulletId='bt' bulletIds='bt' rotationDistances='1, 2, 3' count='1' paramsCenter='atk 1' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_BlazeFlask bulletId='bt' count='3' fireBulletId='bt' params='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_HolySword bulletId='bt' params='atk 1' fireBulletId='bt' fireParams='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_Durian bulletId='bt' count='3' params='atk 1' thornBulletId='bt' thornCount='5' thornParams='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_Chandelier bulletId='bt' params='atk 1' fragmentBulletIds='bt, bt' fragmentCount='9' fragmentParams='atk 1' deadTime='1'/>")]
    [InlineData("<GameSkill_HolyShield bulletId='bt' subBulletId='bt' count='3' subCount='4' params='atk 1' subParams='atk 1' deadTime='1'/>")]
    public void A_shot_allocates_nothing_once_warm(string template)
    {
        for (var i = 0; i < 6; i++) Put(Soft, i * 2 - 5, i, static property => property.IsImmortal = true);
        Begin(template);
        // Sixty shots fill the pools and let the lists grow to their full size, so that the ten
        // measured ones find all they need.
        for (var shot = 0; shot < 60; shot++) Shoot();
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var shot = 0; shot < 10; shot++) Shoot();
        }));

        void Shoot()
        {
            // Calls CreateSkill itself, since Begin would register the XML again inside the
            // measured part.
            Game.CreateSkill(new() { Id = Weapon, Level = 1 }, "sk", HollowLantern.Game.PlayerTeam, null, null, 0f);
            for (var frame = 0; frame < 30; frame++) Game.Process(1 / 60f);
        }
    }

    [Fact]
    public void Skills_and_their_bullets_go_back_to_their_pools()
    {
        Put(Soft, config: static property => property.IsImmortal = true);
        var first = Begin("<GameSkill_GymBall bulletId='bt' count='1' bounce='2' params='atk 1' deadTime='1'/>");
        for (var shot = 0; shot < 5; shot++)
        {
            Play(90);
            Assert.Empty(Game.Skills);
            // Each round needs the skill to have ended within the 90 frames. Only then is the one
            // object free, and a new one would fail the test.
            Assert.Same(first, Game.CreateSkill(new() { Id = Weapon, Level = 1 }, "sk", HollowLantern.Game.PlayerTeam, null, null, 0f));
        }
    }
}
