using Engine;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests;

public class NewsTests(GameRun run) : IClassFixture<GameRun>
{
    private static RemoteConfig Remote => PlatformManager.Instance.RemoteConfig;

    [Fact]
    public void News_unfold_on_a_page_whose_link_names_its_address_without_a_caption()
    {
        Remote.SetNotices([new() { Title = "Kites", Message = "They fly again.", Link = "https://localhost/kites" }, new() { Title = "Quiet" }], []);
        var popup = run.Open<UINotice>();
        List<WebNoticeView> rows = [];
        Part(popup, "list").GetAllBelow(rows);
        Assert.Equal(["Kites", "Quiet"], rows.Select(row => row.Data.Title));
        run.Tap(rows[0].Object);
        run.Run(0.6);
        run.Shoot("news-page");
        var page = Part(popup, "detail");
        Assert.Equal("https://localhost/kites", Part(Part(page, "link"), "label").Get<Text>()!.Content);
        run.Tap(Part(page, "link"));
        Assert.Equal("https://localhost/kites", run.App.Device.OpenedAddress?.AbsoluteUri);

        run.Press(Key.Escape); // Folds the page, and leaves the news only then.
        run.Run(0.6);
        Assert.True(popup.IsActivated);
        run.Press(Key.Escape);
        Assert.False(popup.IsActivated);
        Close(popup);
    }

    [Fact]
    public void Places_to_meet_are_for_those_who_speak_their_language()
    {
        Remote.CommunityDataList = [new() { Title = "news", Languages = [LanguageType.Korean] }, new() { Title = "support", Link = "https://localhost" }, new() { Title = "back", Languages = [] }];
        var popup = run.Open<UICommunity>();
        List<CommunityView> doors = [];
        popup.Object.GetAllBelow(doors);
        Assert.Equal(["support", "back"], doors.Select(door => door.Data?.Title));
        Close(popup);
    }

    private void Close(UIBase popup)
    {
        popup.Close();
        run.RunUntil(() => !popup.Exists(), limit: 2);
        Assert.Empty(run.Errors);
    }
}
