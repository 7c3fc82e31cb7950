/*
 * Pins down where bullets are, how they are turned and how large they look after a given number of
 * steps. Shots come from Fire, Play runs the battle in steps of a sixtieth of a second, and the
 * tests then read the bullet or the objects of its template. In straight flight a speed of 100 is
 * one unit a second, and a range of 100 is one unit across; the expected numbers rest on both. The
 * tests of BeamPath and GameBulletData fire nothing and ask for places directly.
 */
using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>How the kinds of bullets move, turn and show themselves.</summary>
public sealed class BulletMotionTests : BulletStage
{
    /// <summary>
    /// At 2 units a second, a point 4 units off takes 2 seconds. A longer minTime slows the flight
    /// to fit, so 4 seconds leave 1 unit a second, and 90 units would take 45 seconds but are cut
    /// to 30. A directive bullet only takes its direction from the place: (3, 4) becomes (0.6,
    /// 0.8), times 2. For a rotation, spd is degrees a second, and the curve of 3 triples the
    /// radius.
    /// </summary>
    [Theory]
    [InlineData("type='point'/>", 0f, 4f, 2f, 0f, 2f)]
    [InlineData("type='point' minTime='4'/>", 0f, 4f, 4f, 0f, 1f)]
    [InlineData("type='point' minTime='3'/>", 0f, 0f, 3f, 0f, 0f)]
    [InlineData("type='point'/>", 0f, 90f, 30f, 0f, 3f)]
    [InlineData("type='directive'/>", 3f, 4f, 10f, 1.2f, 1.6f)]
    [InlineData("type='directive'><properties rotation='90'/></GameBullet>", 0f, 1f, 10f, -1.32f, 1.26f)]
    [InlineData("type='directive'><properties accel='200'/></GameBullet>", 0f, 1f, 10f, 0f, 3.08f)]
    [InlineData("type='directive' stepTime='0.5'/>", 0f, 1f, 10f, 0f, 0.067f)]
    [InlineData("type='fixed'/>", 3f, 4f, 10f, 3f, 4f)]
    [InlineData("type='rotation'><properties spd='90'/></GameBullet>", 2f, 0f, 10f, 0f, 2f)]
    [InlineData("type='rotation' rotationDistanceCurve='3'><properties spd='90'/></GameBullet>", 2f, 0f, 10f, 0f, 6f)]
    [InlineData("type='none'/>", 2f, 0f, 10f, 0f, 0f)]
    public void Each_kind_moves_in_its_way(string fields, float x, float y, float lifeTime, float afterOneSecondX, float afterOneSecondY)
    {
        // The template's properties are already filled in here, so only the default speed of 100
        // is doubled; the rotations keep their spd of 90.
        var bullet = Fire(fields, new(x, y), config: property => property.Spd = property.Spd == 100f ? 200f : property.Spd);
        Assert.Equal(lifeTime, bullet.LifeTime);
        Play(62); // It comes in the first step, and moves by what was over before the last.
        Assert.True(Vector2.Distance(new(afterOneSecondX, afterOneSecondY), PlaceOf(bullet)) < 0.05f, $"{PlaceOf(bullet)}");
    }

    [Fact]
    public void Only_an_edge_that_it_moves_towards_turns_it_back()
    {
        var bounces = new List<(Vector2, Vector2)>();
        var right = new Vector2(0.6f, 0.8f);
        // The range of 200 gives a radius of 1, so the bullet turns 1 short of the edge at 6. At
        // 10 units a second its y reaches 5 after 0.625 seconds and its x after 0.83, which makes
        // two bounces within the second, the upper edge first.
        var bullet = Fire("/>", right, config: property => (property.BounceOnFieldEdge, property.Spd, property.Range) = (true, 1000f, new(200f, 0f)));
        bullet.OnBulletBounce += (_, way, normal) => bounces.Add((way, normal));
        Play(60);
        Assert.Equal([(right, -Vector2.UnitY), (right * new Vector2(1f, -1f), -Vector2.UnitX)], bounces);
        Assert.InRange(PlaceOf(bullet).X, -5.2f, 5.2f);

        // This one starts beyond the left edge and flies inwards. Were it turned back merely for
        // being outside, it would end to the left of -8.
        var outside = Fire("/>", new(-7f, 0f), attack: new GameAttackInfo(1, GameTargetFilter.Default, new Vector2(-8f, 0f), 0), config: property => property.BounceOnFieldEdge = true);
        Play(10);
        Assert.True(PlaceOf(outside).X > -8f);
    }

    /// <summary>
    /// A turn of 0 points up, so flying right is 270 and flying left is 90. With useFlip a flight
    /// to the left is the one to the right mirrored about Y, hence 180 and 270. useOrthogonalAngle
    /// yields a straight 270 even for the slightly slanted (0.1, 1), and equal bounds make
    /// randomRotation predictable.
    /// </summary>
    [Theory]
    [InlineData("", 1f, 0f, 0f, 270f)]
    [InlineData("", -1f, 0f, 0f, 90f)]
    [InlineData("fixedRotation='true'", -1f, 0f, 0f, 0f)]
    [InlineData("useFlip='true'", -1f, 0f, 180f, 270f)]
    [InlineData("useFlip='true'", 1f, 0f, 0f, 270f)]
    [InlineData("useOrthogonalAngle='true'", 0f, -1f, 0f, 90f)]
    [InlineData("useOrthogonalAngle='true'", 0.1f, 1f, 0f, 270f)]
    [InlineData("randomRotation='40 40'", 1f, 0f, 0f, 40f)]
    public void It_is_turned_as_it_flies_unless_its_template_wants_it_otherwise(string fields, float x, float y, float turnY, float turnZ)
    {
        var euler = Fire(fields + "/>", new(x, y)).Transform.LocalEuler;
        Assert.Equal((0f, turnY, turnZ), (MathF.Round(euler.X) % 360f, MathF.Round(euler.Y), MathF.Round(euler.Z)));
    }

    [Fact]
    public void It_grows_and_shrinks_with_its_hits()
    {
        // A range of 100 over a rangeStandard of 50 gives a full scale of 2. The x in scaleUp lets
        // only the width grow, so halfway the scale is (1, 2), whereas scaleDown shrinks both and
        // halfway gives (1, 1).
        var root = "type='fixed' displayRoot='#root' rangeStandard='50 0'><fxData scaleUp='0.5 x' scaleDown='0.5'/><Object id='root'/></GameBullet>";
        var bullet = Fire(root, default, config: property => property.LifeTime = 2f);
        var display = bullet.Object.Find("root")!.Transform;
        Assert.Equal(Vector3.Zero, display.LocalScale);
        Play(17); // A quarter of a second.
        Assert.Equal((0.5f, 0.25f), (MathF.Round(bullet.ScaleRatio, 2), MathF.Round(bullet.FinalRadius, 2)));
        AssertNear(new(1f, 2f), new(display.LocalScale.X, display.LocalScale.Y));
        Play(60);
        Assert.Equal(1f, bullet.ScaleRatio);
        // By now 107 steps are over, about 1.75 of the 2 seconds, which is the middle of the last
        // half second in which it shrinks.
        Play(30);
        Assert.Equal(0.5f, MathF.Round(bullet.ScaleRatio, 1));
        AssertNear(new(1f, 1f), new(display.LocalScale.X, display.LocalScale.Y));
    }

    [Fact]
    public void A_trail_begins_where_the_flight_begins_and_anew_at_each_edge()
    {
        var bullet = Fire("bodies='#trail'><Object id='trail' with='BulletTrail' SpriteRenderer.size='1 3'/></GameBullet>", Vector2.UnitY,
            config: property => (property.Spd, property.Range, property.BounceOnFieldEdge) = (600f, default, true));
        var trail = bullet.Object.Find("trail")!.Transform;
        var shown = new List<float>();
        for (var frame = 0; frame < 90; frame++)
        {
            Play();
            App.Step(0.0);
            // The trail is 3 long at full scale, so this is its visible length. The bullet covers
            // 0.1 a step: 1.5 after 15 steps, and the full 3 by step 50. It meets the edge at 6
            // near step 60, so at step 70 only about 1 has grown again.
            shown.Add(trail.LocalScale.Y * 3f);
        }
        Assert.Equal((0f, 1.5f, 3f), (shown[0], MathF.Round(shown[15], 2), shown[50]));
        Assert.InRange(shown[70], 0.7f, 1.1f);
    }

    [Fact]
    public void Among_many_a_bullet_looks_smaller_but_strikes_as_far()
    {
        var bullets = new List<GameBullet>();
        for (var i = 0; i < 1000; i++)
        {
            // The step lets the battle take in the crowd before the last shot, whose size is then
            // compared with that of the first.
            if (i == 999) Play();
            bullets.Add(Fire("displayRoot='#root' rangeStandard='50 0'><Object id='root'/></GameBullet>", Vector2.UnitY, config: property => property.LifeTime = 2f));
        }
        float SizeOf(GameBullet bullet) => bullet.Object.Find("root")!.Transform.LocalScale.X;
        Assert.True(SizeOf(bullets[^1]) < 0.7f * SizeOf(bullets[0]));
        Assert.Equal(bullets[0].FinalRadius, bullets[^1].FinalRadius);
    }

    [Fact]
    public void It_goes_round_somebody_until_that_is_somebody_else()
    {
        var pivot = Put(Soft, 2f, 2f);
        var bullet = Fire("type='rotation' deadTime='5'><properties spd='90'/></GameBullet>", new(1f, 0f));
        bullet.SetCustomPivot(pivot);
        Play(62);
        AssertNear(new(2f, 3f), PlaceOf(bullet) with { X = MathF.Round(PlaceOf(bullet).X, 1) });
        pivot.Deactivate();
        Play(2);
        // The pool hands out the very same object again, so the bullet can't tell by the reference
        // that its pivot is now another brick. The deadTime of 5 doesn't hide the end, because
        // IsActive is false as soon as the bullet is broken.
        Assert.Same(pivot, Put(Soft, -2f, 0f));
        Play(2);
        Assert.False(bullet.IsActive);
    }

    [Fact]
    public void A_beam_hits_all_along_it_and_fades_when_it_is_broken()
    {
        var (hit, missed) = (Put(Soft, 0f, 5f), Put(Soft, 3f, 5f));
        var bullet = Fire("type='directiveLaser' laserSettings.lines='#line' laserSettings.lineWidth='3'><Object id='line' with='LineRenderer'/></GameBullet>",
            Vector2.UnitY, config: property => property.LifeTime = 0.4f);
        var line = bullet.Object.Find("line")!.Get<LineRenderer>()!;
        Play(5);
        Assert.Equal((9, 10), (hit.Hp, missed.Hp));
        Assert.Equal([Vector2.Zero, new(0f, 20f)], line.Points.ToArray());
        Assert.Equal(3f, line.WidthMultiplier);
        bullet.Break();
        // The width falls from 3 to 0 in half a second. After 16 steps a quarter of a second has
        // passed, which leaves 1.5, and 30 steps more go beyond the end.
        Play(16);
        Assert.Equal(1.5f, line.WidthMultiplier, 0.001f);
        Play(30);
        Assert.Equal(0f, line.WidthMultiplier);
    }

    [Fact]
    public void The_end_of_a_beam_moves_from_one_place_to_another()
    {
        // The end has 4 units to go at 4 units a second, so the beam lives for 1 second. The
        // bullet itself stays at the origin; only the end object travels, and the custom path adds
        // its depth, which is 2 at half time.
        var bullet = Fire("type='pointLaser'><laserSettings end.pivot='#end'><customPath points='0 0 0, 0 0 1, 0 0 3, 0 0 4'/></laserSettings><Object id='end'/></GameBullet>", new(-2f, 4f), end: new(2f, 4f),
            config: property => (property.Spd, property.Range) = (400f, default));
        Assert.Equal(1f, bullet.LifeTime);
        var (left, right) = (Put(Soft, -2f, 4f), Put(Soft, 2f, 4f));
        Play(31);
        var end = bullet.Object.Find("end")!.Transform.Position;
        // A step moves the end by 0.067, so halving and rounding x forgives being a step off the
        // middle.
        AssertNear(new(0f, 4f), new(MathF.Round(end.X / 2f, 1), end.Y));
        Assert.InRange(end.Z, 1.9f, 2.1f);
        Assert.Equal(default, PlaceOf(bullet));
        Play(35);
        Assert.Equal((9, 9), (left.Hp.ToInt(), right.Hp.ToInt()));
    }

    /// <summary>
    /// Four points make one cubic curve, and each further three add another that starts at the last
    /// point, so the third row has its corner (4, 0) at half of 8. GetPosition takes a distance,
    /// not a curve parameter: in the second row a parameter of 0.5 would give 0.375 instead of 1.5.
    /// No points give length 0 and the origin.
    /// </summary>
    [Theory]
    [InlineData("0 0 0, 0 1 0, 0 2 0, 0 3 0", 3f, 0f, 1.5f)]
    [InlineData("0 0 0, 0 0 0, 0 0 0, 0 3 0", 3f, 0f, 1.5f)] // Slow at both ends, were it not evened out.
    [InlineData("0 0 0, 1 0 0, 3 0 0, 4 0 0, 4 1 0, 4 3 0, 4 4 0", 8f, 4f, 0f)]
    [InlineData("", 0f, 0f, 0f)]
    public void A_beam_can_follow_a_path_at_an_even_pace(string points, float length, float x, float y)
    {
        var path = new BeamPath { Points = [.. points.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(point => point.Split(' ').Select(float.Parse).ToArray()).Select(p => new Vector3(p))] };
        Assert.Equal(length, path.Length, 0.01f);
        AssertNear(new(x, y), new(path.GetPosition(length / 2f).X, path.GetPosition(length / 2f).Y));
    }

    /// <summary>
    /// Without settings the way is the straight line from (0, 0) to (4, 8). An absoluteFactor
    /// scales the curve's value into an offset from it, and the three flips together leave -1, so x
    /// ends at 4 - 1 = 3. With vertical, y runs evenly while x crosses around the middle: in one
    /// jump at 0.5 for a factor of 1, and spread out for 0.5, where x has reached 0.5 at time
    /// 0.375.
    /// </summary>
    [Theory]
    [InlineData("<GameBulletData/>", 0.5f, 2f, 4f, 0f)]
    [InlineData("<GameBulletData x='1' distanceFactor='0' absoluteFactor='3'/>", 0f, 3f, 0f, 0f)]
    [InlineData("<GameBulletData y='30' distanceFactor='0' absoluteFactor='1'/>", 0f, 0f, 30f, 20f)]
    [InlineData("<GameBulletData distanceFactor='0' absoluteFactor='1'><x curve='1' flipByIndex='true' flipByDirectionY='true' flip='true'/></GameBulletData>", 1f, 3f, 8f, 0f)]
    [InlineData("<GameBulletData vertical='true' verticalFactor='1'/>", 0.49f, 0f, 3.92f, 0f)]
    [InlineData("<GameBulletData vertical='true' verticalFactor='1'/>", 0.5f, 4f, 4f, 0f)]
    [InlineData("<GameBulletData vertical='true' verticalFactor='0.5'/>", 0.375f, 0.5f, 3f, 0f)]
    [InlineData("<GameBulletData vertical='true' verticalFactor='0.5'/>", 0.2f, 0f, 1.6f, 0f)]
    public void A_way_of_its_own_leads_from_start_to_end(string xml, float time, float x, float y, float height)
    {
        AddXml("Game/way", xml);
        var data = App.Resources.Load<GameBulletData>("Game/way")!;
        var place = data.Evaluate(default, new(4f, 8f), time, new(1, default, new(4f, 8f)), out var z);
        AssertNear(new(x, y), place);
        Assert.Equal(height, z);
    }
}
