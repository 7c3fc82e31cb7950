using System.Numerics;

namespace Engine.Tests;

public class LayoutTests
{
    /// <summary>Asks for a size as a text does: the wider, the lower.</summary>
    private sealed class Wrapping : Component, ILayoutSize
    {
        public float Length = 400;
        public LayoutSize GetLayoutSize(int axis) => axis == 0 ? new(0, Length, 0) : new(0, MathF.Ceiling(Length / Math.Max(1, Rect!.Size.X)) * 20, 0);
    }

    /// <summary>Left, top (from the upper left of the parent), width and height, as a reader sees them.</summary>
    private static string Place(SceneObject at)
    {
        var (area, parent) = (at.Rect!.Area, at.Parent!.Rect!.Area);
        var place = at.Transform.LocalPosition;
        return FormattableString.Invariant($"{place.X + area.XMin - parent.XMin:0.#} {parent.YMax - place.Y - area.YMax:0.#} {area.Width:0.#} {area.Height:0.#}");
    }

    private static LayoutElement Ask(SceneObject at, float min = -1, float preferred = -1, float flexible = -1)
    {
        var element = at.Add<LayoutElement>();
        (element.MinWidth, element.PreferredWidth, element.FlexibleWidth) = (min, preferred, flexible);
        return element;
    }

    [Theory]
    [InlineData(TextAnchor.UpperLeft, "10 5 50 20", "66 5 30 40")]
    [InlineData(TextAnchor.MiddleCenter, "112 40 50 20", "168 30 30 40")]
    [InlineData(TextAnchor.LowerRight, "214 75 50 20", "270 55 30 40")]
    public void A_row_gathers_its_children_where_it_is_told(TextAnchor alignment, string first, string second)
    {
        using var stage = new Stage();
        var row = stage.Add("row", width: 300, height: 100);
        var layout = row.Add<HorizontalLayout>();
        (layout.Padding, layout.Spacing, layout.ChildAlignment) = (new(10, 0, 5, 5), 6, alignment);
        var a = stage.Add("a", row, 999, 999, 50, 20);
        var gone = stage.Add("gone", row);
        var ignored = stage.Add("ignored", row, 1, 2, 3, 4);
        var b = stage.Add("b", row, width: 30, height: 40);
        b.Rect!.Pivot = new(0.2f, 0.7f);
        gone.SetActive(false);
        ignored.Add<LayoutElement>().IsIgnored = true;
        stage.Step();
        Assert.Equal((first, second), (Place(a), Place(b)));
        Assert.Equal(new Vector2(1, 2), ignored.Rect!.AnchoredPosition);
    }

    [Theory]
    [InlineData(100, "0 0 40 50", "40 0 60 50")]     // Less than preferred: shrunk towards the minimum.
    [InlineData(50, "0 0 20 50", "20 0 50 50")]      // Less than the minimum: it overflows.
    [InlineData(200, "0 0 60 50", "60 0 140 50")]    // Spare room goes to the flexible one.
    public void Controlled_children_share_the_width_by_what_they_ask_for(int width, string first, string second)
    {
        using var stage = new Stage();
        var row = stage.Add("row", width: width, height: 50);
        var layout = row.Add<HorizontalLayout>();
        (layout.ControlsWidth, layout.ControlsHeight, layout.ExpandsHeight) = (true, true, true);
        var (a, b) = (stage.Add("a", row), stage.Add("b", row));
        Ask(a, min: 20, preferred: 60);
        Ask(b, min: 50, preferred: 70, flexible: 1);
        stage.Step();
        Assert.Equal((first, second), (Place(a), Place(b)));
    }

    [Fact]
    public void Inner_groups_and_wrapped_texts_settle_in_one_frame()
    {
        using var stage = new Stage();
        var bubble = stage.Add("bubble", width: 200, height: 1);
        var column = bubble.Add<VerticalLayout>();
        (column.Padding, column.Spacing, column.ControlsWidth, column.ControlsHeight, column.ExpandsWidth) = (new(10, 10, 10, 10), 5, true, true, true);
        bubble.Add<FitToContent>().FitsHeight = true;
        var text = stage.Add("text", bubble);
        var words = text.Add<Wrapping>();
        var row = stage.Add("row", bubble);
        row.Add<HorizontalLayout>().Spacing = 2;
        stage.Add("icon1", row, width: 30, height: 30);
        var icon = stage.Add("icon2", row, width: 30, height: 50);
        stage.Step();
        Assert.Equal(("10 10 180 60", "10 75 180 50", "32 0 30 50"), (Place(text), Place(row), Place(icon)));
        Assert.Equal(135, bubble.Rect!.Size.Y);

        words.Length = 100;
        stage.App.Layouts.Mark(text);
        icon.SetActive(false);
        stage.Step();
        Assert.Equal(("10 10 180 20", "10 35 180 30"), (Place(text), Place(row)));
        Assert.Equal(75, bubble.Rect.Size.Y);
    }

    [Fact]
    public void Code_may_ask_for_the_result_at_once()
    {
        using var stage = new Stage();
        var column = stage.Add("column", width: 100, height: 300);
        var layout = column.Add<VerticalLayout>();
        stage.Add("a", column, height: 40);
        var b = stage.Add("b", column, height: 40);
        layout.RefreshLayout();
        Assert.Equal("0 40 100 40", Place(b));
        layout.ChildAlignment = TextAnchor.LowerLeft;
        layout.RefreshLayout();
        Assert.Equal("0 260 100 40", Place(b));
    }

    [Theory]
    [InlineData(3, "0 60 50 25", 115)]
    [InlineData(0, "55 30 50 25", 85)] // Five fit the width.
    public void A_grid_fills_rows(int columns, string seventh, float height)
    {
        using var stage = new Stage();
        var grid = stage.Add("grid", width: 270, height: 10);
        var layout = grid.Add<GridLayout>();
        (layout.CellSize, layout.Spacing, layout.Columns, layout.Padding) = (new(50, 25), new(5, 5), columns, new(0, 0, 0, 30));
        grid.Add<FitToContent>().FitsHeight = true;
        for (var i = 0; i < 7; i++) stage.Add("cell", grid);
        stage.Step();
        Assert.Equal(seventh, Place(grid.Children[6]));
        Assert.Equal(height, grid.Rect!.Size.Y);
    }

    [Fact]
    public void Stretched_parts_follow_and_a_still_frame_lays_out_nothing()
    {
        using var stage = new Stage();
        var outer = stage.Add("outer", width: 300, height: 100);
        outer.Add<HorizontalLayout>().ControlsWidth = true;
        var cell = stage.Add("cell", outer);
        Ask(cell, flexible: 1);
        var inner = stage.Add("inner", cell);
        (inner.Rect!.AnchorMin, inner.Rect.AnchorMax, inner.Rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        inner.Add<HorizontalLayout>().ChildAlignment = TextAnchor.UpperRight;
        var leaf = stage.Add("leaf", inner, width: 20);
        stage.Step();
        Assert.Equal("280 0 20 100", Place(leaf));
        outer.Rect!.SizeDelta = new(400, 100);
        stage.Step();
        Assert.Equal("380 0 20 100", Place(leaf));

        var rebuilds = stage.App.Layouts.Rebuilds;
        stage.Step(3);
        Assert.Equal(0, Garbage.Of(() => stage.App.Step(1 / 60.0)));
        Assert.Equal(rebuilds, stage.App.Layouts.Rebuilds);
    }
}
