namespace HollowLantern.Tests;

/// <summary>What darkens and what blocks the screen.</summary>
public class CoverTests : ScreenStage
{
    private const string Fading = "<TweenPlayer duration='0.1'><tweens><Alpha from='0' to='1'/></tweens></TweenPlayer>";

    public CoverTests()
    {
        App.Scene.DestroyNow(Manager.Object);
        AddXml("UIManager", $"""
            <UIManager>
              <Group id="root" with="CanvasGroup"/>
              <Group id="dimmedScreenCanvas" with="Canvas"><Group id="dimmedScreenRaycaster" with="Raycaster"/></Group>
              <LoadingScreen id="loadingScreen" panelDelay="1"><Group id="block" active="false"/><TweenController id="panel" initialState="hidden" with="CanvasGroup"><with>{Fading}</with></TweenController></LoadingScreen>
            </UIManager>
            """);
        foreach (var key in (string[])["default", "red"])
            AddXml("UI/Dimmed/" + key, $"<DimmedScreen id='dim' canvas='#dim' tweenController='#dim' Canvas.hasOwnOrder='true' with='CanvasGroup TweenController' initialState='hidden'><with>{Fading}</with></DimmedScreen>");
        foreach (var (name, key) in new[] { ("KeptUI", "red"), ("FreshUI", "red"), ("ManyUI", "default"), ("PlainUI", "none") })
            AddXml("UI/" + name, $"<{name} dimmedScreen='{key}'/>");
        Steps(1);
    }

    private new static UIManager Manager => UIManager.Instance;

    /// <summary>Key, order and state of all dims that are there.</summary>
    private static string Dims => string.Join(", ", Manager.Object.GetBelow<Raycaster>()!.Object.Children
        .Select(child => child.Get<DimmedScreen>()!).Where(dim => dim.IsUsing).OrderBy(dim => dim.Get<Canvas>()!.Order)
        .Select(dim => $"{dim.Key} {dim.Get<Canvas>()!.Order} {dim.State}"));

    private T OpenNow<T>() where T : UIBase
    {
        Manager.OpenUI<T>();
        Steps(10);
        return Manager.GetOpenedUI<T>()!;
    }

    [Fact]
    public void Neighbours_that_ask_for_the_same_share_what_darkens()
    {
        var raycaster = Manager.Object.GetBelow<Raycaster>()!;
        Assert.False(raycaster.Enabled);
        OpenNow<KeptUI>();
        var fresh = OpenNow<FreshUI>();
        Assert.Equal("red 1099 Shown", Dims);
        var many = OpenNow<ManyUI>();
        Assert.Equal("red 1099 Shown, default 1199 Shown", Dims);
        Assert.Equal((true, 1199), (raycaster.Enabled, raycaster.GetAbove<Canvas>()!.Order));
        many.MoveBackOf(fresh);
        Assert.Equal("red 999 Shown, default 1099 Shown, red 1199 Showing", Dims);
        Steps(10);

        fresh.Close();
        many.Close();
        Steps(10);
        Assert.Equal("red 999 Shown", Dims);
        Manager.OnClickDimmedScreen();
        Steps(10);
        Assert.Equal(("", false, false), (Dims, raycaster.Enabled, Manager.IsDimmedScreenOn));
    }

    [Fact]
    public void A_veil_that_does_not_exist_still_takes_the_taps()
    {
        OpenNow<PlainUI>();
        Assert.Equal(("", true), (Dims, Manager.IsDimmedScreenOn));
        Manager.OnClickDimmedScreen();
        Assert.Empty(Manager.AllUIInfos);
    }

    [Fact]
    public void Waiting_blocks_at_once_and_shows_later()
    {
        App.Clock.TimeScale = 0f;
        var block = Manager.Object.Find("loadingScreen/block")!;
        var panel = Manager.Object.GetBelow<LoadingScreen>()!.Panel!;
        Manager.SetLoading("a", true);
        Assert.Equal((true, true, false), (block.IsActive, Manager.IsLoading, Manager.IsSafety));
        Steps(8, 0.1);
        Manager.SetLoading("b", true);
        Manager.SetLoading("a", false); // Begins the delay anew.
        Steps(8, 0.1);
        Assert.Equal(TweenController.StateType.Hidden, panel.State);
        Steps(4, 0.1);
        Assert.NotEqual(TweenController.StateType.Hidden, panel.State);
        Manager.SetLoading("b", false);
        Assert.Equal((false, true), (block.IsActive, Manager.IsSafety));
        Manager.SetLoading("c", true, isImmediately: true);
        Assert.Equal(TweenController.StateType.Showing, panel.State);
    }
}
