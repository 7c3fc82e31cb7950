using Engine;
using Gallery.Pages;
using QuenAsset;

namespace Gallery.Tests;

public class InterfacePageTests
{
    [Fact]
    public void Controls_paint_light_and_name_the_lantern()
    {
        using var view = new PageView("Controls");
        view.Run(0.05f);
        var lantern = view.Root.GetBelow<ControlsPage>()!.Object;
        string Name() => Part<Text>("name").Content;
        T Part<T>(string id) where T : class => Named(id).Get<T>()!;
        SceneObject Named(string id) => PageView.All(lantern).First(part => part.Name == id);

        view.Tap(Named("paints").Find("SmallKey")!);
        Assert.Equal("lantern_cherry", Part<Image>("lantern").Sprite!.Name);
        view.Drag(Named("light").Find("Image/Group/handle")!, -2000, 0);
        Assert.Equal(0f, Part<Slider>("light").Value);
        Assert.Equal(0f, Part<Image>("glow").Color.A);

        view.App.Clipboard.Text = "Old Quay\n";
        view.Tap(Named("field"));
        view.Press(Key.V, isControl: true);
        view.Type(" 등불");
        view.Shoot("controls");
        view.Press(Key.Enter);
        Assert.Equal("Old Quay 등불", Name());
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Sheets_change_places_and_groups_let_taps_through()
    {
        using var view = new PageView("Sheets");
        view.Run(0.05f);
        var bell = view.Root.GetBelow<SheetsPage>()!;
        Assert.Equal(0, bell.Rings);
        view.Tap("Sheets/first", -130, 150);
        view.Tap("Sheets/first/ring", 60, 0); // Was under the next sheet before.
        Assert.Equal(1, bell.Rings);

        var strip = view.Find("Sheets/Image/window/column/SheetStrip/Image/tiles").Rect!;
        var column = view.Find("Sheets/Image/window/column").Rect!;
        view.Drag("Sheets/Image/window/column/SheetStrip", -200, 0);
        view.Drag("Sheets/Image/window/column/Label", 0, 100);
        Assert.True(strip.AnchoredPosition.X < -100 && column.AnchoredPosition.Y > 50, $"{strip.AnchoredPosition} {column.AnchoredPosition}");
        view.Shoot("sheets");
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void A_list_of_ten_thousand_rows_keeps_a_screenful_of_views()
    {
        using var view = new PageView("List");
        var list = view.Root.GetBelow<ScrollPanel>()!;
        const string Path = "List/Image/list";
        view.Run(0.1f);
        var views = list.Content!.Object.Children;
        Assert.InRange(views.Count, 10, 17);
        view.Drag(Path, 0, 400, frames: 4);
        view.Run(3f);
        var thrown = list.Content!.AnchoredPosition.Y;
        Assert.True(thrown > 800, $"{thrown}"); // It coasts on.
        view.Wheel(Path, -3);
        view.Run(1f);
        Assert.Equal(thrown + 180, list.Content.AnchoredPosition.Y, 0.5f);
        list.MoveTo(9999, false);
        view.Run(0.1f);
        view.Shoot("list");
        Assert.Contains(views, row => row.IsActive && row.Find("note")!.Get<Text>()!.Content == "10,000");
        Assert.InRange(views.Count, 10, 17);
        Assert.Empty(view.Errors);

        // Scrolling makes no garbage once every view has been filled.
        Assert.Equal(0, Garbage.Of(() =>
        {
            list.MoveTo(0f);
            list.Velocity = new(0, 3000);
            view.Run(1.5f);
        }));
    }
}
