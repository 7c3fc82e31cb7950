/*
 * Runs skills whose bullets come from the clips of a timeline, and checks when, which and where
 * they fire. Clip writes one clip, Begin puts each clip on a track of its own and registers the
 * prefabs, and Fire creates the skill. PlannedSkill adds no shots of its own but collects the
 * bullets it is told of, so its Fired list is the record that the tests read after Play.
 */
using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>The timeline of a skill, which fires bullets beside what its class does.</summary>
public sealed class SkillPlanTests : BulletStage
{
    /// <summary>
    /// With these tables level 1 counts as a weapon without a star and level 101 as one with the
    /// first star.
    /// </summary>
    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.WeaponSetting = new() { StandardPower = 1, SpecialGradeEnhances = [100, 200, 300] };
        return tables;
    }

    /// <param name="tracks">The attributes and elements of one clip for each track.</param>
    private PlannedSkill Begin(int level, params string[] tracks)
    {
        // The prefabs differ only in their id, so a test can read from the ids which clip or which
        // turn fired.
        foreach (var id in (string[])["bt", "a", "b", "c"])
            AddXml("Game/Bullet/Prefab/" + id, $"<GameBullet id='{id}' type='directive'><properties range='10 0' spd='10' lifeTime='99'/></GameBullet>");
        AddXml("Game/plan", $"<Timeline fixedDuration='3'><tracks>{string.Concat(tracks.Select(static track => $"<BulletTrack><items>{track}</items></BulletTrack>"))}</tracks></Timeline>");
        AddXml("Game/Skill/Prefab/sk", "<PlannedSkill id='sk' with='TimelinePlayer' TimelinePlayer.timeline='Game/plan' director='#this'/>");
        AddXml("Game/Skill/Prefab/sub", "<PlannedSkill id='sub'/>");
        return (PlannedSkill)Fire(level);
    }

    private GameSkill Fire(int level) => Game.CreateSkill(new() { Id = 5007, Level = level }, "sk", HollowLantern.Game.PlayerTeam, null, null, 0f)!;

    /// <summary>
    /// The bulletId is already written here, and XML allows an attribute only once, so a caller
    /// with another bullet has to cut this one out first.
    /// </summary>
    private static string Clip(string fields, float start = 0f, float duration = 1f) => $"<item start='{start}' duration='{duration}'><template bulletId='bt' {fields}/></item>";

    /// <summary>
    /// Four shots a second from 0.5 on are due at 0.5, 0.75, 1 and 1.25. The long frame to 1.1
    /// passes three of them but fires one, and the short frames up to 1.14 bring the other two. The
    /// clip ends at 1.5, so there is no fifth.
    /// </summary>
    [Fact]
    public void A_clip_fires_by_its_clock_and_catches_up_one_volley_a_frame()
    {
        var skill = Begin(1, Clip("invocator='perSecond 4'", start: 0.5f));
        Play(seconds: 0.4f);
        Assert.Empty(skill.Fired);
        Play(seconds: 0.7f);
        Assert.Single(skill.Fired);
        Play(4, seconds: 0.01f);
        Assert.Equal(3, skill.Fired.Count);
        Play(100, seconds: 0.05f);
        Assert.Equal(4, skill.Fired.Count);
        Assert.Empty(Game.Skills);

        // The skill comes back from the pool as the same object. Its Fired list is not cleared, so
        // the second run counts from 4 to 8.
        Assert.Same(skill, Fire(1));
        Play(100, seconds: 0.05f);
        Assert.Equal(8, skill.Fired.Count);
    }

    [Theory]
    [InlineData(1, "a c")]
    [InlineData(101, "b c")]
    public void A_clip_is_meant_for_weapons_with_a_star_or_without(int level, string fired)
    {
        var skill = Begin(level, Clip("specialGrade='normal' bulletId='a'").Replace("bulletId='bt' ", ""),
            Clip("specialGrade='special1' bulletId='b'").Replace("bulletId='bt' ", ""), Clip("bulletId='c'").Replace("bulletId='bt' ", ""));
        Play();
        Assert.Equal(fired, string.Join(' ', skill.Fired.Select(static bullet => bullet.Id)));
    }

    /// <summary>
    /// In pingPong the turns are 1, 2, 1, 0, 0, 1: it starts at the second id, and the first id
    /// comes twice in a row where it turns back.
    /// </summary>
    [Theory]
    [InlineData("sequential", "a b c a b c")]
    [InlineData("pingPong", "b c b a a b")]
    public void Bullets_of_a_volley_take_turns(string sequence, string fired)
    {
        var skill = Begin(1, Clip($"count='6' bulletIdList='a, b, c' bulletIdSequenceSetting='{sequence} perBullet'"));
        Play();
        Assert.Equal(fired, string.Join(' ', skill.Fired.Select(static bullet => bullet.Id)));
    }

    [Fact]
    public void A_volley_spreads_around_its_middle_bullet()
    {
        var skill = Begin(1, Clip("count='3' diff.rotation.range='10' nextDiff.firePositionX.value.range='1'"));
        Play();
        var ways = skill.Fired.Select(static bullet => bullet.AttackInfo.Direction).ToArray();
        // The outer two are 10 degrees from the middle one, and the dot product of unit vectors is
        // the cosine of that angle, about 0.985.
        Assert.All((int[])[0, 2], i => Assert.Equal(MathF.Cos(10 * MathF.PI / 180), Vector2.Dot(ways[i], ways[1]), 0.2f));
        // Unlike the rotation, the step in X is not even about the middle: the first two share an
        // X and the third stands 2 further.
        Assert.Equal(skill.Fired[0].AttackInfo.FirePosition.X, skill.Fired[1].AttackInfo.FirePosition.X);
        Assert.Equal(2f, skill.Fired[2].AttackInfo.FirePosition.X - skill.Fired[1].AttackInfo.FirePosition.X, 0.001f);
    }

    [Fact]
    public void Clips_share_an_aim_and_bullets_are_followed_by_skills_where_they_break()
    {
        var skill = Begin(1, Clip("aimSeed='3' firePositionPostProcess='adjustByTargetPosition' subSkills='sub'"), Clip("aimSeed='3' firePositionPostProcess='adjustByTargetPosition'"),
            Clip("firePositionMode='outerField' aimSeed='-1' clampTargetPosition='false'"));
        Play();
        // The same aimSeed gives both clips the same place, though they are on separate tracks.
        Assert.Equal(skill.Fired[0].AttackInfo.FirePosition, skill.Fired[1].AttackInfo.FirePosition);
        Assert.False(Game.Field.Rect.Contains(skill.Fired[2].AttackInfo.FirePosition));
        // Read before Break, so that it is the place where the bullet still was. The skill that
        // follows is the newest, hence the last in the list.
        var place = skill.Fired[0].Position;
        skill.Fired[0].Break();
        Assert.Equal(place, Assert.IsType<PlannedSkill>(Game.Skills[^1]).From);
    }
}

/// <summary>Does nothing by itself.</summary>
public sealed class PlannedSkill : GameSkill
{
    public List<GameBullet> Fired { get; } = [];
    /// <summary>
    /// Shows the protected start of the skill, which for a sub skill is where the bullet broke.
    /// </summary>
    public Vector2? From => _firePosition;

    protected override void OnBulletCreated(GameBullet bullet) => Fired.Add(bullet);
}
