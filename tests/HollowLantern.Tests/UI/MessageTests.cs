using System.Numerics;

namespace HollowLantern.Tests;

/// <summary>Messages with small templates of their own: a toast, and a bubble as wide as 200 units.</summary>
public class MessageTests : GameStage
{
    private readonly UIManager _manager;

    public MessageTests()
    {
        AddXml("UIManager", """
            <UIManager>
              <Object id="root" with="CanvasGroup"/>
              <Group id="canvas" with="Canvas">
                <ToastPanel id="toastPanelTemplate" state="hidden" duration="1"><Group id="textMessage" with="LocalizationText"/></ToastPanel>
                <HelpBubble id="helpBubbleTemplate" state="hidden" inactiveAfterHide="false" layout="#pivot" rootCanvas="#canvas" at="x 0 y 0" size="10" with="CanvasGroup">
                  <Group id="pivot" size="200 40"/>
                </HelpBubble>
              </Group>
            </UIManager>
            """);
        _manager = UIManager.Instance;
        Steps(1);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Toasts_go_one_by_one_each_after_its_own_time()
    {
        App.Clock.TimeScale = 0f; // They tell of things also while the game is paused.
        string[] Shown() => [.. _manager.Object.Find("canvas")!.Children.Where(child => child.IsActive).Select(child => child.GetBelow<Engine.Text>()!.Content)];
        foreach (var message in (string[])["one", "two", "three"])
        {
            _manager.ShowToast(message);
            Steps(3, 0.1);
        }
        Assert.Equal(["one", "two", "three"], Shown());
        Steps(2, 0.1);
        Assert.Equal(["two", "three"], Shown());
        _manager.ShowToast("four");
        Assert.Equal(["two", "three", "four"], Shown());
        Steps(12, 0.1);
        Assert.Empty(Shown());
    }

    [Fact]
    public void A_bubble_stays_on_the_screen()
    {
        var bubble = _manager.ShowHelpBubble(MakeTarget(340f), DirectionType.Right, "Look!")!;
        Assert.Equal(0f, bubble.CanvasGroup!.Alpha);
        Steps(5);
        Assert.Equal((1f, UIPanel.StateType.Shown), (bubble.CanvasGroup.Alpha, bubble.State));
        var body = bubble.Object.Find("pivot")!.Rect!;
        Assert.Equal(_manager.Object.Find("canvas")!.Rect!.GetWorldRect().XMax, body.GetWorldRect().XMax, 3);
        Assert.Equal(new Vector2(0f, 0.5f), body.Pivot);
    }

    [Fact]
    public void A_bubble_stays_on_the_screen_when_the_window_becomes_narrower_and_goes_back_to_its_part_in_a_wide_one()
    {
        var (target, size) = (MakeTarget(240f), App.Screen.Size);
        var bubble = _manager.ShowHelpBubble(target, new HelpBubble.ViewData { Message = "Look!", ConnectedObject = target.Object })!;
        Steps(9);
        RectTransform body = bubble.Object.Find("pivot")!.Rect!, room = _manager.Object.Find("canvas")!.Rect!;
        Assert.Equal(target.GetWorldRect().Center.X, body.GetWorldRect().Center.X, 2);

        App.Screen.Resize((int)size.X - 200, (int)size.Y);
        Steps(2);
        Assert.Equal(room.GetWorldRect().XMax, body.GetWorldRect().XMax, 2);
        foreach (var height in (float[])[size.Y / 2, size.Y * 2, size.Y]) // It keeps to its part's height, too, however the window is dragged.
        {
            App.Screen.Resize((int)size.X, (int)height);
            Steps(2);
            Assert.Equal(target.GetWorldRect().YMax, body.GetWorldRect().YMin, 2);
        }
        Assert.Equal(target.GetWorldRect().Center.X, body.GetWorldRect().Center.X, 2);
    }

    [Theory]
    [InlineData(0f, DirectionType.Up, true)]
    [InlineData(1f, DirectionType.Up, false)] // At the upper edge.
    [InlineData(0f, DirectionType.Down, false)]
    [InlineData(-1f, DirectionType.Down, true)]
    public void A_bubble_turns_to_the_side_that_has_room(float edge, DirectionType direction, bool isAbove)
    {
        var target = MakeTarget(0f);
        target.AnchoredPosition = new(0f, edge * (_manager.Object.Find("canvas")!.Rect!.Size.Y / 2f - 30f));
        var bubble = _manager.ShowHelpBubble(target, direction, "Look!")!;
        Steps(9);
        Assert.Equal(UIPanel.StateType.Shown, bubble.State);
        Rect body = bubble.Object.Find("pivot")!.Rect!.GetWorldRect(), area = target.GetWorldRect();
        Assert.Equal(isAbove ? area.YMax : area.YMin, isAbove ? body.YMin : body.YMax, 2);
    }

    [Fact]
    public void A_bubble_comes_and_goes_with_its_object_until_it_is_hidden_for_good()
    {
        var thing = App.Scene.Create("Thing");
        var bubble = _manager.ShowHelpBubble(null, new HelpBubble.ViewData { Message = "Look!", ConnectedObject = thing })!;
        Steps(6);
        thing.SetActive(false);
        Steps(2);
        Assert.Equal((UIPanel.StateType.Hidden, true), (bubble.State, bubble.IsUsing));
        thing.SetActive(true);
        Steps(2);
        Assert.Equal(UIPanel.StateType.Shown, bubble.State);

        thing.SetActive(false);
        Steps(2);
        bubble.Hide();
        Assert.Equal((false, false), (bubble.IsUsing, bubble.Object.IsActive));
        thing.SetActive(true);
        Steps(2);
        Assert.Equal(UIPanel.StateType.Hidden, bubble.State);
        Assert.Same(bubble, _manager.ShowHelpBubble(null, "Again"));
    }

    private RectTransform MakeTarget(float x)
    {
        var target = App.Scene.Create("Target", _manager.Object.Find("canvas"), isRect: true).Rect!;
        (target.SizeDelta, target.AnchoredPosition) = (new(50f, 50f), new(x, 0f));
        return target;
    }
}
