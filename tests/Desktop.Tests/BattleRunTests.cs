using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Desktop.Tests;

/// <summary>The first minutes of a new player, with the game's own content.</summary>
public sealed class BattleRunTests : IDisposable
{
    private const int Bow = 5002;
    private const string FireKey = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet/GameFoot/fire/key";

    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    private static Game Game => GameManager.Instance.Game!;
    private static LargeNumber Gold => Game.GameData.Gold;

    [Fact]
    public void A_weapon_bought_with_the_first_gold_fires_alone_and_is_there_after_a_restart()
    {
        LargeNumber gold, power;
        using (var run = Start())
        {
            run.Down(FireKey);
            run.RunUntil(() => Gold >= C.ParseLargeNumberWithCache(M.Data.GetWeapon(Bow).Price), limit: 20);
            run.Up(FireKey);
            CommandRunner.Instance.Run($"game BuyWeapon {Bow}; game SetWeapon 0 {Bow}");
            run.Run(2);
            Assert.Equal(Bow, Game.GetWeapon(0)?.Id);

            var (before, bullets) = (Gold, Game.GameData.Bullet);
            run.Run(30);
            Assert.True(Gold > before);
            Assert.True(Game.GameData.Bullet > bullets);
            Assert.True(Game.WeaponDealMap[Bow] > LargeNumber.Zero);
            (gold, power) = (Gold, Game.GameData.Power);
            Assert.Empty(run.Errors);
        }
        UserData.Data = new();
        using (var run = Start())
        {
            Assert.True(Gold >= gold && Game.GameData.Power >= power);
            Assert.Equal(Bow, Game.GetWeapon(0)?.Id);
            run.Run(5);
            Assert.True(Game.WeaponDealMap[Bow] > LargeNumber.Zero);
            Assert.Empty(run.Errors);
        }
    }

    [Fact]
    public void Every_weapon_has_something_to_shoot()
    {
        using var run = Start();
        foreach (var row in M.Data.WeaponList)
        {
            Game.LoadWeapon(0, row.Id);
            Game.GetWeapon(0)!.Fire(null, false);
            run.RunUntil(static () => Game.Bullets.Count > 0, limit: 3); // Some skills take a breath first.
            foreach (var bullet in Game.Bullets) bullet.Deactivate();
            run.Step();
        }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_held_key_counts_its_shots_for_missions_not_its_frames()
    {
        using var run = Start();
        run.Run(0.5); // The lobby lays out the day's missions first.
        var (mission, shots) = (M.Data.MissionList.First(row => row.Type == MasterMissionType.FireBullet), 0);
        UserData.Data.Mission.UnlockAndReset(mission.GroupId!, default);
        Game.OnFireDefaultWeapon += () => shots++;
        run.Down(FireKey);
        run.Run(3);
        Assert.InRange(shots, 1, 60);
        Assert.Equal(shots, UserData.Data.Mission.GetMissionData(mission.Id).Value);
    }

    [Fact]
    public void A_night_asleep_is_no_time_of_battle()
    {
        using var run = Start();
        var before = Game.GameTime.Time;
        run.App.Step(8 * 3600);
        Assert.InRange(Game.GameTime.Time - before, 0.1, 0.5);
        run.Run(1);
        Assert.Empty(run.Errors);
    }

    public void Dispose() => Directory.Delete(_folder, true);

    private Driver Start()
    {
        var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, DataFolder = _folder });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(run.App);
        run.GoToPlay();
        return run;
    }
}
