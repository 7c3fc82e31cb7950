using Engine;
using HollowLantern.Features.Tests.Altar;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.SecretArea;

/// <summary>The lamp that burns ether, and the list that sells what falls.</summary>
public class ChaosChamberTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    private static string Text(SceneObject whole, string part) => Part(whole, part).Get<Text>()!.Content;

    private void Tap(SceneObject whole, string part, double wait = 0.1)
    {
        run.Tap(Part(whole, part));
        run.Run(wait);
    }

    [Fact]
    public void The_lamp_burns_what_was_chosen_each_minute()
    {
        var room = ArtSociety.Open(run, "secretArea", ContentsType.SecretArea);
        Tap(room, "sigma", 0.4);
        Tap(room, "lab", 0.4);
        var lab = Part(room, "TachyonLab");
        Data.ModifyEther(250 - Data.Ether);
        Tap(lab, "finer"); // One is the least.
        Tap(lab, "coarser");
        Tap(lab, "coarser");
        Tap(lab, "more");
        Assert.Equal((100, 100), (Data.TachyonProductionUnit, Data.TachyonProductionEther));
        Assert.Equal("144,000", Text(Part(lab, "day"), "words"));
        var tachyons = Data.Tachyon;
        run.Run(61);
        Assert.Equal(150, Data.Ether);
        Assert.True(Data.Tachyon > tachyons);
        Tap(lab, "putOut");
        run.Run(61);
        Assert.Equal(150, Data.Ether);

        // With the second half of the area the levels are counted anew in each tier.
        var first = M.Data.TachyonSetting.UpgradeLevel(0);
        UserData.Data.ModifyRune(1_000_000);
        for (var level = 0; level < first; level++) Assert.Equal(ResultCode.Success, GameRun.Game.TachyonProductionUpgrade());
        run.Step();
        Assert.Equal($"{first}/{first}", Text(lab, "textLevel"));
        UserData.Data.UnlockContents(ContentsType.SecretAreaExpansion);
        run.Run(0.5);
        Tap(room, "enter", 0.5);
        Tap(lab, "buy");
        Assert.Equal($"1/{M.Data.TachyonSetting.UpgradeLevel(1)}", Text(lab, "textLevel"));
        run.Shoot("tachyon-lab");
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void What_falls_more_often_is_bought_with_shards()
    {
        var room = ArtSociety.Open(run, "secretArea", ContentsType.SecretArea);
        Tap(room, "sigma", 0.4);
        Tap(room, "chaos", 0.4);
        List<DropControlUpgradeView> rows = [];
        Part(room, "DropControls").GetAllBelow(rows);
        var row = rows.Find(row => row.IsUsing && row.Data.Master.Id > 0)!;
        var (id, cost) = (row.Data.Master.Id, row.Data.Master.Cost);
        UserData.Data.ModifyRuinShard(cost + 1 - UserData.Data.RuinShard);
        run.Step();
        Tap(row.Object, "buy");
        Tap(row.Object, "buy"); // Too dear now.
        Assert.Equal((1, 1), (Data.GetDropControlUpgradeData(id).Level, UserData.Data.RuinShard));
        Assert.All(rows.Where(row => row.IsUsing), row => Assert.Equal(DataIdType.Artifact, C.GetDataIdType(row.Data.Master.Id)));
        Assert.Empty(run.Errors);
    }
}
