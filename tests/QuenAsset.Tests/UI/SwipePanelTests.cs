/*
 * Checks a pager that shows a range of pages with three views, moved by calls, wheel, throws and
 * drags. Open must come first in a test: it builds the panel with a list, toggles and dots, and
 * sets _pager. Page changes told after that gather in _told. Seen writes the enabled views from
 * left to right as page@place, with pages 750 units apart. Moves that are not immediate follow a
 * curve of 0.2 s, so Run(0.5) is enough to let them end.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class SwipePanelTests : InterfaceStage
{
    private SwipePanel _pager = null!;
    private readonly List<int> _told = [];

    /// <summary>Three views for pages of 750 units, in which there is a list.</summary>
    private void Open(string fields, int last = 9, string listener = "")
    {
        var made = Make($"""
            <Image><with><SwipePanel components="#a, #b, #c" spacingSizeTarget="#this" {fields}>
                <curve to="1" duration="0.2"/><additionalFunctions toggleNext="#next" togglePrevious="#previous" dotIndicator="#dots"/>
              </SwipePanel></with>
              <SwipeComponent id="a"><Image id="list" with="ScrollView {listener}" ScrollView.content="#rows">
                <Group id="rows" at="left right top" size="4000"/>
              </Image></SwipeComponent>
              <SwipeComponent id="b"/><SwipeComponent id="c"/>
              <ToggleComponent id="next"/><ToggleComponent id="previous"/>
              <DotIndicator id="dots"><Dot id="dot" toggle="#lit"><ToggleComponent id="lit"/></Dot></DotIndicator>
            </Image>
            """);
        _pager = made.Get<SwipePanel>()!;
        // Both ends belong to the range: 0 to 9 are ten pages. It is set before the listener is
        // added, so this change isn't in _told.
        _pager.IndexRange = new(0, last);
        _pager.OnChangeIndex += (_, page) => _told.Add(page);
        Run(0.1);
    }

    /// <summary>The pages from left to right, each with its place.</summary>
    private string Seen() => string.Join(' ', _pager.Components.Where(view => view!.IsEnabled)
        .OrderBy(view => view!.rectTransform.AnchoredPosition.X).Select(view => $"{view!.Index}@{view.rectTransform.AnchoredPosition.X:0}"));

    /// <summary>
    /// At an end without a loop there is no neighbour, so only two views are enabled. Page 99 is
    /// held to 9, a loop puts 9 beside 0, and reversed swaps the sides.
    /// </summary>
    [Theory]
    [InlineData("", 3, "2@-750 3@0 4@750")]
    [InlineData("", 0, "0@0 1@750")]
    [InlineData("", 99, "8@-750 9@0")]
    [InlineData("loop='true'", 0, "9@-750 0@0 1@750")]
    [InlineData("reversed='true'", 3, "4@-750 3@0 2@750")]
    public void Three_views_show_any_page_and_its_neighbours(string fields, int page, string seen)
    {
        Open(fields);
        _pager.MoveTo(page, true);
        Assert.Equal((seen, Math.Min(page, 9)), (Seen(), _pager.Index));
    }

    [Fact]
    public void Shows_where_the_player_is()
    {
        Open("");
        var (root, dots) = (_pager.Object, _pager.GetBelow<DotIndicator>()!);
        string State() => $"{root.Find("previous")!.Get<ToggleComponent>()!.IsOn} {root.Find("next")!.Get<ToggleComponent>()!.IsOn} {dots.ActiveIndex}/{dots.Count}";
        Assert.Equal("False True 0/10", State());
        _pager.MoveToNext(false);
        _pager.MoveToNext(false); // Pressed on the way: one more.
        Run(0.5);
        Assert.Equal((2, "True True 2/10"), (_pager.Index, State()));
        // Page 2 is still there and is now the last, so next goes off. The change of range tells
        // the page once more, which is the second 2 in _told.
        _pager.IndexRange = new(0, 2);
        Assert.Equal(("True False 2/3", "1 2 2"), (State(), string.Join(' ', _told)));
    }

    [Theory]
    [InlineData(5, "1@-750 2@0")]
    [InlineData(1, "0@-750 1@0 2@750")]
    public void When_its_page_is_gone_it_shows_the_nearest(int page, string seen)
    {
        Open("");
        _pager.MoveToIndex(page);
        // The range shrinks while the move is under way. Page 5 is gone and gives way to 2, while
        // page 1 is reached as asked.
        _pager.IndexRange = new(0, 2);
        Run(0.5);
        Assert.Equal(seen, Seen());
    }

    [Fact]
    public void The_wheel_turns_a_page_for_each_notch()
    {
        Open("");
        _pager.Object.Add<SwipeWheel>();
        _pager.Object.Find("a/list")!.SetActive(false); // It would take the wheel.
        Wheel(_pager.Object, -1f);
        Wheel(_pager.Object, -1f);
        // Ten tenths add up to one notch, so with the two whole notches above the pager ends on
        // page 3.
        for (var i = 0; i < 10; i++) Wheel(_pager.Object, -0.1f); // A touchpad.
        Run(0.5);
        Assert.Equal(3, _pager.Index);
    }

    [Fact]
    public void A_loop_takes_the_short_way()
    {
        Open("loop='true'", last: 4);
        _pager.MoveTo(4, true);
        // Forgets the jump to page 4, so that only the two moves below are compared.
        _told.Clear();
        _pager.MoveToNext(false);
        Run(0.5);
        _pager.MoveToPrevious(false);
        Run(0.5);
        // A way back through 3, 2 and 1 would show here; only the page arrived at is told.
        Assert.Equal("0 4", string.Join(' ', _told));
    }

    /// <summary>
    /// All start on page 3. A throw goes one page in its direction even after 60 units, a held drag
    /// goes by distance, and a panel that isn't interactable stays.
    /// </summary>
    [Theory]
    [InlineData("", -400, true, 4)]
    [InlineData("", 60, true, 2)]
    [InlineData("", -1400, true, 4)]  // Far across: the page that comes in, not one further.
    [InlineData("", -400, false, 3)]  // Held still: the nearest.
    [InlineData("", -1100, false, 4)]
    [InlineData("interactable='false'", -400, true, 3)]
    public void A_throw_turns_the_page(string fields, float way, bool isThrown, int page)
    {
        Open(fields);
        _pager.MoveTo(3, true);
        Drag(new Vector2(way < 0 ? 700 : 40, 800), way, 0, frames: 6, release: false);
        // The pause lets the speed of the drag die away, so the release is no throw.
        if (!isThrown) Run(0.1);
        Up(App.Pointer.Position);
        Run(0.5);
        // No remainder means that the pager rests exactly on a page and not between two.
        Assert.Equal((page, 0f), (_pager.Index, _pager.Position % 750));
    }

    [Fact]
    public void Two_quick_throws_turn_two_pages()
    {
        Open("");
        Drag(new Vector2(700, 800), -300, 0, frames: 4);
        // Shorter than the 0.2 s curve, so the second throw catches the pager on its way to page 1
        // and must count from there.
        Run(0.05);
        Drag(new Vector2(700, 800), -100, 0, frames: 3);
        Run(0.5);
        Assert.Equal(2, _pager.Index);
    }

    [Theory]
    [InlineData("loop='true'", false, "1@-750 2@0 0@750")]
    [InlineData("", true, "1@-750 2@0")]
    public void A_range_that_shrinks_leaves_no_page_that_is_gone(string fields, bool isDragged, string seen)
    {
        Open(fields);
        _pager.MoveTo(8, true);
        // The pointer stays down while the range shrinks. The move by one unit afterwards shows
        // that the drag in progress doesn't bring page 8 back.
        if (isDragged) Drag(new Vector2(700, 800), -300, 0, release: false);
        _pager.IndexRange = new(0, 2);
        if (isDragged) Move(new Vector2(399, 800));
        Assert.Equal(2, _pager.Index);
        if (isDragged) Up(new Vector2(399, 800));
        Run(0.5);
        Assert.Equal(seen, Seen());
    }

    [Fact]
    public void Past_the_end_it_holds_back()
    {
        Open("restrictFactor='0.5'");
        // This single move only begins the drag. The next one goes 200 units further, from 312 to
        // 512; half of that is 100, and its root is the 10 units past the edge.
        Drag(new Vector2(100, 800), 212, 0, frames: 1, release: false);
        Move(new Vector2(512, 800));
        Assert.Equal(-10f, _pager.Position, 0.01f);
        Up(new Vector2(512, 800));
        Run(0.5);
        Assert.Equal(0f, _pager.Position);
    }

    [Theory]
    [InlineData("")]
    [InlineData("SwipeListener")]
    public void A_list_in_a_page_scrolls_or_the_page_moves(string listener)
    {
        Open("doNotWorkOtherDirection='true'" + (listener.Length > 0 ? " listeners='#list' scrollRects='#list'" : ""), listener: listener);
        var rows = _pager.Object.Find("a/list/rows")!.Rect!;
        // Mostly upright, so the list takes it and the pager doesn't move at all, in spite of the
        // 30 units sideways.
        Drag(new Vector2(400, 400), 30, 300, frames: 30);
        Assert.True(rows.AnchoredPosition.Y > 250 && _pager.Position == 0f);
        // Lets the list come to rest; otherwise its own run-on would spoil the comparison of
        // scrolled below.
        Run(3);
        var (scrolled, list) = (rows.AnchoredPosition.Y, _pager.GetBelow<ScrollView>()!);
        Drag(new Vector2(600, 400), -300, 30, frames: 60); // As slow as hands can be.
        Run(0.5);
        // The sideways drag turned the page, left the list where it was, and the list is enabled
        // at the end.
        Assert.Equal((scrolled, 1, true), (rows.AnchoredPosition.Y, _pager.Index, list.Enabled));
    }

    [Fact]
    public void Hidden_on_its_way_it_is_there_when_it_comes_back()
    {
        Open("");
        _pager.MoveToIndex(2);
        Run(0.1);
        _pager.Object.SetActive(false);
        _pager.Object.SetActive(true);
        // There is no Run after showing it again: the move cut off at 0.1 s must already be
        // complete.
        Assert.Equal("1@-750 2@0 3@750", Seen());
    }
}
