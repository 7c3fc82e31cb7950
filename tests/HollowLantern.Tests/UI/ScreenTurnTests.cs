namespace HollowLantern.Tests;

/// <summary>Whatever a screen or its callers do in the middle of an opening or a closing, the last wish holds.</summary>
public class ScreenTurnTests : ScreenStage
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_screen_that_closes_itself_while_it_opens_is_gone(bool isKept)
    {
        var ends = 0;
        TestUI? screen = null;
        UIBase.StateHandle handle;
        if (isKept)
        {
            Manager.LoadUI<KeptUI>(ui => screen = ui);
            Steps(3);
            screen!.WhileOpening = screen.Close;
            handle = Manager.OpenUI<KeptUI>(onEnd: _ => ends++);
        }
        else handle = Manager.OpenUI<FreshUI>(ui => (screen = ui)!.Close(), _ => ends++);
        Steps(10);
        Assert.Empty(Manager.AllUIInfos);
        Assert.Equal((1, false, isKept), (ends, handle.IsWaiting, screen.Exists()));
        Assert.Equal(UIStateType.Closed, screen!.UIState);
        Assert.False(isKept && screen.Object.IsActive);
    }

    [Fact]
    public void A_kept_screen_asked_for_twice_has_one_place()
    {
        var screen = Open<KeptManyUI>();
        var starts = 0;
        Manager.OpenUI<KeptManyUI>(ui => starts += ui == screen ? 1 : 0);
        Assert.Equal((1, 1), (starts, Manager.AllUIInfos.Count));
        screen.Close();
        Steps(10);
        Assert.Equal((0, false), (Manager.AllUIInfos.Count, screen.Object.IsActive));
    }

    [Fact]
    public void Reopened_by_the_callback_of_its_cut_short_way_in_it_stands()
    {
        var screen = Open<KeptUI>();
        Manager.CloseUIImmediately(screen);
        Manager.OpenUI<KeptUI>(onEnd: _ => Manager.OpenUI<KeptUI>());
        Steps(2);
        screen.Close();
        Steps(15);
        Assert.Equal((1, UIStateType.Opened, UIPanel.StateType.Shown, true), (Manager.AllUIInfos.Count, screen.UIState, screen.State, screen.Object.IsActive));
    }

    [Fact]
    public void Closed_again_by_that_callback_it_closes_once()
    {
        var screen = Open<KeptUI>();
        Manager.CloseUIImmediately(screen);
        Manager.OpenUI<KeptUI>(onEnd: ui => ui!.Close());
        Steps(2);
        _ = Told;
        screen.Close();
        Steps(15);
        Assert.Equal("close Closing off Closed", Told);
        Assert.False(screen.Object.IsActive);
    }

    [Fact]
    public void Opened_or_closed_again_while_it_closes()
    {
        var screen = Open<KeptUI>();
        screen.WhileClosing = screen.Close; // Once is enough.
        screen.Close();
        Steps(10);
        Assert.Equal((UIStateType.Closed, false), (screen.UIState, screen.Object.IsActive));

        screen = Open<KeptUI>();
        screen.WhileClosing = () => Manager.OpenUI<KeptUI>();
        screen.Close();
        Steps(10);
        Assert.Equal((1, UIStateType.Opened, true), (Manager.AllUIInfos.Count, screen.UIState, screen.Object.IsActive));
    }
}
