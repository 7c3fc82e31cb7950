using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Science;

/// <summary>The innovation lab by the player's own hand: he holds, and he builds.</summary>
public class InnovationLabTests : IClassFixture<LabRun>
{
    private readonly LabRun _lab;

    public InnovationLabTests(LabRun lab)
    {
        _lab = lab;
        lab.Open("innovation_lab", ContentsType.Science);
    }

    [Fact]
    public void Who_holds_until_the_rank_rises_builds_his_first_machine()
    {
        var data = LabRun.Data;
        data.SetSciencePoint(1e9);
        while (data.ScienceRankExp > LargeNumber.Zero) data.ScienceRankUp(9f, out _); // An empty globe.
        data.SetScienceRank(0);
        data.SetSciencePoint(1e6);
        Expression.ScienceRankExpTarget(0, out var target);
        var hold = _lab.Part("hold");
        _lab.Run.Down(hold.Path);
        _lab.Run.Run(1.9);
        Assert.Equal(0, data.ScienceRank); // Half the price flows each second.
        _lab.Run.Run(0.3);
        Assert.Equal((1, LargeNumber.Zero), (data.ScienceRank, data.ScienceRankExp));
        Assert.True(_lab.Part("raised").IsActive);
        var left = data.SciencePoint;
        Assert.Equal((1e6 - target).ToDouble(), left.ToDouble(), 5.0 + 0.001 * target.ToDouble());
        _lab.Run.Run(1.0);
        Assert.Equal(0.0, data.ScienceRankExp.ToDouble()); // It must be pressed again.
        _lab.Run.Up(hold.Path);

        var machine = M.Data.InnovationList[0];
        _lab.Run.Tap(GameRun.Part(_lab.Row(machine.Id).Object, "buy").Path);
        _lab.Run.Run(0.2);
        Assert.Equal(1, data.GetInnovationUpgradeData(machine.Id).Level);
        var closed = M.Data.InnovationList.First(row => C.GetDataIdType(row.Id) == DataIdType.Innovation && row.Rank > 1);
        Assert.True(_lab.Row(closed.Id).IsLocked);
        Assert.Empty(_lab.Run.Errors);
    }

    public static TheoryData<string> Ends => ["beside the key", "outside the window", "the window loses the focus", "a popup opens", "another page"];

    [Theory, MemberData(nameof(Ends))]
    public void Letting_go_always_arrives(string end)
    {
        var data = LabRun.Data;
        data.SetScienceRank(35);
        data.SetSciencePoint(1e6);
        var (run, hold) = (_lab.Run, _lab.Part("hold"));
        run.Down(hold.Path);
        run.Run(0.05);
        run.Move(hold.Path, 30f, 60f); // A trembling hand goes on.
        run.Run(0.05);
        var before = data.SciencePoint;
        run.Run(0.05);
        Assert.True(data.SciencePoint < before);
        switch (end)
        {
            case "beside the key": run.Up(hold.Path, 0f, 300f); break;
            case "outside the window": run.Up(hold.Path, 3000f, 0f); break;
            case "the window loses the focus": run.Send(new(InputKind.FocusLost)); break;
            case "a popup opens":
                run.App.MainThread.Post(() => UICommon.OpenButton1("notice", "are_you_sure"));
                run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UICommon>().Exists(), limit: 2);
                break;
            default: _lab.Menu.SetActive(false); break;
        }
        run.Run(0.1);
        var after = data.SciencePoint;
        run.Run(0.5);
        Assert.True(data.SciencePoint - after < 100.0 && data.SciencePoint >= after);
        run.Up(hold.Path);
        _lab.Menu.SetActive(true);
        run.Run(0.1);
        if (UIManager.Instance.GetOpenedUI<UICommon>(out var popup)) popup.Close();
        run.Run(0.5);
    }
}
