/*
 * Checks which object a tap would meet, without tapping: Hit asks the pointer for the front object
 * at a point and compares names. What is drawn in front should be hit first, so the tests change
 * order, layers, clips, groups and transforms one at a time and ask again after each, without
 * stepping a frame.
 */
using System.Numerics;

namespace Engine.Tests;

public class HitTests
{
    /// <summary>
    /// Counts from the middle of the stage's 750 by 1626 pixels; null means that nothing is hit.
    /// </summary>
    private static string? Hit(Stage stage, float x = 0, float y = 0) =>
        stage.App.Pointer.FindHit(new Vector2(375 + x, 813 + y))?.Name;

    [Fact]
    public void Hits_follow_the_drawing_order()
    {
        using var stage = new Stage();
        var first = stage.Add("first");
        stage.Add("child", first);
        var second = stage.Add("second", x: 60);
        Assert.Equal("child", Hit(stage));
        // The first box reaches from -50 to 50 and the second from 10 to 110, so both lie at 20
        // and the later sibling wins.
        Assert.Equal("second", Hit(stage, 20));
        // As the first sibling it is drawn before the others and falls behind them.
        second.MoveFirst();
        Assert.Equal("child", Hit(stage, 20));

        // Equal order: the canvas later in the hierarchy is in front, until an order says otherwise.
        var other = stage.AddCanvas("Other");
        stage.Add("other", other.Object);
        Assert.Equal("other", Hit(stage));
        stage.Canvas.Order = 1;
        Assert.Equal("child", Hit(stage));
        // Later layers lie in front whatever the order: "Front" with 0 beats "Default" with 1.
        stage.App.SortingLayers.Set(["Default", "Front"]);
        other.SortingLayer = "Front";
        Assert.Equal("other", Hit(stage));
        // An overlay comes before layers too.
        stage.Canvas.IsOverlay = true;
        Assert.Equal("child", Hit(stage));
    }

    [Fact]
    public void A_nested_canvas_sorts_by_itself_only_with_an_order_of_its_own()
    {
        using var stage = new Stage();
        var nested = stage.Add("nested").Add<Canvas>();
        stage.Add("later");
        // Without HasOwnOrder this has no effect, and the nested canvas keeps its place among its
        // siblings.
        nested.Order = 5;
        Assert.Equal("later", Hit(stage));
        nested.HasOwnOrder = true;
        Assert.Equal("nested", Hit(stage));
        nested.Order = -1;
        Assert.Equal("later", Hit(stage));
        // Its -1 is compared with the other canvases directly and not added to the 3 of its new
        // parent, so it stays behind "later" at 0.
        nested.Object.SetParent(stage.AddCanvas("Top", order: 3).Object);
        Assert.Equal("later", Hit(stage));
    }

    [Fact]
    public void Clips_groups_and_switches_let_taps_through()
    {
        using var stage = new Stage();
        stage.Add("back", width: 750, height: 1626);
        var window = stage.Add("window", isBox: false);
        window.Add<RectClip>();
        // 400 wide, but clipped to the window's 100: 40 is inside and 60 is outside.
        var inner = stage.Add("inner", window, width: 400, height: 400);
        Assert.Equal("inner", Hit(stage, 40));
        Assert.Equal("back", Hit(stage, 60));

        var group = window.Add<CanvasGroup>();
        (group.Alpha, group.IsInteractable) = (0, false);
        Assert.Equal("inner", Hit(stage)); // Invisible and idle, it still catches taps.
        group.BlocksRaycasts = false;
        Assert.Equal("back", Hit(stage));
        // A group of its own that blocks is not enough while the parent's lets taps through; it
        // first has to ignore its parents.
        var own = inner.Add<CanvasGroup>();
        Assert.Equal("back", Hit(stage));
        own.IgnoresParents = true;
        Assert.Equal("inner", Hit(stage));

        inner.Get<Box>()!.IsRaycastTarget = false;
        Assert.Equal("back", Hit(stage));
        // A disabled raycaster takes the whole canvas out, even the back box.
        stage.Root.Add<Raycaster>().Enabled = false;
        Assert.Null(Hit(stage));
        stage.Root.Get<Raycaster>()!.Enabled = true;
        stage.Canvas.Enabled = false;
        Assert.Null(Hit(stage));
    }

    [Fact]
    public void Turned_and_scaled_parts_are_hit_where_they_are_seen()
    {
        using var stage = new Stage();
        var bar = stage.Add("bar", width: 200, height: 20);
        // Turned upright, the bar is 20 wide and 200 high, so it is met 90 above the middle but
        // not 90 beside it.
        bar.Transform.LocalEuler = new(0, 0, 90);
        Assert.Equal("bar", Hit(stage, 0, 90));
        Assert.Null(Hit(stage, 90, 0));
        // Half the length leaves 50 each way, so 90 misses and 40 hits. The minus mirrors the bar,
        // which must still be hit.
        bar.Transform.LocalScale = new(-0.5f, 1, 1);
        Assert.Null(Hit(stage, 0, 90));
        Assert.Equal("bar", Hit(stage, 0, 40));
        // A scale of zero leaves no area and can't be inverted; the answer must be null and not an
        // error.
        bar.Transform.LocalScale = new(0, 1, 1);
        Assert.Null(Hit(stage));
    }
}
