using Gallery.Pages;
using QuenAsset;

namespace Gallery.Tests;

public class IconsPageTests
{
    [Fact]
    public void Everything_that_the_game_shows_by_an_icon_has_one()
    {
        using var view = new PageView("Icons");
        var page = view.Root.GetBelow<IconsPage>()!;
        var list = view.Root.GetBelow<ScrollPanel>()!;
        Assert.Equal([], page.Missing);
        Assert.InRange(page.KindCount, 80, 200);
        for (var row = 0; row < page.KindCount; row += 4)
        {
            list.MoveTo(list.GetPosition(row));
            view.Run(0.2f);
            view.Shoot($"icons_{row:00}");
        }
        Assert.Empty(view.Errors);
    }
}
