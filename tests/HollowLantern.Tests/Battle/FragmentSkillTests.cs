using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>Skills whose toys throw smaller things out of where they end, on bricks that nothing breaks.</summary>
public sealed class FragmentSkillTests : SkillStage
{
    private const string Toy = "<GameBullet id='carrier' type='fixed' deadTime='0'><properties range='200 0' lifeTime='0.1'/></GameBullet>";

    [Theory]
    [InlineData(Starless, 4)]
    [InlineData(Starred, 6)]
    public void Thorns_leave_a_burr_evenly_on_all_sides(int level, int thorns)
    {
        var center = new Vector2(1f, 2f);
        Put(Soft, center.X, center.Y, static property => property.IsImmortal = true);
        Begin("<GameSkill_Durian bulletId='carrier' count='1' params='atk 1' thornBulletId='bt' thornCount='4, then 6' thornParams='atk 1'/>", level, Toy);
        Watch(0.5f);
        Assert.Equal(thorns, Fired.Count);
        for (var i = 0; i < thorns; i++)
        {
            // Three quarters of the way to the edge of the burr, and one unit out from its middle.
            AssertNear(center + Fired[i].Way * 0.75f, Fired[i].From);
            AssertNear(center + Fired[i].Way, Fired[i].To);
            var (way, next) = (Fired[i].Way, Fired[(i + 1) % thorns].Way);
            Assert.Equal(360f / thorns, MathF.Atan2(way.X * next.Y - way.Y * next.X, Vector2.Dot(way, next)) * (180f / MathF.PI), 0.1f);
        }
    }

    [Fact]
    public void Only_the_first_burr_is_aimed_and_the_others_keep_apart()
    {
        Put(Soft, 1f, 2f, static property => property.IsImmortal = true);
        Begin("<GameSkill_Durian bulletId='bt' count='5' params='atk 1' thornBulletId='carrier' thornCount='0' thornParams='atk 1'/>");
        Watch(2f);
        Assert.Equal(5, Fired.Count);
        Assert.Single(Fired.Select(static burr => burr.From).Distinct());
        Assert.Contains(Fired, static burr => Vector2.Distance(burr.To, new(1f, 2f)) < 0.01f);
        var others = Fired.Where(static burr => Vector2.Distance(burr.To, new(1f, 2f)) >= 0.01f).ToArray();
        foreach (var one in others) Assert.All(others.Where(other => other != one), other => Assert.True(Vector2.Distance(one.To, other.To) > 1.49f));
    }

    [Theory]
    [InlineData("<GameSkill_HolyShield bulletId='carrier' count='2' params='atk 1' subBulletId='bt' subCount='3' subParams='atk 1'/>", 0, 6)]
    [InlineData("<GameSkill_GodFinger pivot='#pivot' firePosition='#pivot' bulletId='carrier' subBulletId='bt' count='5' params='atk 1'><Object id='pivot'/></GameSkill_GodFinger>", 0, 5)]
    [InlineData("<GameSkill_Chandelier bulletId='carrier' params='atk 1' fragmentBulletIds='bt, bt' fragmentCount='7' fragmentParams='atk 1'/>", 7, 7)]
    [InlineData("<GameSkill_Nova bulletId='carrier' params='atk 1' subBulletId='bt' subBulletCount='8' subParams='atk 1'/>", 8, 8)]
    public void Some_need_a_brick_and_others_fall_anywhere(string skill, int onEmptyField, int onBrick)
    {
        Begin(skill, carrier: Toy);
        Watch(0.5f);
        Assert.Equal(onEmptyField, Fired.Count);
        Fired.Clear();
        Put(Soft, 1f, 2f, static property => property.IsImmortal = true);
        Game.CreateSkill(new() { Id = 5007, Level = 1 }, "sk", HollowLantern.Game.PlayerTeam, null, null, 0f);
        Watch(0.5f);
        Assert.Equal(onBrick, Fired.Count);
    }

    [Theory]
    [InlineData(5f, 3)]
    [InlineData(0.9f, 2)]
    public void Waves_follow_each_other_until_the_skill_ends(float deadTime, int waves)
    {
        Begin($"<GameSkill_BigBang bulletId='carrier' subBulletId='bt' fireCount='3' subBulletCount='2' firePeriod='0.5' subParams='atk 1' deadTime='{deadTime}'/>",
            carrier: "<GameBullet id='carrier' type='fixed' noHitWhenZeroAtk='true' deadTime='0'><properties range='10 0' lifeTime='0'/></GameBullet>");
        var counts = new List<int>();
        for (var frame = 0; frame < 30; frame++)
        {
            Watch(0.1f, 0.1f);
            Steps(1);
            if (Fired.Count > 0) counts.Add(Fired.Count);
        }
        // The next wave leaves in the first frame at which half a second has gone by.
        Assert.Equal(Enumerable.Range(0, counts.Count).Select(frame => 2 * Math.Min(frame / 5 + 1, waves)), counts);
    }

    [Fact]
    public void Sparks_fly_to_the_side_that_the_edge_faces()
    {
        Begin("<GameSkill_MoonFlint bulletId='carrier' params='atk 1, bounceOnFieldEdge true' sparkBulletId='bt' sparkCount='5' sparkParams='atk 1'/>",
            carrier: "<GameBullet id='carrier' type='directive' deadTime='0'><properties range='10 0' spd='3000' lifeTime='2'/></GameBullet>");
        Watch(2f);
        Assert.True(Fired.Count >= 15);
        foreach (var spark in Fired)
        {
            var (field, place) = (Game.Field.Rect, spark.From);
            var inwards = MathF.Abs(place.X) / field.XMax > MathF.Abs(place.Y) / field.YMax ? new Vector2(-MathF.Sign(place.X), 0f) : new(0f, -MathF.Sign(place.Y));
            Assert.True(Vector2.Dot(inwards, spark.Way) > -0.01f, $"{place} {spark.Way}");
        }
    }
}
