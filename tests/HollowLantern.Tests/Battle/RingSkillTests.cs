/*
 * Checks where the bullets of ring, star, beam, fire and spinner skills start, fly and break. A
 * test hands Begin the XML of a skill and its carrier, and Watch or Play then moves the game on.
 * Fired holds only what Watch has seen, so tests that use Play read the living bullets in
 * Game.Bullets instead. Further prefabs are added before Begin, because Begin creates the skill at
 * once.
 */
using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>Skills whose bullets go round a middle, or leave it evenly, and what falls in showers.</summary>
public sealed class RingSkillTests : SkillStage
{
    /// <summary>
    /// The placeholder is the deadTime, which each test picks to say how long the carrier lingers
    /// after its lifeTime of 1.
    /// </summary>
    private const string Middle = "<GameBullet id='carrier' type='fixed' deadTime='{0}'><properties range='10 0' lifeTime='1'/></GameBullet>";

    /// <summary>
    /// A level picks whether the ring comes at all: the same spinner gives 0 rings at level 1 and
    /// one at 101. The wand repeats its ring 3 times within 1 second, so 1.5 seconds of watching
    /// see all 12 bullets.
    /// </summary>
    [Theory]
    [InlineData("<GameSkill_Egg centerBulletId='carrier' bulletId='bt' count='4' rotationDistance='2' params='atk 1'/>", Starless, 1)]
    [InlineData("<GameSkill_FidgetSpinner bulletId='carrier' params='atk 1' bigBulletId='carrier' bigBulletParams='atk 1' rotationBulletId='bt' rotationBulletCount='4' rotationDistance='2' rotationParams='atk 1'/>", Starless, 0)]
    [InlineData("<GameSkill_FidgetSpinner bulletId='carrier' params='atk 1' bigBulletId='carrier' bigBulletParams='atk 1' rotationBulletId='bt' rotationBulletCount='4' rotationDistance='2' rotationParams='atk 1'/>", Starred, 1)]
    [InlineData("<GameSkill_MagicWand invocator='count' invocatorDuration='1' set='3' pivotBulletId='carrier' bulletId='bt' count='4' rotationDistance='2' params='atk 1'/>", Starless, 3)]
    public void Rings_are_even(string skill, int level, int rings)
    {
        Begin(skill, level, string.Format(Middle, 0));
        Watch(1.5f);
        Assert.Equal(4 * rings, Fired.Count);
        // The arms go counterclockwise from the right, a quarter turn each, so bullet 5 of a
        // second ring is held against arm 5 % 4 = 1, straight up. This needs Fired to keep the
        // order of firing.
        Vector2[] arms = [new(2f, 0f), new(0f, 2f), new(-2f, 0f), new(0f, -2f)];
        for (var i = 0; i < Fired.Count; i++) AssertNear(Fired[i].From + arms[i % 4], Fired[i].To);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_ring_turns_around_its_middle_until_that_is_gone(int deadTime)
    {
        AddXml("Game/Bullet/Prefab/egg", "<GameBullet id='egg' type='rotation' deadTime='0'><properties range='10 0' spd='90' lifeTime='9'/></GameBullet>");
        Begin("<GameSkill_Egg centerBulletId='carrier' bulletId='egg' count='3' rotationDistance='2' params='atk 1'/>", carrier: string.Format(Middle, deadTime));
        // Ten frames of 0.1 bring the carrier to the end of its lifeTime of 1.
        Play(10, 0.1f);
        var middle = Game.Bullets.Single(static bullet => bullet.Id == "carrier").Position;
        Assert.All(Game.Bullets.Where(static bullet => bullet.Id == "egg"), egg => Assert.Equal(2f, Vector2.Distance(middle, egg.Position), 0.01f));
        // With a deadTime of 0 this plays no frame, with 1 it plays another second, and the eggs
        // must still be there. They are gone 0.8 seconds later, long before their own lifeTime of
        // 9, so it is the middle that ends them.
        Play(10 * deadTime, 0.1f);
        Assert.Equal(3, Game.Bullets.Count(static bullet => bullet.Id == "egg"));
        Play(8, 0.1f);
        Assert.Empty(Game.Bullets);
    }

    [Fact]
    public void Of_three_stars_one_or_two_go_the_other_way()
    {
        AddXml("Game/Bullet/Prefab/star", "<GameBullet id='star' type='rotation' deadTime='0'><properties range='10 0' spd='100' lifeTime='9'/></GameBullet>");
        // The carrier's deadTime of 9 keeps the middles, and with them all 60 stars, until they
        // are counted.
        Begin("<GameSkill_Atom invocator='count' invocatorDuration='0.9' count='20' centerBulletId='carrier' bulletIds='star' rotationDistances='1, 2, 3' paramsCenter='atk 1' params='atk 1'/>",
            carrier: string.Format(Middle, 9));
        Play(60);
        // Chunk relies on the three stars of a volley lying next to each other in Game.Bullets.
        var volleys = Game.Bullets.Where(static bullet => bullet.Id == "star").Chunk(3).ToArray();
        Assert.Equal(20, volleys.Length);
        foreach (var stars in volleys)
        {
            // The outer two share a sign and the middle one has the other, so a volley has either
            // one or two negative speeds.
            Assert.Equal(MathF.Sign(stars[0].Spd), MathF.Sign(stars[2].Spd));
            Assert.NotEqual(MathF.Sign(stars[0].Spd), MathF.Sign(stars[1].Spd));
            // Forward is exactly 100, while backward varies by up to a quarter around -100.
            Assert.All(stars, static star => Assert.True(star.Spd is 100f or (> -125f and <= -75f), $"{star.Spd}"));
        }
        // Both patterns have to turn up among the 20 volleys, so the choice can't be fixed.
        Assert.Equal(2, volleys.Select(static stars => MathF.Sign(stars[0].Spd)).Distinct().Count());
    }

    [Fact]
    public void Beams_are_copies_of_one_turned_around_the_middle_of_the_field()
    {
        Begin("<GameSkill_Prism bulletId='bt' count='4' params='atk 1'/>");
        Watch(2f);
        Assert.Equal(4, Fired.Count);
        for (var i = 1; i < 4; i++)
        {
            var (last, next) = (Fired[i - 1], Fired[i]);
            // (x, y) becomes (-y, x), a quarter turn counterclockwise about the origin: a beam
            // from (3, -5) is followed by one from (5, 3).
            AssertNear(new(-last.From.Y, last.From.X), next.From);
            AssertNear(new(-last.To.Y, last.To.X), next.To);
        }
    }

    [Theory]
    [InlineData(4)]
    [InlineData(1)]
    public void Stars_slant_side_by_side_and_leave_room_where_they_come_from(int count)
    {
        Begin($"<GameSkill_StarlightTrip bulletId='bt' count='{count}' xOffsetRatio='0.2 0.2' params='atk 1'/>");
        Watch(1f);
        // A positive value means that the stars come from the right and slant to the left.
        var (field, aside) = (Game.Field.Rect, Fired[0].From.X - Fired[0].To.X);
        Assert.Equal(field.Width * 0.2f, MathF.Abs(aside), 0.01f);
        Assert.Equal(count, Fired.Count);
        for (var i = 0; i < count; i++)
        {
            // From the right, 4 stars land at 0.25, 0.5, 0.75 and 1 of the width, and a single one
            // in the middle. Sign gives an int, so without the cast to float the division would
            // drop the fraction.
            var part = count == 1 ? 0.5f : (i + MathF.Sign(aside)) / (float)count;
            AssertNear(new(field.XMin + part * field.Width, field.YMin), Fired[i].To);
            AssertNear(Fired[0].Way, Fired[i].Way);
        }
    }

    [Theory]
    [InlineData(Starless, 3)]
    [InlineData(Starred, 5)]
    public void Fires_keep_apart(int level, int fires)
    {
        Begin("<GameSkill_BlazeFlask bulletId='carrier' count='3, then 5' fireBulletId='bt' params='atk 1'/>", level, "<GameBullet id='carrier' type='point' deadTime='0'><properties spd='3000'/></GameBullet>");
        Watch(2f);
        Assert.Equal(fires, Fired.Count);
        Assert.All(Fired, static fire => AssertNear(fire.From, fire.To));
        // Shot is a class, so != compares references, and two fires on the same spot would still
        // be measured against each other. The limit of 1.49 leaves a little room for rounding
        // below 1.5.
        foreach (var one in Fired) Assert.All(Fired.Where(other => other != one), other => Assert.True(Vector2.Distance(one.To, other.To) > 1.49f));
    }

    [Fact]
    public void The_first_top_is_aimed_and_about_half_of_them_spin_the_other_way()
    {
        Put(Soft, 1f, 2f, static property => property.IsImmortal = true);
        AddXml("Game/Bullet/Prefab/spinner", "<GameBullet id='spinner' type='directive' deadTime='0'><properties range='10 0' spd='0' lifeTime='9'/></GameBullet>");
        Begin("<GameSkill_TopToy bulletId='bt' rotationBulletId='spinner' count='30' params='atk 1, rotation 90'/>");
        Watch(2f);
        AssertNear(new(1f, 2f), Fired[0].To);
        var turns = Game.Bullets.Where(static bullet => bullet.Id == "spinner").Select(static bullet => bullet.Rotation).ToArray();
        Assert.Equal(30, turns.Length);
        Assert.All(turns, static turn => Assert.Equal(90f, MathF.Abs(turn)));
        // An even chance gives about 15 of 30, and the wide bounds allow for 9 more or fewer.
        Assert.InRange(turns.Count(static turn => turn < 0f), 6, 24);
    }

    [Theory]
    [InlineData(Starless, 1 / 60f, 0)]
    [InlineData(Starred, 1 / 60f, 4)]
    [InlineData(Starred, 0.5f, 2)] // A slow frame leaves a single flame on each side.
    public void Fire_runs_evenly_to_both_sides_of_a_sword(int level, float frame, int flames)
    {
        Put(Soft, 1f, 2f, static property => property.IsImmortal = true);
        Begin("<GameSkill_HolySword bulletId='carrier' params='atk 1' fireBulletId='bt' fireParams='atk 1' fireGap='0.5' fireSpd='2.2' deadTime='3'/>", level, string.Format(Middle, 0));
        // At least three frames are played, which at 0.5 seconds each makes 1.5 seconds instead of
        // 1.1.
        Watch(Math.Max(1.1f, 3f * frame), frame);
        // The sword stands at the brick's X of 1, which parts the sides.
        var (left, right) = (Fired.Where(static fire => fire.From.X < 1f).ToArray(), Fired.Where(static fire => fire.From.X > 1f).ToArray());
        Assert.Equal((flames, flames), (left.Length, right.Length));
        for (var i = 0; i < flames; i++)
        {
            // Flame i lies i + 1 gaps of 0.5 from the sword, so the fourth is 2 away. A slow frame
            // gives fewer flames but doesn't shift them.
            AssertNear(new(1f - 0.5f * (i + 1), 2f), left[i].From);
            AssertNear(new(1f + 0.5f * (i + 1), 2f), right[i].From);
        }
    }
}
