namespace HollowLantern.Tests;

public class ScreenLifeTests : ScreenStage
{
    [Fact]
    public void A_kept_screen_is_made_once_and_tells_each_step()
    {
        Manager.OpenUI<KeptUI>(_ => TestUI.Told.Add("onStart"), _ => TestUI.Told.Add("onEnd"));
        Assert.False(Manager.IsInteractable);
        Steps(10);
        Assert.Equal("on load off Closed Closed open Opening onStart on Opened onEnd", Told);
        Assert.True(Manager.IsSafety);

        var kept = Manager.GetOpenedUI<KeptUI>()!;
        Manager.CloseUI<KeptUI>(_ => TestUI.Told.Add("onStart"), () => TestUI.Told.Add("onEnd"));
        Assert.Empty(Manager.AllUIInfos);
        Steps(10);
        Assert.Equal("close Closing onStart off Closed onEnd", Told);

        Assert.Same(kept, Open<KeptUI>());
        Assert.Equal("open Opening on Opened", Told);
    }

    [Fact]
    public void Reopened_on_its_way_out_it_comes_back_and_a_handle_waits_for_the_next_end()
    {
        var kept = Open<KeptUI>();
        kept.Close();
        Steps(2);
        _ = Told;
        var handle = Manager.OpenUI<KeptUI>();
        Assert.Equal("off Closed open Opening on", Told);
        Steps(10);
        Assert.True(handle.IsWaiting);
        kept.Close();
        Steps(10);
        Assert.Equal((false, UIStateType.Closed), (handle.IsWaiting, handle.State));
        Open<KeptUI>();
        Assert.Equal(UIStateType.Closed, handle.State); // It has let go of the screen.
    }

    [Fact]
    public void Others_are_made_anew_and_destroyed_when_they_have_closed()
    {
        var first = Open<FreshUI>();
        first.Close();
        Assert.NotSame(first, Open<FreshUI>());
        Assert.False(first.Exists());
        var ended = 0;
        Manager.CloseUI<FreshUI>(onEnd: () => ended++);
        Manager.CloseUI(Manager.GetOpenedUI<FreshUI>(), onEnd: () => ended++);
        Steps(10);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void A_single_screen_comes_to_the_front_others_open_again()
    {
        var fresh = Open<FreshUI>();
        var many = Open<ManyUI>();
        _ = Told;
        var ends = 0;
        var handle = Manager.OpenUI<FreshUI>(onEnd: _ => ends++);
        Assert.Equal((1, "", UIStateType.None), (ends, Told, handle.State));
        Assert.Equal([many, fresh], Manager.AllUIInfos.Select(info => info.UI));
        Assert.NotSame(many, Open<ManyUI>());
        Manager.CloseUI<ManyUI>();
        Assert.False(many.IsActivated); // The lowest goes first.
    }

    [Fact]
    public void Asked_for_twice_while_it_loads_a_single_screen_opens_once()
    {
        var starts = new List<FreshUI?>();
        Manager.OpenUI<FreshUI>(starts.Add);
        Manager.OpenUI<FreshUI>(starts.Add);
        Steps(10);
        Assert.Single(Manager.AllUIInfos);
        Assert.Equal(2, starts.Count);
        Assert.Same(starts[0], starts[1]);
        Assert.True(Manager.IsInteractable);
    }

    [Fact]
    public void A_closed_screen_closed_again_stays_what_it_is()
    {
        var kept = Open<KeptUI>();
        var closed = 0;
        kept.OnClosed += () => closed++;
        for (var i = 0; i < 3; i++)
        {
            kept.Close();
            Steps(i * 10);
        }
        Assert.Equal((1, true), (closed, kept.Exists()));
        Assert.Same(kept, Open<KeptUI>());
    }

    [Fact]
    public void What_cannot_open_says_so_and_blocks_nobody()
    {
        var answers = new List<UIBase?>();
        Assert.Equal(UIStateType.Error, Manager.OpenUI(null, answers.Add, answers.Add).State);
        Assert.EndsWith("OpenUI<null>(path: , assetName: ) : failed. Invalid UI.", Errors[^1]);

        var handle = Manager.OpenUI<MissingUI>(answers.Add, answers.Add);
        Steps(3);
        Assert.Equal((false, true, false), (handle.IsWaiting, Manager.IsInteractable, Manager.IsResourceLoading));
        Assert.EndsWith("OpenUI<MissingUI>(path: , assetName: ) : failed. UI load failed.", Errors[^1]);
        Assert.EndsWith("LoadUI<MissingUI>(path: UI, assetName: NoSuchUI) : failed. Asset load failed.", Errors[^2]);

        Errors.Clear();
        Assert.Equal(UIStateType.Error, Manager.OpenUI<MissingUI>(answers.Add, answers.Add).State); // Not tried again.
        Assert.Single(Errors);
        Assert.Equal(6, answers.Count(answer => answer is null));
    }

    [Fact]
    public void Unloaded_a_screen_is_made_anew()
    {
        var kept = Open<KeptUI>();
        Manager.UnloadUI<KeptUI>();
        Steps(1);
        Assert.Contains("unload", Told);
        Assert.False(kept.Exists());
        Open<KeptUI>();
        Assert.Contains(" load", Told);
    }

    [Fact]
    public void Back_to_one_screen_all_others_go_unless_it_is_missing()
    {
        var kept = Open<KeptUI>();
        Open<ManyUI>();
        Open<ManyUI>();
        Manager.ResetAndReturnToUI<MissingUI>();
        Steps(10);
        Assert.Equal(3, Manager.AllUIInfos.Count);
        Manager.ResetAndReturnToUI<FreshUI>();
        Steps(10);
        Assert.IsType<FreshUI>(Assert.Single(Manager.AllUIInfos).UI);
        Assert.False(kept.Exists());
    }

    [Fact]
    public void Everything_closes_and_then_it_is_told()
    {
        Open<KeptUI>();
        Open<ManyUI>();
        var isEmpty = false;
        Manager.CloseAllUI(() => isEmpty = Manager.Object.Find("root")!.Children.All(screen => !screen.IsActive));
        Steps(15);
        Assert.True(isEmpty);
        Assert.Null(Manager.CloseUI(_ => Assert.Fail("Nothing is open."), () => Assert.Fail("Nothing is open.")));
    }
}
