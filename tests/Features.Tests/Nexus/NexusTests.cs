using Engine;
using HollowLantern.Features.Tests.DimensionGate;
using MasterData;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.Nexus;

/// <summary>The nexus by the player's own hand: the core, what it buys, and the hub.</summary>
public class NexusTests : IClassFixture<GameRun>
{
    public NexusTests(GameRun run)
    {
        Run = run;
        Data.ActivateNexus();
        Shelf.Open(run, ContentsType.Nexus);
    }

    private GameRun Run { get; }
    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    private SceneObject Page(string tab, string name) => Shelf.Page(Run, "nexus", "Nexus", tab, name);

    private void Tap(SceneObject page, params ReadOnlySpan<string> way)
    {
        Run.Tap(Find(page, way));
        Run.Run(0.1);
    }

    private static string? Words(SceneObject page, params ReadOnlySpan<string> way) => Find(page, way).Get<Text>()!.Content;

    private static SceneObject Find(SceneObject page, ReadOnlySpan<string> way)
    {
        foreach (var id in way) page = Part(page, id);
        return page;
    }

    /// <summary>Half of a rank flows in a second, at the lowest speed.</summary>
    [Theory]
    [InlineData(1, 2.0)]
    [InlineData(8, 0.25)]
    public void The_core_is_charged_by_holding_its_key(int speed, double seconds)
    {
        var page = Page("quantum", "QuantumCore");
        Data.SetQuantumPoint(1e12);
        while (Data.QuantumRankExp > LargeNumber.Zero) Data.QuantumRankUp(9f, out _); // An empty core.
        Data.SetQuantumRank(40);
        UserData.Data.InjectionSpeed = speed;
        Run.Run(0.1);
        var hold = Part(page, "hold");
        Run.Down(hold.Path);
        Run.Run(0.8 * seconds);
        Run.Shoot("quantum-core");
        Assert.Equal(40, Data.QuantumRank);
        Assert.True(Data.QuantumRankExp > LargeNumber.Zero);
        Run.Run(0.35 * seconds);
        Assert.Equal((41, LargeNumber.Zero), (Data.QuantumRank, Data.QuantumRankExp));
        Run.Run(0.5);
        Assert.Equal(LargeNumber.Zero, Data.QuantumRankExp); // It must be pressed again.
        Run.Up(hold.Path);
        Assert.Equal("41", Words(page, "textRank"));
        Assert.Empty(Run.Errors);
    }

    [Fact]
    public void A_night_brings_what_the_sign_promised()
    {
        var page = Page("quantum", "QuantumCore");
        Data.SetQuantumRank(11);
        Data.SetQuantumPoint(1e6);
        Tap(page, "sources", "buy");
        Assert.Equal(1, Data.QuantumPointProductionQuantumLevel);
        List<LadderView> rows = [];
        page.GetAllBelow(rows);
        Tap(rows.First(static row => row is { IsUsing: true, IsLocked: true }).Object);
        Assert.Equal(0, Data.QuantumUpgrades.Values.Sum(static upgrade => upgrade.Level));
        Tap(rows.First(static row => row is { IsUsing: true, IsLocked: false }).Object, "buy");
        Assert.Equal(1, Data.QuantumUpgrades.Values.Sum(static upgrade => upgrade.Level));

        Expression.QuantumPointProductionDuration(11, GameRun.Game.UpgradeStatus, out var period);
        var rate = (GameRun.Game.UpgradeStatus.Get(MasterUpgradeType.QuantumPoint, LargeNumber.Zero) * (1.0 / period)).ToDouble();
        var before = Data.QuantumPoint;
        Run.Time.Advance(8 * 3600);
        Run.Run(0.3);
        Assert.Equal(rate * 8 * 3600, (Data.QuantumPoint - before).ToDouble(), 2 * rate * period);
        Page("network", "NetworkHub");
        Assert.True(Part(Page("quantum", "QuantumCore"), "amount1").IsActive); // The first look tells of it.
        Assert.Empty(Run.Errors);
    }

    [Fact]
    public void The_hub_joins_what_is_open_and_counts_what_the_machines_reached()
    {
        UserData.Data.UnlockContents(ContentsType.Oracle);
        var page = Page("network", "NetworkHub");
        Assert.False(Part(page, "ragnarok").IsActive);
        Tap(page, "oracle", "key");
        Assert.Equal((1, 0), (Data.NetworkHubOracleConnected, Data.NetworkHubNexusConnected));
        Assert.True(Part(Part(page, "oracle"), "current").IsActive);
        Assert.True(Part(Part(Part(page, "oracle"), "flash"), "flash").IsActive);
        Assert.False(Part(Part(page, "nexus"), "current").IsActive);

        Data.SetQuantumPoint(1e9);
        Run.Run(0.1);
        Tap(page, "h1", "buy");
        Assert.Equal("+0%", Words(page, "h1", "textValue"));
        UserData.Data.ModifyMagicClock(false, 10);
        Data.UseMagicClockToBlessing(UserData.Data, 10, false);
        Run.Run(0.3);
        Assert.Equal($"+{M.Data.GetNetworkHub(1).GetValue(1).Display(true)}%", Words(page, "h1", "textValue"));
        Assert.Contains("(on)", Words(page, "h1", "textDesc"));

        Run.RunUntil(static () =>
        {
            GameRun.Game.QuantumRankUp(1f, out var hasRisen);
            return hasRisen;
        }, limit: 5);
        Run.Run(0.1);
        Assert.Contains($"({Data.GetQuantumRank(GameRun.Game.UpgradeStatus)})", Words(page, "h7", "textDesc")); // While it is in sight.
        Assert.Empty(Run.Errors);
    }
}
