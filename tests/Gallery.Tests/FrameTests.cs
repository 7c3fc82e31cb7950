using Engine;

namespace Gallery.Tests;

public class FrameTests
{
    [Fact]
    public void Every_page_opens_by_the_keys_and_leaves_nothing_behind()
    {
        using var view = new PageView(PageList.All[0].Name);
        view.Home = null;
        view.Run(0.1f);
        TurnAll(); // Some pages call for managers, which stay.
        var before = Count(view.App.Scene);
        TurnAll();
        Assert.Equal(before, Count(view.App.Scene));
        view.Tap("Gallery/Frame/Group/previous");
        Assert.Equal(PageList.All.Length - 1, view.Frame.Index);
        Assert.Empty(view.Errors);

        void TurnAll()
        {
            foreach (var page in PageList.All.Skip(1).Append(PageList.All[0]))
            {
                view.Tap("Gallery/Frame/Group/next");
                Assert.Equal(page.Name, view.Frame.Page.Name);
                view.Run(0.5f);
                Assert.True(view.Frame.Page.Children.Count > 0);
            }
        }
    }

    [Fact]
    public void A_page_is_found_in_the_row_below_also_in_a_wide_window()
    {
        using var view = new PageView("Style", 1600, 900);
        view.Home = view.Frame.Object.Find("Group/Image/tabs/row");
        view.Run(0.1f);
        view.Drag("Controls", -570, 0);
        view.Run(1f);
        view.Tap("Library");
        Assert.Equal("Library", view.Frame.Page.Name);
        view.Run(0.6f);
        view.Shoot("wide");
        Assert.Empty(view.Errors);
    }

    private static int Count(Scene scene) => scene.Roots.Sum(Count);
    private static int Count(SceneObject at) => 1 + at.Children.Sum(Count);
}
