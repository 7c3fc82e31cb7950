/*
 * Tests the geometry helpers for rectangles, windows and scroll views, and those that reset,
 * relabel and remove scene objects. Box makes the rectangles with pivot, size and place for the
 * window and scroll tests; the scene comes from Stage.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.Extensions;

public class PlaceTests : Stage
{
    private RectTransform Box(SceneObject? parent, Vector2 size, Vector2 place, Vector2 pivot)
    {
        var rect = Scene.Create("box", parent, isRect: true).Rect!;
        (rect.Pivot, rect.SizeDelta, rect.AnchoredPosition) = (pivot, size, place);
        return rect;
    }

    [Fact]
    public void Draws_points_inside_and_on_the_border()
    {
        var rect = new Rect(0f, 0f, 10f, 30f);
        var random = new Random(1);
        var onShortEdges = 0;
        for (var i = 0; i < 2000; i++)
        {
            // Even rounds use the seeded random, odd ones pass null and leave the choice of source
            // to the method.
            var inside = rect.RandomPosition(new(2f, 3f), i % 2 == 0 ? random : null);
            Assert.True(inside.X is >= 2f and <= 8f && inside.Y is >= 3f and <= 27f);
            var edge = i % 2 == 0 ? rect.RandomEdgePosition(random) : rect.RandomEdgePosition();
            Assert.True(edge.X is 0f or 10f || edge.Y is 0f or 30f);
            if (edge.Y is 0f or 30f) onShortEdges++;
        }
        // The two short edges make 20 of the 80 units around, so about 500 of 2000 points belong
        // there if they are spread by length.
        Assert.InRange(onShortEdges, 430, 570);
        // Margins of 9 cross in a width of 10, leaving the bounds 9 and 1; the point must still
        // lie between them.
        Assert.InRange(rect.RandomPosition(new Vector2(9f, 0f)).X, 1f, 9f);
        Assert.Equal(0f, new Rect(0f, 0f, 10f, 0f).RandomEdgePosition().Y);
        Assert.Equal(new Vector2(10f, 30f), rect.Get(TextAnchor.UpperRight));
        Assert.Equal(new Vector2(8f, 0f), rect.Clamp(new(99f, -9f), new(2f, 0f)));
    }

    [Fact]
    public void Sees_what_lies_in_a_window()
    {
        var window = Box(null, new(100f, 100f), default, new(0.5f, 0.5f));
        bool Sees(float x) => window.Contains(Box(window.Object, new(20f, 20f), new(x, 0f), new(0.5f, 0.5f)));
        Assert.True(Sees(0f) && Sees(59f));
        // Half the window and half the box make 60: at that distance they touch, which does not
        // count as seen, while 59 overlaps by one unit.
        Assert.False(Sees(60f) || Sees(-61f));

        window.SetAnchor(new(0.1f, 0.2f, 0.3f, 0.4f));
        // The four numbers are margins from left, right, top and bottom: the right edge is 1 - 0.2
        // = 0.8, the upper one 1 - 0.3 = 0.7.
        Assert.Equal((new Vector2(0.1f, 0.4f), new Vector2(0.8f, 0.7f)), (window.AnchorMin, window.AnchorMax));
        Assert.Equal(Vector2.Zero, window.SizeDelta);
    }

    /// <summary>
    /// The content can move by 1000 - 400 = 600 units, and position 1 is the top. The item lies 400
    /// to 500 below the top in every case. Coming from below, its upper edge decides: 1 - 400/600 =
    /// 1/3. Coming from above, its lower edge does: 1 - 100/600 = 5/6. At 0.5 it is in view already
    /// and nothing moves.
    /// </summary>
    [Theory]
    [InlineData(1f, 0f, -400f, 1 / 3f)]
    [InlineData(1f, 1f, -400f, 5 / 6f)]
    [InlineData(0f, 0f, 600f, 1 / 3f)]
    [InlineData(1f, 0.5f, -400f, 0.5f)]
    public void Scrolls_just_far_enough(float pivot, float position, float itemTop, float expected)
    {
        var view = Scene.Create("view", isRect: true).Add<ScrollView>();
        view.Rect!.SizeDelta = new(300f, 400f);
        var content = Box(view.Object, new(300f, 1000f), default, new(0.5f, pivot));
        view.Content = content;
        var item = Box(content.Object, new(300f, 100f), default, new(0.5f, 1f));
        item.AnchorMin = item.AnchorMax = new(0.5f, pivot);
        item.AnchoredPosition = new(0f, itemTop);
        view.VerticalPosition = position;
        view.SnapContentY(item);
        Assert.Equal(expected, view.VerticalPosition, 1e-4f);
        view.SnapContent(item);
        Assert.Equal(expected, view.VerticalPosition, 1e-4f);
    }

    [Fact]
    public void Resets_transforms_and_clears_children()
    {
        var parent = Scene.Create("parent");
        parent.Transform.LocalScale = new(2f);
        parent.Transform.LocalPosition = new(5f, 0f, 0f);
        var child = Scene.Create("child", parent);
        child.Transform.Reset(Space.World);
        // A reset in the world undoes the parent's scale of 2 and its place; one in Self leaves
        // the child at the parent's 5.
        Assert.Equal((Vector3.One, Vector3.Zero), (child.Transform.WorldScale, child.Transform.Position));
        child.Transform.Reset(Space.Self);
        Assert.Equal(new Vector3(5f, 0f, 0f), child.Transform.Position);
        ((Transform?)null).Reset(Space.Self);

        var hidden = Scene.Create("hidden", parent, isActive: false);
        parent.Transform.SetLayerAllChildren(3);
        // The parent itself gets the layer too, the inactive child does not.
        Assert.Equal((3, 3, 0), (parent.Layer, child.Layer, hidden.Layer));

        Assert.Equal("parent/child", child.GetHierarchyPath());
        parent.Transform.DestroyAllChildren();
        // DestroyAllChildren takes effect with the next step, so the child is still there; the
        // immediate form below needs no step.
        Assert.True(child.Exists());
        Steps(1);
        Assert.Equal("", child.GetHierarchyPath());
        Scene.Create("a", parent);
        Scene.Create("b", parent);
        parent.Transform.DestroyImmediateAllChildren();
        Assert.Empty(parent.Children);
    }
}
