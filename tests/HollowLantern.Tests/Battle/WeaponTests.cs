/*
 * Drives single weapons by hand and checks their fans, pace, second shots, reuse and the weapon of
 * the finger. Tables gives the weapons their shots, Weapon activates one, and Step moves the clock
 * before the weapon looks at it. Give sets the upgrades that a test needs. Most results are counts
 * of Game.Bullets, which works because the bullet is slow and lives for 30 seconds.
 */
using System.Numerics;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Battle;

public sealed class WeaponTests : BattleStage
{
    private const int Finger = 5001, Enhanced = 5099, Bow = 5002, Drum = 5003, Wand = 5004;

    public WeaponTests()
    {
        AddXml("Game/Bullet/Prefab/bt_seed", "<GameBullet id='bt_seed' properties.lifeTime='30' properties.spd='1' deadTime='0'/>");
        Game.Field.SetBoardSize(12, true);
    }

    protected override MasterTables Tables()
    {
        // The base rows are cleared, so the ids and the two default weapons are only those below.
        // The wand has no BasicData, and the drum a Count of 0.
        var tables = base.Tables();
        tables.Weapon.Clear();
        tables.Weapon.AddRange(
            new() { Id = Finger, Name = "wp_finger", IsDefault = true, BasicData = """{"BulletId":"bt_seed","Count":1,"Atk":"1"}""" },
            new() { Id = Enhanced, Name = "wp_arm", IsDefault = true, BasicData = """{"BulletId":"bt_seed","Count":1,"Atk":"1"}""" },
            new() { Id = Bow, Name = "wp_bow", Cooldown = 2, BasicData = """{"BulletId":"bt_seed","Count":3,"Angle":10,"Atk":"1"}""" },
            new() { Id = Drum, Name = "wp_drum", Cooldown = 1, BasicData = """{"BulletId":"bt_seed","Count":0,"Angle":10,"Atk":"1"}""" },
            new() { Id = Wand, Name = "wp_wand" });
        return tables;
    }

    [Theory]
    [InlineData(1, "-10 0 10")]
    [InlineData(2, "-25 -15 -5 5 15 25")]
    public void A_shot_is_a_fan_about_its_aim(int upgrade, string angles)
    {
        Give(DefaultWeaponUpgrade, upgrade);
        Weapon(Bow).Fire(new Vector2(0f, 100f), false);
        // The angle is counted from straight up, positive to the left. Rounding can leave a
        // negative zero, which would print as \"-0\", and adding 0.0 makes it a plain 0. Six
        // bullets at 10 degrees run from -25 to 25.
        Assert.Equal(angles, string.Join(' ', Game.Bullets.Select(bullet => Math.Round(Math.Atan2(-bullet.AttackInfo.Direction.X, bullet.AttackInfo.Direction.Y) * 180 / Math.PI) + 0.0)));
        Assert.All(Game.Bullets, bullet => Assert.Equal((0, Bow, GameWeaponOptionFlag.None), (bullet.AttackInfo.FireIndex, bullet.AttackInfo.WeaponData.Id, bullet.AttackInfo.WeaponOption)));
    }

    /// <summary>
    /// Twenty times the upgrade makes 60 bullets, whose fan at 10 degrees each would go past a full
    /// circle. They must still all differ in direction.
    /// </summary>
    [Theory]
    [InlineData(3, 1)]
    [InlineData(-6, 1)]
    [InlineData(0, 20)]
    public void No_bullet_of_a_volley_flies_below_the_field(float x, int upgrade)
    {
        Give(DefaultWeaponUpgrade, upgrade);
        Weapon(Bow).Fire(new Vector2(x, -6f), false);
        Assert.Equal(3 * upgrade, Game.Bullets.Select(bullet => bullet.AttackInfo.Direction).Distinct().Count());
        // Keeps each bullet at least about 22 degrees above the horizontal. A bullet straight up
        // divides by zero, which gives infinity and passes.
        Assert.All(Game.Bullets, bullet => Assert.True(bullet.AttackInfo.Direction.Y / Math.Abs(bullet.AttackInfo.Direction.X) > 2.4f / 6f));
    }

    [Fact]
    public void It_fires_after_a_full_cooldown_and_keeps_its_pace()
    {
        Give(AllWeaponSpd, 2);
        var weapon = Weapon(Bow);
        Step(weapon, 0.9f);
        Assert.Empty(Game.Bullets);
        Step(weapon, 0.6f);
        // At double speed 1.5 seconds count as 3, the shot takes 2 and 1 is left over.
        Assert.Equal((3, 1f), (Game.Bullets.Count, MathF.Round(weapon.CooldownTimer, 4)));
        Step(weapon, 5f);
        // Five seconds in one step are worth several cooldowns but still give one volley.
        Assert.Equal(6, Game.Bullets.Count);
    }

    [Fact]
    public void A_second_shot_follows_soon_and_has_no_third()
    {
        Give(DoubleShotChance, 100);
        var weapon = Weapon(Bow);
        Step(weapon, 2f);
        // The second shot comes between 0.15 and 0.25 seconds after the first. The last step ends
        // 1.25 seconds after it, before the cooldown of 2, so a third volley could only come from
        // the second.
        Step(weapon, 0.15f);
        Assert.Equal(3, Game.Bullets.Count);
        Step(weapon, 0.1f);
        Assert.Equal(6, Game.Bullets.Count);
        Step(weapon, 1f);
        Assert.Equal(6, Game.Bullets.Count);
    }

    [Fact]
    public void A_weapon_from_the_pool_knows_nothing_of_its_last_life()
    {
        Give(DoubleShotChance, 100);
        var weapon = Weapon(Bow);
        // With a chance of 100 a second shot is now waiting, and Deactivate has to drop it. The
        // half second below is long enough for it to show, but too short for the drum's own
        // cooldown of 1.
        weapon.Fire(null, false);
        weapon.Deactivate();
        Assert.True(weapon.Activate(Game, Drum, HollowLantern.Game.PlayerTeam));
        Step(weapon, 0.5f);
        Assert.Equal(3, Game.Bullets.Count);
        // No row has this id, so the weapon stays empty, and processing it does nothing.
        Assert.False(weapon.Activate(Game, 5999, HollowLantern.Game.PlayerTeam));
        Step(weapon, 5f);
        Assert.Equal(3, Game.Bullets.Count);
    }

    [Fact]
    public void Firing_leaves_no_garbage()
    {
        Give(DoubleShotChance, 50);
        var weapon = Weapon(Bow);
        // A first round fills the pools, so only the second is measured. Each step of 2 seconds is
        // a full cooldown of the bow.
        Salvo();
        Assert.Equal(0, Garbage.Of(Salvo));

        void Salvo()
        {
            for (var i = 0; i < 20; i++) Step(weapon, 2f);
            for (var i = 0; i < Game.Bullets.Count; i++) Game.Bullets[i].Deactivate();
            Play();
        }
    }

    [Fact]
    public void A_weapon_without_a_shot_of_its_own_has_a_common_one()
    {
        Weapon(Wand).Fire(null, false);
        Assert.Empty(Game.Bullets);
        // The common data is found by the weapon's id, and a new weapon is activated after it has
        // been set.
        Game.CommonData!.WeaponData = new() { DataList = [new() { Id = Wand, WeaponData = new() { BulletId = "bt_seed", Count = 2 } }] };
        Weapon(Wand).Fire(null, false);
        Assert.Equal(2, Game.Bullets.Count);
    }

    [Theory]
    [InlineData(Finger, true)]
    [InlineData(Bow, false)]
    public void Only_the_fingers_weapon_bounces_and_strengthens_the_others(int id, bool has)
    {
        Give(TapBuff, 1);
        Give(DefaultWeaponBounce, 1);
        Weapon(id).Fire(null, false);
        Assert.Equal((has, has), (Game.Bullets[0].TapBuff, Game.Bullets[0].BounceOnFieldEdge));
    }

    [Fact]
    public void The_finger_holds_the_enhanced_weapon_as_long_as_it_has_the_bonus()
    {
        Game.SetDefaultWeapon();
        Assert.Equal(Finger, Game.DefaultWeapon?.Id);
        Give(DefaultWeaponEnhance, 1);
        Game.SetDefaultWeapon();
        Assert.Equal(Enhanced, Game.DefaultWeapon?.Id);
        // Give sets the value, so this takes the bonus back. The default weapon changes only with
        // the next SetDefaultWeapon.
        Give(DefaultWeaponEnhance, 0);
        Game.SetDefaultWeapon();
        Assert.Equal(Finger, Game.DefaultWeapon?.Id);
    }

    [Fact]
    public void A_tap_fires_at_once_and_a_finger_that_stays_at_the_weapons_pace()
    {
        var data = (UserData.GameData)Game.GameData;
        var shots = 0;
        Game.OnFireDefaultWeapon += () => shots++;
        data.SetBullet(10);
        Give(DefaultWeaponSpd, 4);
        Game.SetDefaultWeapon();
        for (var frame = 0; frame < 60; frame++)
        {
            Game.FireDefaultWeapon(isFreeFire: false, isContinuous: true);
            Play();
        }
        // A finger that stays fires 4 times in these 60 frames and spends one bullet each time.
        Assert.Equal((4, 6), (shots, data.Bullet));
        Game.FireDefaultWeapon(false, false);
        Game.FireDefaultWeapon(false, false);
        Game.FireDefaultWeapon(true, false);
        // Three taps in the same moment all fire, but the free one spends nothing: 4 + 3 shots,
        // and 6 - 2 bullets.
        Assert.Equal((7, 4), (shots, data.Bullet));
        data.SetBullet(0);
        Game.FireDefaultWeapon(false, false);
        Assert.Equal(7, shots);
    }

    private GameWeapon Weapon(int id)
    {
        var weapon = new GameWeapon();
        Assert.True(weapon.Activate(Game, id, HollowLantern.Game.PlayerTeam));
        return weapon;
    }

    private void Step(GameWeapon weapon, float seconds)
    {
        // The clock goes first, because the weapon takes the passed time from it. The game itself
        // is not played on.
        Game.GameTime.Process(seconds);
        weapon.Process();
    }

    /// <summary>
    /// Adds only what is missing, so the upgrade ends at the value however often it is given: from
    /// 1 to 0 it adds -1.
    /// </summary>
    private void Give(MasterUpgradeType type, LargeNumber value) =>
        Game.UpgradeStatus.AddUpgradeValue(type, Add, value - Game.UpgradeStatus.Get(type));
}
