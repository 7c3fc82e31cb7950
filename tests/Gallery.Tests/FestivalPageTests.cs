using Engine;
using HollowLantern;
using QuenAsset;

namespace Gallery.Tests;

public class FestivalPageTests
{
    private const string Page = "FestivalMissions/Image/";

    /// <summary>Points of a festival fill the pass and then, again and again, the gift behind its last level; what belongs to the bought pass waits for it.</summary>
    [Fact]
    public void Missions_and_pass_pay_what_is_open_and_go_on_behind_the_last_level()
    {
        using var view = new PageView("Festival");
        view.Run(0.5f);
        var missions = view.Find(Page + "missions").Get<GeneralMissionPanel>()!;
        Assert.Equal(["ev_main_kites_mission", "ev_main_kites_mission_epic"], missions.DataList.Select(data => data.Master.GroupId).Distinct());
        Assert.All(missions.DataList, data => Assert.Equal(data.Master.GroupId!.EndsWith("_epic"), data.IsLocked));

        view.Tap(Page + "play");
        view.Tap(Page + "play");
        view.Run(1.2f);
        Assert.True(UserData.Data.Mission.GetMissionData(missions.DataList[0].Master.Id).IsRewardReady(0)); // What is ready stands on top by itself.
        view.Shoot("festival");

        var list = view.Find(Page + "pass").GetBelow<ScrollPanel>()!;
        list.MoveTo(list.Controller!.GetDataCount() - 1, center: true);
        view.Run(0.5f);
        var repeat = PageView.All(view.Root).Select(part => part.Get<PassRepeatView>()).First(row => row.Exists() && row.Object.IsActive)!;
        Assert.False(repeat.IsLocked);
        var (gems, stage) = (UserData.Data.Gem.TotalCount, UserData.Data.Mission.GetMissionData(repeat.Data.Master.Id).Stage);
        repeat.OnClickGetReward();
        Assert.Equal(stage + 1, UserData.Data.Mission.GetMissionData(repeat.Data.Master.Id).Stage);
        Assert.True(UserData.Data.Gem.TotalCount > gems);

        view.Tap(Page + "buy");
        view.Run(0.5f);
        Assert.All(missions.DataList, data => Assert.False(data.IsLocked));
        Assert.Empty(view.Errors);
    }
}
