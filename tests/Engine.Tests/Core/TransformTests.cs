using System.Numerics;

namespace Engine.Tests;

public class TransformTests
{
    private class SizeWatcher : Component
    {
        public int Changes;
        protected override void OnRectChange() => Changes++;
    }

    private static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{expected} {actual}");

    [Fact]
    public void A_rectangle_hangs_in_its_parent_by_anchors_and_pivot()
    {
        using var app = TestApplication.Create();
        var parent = app.Scene.Create("p", isRect: true).Rect!;
        parent.SizeDelta = new(200, 100);
        var child = app.Scene.Create("c", parent.Object, isRect: true).Rect!;
        (child.AnchorMin, child.AnchorMax) = (Vector2.Zero, Vector2.One);
        (child.OffsetMin, child.OffsetMax) = (new(10, 20), new(-30, -5));
        Assert.Equal(new Vector2(160, 75), child.Size);
        var corners = new Vector3[4];
        child.GetWorldCorners(corners);
        Near(new(-90, -30, 0), corners[0]);
        Near(new(70, 45, 0), corners[2]);

        child.Pivot = Vector2.Zero; // Size stays, the rectangle jumps.
        Assert.Equal(new Vector2(160, 75), child.Size);
        parent.SizeDelta = new(300, 100);
        Assert.Equal(260, child.Size.X);
        child.SetSize(0, 50);
        Assert.Equal(50, child.Size.X);
        child.Position = new(7, 8, 0);
        Near(new(7, 8, 0), child.Position);
    }

    [Fact]
    public void Size_hooks_run_once_for_each_real_change()
    {
        using var app = TestApplication.Create();
        var parent = app.Scene.Create("p", isRect: true).Rect!;
        var child = app.Scene.Create("c", parent.Object, isRect: true);
        (child.Rect!.AnchorMin, child.Rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        var watcher = child.Add<SizeWatcher>();
        app.Steps(2);
        Assert.Equal(1, watcher.Changes);
        parent.SizeDelta = new(400, 400);
        parent.SizeDelta = new(500, 400);
        app.Steps(2);
        Assert.Equal(2, watcher.Changes);
        parent.SizeDelta = new(501, 400);
        parent.SizeDelta = new(500, 400);
        app.Steps(1);
        Assert.Equal(2, watcher.Changes);

        // What was off meanwhile hears of it when it is on again.
        child.SetActive(false);
        parent.SizeDelta = new(600, 400);
        app.Steps(1);
        child.SetActive(true);
        app.Steps(1);
        Assert.Equal(3, watcher.Changes);
        watcher.Enabled = false;
        app.Steps(1);
        watcher.Enabled = true;
        app.Steps(1);
        Assert.Equal(3, watcher.Changes);
    }

    [Fact]
    public void World_places_follow_turned_and_scaled_parents()
    {
        using var app = TestApplication.Create();
        var parent = app.Scene.Create("p").Transform;
        var child = app.Scene.Create("c", parent.Object).Transform;
        (parent.LocalPosition, parent.LocalEuler, parent.LocalScale) = (new(10, 0, 0), new(0, 0, 90), new(2, 2, 1));
        child.LocalPosition = new(1, 0, 0);
        Near(new(10, 2, 0), child.Position);
        parent.LocalEuler = new(0, 0, -90);
        Assert.Equal(270, parent.LocalEuler.Z);
        Near(new(10, -2, 0), child.Position);
        child.Position = new(3, 4, 0);
        Near(new(3, 4, 0), child.Position);
        child.Object.SetParent(null, keepWorldPlace: true);
        Near(new(3, 4, 0), child.Position);
        Near(new(2, 2, 1), child.LocalScale);
    }
}
