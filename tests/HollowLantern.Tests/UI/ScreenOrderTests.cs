namespace HollowLantern.Tests;

public class ScreenOrderTests : ScreenStage
{
    [Fact]
    public void Screens_stand_by_layer_and_then_as_they_were_moved()
    {
        var popup = Open<FreshUI>();
        popup.LayerType = UILayerType.Popup;
        ManyUI a = Open<ManyUI>(), b = Open<ManyUI>(), c = Open<ManyUI>();
        AssertOrder(a, b, c, popup);
        Assert.Equal([1000, 1100, 1200, 20000], Manager.AllUIInfos.Select(info => info.UI.SortingOrder));
        Assert.Equal(1100, b.Canvas.Order);

        a.MoveFront();
        AssertOrder(b, c, a, popup);
        a.MoveBack();
        AssertOrder(a, b, c, popup);
        a.MoveFrontOf(b);
        AssertOrder(b, a, c, popup);
        c.MoveBackOf(b);
        AssertOrder(c, b, a, popup);
        b.MoveBackOf(null);
        AssertOrder(b, c, a, popup);
        Manager.MoveFront(Open<KeptUI>(), b);
        Assert.Equal(1100, Manager.GetOpenedUI<KeptUI>()!.SortingOrder);
    }

    [Fact]
    public void Parts_that_sort_by_themselves_keep_their_distance_however_often_they_are_ordered()
    {
        AddXml("UI/ManyUI", """
            <ManyUI>
              <Canvas id="bar" hasOwnOrder="true" order="5"/>
              <Canvas id="high" hasOwnOrder="true" order="150" with="UISorting"/>
              <Group id="flock" with="UISorting" UISorting.order="7"/>
              <Group id="rows"/>
            </ManyUI>
            """);
        Open<FreshUI>();
        var screen = Open<ManyUI>();
        var rows = screen.Object.Find("rows")!;
        Canvas Part(string name) => screen.Object.Find(name)!.Get<Canvas>()!;

        Assert.Equal(1105, Part("bar").Order);
        var copy = App.Scene.Instantiate(Part("bar"), rows);
        for (var i = 0; i < 3; i++) screen.Reordering(rows.Transform, clearAll: true);
        for (var i = 0; i < 3; i++) screen.Reordering(clearAll: true);
        Assert.Equal((1105, 1105), (Part("bar").Order, copy.Order));
        Assert.Equal((1100, 1107), (Part("high").Order, screen.Object.Find("flock")!.Get<SortingGroup>()!.Order));

        App.Scene.DestroyNow(copy);
        screen.MoveBack();
        Assert.Equal((1005, 1000, 1007), (Part("bar").Order, Part("high").Order, screen.Object.Find("flock")!.Get<SortingGroup>()!.Order));
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_back_key_goes_down_to_the_first_screen_that_wants_it()
    {
        var kept = Open<KeptUI>();
        var lower = Open<FreshUI>();
        var upper = Open<ManyUI>();
        upper.IsKeepingBackKey = false;
        PressBack();
        Assert.Equal((false, true, true), (lower.IsActivated, upper.IsActivated, kept.IsActivated));
        upper.Close();

        Manager.OpenUI<FreshUI>();
        PressBack(); // Dead while a screen is on its way in.
        Assert.True(Manager.GetOpenedUI<FreshUI>(out var again));
        Steps(10);
        again.Close();

        Manager.SetInteraction(this, false);
        PressBack();
        Assert.True(kept.IsActivated);
        Manager.SetInteraction(this, true);
        var listener = new Listener();
        Manager.RegisterBackKeyListener(listener);
        PressBack();
        Assert.True(kept.IsActivated);
        Manager.UnregisterBackKeyListener(listener);
        PressBack();
        Assert.False(kept.IsActivated);
    }

    [Fact]
    public void Input_reaches_what_nothing_in_front_keeps_it_from()
    {
        Assert.False(Manager.IsInputTarget(null));
        var (lower, upper) = (Open<ManyUI>(), Open<ManyUI>());
        Assert.Equal((false, true), (Manager.IsInputTarget(lower), Manager.IsInputTarget(upper)));
        upper.IsPassingInput = true;
        Assert.True(Manager.IsInputTarget(lower));
    }

    private void PressBack()
    {
        App.Input.Add(new(InputKind.KeyDown, Key: Key.Escape));
        App.Input.Add(new(InputKind.KeyUp, Key: Key.Escape));
        Steps(1);
    }

    private void AssertOrder(params UIBase[] screens) => Assert.Equal(screens, Manager.AllUIInfos.Select(info => info.UI));

    private sealed class Listener : IBackKeyListener
    {
        public bool OnBackKey() => true;
    }
}
