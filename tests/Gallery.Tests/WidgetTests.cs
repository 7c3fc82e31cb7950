using System.Text;
using Engine;
using Gallery.Pages;
using HollowLantern;
using QuenAsset;

namespace Gallery.Tests;

/// <summary>The game's shared pieces as screens use them, under a real pointer.</summary>
public class WidgetTests
{
    [Fact]
    public void A_button_gives_way_knows_a_long_press_and_clicks()
    {
        using var view = new PageView("Screens");
        var made = Make(view, """
            <Group at="x 0 y 0" size="400 300">
              <Key id="key" text="Press" at="x 0 y 0" longClick="#long.Toggle()" onTouchDown="#touched.Toggle()" click="#clicked.Toggle()"/>
              <ToggleComponent id="long"/><ToggleComponent id="touched"/><ToggleComponent id="clicked"/>
            </Group>
            """);
        var key = made.Find("key")!;
        bool[] Told() => [.. ((string[])["touched", "long", "clicked"]).Select(name => made.Find(name)!.Get<ToggleComponent>()!.IsOn)];

        view.App.Clock.TimeScale = 0f; // A paused game has working buttons.
        view.Down(key);
        view.Run(0.3);
        Assert.Equal(0.96f, key.Transform.LocalScale.X, 3);
        Assert.Equal([true, false, false], Told());
        view.Run(0.3);
        Assert.Equal([true, true, false], Told());
        view.Up(key);
        view.Run(0.3);
        Assert.Equal([true, true, true], Told()); // The click follows all the same, and the long press came once.
        Assert.Equal(1.03f, key.Transform.LocalScale.X, 3); // The mouse rests on it.

        key.Get<Button>()!.IsInteractable = false;
        view.Hold(key, 0.5);
        Assert.Equal([true, true, true], Told());
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void A_dragged_list_lets_go_of_its_buttons()
    {
        using var view = new PageView("Screens");
        UIManager.Instance.OpenUI<UIShopExample>();
        view.Run(0.5);
        var shop = UIManager.Instance.GetOpenedUI<UIShopExample>()!.Object;
        var gems = UserData.Data.Gem.TotalCount;
        var rows = shop.GetBelow<ScrollPanel>()!;
        var key = rows.GetComponentAtIndex(1)!.GetBelow<CommonButton>()!;
        view.Drag(key.Object, 0, 200, release: false);
        Assert.False(key.IsDown);
        view.Up(view.App.Pointer.Position);
        view.Run(1.5);
        Assert.Equal(gems, UserData.Data.Gem.TotalCount);
    }

    [Fact]
    public void What_is_too_dear_looks_so_until_there_is_enough()
    {
        using var view = new PageView("Screens");
        UserData.Data = new();
        UIManager.Instance.OpenUI<UIShopExample>();
        view.Run(0.5);
        var shop = UIManager.Instance.GetOpenedUI<UIShopExample>()!.Object;
        var row = shop.GetBelow<ScrollPanel>()!.GetComponentAtIndex(0)!;
        var price = row.GetBelow<PriceLook>()!;
        Assert.False(price.IsOn);
        view.Tap(price.Object);
        view.Run(0.2);
        Assert.Empty(UserData.Data.EpicUpgrades);

        view.Tap(shop.Find("mainPanel/Group/gift")!);
        view.Run(0.2);
        Assert.True(price.IsOn);
        view.Tap(price.Object);
        view.Run(0.2);
        Assert.Equal((450, 1), (UserData.Data.Gem.TotalCount, Assert.Single(UserData.Data.EpicUpgrades).Value.Level));
        var texts = new List<Text>();
        row.Object.GetAllBelow(texts);
        Assert.Contains("1/20", texts.Select(text => text.Content));
        view.Shoot("screens-shop");

        var label = row.GetBelow<ValueLabel>()!;
        Assert.Equal(0, Garbage.Of(() => { for (var i = 0; i < 100; i++) label.Refresh(isImmediately: false); }));
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Tabs_and_pages_know_each_other_and_settings_work_at_once()
    {
        using var view = new PageView("Screens");
        UIManager.Instance.OpenUI<UIBookExample>();
        view.Run(0.5);
        var book = UIManager.Instance.GetOpenedUI<UIBookExample>()!.Object;
        var (tabs, pager) = (book.GetBelow<PageTabs>()!.Object.Children, book.GetBelow<SwipePanel>()!);
        view.Tap(tabs[2]);
        view.Run(0.6);
        Assert.Equal(2, pager.Index);
        view.Drag(pager.Object, 250, 0);
        view.Run(0.6);
        Assert.Equal([false, true, false, false], tabs.Select(tab => tab.Get<ToggleComponent>()!.IsOn));
        view.Shoot("screens-book");
        Assert.Empty(view.Errors);
    }

    private static SceneObject Make(PageView view, string xml)
    {
        var bytes = Encoding.UTF8.GetBytes(xml);
        view.App.Resources.Replace("Gallery/Probe", view.App.Templates.KindOf(new MemoryStream(bytes)), bytes);
        var made = view.App.Scene.Instantiate(view.App.Resources.Load<Template>("Gallery/Probe")!, view.Root);
        view.Run(0.1);
        return made;
    }
}
