using Engine;
using HollowLantern.Features.Tests.DimensionGate;
using MasterData;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.Machines;

/// <summary>The game is closed in the evening and opened again in the morning.</summary>
public sealed class NightTests : IDisposable
{
    private static readonly DateTimeOffset _evening = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);
    private static readonly TimeSpan _night = TimeSpan.FromHours(9);

    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;

    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    [Fact]
    public void In_the_morning_all_machines_have_made_what_they_promised()
    {
        double soul, energy, points;
        using (var run = Start(_evening))
        {
            foreach (var contents in (ContentsType[])[ContentsType.Dimension, ContentsType.Oracle, ContentsType.Nexus, ContentsType.Ragnarok]) UserData.Data.UnlockContents(contents);
            Data.ActivateOracle();
            Data.ActivateNexus();
            Data.ActivateRagnarok();
            UserData.Data.ModifyMagicClock(false, 1);
            UserData.Data.ModifyRune(500);
            Assert.Equal(ResultCode.Success, GameRun.Game.UseMagicClockToBlessing(1, false));
            Assert.Equal(ResultCode.Success, GameRun.Game.AddRuneIncineration(50, out _));
            Data.SetPowerTotalDimension(1e15);
            run.Run(1.5);

            var (status, seconds) = (GameRun.Game.UpgradeStatus, _night.TotalSeconds);
            Expression.WheelOfLifeSoul(Data.PowerTotalDimension, status, out var soulRate);
            Expression.QuantumPointProductionDuration(1, status, out var period);
            soul = (Data.Soul + soulRate * seconds).ToDouble();
            energy = (Data.BlessingEnergy + status.Get(MasterUpgradeType.BlessingEnergy) * seconds).ToDouble();
            points = (Data.QuantumPoint + status.Get(MasterUpgradeType.QuantumPoint) * (seconds / period)).ToDouble();
        }

        using (var run = Start(_evening + _night))
        {
            run.Run(0.5);
            IsNear(soul, Data.Soul);
            IsNear(energy, Data.BlessingEnergy);
            IsNear(points, Data.QuantumPoint);
            Assert.Equal((0L, 500L), (Data.RuneIncineration, Data.TotalIncineratedRune));

            // The first look at a machine tells of it.
            UserData.Data.SetState(new() { Id = "help_wheel_of_life", Value = 1 });
            UIManager.Instance.GetOpenedUI<UILobby>(out var lobby);
            lobby!.OpenMenu(LobbyWindow.MenuType.Altar, isImmediately: true);
            run.Run(0.5);
            run.Find("UIManager/root/UILobby/page/windowRoot/AltarWindow").Get<AltarWindow>()!.OnClickDimensionMenu();
            run.Run(0.5);
            run.Find(Shelf.Menu).Get<DimensionMenuPanel>()!.OnClickNexus();
            run.Run(0.5);
            Assert.True(Part(Part(run.Find(Shelf.Menu), "QuantumCore"), "amount1").IsActive);
            Assert.Empty(run.Errors);
        }
    }

    private static void IsNear(double expected, LargeNumber actual) => Assert.InRange(actual.ToDouble() / expected, 0.99, 1.01);

    private Driver Start(DateTimeOffset time)
    {
        var run = new Driver(new DriverOptions { ContentFolder = Repository.PathTo("build", "content"), DataFolder = _folder, Seed = 1, Start = time });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(run.App);
        run.GoToPlay();
        return run;
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
