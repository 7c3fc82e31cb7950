/*
 * Checks a ScrollPanel, which shows long data with few views. The test class is its own
 * controller: the list asks it for the count, the entries, the templates and the sizes, and these
 * answers come from _data. Open builds the list, hands over the controller, marks the data as new
 * and runs two frames. Tests then scroll, drag or change _data and read the views with Seen, which
 * writes each as what it shows and where it starts. The small row types at the end serve as
 * templates for plain, draggable, typed and grid rows.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class ScrollPanelTests : InterfaceStage, IScrollController
{
    /// <summary>
    /// Set by Open, which each test has to call before it uses the list or a template.
    /// </summary>
    private ScrollPanel _list = null!;
    private ScrollComponent _template = null!, _other = null!;
    private List<string> _data = [];
    private int _itemCount;

    public int GetDataCount() => _data.Count;
    /// <summary>
    /// A grid asks for more entries than there are to fill its last row, and null marks an empty
    /// cell.
    /// </summary>
    public object? GetData(int index) => index < _data.Count ? _data[index] : null;
    /// <summary>
    /// No template means no view: such an entry takes up neither length nor spacing.
    /// </summary>
    public ScrollComponent? GetTemplate(int index) => _data[index] switch { "none" => null, "other" => _other, _ => _template };
    /// <summary>
    /// With 0 the size of the template counts, which is 100 here.
    /// </summary>
    public float GetSize(int index) => _data[index] == "large" ? 250 : 0;
    /// <summary>
    /// Stays 0 except in the grid test, where it says how many entries share a row.
    /// </summary>
    public int GetItemCount(ScrollComponent template) => _itemCount;

    /// <summary>A list with a window of 300, whose rows are 100.</summary>
    private void Open(IEnumerable<string> data, string fields = "", string row = "Row")
    {
        // A list across needs a window that is 300 wide instead of high, and rows that stretch
        // from top to bottom.
        var (size, at) = fields.Contains("horizontal") ? ("300 200", "left top bottom") : ("200 300", "left right top");
        // The sketch under the content has no ScrollComponent. Seen would fail on it, so the list
        // must have put it out of sight before anything is read.
        var made = Make($"""
            <Image size="{size}" with="RectClip"><with><ScrollPanel content="#content" {fields}/></with>
              <Group id="content" at="{at}" size="10"><Group id="sketch"/></Group>
              <{row} id="row" at="{at}" size="100" active="false" with="Image"/>
              <{row} id="other" at="{at}" size="100" active="false"/>
            </Image>
            """);
        (_list, _data) = (made.Get<ScrollPanel>()!, [.. data]);
        (_template, _other) = (made.Find("row")!.Get<ScrollComponent>()!, made.Find("other")!.Get<ScrollComponent>()!);
        _list.Controller = this;
        // Comes after the controller is set, because the list takes its data from there.
        _list.MarkDataUpdated();
        Frames(2);
    }

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++) App.Step(1 / 60.0);
    }

    private static string[] Numbers(int count) => [.. Enumerable.Range(0, count).Select(number => $"{number}")];

    /// <summary>What each view that is seen shows, and where it starts.</summary>
    private string Seen(bool withPlace = true)
    {
        // Views that are not in use stay among the children, switched off, and are left out.
        var rows = _list.Content!.Object.Children.Where(child => child.IsActiveSelf).Select(child => (IShown)child.Get<ScrollComponent>()!);
        // Places grow downwards here while y grows upwards. Subtracting from 0 instead of negating
        // keeps the first row from being written as -0. Children stand in no fixed order, so they
        // are sorted by place.
        return string.Join(' ', rows.Select(row => (Place: 0 - ((ScrollComponent)row).rectTransform.AnchoredPosition.Y, row.Shown)).OrderBy(row => row.Place)
            .Select(row => withPlace ? $"{row.Shown}@{row.Place:0}" : row.Shown));
    }

    /// <summary>
    /// Five rows with gaps of 10 and padding of 20 on both sides make 20 + 500 + 40 + 20 = 580.
    /// Entries without a template add nothing: 100 + 10 + 250 + 10 + 100 = 470. Without rows only
    /// the padding is left. A row that starts just below the window of 300 has a view too.
    /// </summary>
    [Theory]
    [InlineData("a b c", "a@0 b@100 c@200", 300, "")]
    [InlineData("a b c d e", "a@20 b@130 c@240 d@350", 580, "padding='0 0 20 20' spacing='10'")]
    [InlineData("a b c", "c@0 b@100 a@200", 300, "reversed='true'")]
    [InlineData("a none large b none", "a@0 large@110 b@370", 470, "spacing='10'")]
    [InlineData("", "", 30, "padding='0 0 20 10' spacing='10'")]
    public void Rows_stand_one_after_the_other(string data, string seen, float length, string fields)
    {
        Open(data.Split(' ', StringSplitOptions.RemoveEmptyEntries), fields);
        Assert.Equal((seen, length), (Seen(), _list.Content!.Size.Y));
        _data = [];
        _list.MarkDataUpdated();
        Frames(1);
        // Without data the views are hidden and no index has a component any more.
        Assert.Equal(("", 0), (Seen(), _list.Components.Count));
    }

    [Fact]
    public void Ten_thousand_rows_scroll_with_a_screenful_of_views_and_no_garbage()
    {
        Open(Numbers(10_000), "spacing='10'");
        var views = _list.Content!.Object.Children;
        // A first run makes the views that are needed, so the measured run below can show that
        // scrolling itself allocates nothing.
        for (var i = 0; i < 100; i++) Scroll();
        Assert.InRange(views.Count, 4, 7);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 200; i++) Scroll();
        }));
        Assert.InRange(views.Count, 4, 7);

        _list.MoveTo(9_999, false);
        Frames(1);
        // A row and its gap take 110, so the last one starts at 9999 * 110 = 1099890.
        Assert.EndsWith("9998@1099780 9999@1099890", Seen());
        Assert.NotNull(_list.Content.Object.Find("row (9999)"));

        void Scroll()
        {
            // 37 is less than a row, so the rows come into the window one by one.
            _list.Content!.AnchoredPosition += new Vector2(0, 37);
            App.Step(1 / 60.0);
        }
    }

    /// <summary>
    /// Row 5 lies from 500 to 600 and the window is 300 high. Coming from above, its end plus 12
    /// meets the lower edge: 612 - 300 = 312. From below, its start less 20 meets the upper edge:
    /// 480. With true, its start goes to the middle: 500 - 150 = 350. Results stay between 0 and
    /// 1000 - 300 = 700, and 99 ends there as well.
    /// </summary>
    [Theory]
    [InlineData(0, "5 false 12 20", 312)]   // From above: it comes in at the lower end.
    [InlineData(700, "5 false 12 20", 480)] // From below: at the upper end.
    [InlineData(400, "5 false 12 20", 400)] // Seen already.
    [InlineData(400, "5 true 0 0", 350)]
    [InlineData(400, "0 false 12 20", 0)]
    [InlineData(0, "99 false 12 20", 700)]
    public void Moves_just_far_enough_to_show_a_row(float from, string move, float to)
    {
        Open(Numbers(10));
        _list.MoveTo(from);
        Frames(1);
        var words = move.Split(' ');
        _list.MoveTo(int.Parse(words[0]), bool.Parse(words[1]), float.Parse(words[2]), float.Parse(words[3]));
        // No frame has run since: the move takes effect within the call.
        Assert.Equal(to, _list.Content!.AnchoredPosition.Y);
    }

    [Fact]
    public void Finds_what_is_where()
    {
        // Row n starts at 20 + 110 * n, which the places below follow.
        Open(Numbers(10), "spacing='10' padding='0 0 20 0'");
        _list.MoveTo(125);
        Frames(1);
        // The window begins between two rows.
        Assert.Equal((-425, -125), (_list.GetViewRange().Min, _list.GetViewRange().Max));
        // Row 0 ends at 120 and row 1 starts at 130, so 125 is in the gap and the next row counts.
        Assert.Equal(1, _list.GetComponentAtPosition(_list.GetViewRange().Max)!.Index);
        // Row 4 lies from 460 to 560, below the window's end at 425, but it has a view and is
        // found.
        Assert.Equal(4, _list.GetComponentAtPosition(-470)!.Index);
        Assert.Null(_list.GetComponentAtPosition(-5000));
        Assert.Equal((130, 100), (_list.GetPosition(1, out var size), size));

        // New data counts at once, before it is laid out.
        _data = [.. Numbers(20)];
        // _data was replaced without a call to MarkDataUpdated, and row 19 is still a valid goal:
        // 20 + 19 * 110 = 2110.
        _list.MoveTo(19, false);
        Frames(30);
        Assert.EndsWith("19@2110", Seen());
    }

    [Fact]
    public void A_row_across_goes_to_the_right()
    {
        Open(Numbers(10), "direction='horizontal' spacing='10' padding='20 0 0 0'");
        _list.MoveTo(4, false);
        Frames(1);
        // Row 4 lies from 20 + 4 * 110 = 460 to 560. To show its end, the content moves left by
        // 560 - 300 = 260.
        Assert.Equal((-260, 460), (_list.Content!.AnchoredPosition.X, _list.GetComponentAtIndex(4)!.rectTransform.AnchoredPosition.X));
        // Across, the range is positive; down the page it was negative.
        Assert.Equal((260, 560), (_list.GetViewRange().Min, _list.GetViewRange().Max));
        Assert.Equal((true, false), (_list.IsHorizontal, _list.IsVertical));
    }

    [Fact]
    public void A_grid_shows_several_in_a_row()
    {
        _itemCount = 4;
        Open(Numbers(10), "spacing='10'", "GridRow");
        // Ten entries in rows of four leave two cells empty, which show a point.
        Assert.Equal("0123@0 4567@110 89..@220", Seen());
        // Empty cells have an index as well, so three rows of four count as 12 components.
        Assert.Equal((10 + 2, 12), (_list.Components.Count, _list.ForEachComponent(false).Count()));
        // An index leads to the view of the whole row, and the entries of one row share it.
        Assert.Same(_list.GetComponentAtIndex(0), _list.GetComponentAtIndex(3));

        // A wider window gives a row room for more.
        _itemCount = 5;
        // The data is the same; only the layout has to be done again with the new count.
        _list.MarkDirty();
        Frames(1);
        Assert.Equal("01234@0 56789@110", Seen());
        // Fewer per row than before: the row views already hold more cells than they now may show.
        _itemCount = 3;
        _list.MarkDirty();
        Frames(1);
        Assert.Equal("012@0 345@110 678@220 9..@330", Seen());
    }

    [Fact]
    public void Views_follow_the_data()
    {
        Open(Numbers(5));
        var made = 0;
        _list.OnInitComponent += _ => made++;
        _data = ["a", "other", "c", "d", "e"];
        _list.MarkDataUpdated();
        Frames(1);
        // Only the row with the other template needs a new view; the rest are used again with new
        // data. The template itself keeps its name.
        Assert.Equal(("a@0 other@100 c@200 d@300 e@400", _other.Object.Name, 1), (Seen(), "other", made));
        Assert.StartsWith("other", _list.GetComponentAtIndex(1)!.Name);

        // Hides the views at once and keeps them: the next frame shows the rows again without
        // making one.
        _list.Clear(false);
        Assert.Equal("", Seen());
        Frames(1);
        Assert.Equal(("a@0 other@100 c@200 d@300 e@400", 1), (Seen(), made));
        _list.Clear(true);
        Frames(2);
        Assert.Equal("a@0 other@100 c@200 d@300 e@400", Seen());
    }

    [Fact]
    public void Waits_until_there_is_room()
    {
        Open([]);
        // At scale zero the list has no room and puts off its work. It must remember the mark,
        // because nothing marks the data again once the scale is back.
        _list.Transform.LocalScale = Vector3.Zero;
        _data = ["a"];
        _list.MarkDataUpdated();
        Frames(2);
        Assert.Equal("", Seen());
        _list.Transform.LocalScale = Vector3.One;
        Frames(1);
        Assert.Equal("a@0", Seen());
    }

    /// <summary>
    /// Row 3 starts at 300 and is dragged up by 155 to 145. It takes the place of row 1, and rows 1
    /// and 2 move down. Dragged by only 45, row 1 has not left its place, and nothing is told. A
    /// row pulled past the end gets the last place. In a reversed list the second place from the
    /// top belongs to index 2, hence 0&gt;2.
    /// </summary>
    [Theory]
    [InlineData("", 3, -155, "0@0 3@145 1@200 2@300", "3>1")]
    [InlineData("", 0, 120, "1@0 0@120 2@200 3@300", "0>1")]
    [InlineData("", 1, 45, "0@0 1@145 2@200 3@300", "")]
    [InlineData("", 1, 900, "0@0 2@100 3@200 1@1000", "1>3")]
    [InlineData("spacing='20'", 2, -130, "0@0 2@110 1@240 3@360", "2>1")] // The others stand where they will.
    [InlineData("reversed='true'", 0, -155, "3@0 0@145 2@200 1@300", "0>2")]
    public void A_dragged_row_finds_its_place(string fields, int row, float down, string seen, string told)
    {
        Open(Numbers(4), fields, "Handle");
        // Brings the row into the window first, so that it has a view the pointer can take.
        _list.MoveTo(row, false);
        Frames(1);
        var moves = new List<string>();
        _list.OnElementOrderChanged += (before, after) => moves.Add($"{before}>{after}");
        Take(row, down);
        Assert.Equal(seen, Seen());
        // The last child is drawn over the others, so the dragged row stays on top.
        Assert.Equal(row, _list.Content!.Object.Children[^1].Get<Row>()!.Index);
        Up(App.Pointer.Position);
        // This handler leaves _data as it is, so only the completeness of the rows is checked, not
        // their order.
        Assert.Equal((told, "0 1 2 3"), (string.Join(' ', moves), string.Join(' ', Seen(withPlace: false).Split(' ').Order())));
    }

    [Fact]
    public void The_list_moves_below_a_dragged_row_and_shows_the_new_order()
    {
        Open(Numbers(20), "", "Handle");
        // The second index counts in the list without the taken entry, so it is removed before it
        // is inserted.
        _list.OnElementOrderChanged += (before, after) =>
        {
            var taken = _data[before];
            _data.RemoveAt(before);
            _data.Insert(after, taken);
        };
        Take(1, 0);
        Wheel(App.Pointer.Position, -10);
        Run(1);
        Assert.Equal(600, _list.Content!.AnchoredPosition.Y, 1f);
        // The row started 100 below the window's top. The list has moved by 600, so the row now
        // stands at 700, still below the pointer.
        Assert.Contains("1@700", Seen());
        Up(App.Pointer.Position);
        // With 1 taken out, 2 to 7 move up by one place: 6 starts at 500, 7 at 600, and 1 follows
        // at 700.
        Assert.StartsWith("6@500 7@600 1@700 8@800", Seen());

        // A list that is locked ends the drag without a word.
        Take(7, 90);
        _list.IsInteractable = false;
        Up(App.Pointer.Position);
        Assert.StartsWith("6@500 7@600 1@700 8@800", Seen());
    }

    [Fact]
    public void A_list_of_one_kind_of_row_draws_only_what_changed()
    {
        Open([], row: "Line");
        var row = (Line)_template;
        void Show(params Said[] items)
        {
            // The items and the template go straight to the list, and _data stays empty throughout
            // this test.
            _list.Show(items, row);
            Frames(1);
        }
        Show(new("a", 1), new("b", 2));
        Assert.Equal("a1 b2", Seen(withPlace: false));
        Show(new("a", 1), new("b", 3)); // Both count as equal to their own type.
        Assert.Equal("a1 b3", Seen(withPlace: false));
        // The first line was drawn once. The second was drawn again, although its two values are
        // equal by their own Equals.
        Assert.Equal([1, 2], Drawn());
        // A change here makes each line draw again, even with the same data.
        Surroundings.Words++;
        Frames(1);
        Assert.Equal([2, 3], Drawn());
        Show(new Said("b", 3));
        Assert.Equal("b3", Seen(withPlace: false));

        // Sorted by index, because the order in which the components are kept promises nothing.
        int[] Drawn() => [.. _list.Components.OrderBy(placed => placed.Key).Select(placed => ((Line)placed.Value).Drawn)];
    }

    /// <summary>Takes a row at its middle and holds it some way down.</summary>
    private void Take(int row, float down)
    {
        var middle = PlaceOf(_list.GetComponentAtIndex(row)!.Object);
        Down(middle);
        // The first move of 12 starts the drag. The row then follows the difference to the second
        // move, so it goes down by exactly the given distance, or up if that is negative.
        Move(middle, 0, 12);
        Move(middle, 0, 12 - down);
    }

    /// <summary>
    /// The listener comes with the row, so a list made of these can be dragged.
    /// </summary>
    [Requires(typeof(ScrollDragListener))]
    public sealed class Handle : Row;

    private interface IShown
    {
        string Shown { get; }
    }

    public record struct Said(string Text, int Count)
    {
        /// <summary>
        /// Leaves Count out, so that a list relying on this comparison would miss a change from 2
        /// to 3.
        /// </summary>
        public readonly bool Equals(Said other) => Text == other.Text;
        public override readonly int GetHashCode() => Text.GetHashCode();
    }

    public sealed class Line : ScrollComponent<Said>, IShown
    {
        public int Drawn { get; private set; }
        public string Shown { get; private set; } = "";
        /// <summary>
        /// Counts its own calls, which tells a redrawn line from one that was left alone.
        /// </summary>
        public override void Refresh() => (Shown, Drawn) = ($"{Data.Text}{Data.Count}", Drawn + 1);
    }

    public class Row : ScrollComponent, IShown
    {
        public string Shown { get; protected set; } = "";
        /// <summary>
        /// Null becomes a point, which makes empty grid cells visible in the expected strings.
        /// </summary>
        public override void SetData(object? raw) => Shown = raw as string ?? ".";
    }

    public sealed class GridRow : Row, IScrollMultiItem
    {
        private readonly List<ScrollComponent?> _cells = [];

        /// <summary>
        /// The grid test asks for 3, 4 or 5 through the controller, and that answer goes before
        /// this one.
        /// </summary>
        public int GetItemCount() => 2;
        /// <summary>
        /// Cells are only added. When the count falls, the surplus stays and the two methods below
        /// pass over it.
        /// </summary>
        public void OnBeforeSetData(int itemCount)
        {
            while (_cells.Count < itemCount) _cells.Add(Scene.Create("cell", Object, isRect: true).Add<Row>());
        }
        /// <summary>
        /// Needs at least that many cells, so OnBeforeSetData has to run first.
        /// </summary>
        public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount) => _cells[..itemCount];
        /// <summary>
        /// Puts together what the cells show, so they must have received their data by now.
        /// </summary>
        public void OnAfterSetData(int itemCount) => Shown = string.Concat(_cells.Take(itemCount).Select(cell => ((Row)cell!).Shown));
    }
}
