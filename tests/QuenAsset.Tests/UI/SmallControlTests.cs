/*
 * Checks four small controls: a switch, a row of page dots, a link from panel states to other
 * things, and a panel that can be pulled aside. The tests build their control from markup, change
 * it by property, method or pointer, and read the outcome from the objects around it. Small local
 * functions fold several of those values into one string, so that a single comparison shows the
 * whole state. Where a curve is at work, Run must pass its duration before the final state is
 * read.
 */
using System.Numerics;

namespace QuenAsset.Tests.UI;

public class SmallControlTests : InterfaceStage
{
    [Fact]
    public void The_knob_of_a_switch_follows_its_value()
    {
        var made = Make("""
            <Switch size="80 40" handle="#knob" onElement="#lit" offElement="#dark">
              <curve from="-20" to="20" duration="0.2"/>
              <Group id="knob" size="40"/><Group id="lit" size="40"/><Group id="dark" size="40"/>
            </Switch>
            """);
        var control = made.Get<Switch>()!;
        var told = "";
        control.OnValueChanged += isOn => told += isOn ? '+' : '-';
        // Gives the knob's x, then the widths of the lit and the dark part. Off is "-20 0 80": the
        // knob at the start of the curve and the dark part as wide as the switch.
        string Pose() => string.Join(' ', new[] { made.Find("knob")!.Rect!.AnchoredPosition.X, made.Find("lit")!.Rect!.SizeDelta.X, made.Find("dark")!.Rect!.SizeDelta.X });
        Assert.Equal("-20 0 80", Pose());
        control.IsOn = true;
        // Half of the 0.2 s curve, so the knob must be between its ends; the next Run goes past
        // the end.
        Run(0.1);
        Assert.InRange(made.Find("knob")!.Rect!.AnchoredPosition.X, -15, 15);
        Run(0.2);
        Assert.Equal("20 80 0", Pose());
        // Setting the value it already has is told again, which makes the second plus. The toggle
        // then adds the minus and takes its pose at once, with no Run between.
        control.IsOn = true;
        control.ToggleImmediately();
        Assert.Equal(("-20 0 80", "++-"), (Pose(), told));
    }

    [Fact]
    public void There_is_a_dot_for_each_page()
    {
        var made = Make("""
            <DotIndicator count="3" activeIndex="1">
              <Dot toggle="#a"><ToggleComponent id="a"/></Dot><Dot toggle="#b"><ToggleComponent id="b"/></Dot>
            </DotIndicator>
            """);
        var dots = made.Get<DotIndicator>()!;
        // A blank is a hidden dot, O the active one and o any other.
        string Seen() => string.Concat(made.Children.Select(dot => !dot.IsActiveSelf ? ' ' : dot.GetBelow<ToggleComponent>()!.IsOn ? 'O' : 'o'));
        Assert.Equal("oOo", Seen());
        // More dots than the markup holds: the missing three are added, and index 4, counted from
        // 0, lights the last.
        dots.Set(5, 4);
        Assert.Equal("ooooO", Seen());
        // A negative count becomes 0. The five dots stay as children but are hidden, hence five
        // blanks.
        dots.Count = -1;
        Assert.Equal((0, "     "), (dots.Count, Seen()));
    }

    [Fact]
    public void Things_show_the_state_of_a_panel()
    {
        var made = Make("""
            <Group>
              <with><UIPanelState uiPanel="#panel"><stateToggles><info states="shown, showing" toggles="#open" objects="#sign"/><info objects="#never"/></stateToggles></UIPanelState></with>
              <UIPanel id="panel"/><ToggleComponent id="open"/><Group id="sign"/><Group id="never"/>
            </Group>
            """);
        // The info for "never" names no states, so its object stays off whether the panel is shown
        // or hidden.
        string State() => $"{made.Find("open")!.Get<ToggleComponent>()!.IsOn} {made.Find("sign")!.IsActiveSelf} {made.Find("never")!.IsActiveSelf}";
        Assert.Equal("True True False", State());
        made.GetBelow<UIPanel>()!.Hide();
        Run(0.1);
        Assert.Equal("False False False", State());
    }

    /// <summary>
    /// The first 12 units only begin the drag, which leaves 200 or 400. Halved by restrictFactor
    /// they are 100 and 200, and their roots 10 and 14.142 are what the panel gives way. Of the
    /// two, only 200 is beyond the threshold of 150, so only the longer pulls ask for a page.
    /// </summary>
    [Theory]
    [InlineData(212, 10, "")]
    [InlineData(-212, -10, "")]
    [InlineData(412, 14.142f, "previous")]
    [InlineData(-412, -14.142f, "next")]
    public void A_pulled_panel_gives_way_and_says_what_is_asked_for(float way, float givesWay, string asked)
    {
        var panel = Make("""
            <Image size="700" at="x 25 y 0"><with><PullTouchPanel threshold="150" restrictFactor="0.5"><curve to="1" duration="0.3"/></PullTouchPanel></with></Image>
            """).Get<PullTouchPanel>()!;
        var told = "";
        panel.OnPullNext += _ => told += "next";
        panel.OnPullPrevious += _ => told += "previous";
        var at = new Vector2(400, 813);
        Down(at);
        Move(at + new Vector2(MathF.CopySign(12, way), 0));
        Move(at + new Vector2(way, 0));
        Assert.Equal(25 + givesWay, panel.rectTransform.AnchoredPosition.X, 0.01f);
        Up(at + new Vector2(way, 0));
        // When a page is asked for, the panel is back at 25 on release. Otherwise it is still away
        // from there, on its way back along the curve.
        Assert.Equal((asked, asked.Length > 0), (told, panel.rectTransform.AnchoredPosition.X == 25));

        // Caught on its way back it still knows its place.
        Drag(at, way, 0);
        Run(0.5);
        Assert.Equal(25, panel.rectTransform.AnchoredPosition.X);
    }
}
