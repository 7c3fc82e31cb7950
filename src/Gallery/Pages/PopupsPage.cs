/*
 * Opens one popup with each public method, through UIManager, and gives it an example to show.
 * Some popups take their content in the callback, as the two saves and the example keys do. Others
 * get nothing there, so the method first writes the content elsewhere: membership states to the
 * user data, notices and community links to the remote config. OnDestroy shuts whatever is still
 * open.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>Opens the popups that no screen leads to yet, filled with examples.</summary>
public sealed class PopupsPage : Component
{
    /// <summary>Where the examples keep their state; no save uses it.</summary>
    private const long GradeKey = -1, WaitKey = -2;

    public static void Build(SceneObject root) => root.Open("Gallery/Popups");

    public void OpenGrades() => UIManager.Instance.OpenUI<UIGradeSelect>(ui => ui?.Set(GradeKey, "Which gears may be taken apart?"));
    public void OpenExpansion() => UIManager.Instance.OpenUI<UIContentExpansion>(ui => ui?.Set(ContentsType.TruthGardenExpansion, WaitKey, "content_truth_garden_expansion_ready"));
    public void OpenGate(string content) => UIManager.Instance.OpenUI<UIContentActive>("UI/Dimension", "UIMessage_" + content);
    public void OpenHelp() => UIManager.Instance.OpenUI<UIHelp>("UI/Help", "UIHelp_bonus");

    public void OpenMembership()
    {
        // The states go 0, 1, 0, 1 by position, so neighbouring memberships differ in one view.
        // They are written first, since the popup is opened without data.
        foreach (var (id, number) in UserState.AllMemberships.Select((id, number) => (id, number))) UserData.Data.SetState(id, number % 2);
        UIManager.Instance.OpenUI<UIMembership>();
    }

    public void OpenSaves()
    {
        // Neither save is plainly the better one: the older has 144,000 seconds of play, forty
        // hours, and the newer only 1,200, twenty minutes.
        var (older, newer) = (UserData.CreateTestData(), UserData.CreateTestData());
        older.SetPlayTime(40 * 3600);
        older.SetLocalSavedTimestamp(Timestamp.Now - TimeSpan.FromDays(3));
        newer.SetPlayTime(20 * 60);
        newer.SetLocalSavedTimestamp(Timestamp.Now);
        UIManager.Instance.OpenUI<UIDataResolve>(ui => ui?.Set(older, newer));
    }

    public void OpenNews()
    {
        // Three shapes of a notice: link with a label, no link at all, and a link without a label
        // under an overlong title.
        WebNotice[] news =
        [
            new() { Title = "The kites are back", Message = "For two weeks the sky above the village belongs to them. Fly yours, and see how high the wind carries it.\n\nWho flies highest finds a gift at the foot of the stage.", Link = "https://localhost/kites", LinkText = "To the kites" },
            new() { Title = "A quiet night", Message = "The service rests from two to three. The game goes on without it." },
            new() { Title = "A title so long that nobody would ever hang it above a stage like ours", Message = "Short.", Link = "https://localhost" },
        ];
        PlatformManager.Instance.RemoteConfig.SetNotices(news, news);
        UIManager.Instance.OpenUI<UINotice>();
    }

    public void OpenCommunity()
    {
        PlatformManager.Instance.RemoteConfig.CommunityDataList = [new() { Title = "home_page", Link = "https://localhost" }, new() { Title = "support", Link = "https://localhost/support" }];
        UIManager.Instance.OpenUI<UICommunity>();
    }

    protected override void OnCreate() => M.Load(force: false);
    protected override void OnDestroy() => UIManager.Instance.CloseAllUIImmediately();
}
