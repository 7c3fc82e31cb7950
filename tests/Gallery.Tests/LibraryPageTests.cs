using Gallery.Pages;

namespace Gallery.Tests;

public class LibraryPageTests
{
    [Fact]
    public void Rewards_are_refilled_and_the_lantern_rests_when_it_is_hidden()
    {
        using var view = new PageView("Library");
        var page = view.Root.GetBelow<LibraryPage>()!;
        view.Run(1.2f);
        view.Shoot("library");

        var list = view.Find("Library/Paper/Group/GridLayout");
        int Shown() => list.Children.Count(child => child.IsActive);
        Assert.Equal(5, Shown());
        page.Fill(12f);
        var made = list.Children.Count;
        page.Fill(3f);
        Assert.Equal((3, made), (Shown(), list.Children.Count));

        Assert.True(page.IsRunning);
        view.Tap("Library/below/shown");
        Assert.False(page.IsRunning);
        view.Run(0.5f);
        view.Tap("Library/below/shown");
        view.Run(0.1f);
        Assert.False(page.IsRunning);
        view.Tap("Library/below/carry");
        Assert.True(page.IsRunning);
        view.Run(3.2f);
        Assert.False(page.IsRunning);
        Assert.Empty(view.Errors);
    }
}
