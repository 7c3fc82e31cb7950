using System.Numerics;
using Engine;
using Gallery.Pages;
using HollowLantern;
using QuenAsset;

namespace Gallery.Tests;

public class ScreensPageTests
{
    private const string Keys = "Screens/Paper/Group/screens/";

    [Fact]
    public void What_cannot_be_undone_wants_the_key_held()
    {
        using var view = new PageView("Screens");
        var answers = new List<string>();
        UICommon? asked = null;
        var handle = UICommon.OpenButton2("Reset?", "All is gone then.", "Yes", "No", _ => answers.Add("yes"), _ => answers.Add("no"), ui =>
        {
            asked = ui;
            ui.SetWarning("Really all.", 1f);
        });
        view.Run(0.5f);
        var key = asked!.Object.Find("mainPanel/Group/column/Keys/hold")!;
        view.Hold(key, 0.9f);
        view.Run(0.5f);
        Assert.Empty(answers);
        view.Hold(key, 1.1f);
        view.Run(0.5f);
        Assert.Equal(["yes"], answers);
        Assert.False(handle.IsWaiting);

        UICommon.OpenButton2("Reset?", "All is gone then.", null, null, _ => answers.Add("yes"), _ => answers.Add("no"), null);
        view.Run(0.5f);
        view.Press(Key.Escape);
        UICommon.OpenButton1(null, "Well then.", _ => answers.Add("fine"), null);
        view.Run(0.5f);
        view.Press(Key.Escape);
        view.Run(0.5f);
        Assert.Equal(["yes", "no", "fine"], answers);
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Popups_lie_over_each_other_and_a_tap_beside_them_closes_one()
    {
        using var view = new PageView("Screens");
        var manager = UIManager.Instance;
        view.Step();
        view.Tap(Keys + "question");
        view.Run(0.5f);
        view.Tap(manager.GetOpenedUI<UICommon>()!.Object.Find("mainPanel/Group/column/Keys/confirm")!);
        view.Run(0.5f);
        view.Shoot("screens-question");
        manager.OpenUI<UIShopExample>();
        view.Run(0.5f);
        Assert.Equal(2, manager.AllUIInfos.Count);

        var beside = new Vector2(375f, 60f);
        view.Tap(beside);
        view.Run(0.5f);
        view.Tap(beside); // Which is no answer to a question.
        view.Run(0.5f);
        var last = Assert.Single(manager.AllUIInfos).UI;
        Assert.Equal((true, 1), (manager.IsDimmedScreenOn, last.SortingOrder / 1000));
        view.Press(Key.Escape);
        view.Run(0.5f);
        Assert.Equal((0, false), (manager.AllUIInfos.Count, manager.IsDimmedScreenOn));

        view.Tap(Keys + "shop"); // What lay behind the popups takes taps again.
        view.Run(0.5f);
        view.Shoot("screens-shop");
        Assert.True(manager.GetOpenedUI<UIShopExample>().Exists());
        view.Tap(beside);
        view.Run(0.5f);
        view.Tap(Keys + "sheet");
        view.Run(0.5f);
        view.Shoot("screens-sheet");
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void The_game_rests_while_the_player_is_away()
    {
        using var view = new PageView("Screens");
        MasterData.M.Load(force: false);
        Localization.SetLanguage(LanguageType.English);
        var manager = UIManager.Instance;
        manager.SetPowerSaveMode(true);
        Assert.Equal((12, 2, true), (view.App.FrameLimiter.TargetRate, view.App.Renderer.Interval, SoundManager.Instance.IsMasterMuted));
        view.Run(1);
        view.Shoot("screens-away");

        view.Home = manager.Object;
        bool IsDisabled() => UserConfig.Load().ScreenSaverDisabled;
        Assert.False(IsDisabled());
        view.Tap("powerSave/away/screenSaver");
        view.Tap("powerSave/away/screenSaver"); // A double click is one click.
        Assert.True(IsDisabled());
        view.Run(0.5f);
        view.Tap("powerSave/away/screenSaver");
        Assert.False(IsDisabled());
        view.Tap("powerSave/away/wake");
        Assert.Equal((60, 1, false), (view.App.FrameLimiter.TargetRate, view.App.Renderer.Interval, SoundManager.Instance.IsMasterMuted));
        Assert.Empty(view.Errors);
    }

    [Theory]
    [InlineData(1400, 900)]
    [InlineData(500, 1300)]
    public void Any_window_shows_a_popup_whole(int width, int height)
    {
        using var view = new PageView("Screens", width, height);
        view.Step();
        view.Tap(Keys + "shop");
        view.Run(0.5f);
        view.Shoot("screens-" + width);
        var popup = UIManager.Instance.GetOpenedUI<UIShopExample>()!;
        var (screen, paper) = (popup.Canvas.Rect!.GetWorldRect(), popup.MainPanel!.GetWorldRect());
        Assert.True(paper.XMin >= screen.XMin && paper.XMax <= screen.XMax && paper.YMin >= screen.YMin && paper.YMax <= screen.YMax);
    }
}
