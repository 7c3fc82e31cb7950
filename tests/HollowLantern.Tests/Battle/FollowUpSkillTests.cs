using System.Numerics;

namespace HollowLantern.Tests.Battle;

/// <summary>Skills that leave something where their toys end.</summary>
public sealed class FollowUpSkillTests : SkillStage
{
    private const string Toy = "<GameBullet id='carrier' type='guided' deadTime='0'><properties range='10 0' spd='3000'/></GameBullet>";

    [Fact]
    public void Each_keg_has_a_brick_of_its_own_and_none_is_left_over()
    {
        foreach (var x in (float[])[-3f, 3f]) Put(Soft, x, 2f, static property => property.IsImmortal = true);
        for (var shot = 0; shot < 2; shot++)
        {
            Begin("<GameSkill_GasBarrel bulletId='carrier' boomBulletId='bt' count='3' boomParams='atk 1' deadTime='0.6'/>", carrier: Toy);
            Fired.Clear();
            Watch(1f);
            Assert.Equal([-1, 1], Fired.Select(static blast => MathF.Sign(blast.From.X)).Order());
        }
    }

    [Fact]
    public void Fruit_keeps_apart_also_what_it_becomes()
    {
        Begin("""
            <GameSkill_CherryAndBanana bulletBanana='carrier' bulletCherry='carrier' bulletBananaSub='bt' bulletCherrySub='bt' bananaCount='2' cherryCount='3' bananaSubCount='2' cherrySubCount='1'
            bananaParams='atk 1' cherryParams='atk 1' bananaSubParams='atk 1' cherrySubParams='atk 1'/>
            """, carrier: "<GameBullet id='carrier' type='point' deadTime='0'><properties range='10 0' spd='3000'/></GameBullet>");
        Play();
        var aims = Game.Bullets.Select(static bullet => bullet.AttackInfo).Select(static attack => attack.FirePosition).ToList();
        Assert.Equal(5, aims.Count);
        Watch(1f);
        Assert.Equal(2 * 2 + 3, Fired.Count);
        var places = Fired.Select(static fruit => fruit.From).Distinct().ToList();
        Assert.Equal(5, places.Count);
        places.AddRange(Fired.Select(static fruit => fruit.To));
        for (var i = 0; i < places.Count; i++)
            for (var j = 0; j < i; j++) Assert.True(Vector2.Distance(places[i], places[j]) > 1.49f, $"{places[i]} and {places[j]}");
    }

    [Theory]
    [InlineData("1", 1)]
    [InlineData("0.15", 3)]
    public void A_rocket_has_a_bang_at_its_first_brick_and_then_at_most_one_in_each_period(string period, int bangs)
    {
        for (var i = 0; i < 5; i++) Put(Soft, 0f, i - 2f, static property => property.IsImmortal = true);
        Begin($"<GameSkill_BunkerBuster bulletId='carrier' params='atk 1' boomBulletId='bt' boomPeriod='{period}' boomParams='atk 1' search='up'/>",
            carrier: "<GameBullet id='carrier' type='directive' deadTime='0'><properties range='10 0' spd='1000' lifeTime='1.4'/></GameBullet>");
        Watch(2f);
        Assert.Equal(bangs, Fired.Count);
    }

    [Theory]
    [InlineData(Starless, 3)]
    [InlineData(Starred, 4)]
    public void A_hive_bursts_once_into_bees_for_different_bricks(int level, int bees)
    {
        for (var i = 0; i < 4; i++) Put(Soft, i * 3 - 4.5f, i, static property => property.IsImmortal = true);
        Begin("<GameSkill_BeeMissile bulletId='bt' invocator='count' invocatorDuration='0.2' count='3, then 1' params='atk 1' special1BulletId='carrier' special1BulletSplit='4'/>", level,
            "<GameBullet id='carrier' type='directive' deadTime='0'><properties range='10 0' spd='100'/></GameBullet>");
        Watch(2f);
        Assert.Equal(bees, Fired.Count);
        Assert.Equal(bees, Fired.Select(static bee => MathF.Round(bee.To.Y)).Distinct().Count());
    }

    [Fact]
    public void A_volcano_runs_at_twice_the_pace_and_burns_where_its_stones_fall()
    {
        Begin("<GameSkill_Volcano bulletId='carrier' invocator='count' invocatorDuration='2' deadTime='5' count='4' fireBulletId='bt' params='atk 1'/>",
            carrier: "<GameBullet id='carrier' type='point' deadTime='0'><properties range='10 0' spd='9000'/></GameBullet>");
        Watch(1.3f);
        Assert.Equal(4, Fired.Count);
        Assert.Single(Game.Skills);
        Watch(1.3f);
        Assert.Empty(Game.Skills);
    }
}
