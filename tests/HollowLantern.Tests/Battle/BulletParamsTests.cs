/*
 * Checks how settings written in a skill's template reach a bullet's properties and its attack.
 * Each test registers its own XML as Test/volley, and Load makes a Volley of it, whose Shots hold
 * fixed values and whose Spread draws new ones at each call of Set.
 */
namespace HollowLantern.Tests.Battle;

public sealed class BulletParamsTests : BattleStage
{
    [Fact]
    public void A_skill_changes_only_what_it_switches_on()
    {
        // An empty accel counts as not given, just like the missing lifeTime, so both keep what
        // the property had before.
        AddXml("Test/volley", """<Volley><shots atk="2.5e3" spd="700" range="60/20" bounceOnFieldEdge="true" accel=""/></Volley>""");
        var shots = Load().Shots;
        var property = new GameBullet.Property { LifeTime = 3f, Accel = 4f };
        shots.Set(property);
        Assert.Equal((700f, new(60f, 20f), true), (property.Spd, property.Range, property.BounceOnFieldEdge));
        Assert.Equal((3f, 4f), (property.LifeTime, property.Accel));

        var attack = Attack(7);
        attack.SetBulletParams(shots);
        Assert.Equal(2500, attack.Atk);
        // Parameters that switch nothing on, and null, leave the 2500 from the first call in
        // place.
        attack.SetBulletParams(new());
        attack.SetBulletParams(null);
        Assert.Equal(2500, attack.Atk);
    }

    [Fact]
    public void Each_bullet_of_a_volley_may_differ()
    {
        // The speed is drawn between its two ranges. Where an item has parameters, the value comes
        // from their min and max, so the lifetime lies between 2 and 3 and not at 50. The accel
        // item names no range and changes nothing.
        AddXml("Test/volley", """
            <Volley>
              <spread>
                <dataList>
                  <item type="spd" ranges="100 200"/>
                  <item type="lifeTime" ranges="50"><parameters><item min="2" max="3"/></parameters></item>
                  <item type="accel"/>
                </dataList>
              </spread>
            </Volley>
            """);
        AddXml("Game/Bullet/Prefab/bt_seed", "<GameBullet id='bt_seed'/>");
        var bullet = Game.CreateBullet("bt_seed", Attack(1), default(System.Numerics.Vector2), 0f, null);
        var (spread, speeds) = (Load().Spread, new HashSet<float>());
        for (var i = 0; i < 50; i++)
        {
            var property = new GameBullet.Property { Accel = 4f };
            spread.Set(bullet, property);
            Assert.InRange(property.Spd, 100f, 200f);
            Assert.InRange(property.LifeTime, 2f, 3f);
            Assert.Equal(4f, property.Accel);
            speeds.Add(property.Spd);
        }
        Assert.True(speeds.Count > 40);
    }

    /// <summary>
    /// The XML has to be registered before this is called.
    /// </summary>
    private Volley Load() => App.Scene.Instantiate(App.Resources.Load<Template>("Test/volley")!).Get<Volley>()!;
}

public sealed class Volley : Component
{
    [Field] public GameBulletParams Shots = new();
    [Field] public GameBulletRandomParam Spread = new();
}
