using QuenAsset;

namespace Gallery.Tests;

public class PagesPageTests
{
    [Fact]
    public void Pages_columns_and_rows_each_take_their_own_drags()
    {
        using var view = new PageView("Pages");
        view.Run(0.2);
        view.Shoot("pages");
        var pager = view.Root.GetBelow<SwipePanel>()!;
        var column = pager.Components[0]!.GetBelow<ScrollPanel>()!;
        var row = column.GetComponentAtIndex(2)!.GetBelow<ScrollPanel>()!;

        view.Drag(row.Object, -150, 10);
        view.Run(1);
        Assert.True(row.Content!.AnchoredPosition.X < -100 && column.Content!.AnchoredPosition.Y == 0f && pager.Position == 0f);
        view.Drag(row.Object, 10, 150);
        view.Run(1);
        Assert.True(column.Content.AnchoredPosition.Y > 100 && pager.Position == 0f);
        view.Drag(column.GetComponentAtIndex(5)!.Object.Find("name")!, -200, 10, release: false);
        view.Shoot("pages_swipe");
        view.Up(view.App.Pointer.Position);
        view.Run(1);
        Assert.Equal(1, pager.Index);

        view.Tap(view.Root.GetBelow<PageTabs>()!.Object.Children[3]);
        view.Run(1);
        Assert.Equal(3, pager.Index);
        view.Shoot("pages_last");
        Assert.Empty(view.Errors);
    }
}
