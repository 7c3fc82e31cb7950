/*
 * Tests skills that send out a carrier bullet which in turn fires bullets of its own. Begin starts
 * the skill from its XML with the given carrier, Watch lets time pass and gathers the shots in
 * Fired, and the counts, places and times of those are compared. Long periods of 9 seconds limit a
 * carrier to one round of shots, so that the count tells how many carriers or targets there were.
 */
namespace HollowLantern.Tests.Battle;

/// <summary>Skills whose toys fire on, on bricks that nothing breaks.</summary>
public sealed class CarrierSkillTests : SkillStage
{
    private const string Carrier = "<GameBullet id='carrier' type='fixed' deadTime='0'><properties range='10 0' lifeTime='{0}'/></GameBullet>";

    [Fact]
    public void A_crystal_fires_by_its_own_life_and_makes_up_for_slow_frames()
    {
        Begin("<GameSkill_Sphere bulletId='carrier' fireBulletIds='bt' firePeriod='1' deadTime='1' params='atk 1'/>", carrier: string.Format(Carrier, 3.5f));
        var skill = Game.Skills[0];
        // With frames of 0.4 the first second runs from 0.4 to 1.4 and is noticed at 1.6. The 0.2
        // left over counts towards the next shot, which gives 2.4 and 3.6; without it they would
        // come at 2.8 and 4.0.
        var times = Watch(5f, 0.4f);
        // It fires when it comes, and its first second begins with the next frame.
        Assert.Equal([0f, 1.6f, 2.4f, 3.6f], times.Select(static time => MathF.Round(time, 1)));
        Assert.False(skill.IsValid);
    }

    [Fact]
    public void Gates_stand_on_both_sides_in_turn_and_shoot_inwards()
    {
        Begin("<GameSkill_Portal bulletId='carrier' invocator='count' invocatorDuration='1' portalCount='4' portalDistance='1' fireBulletIds='bt' firePeriod='9' params='atk 1'/>", carrier: string.Format(Carrier, 2));
        Watch(1f);
        Assert.Equal(4, Fired.Count);
        // The gates stand 1 unit outside the field's edge at 6, hence 7, and each shot's way has
        // the opposite sign of its place.
        Assert.All(Fired, light => Assert.Equal((7f, 0f, -MathF.Sign(light.From.X)), (MathF.Abs(light.From.X), MathF.Round(light.Way.Y, 3), MathF.Round(light.Way.X))));
        Assert.All(Fired.Zip(Fired.Skip(1)), static pair => Assert.Equal(-pair.First.From.X, pair.Second.From.X));
    }

    [Fact]
    public void An_umbrella_stays_as_long_as_its_weapon_says_and_its_skill_as_long_as_the_last_one()
    {
        // The starred weapon picks the 3 from the two lifetimes, and that overrides the carrier's
        // own 99.
        Begin("<GameSkill_Umbrella bulletId='carrier' invocator='count' invocatorDuration='1' set='2' lifeTime='2, then 3' deadTime='0.1' fireBulletIds='bt' firePeriod='9' params='atk 1'/>", Starred, string.Format(Carrier, 99));
        Play(seconds: 0.02f);
        Play(60, 0.02f);
        Assert.Equal([3f, 3f], Game.Bullets.Where(static bullet => bullet.Id == "carrier").Select(static bullet => bullet.LifeTime));
        // This brings the time to 3.22 seconds, more than one lifetime, so the skill now rests on
        // the umbrella that came later. By 4.02 seconds that one is gone too.
        Play(100, 0.02f);
        Assert.Single(Game.Skills);
        Play(40, 0.02f);
        Assert.Empty(Game.Skills);
    }

    [Theory]
    [InlineData(5, 3)]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void A_mallet_strikes_as_many_as_it_may_of_those_around_it(int near, int bolts)
    {
        for (var i = 0; i < near; i++) Put(Soft, i - 2, -5.5f, static property => property.IsImmortal = true);
        // This brick is 11 units from the row of the others, beyond the thunderDistance of 8, and
        // so adds no bolt even when there is none near.
        Put(Soft, 0f, 5.5f, static property => property.IsImmortal = true);
        Begin("<GameSkill_ThunderHammer bulletId='carrier' params='atk 1' thunderBulletId='bt' thunderPeriod='9' thunderCount='3' thunderDistance='8' thunderParams='atk 1'/>",
            carrier: "<GameBullet id='carrier' type='directive' deadTime='0'><properties range='10 0' spd='1' lifeTime='1'/></GameBullet>");
        Watch(0.5f);
        Assert.Equal(bolts, Fired.Count);
        Assert.Single(Game.Skills);
        Watch(1f);
        Assert.Empty(Game.Skills);
    }

    /// <summary>
    /// Each cloud throws one bolt, so the bolts count the clouds. The next cloud comes more than
    /// 0.4 but less than 0.8 seconds after the last: if the first is gone by then, the skill ends
    /// and the other two never come.
    /// </summary>
    [Theory]
    [InlineData(0.4f, 1)]
    [InlineData(0.8f, 3)]
    public void A_gap_between_the_clouds_ends_them(float lifeTime, int clouds)
    {
        Put(Soft, config: static property => property.IsImmortal = true);
        Begin("<GameSkill_Zeus bulletId='carrier' invocator='count' invocatorDuration='1' count='3' thunderBulletId='bt' thunderPeriod='9' thunderCount='1' thunderDistance='2' thunderParams='atk 1'/>", carrier: string.Format(Carrier, lifeTime));
        Watch(4f);
        Assert.Equal(clouds, Fired.Count);
        Assert.Empty(Game.Skills);
    }

    [Theory]
    [InlineData(Starless, 0)]
    [InlineData(Starred, 9)]
    public void A_wheel_leaves_an_even_trail_on_its_ground(int level, int pieces)
    {
        Put(Soft, 1f, 2f, static property => property.IsImmortal = true);
        Begin("<GameSkill_Wheel bulletId='carrier' count='1' params='atk 1, range 120' fireBulletId='bt' fireGap='0.5' fireParams='atk 1, range 40'/>", level,
            "<GameBullet id='carrier' type='directive' deadTime='0'><properties range='10 0' spd='470' lifeTime='0.95'/></GameBullet>");
        Watch(2f, 0.05f);
        Assert.Equal(pieces, Fired.Count);
        // A frame of 0.05 carries the wheel 0.235 units, which doesn't divide the gap of 0.5. The
        // pieces must still lie at exact steps of 0.5 from the start, not where the wheel was at
        // the end of a frame.
        for (var i = 0; i < pieces; i++) AssertNear(new(Game.Field.OuterRect.XMin + 1f + 0.5f * (i + 1), 2.1f), Fired[i].From);
    }
}
