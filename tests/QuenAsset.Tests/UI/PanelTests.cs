/*
 * Checks the states of a UIPanel on its way between hidden and shown, and the curves that move it.
 * The constructor stores a fade of 0.1 seconds under the path Fade, and Make builds panels that
 * use it both ways. Tests start a way with Show or Hide, step by sixtieths of a second, and
 * compare the state, the alpha and the list _told, which collects events and callbacks in order.
 * Six steps cover the fade, so 12 or 20 are ample. The last test applies a curve to a rectangle
 * without a panel.
 */
using System.Text;
using Engine;

namespace QuenAsset.Tests.UI;

public class PanelTests : Stage
{
    private readonly List<string> _told = [];

    public PanelTests()
    {
        Put("Fade", "<UICurveAsset><data duration='0.1'><alpha easing='linear' from='0' to='1'/></data></UICurveAsset>");
        Steps(1);
    }

    [Fact]
    public void Tells_every_step_of_a_way_in_order()
    {
        var panel = Make("state='hidden'");
        panel.OnShowing += () => _told.Add("showing");
        panel.OnShown += () => _told.Add("shown");
        panel.OnHiding += () => _told.Add("hiding");
        // Notes whether the object is still active, to show that it is switched off before
        // OnHidden is raised.
        panel.OnHidden += () => _told.Add($"hidden {panel.Object.IsActive}");
        panel.OnStateChanged += state => _told.Add($"-> {state}");

        panel.Show(() => _told.Add("end"));
        // All this holds as soon as Show returns: the object is on and the state is Showing, but
        // input waits until the panel is shown.
        Assert.Equal((UIPanel.StateType.Showing, true, false), (panel.State, panel.Object.IsActive, panel.IsInteractable));
        Assert.InRange(panel.CanvasGroup!.Alpha, 0.1f, 0.2f); // The first step belongs to the frame of the request.
        Steps(12);
        Assert.Equal((UIPanel.StateType.Shown, 1f, true), (panel.State, panel.CanvasGroup.Alpha, panel.IsInteractable));
        // The event of a step comes before the general OnStateChanged, and the caller's callback
        // comes last.
        Assert.Equal(["showing", "-> Showing", "shown", "-> Shown", "end"], _told);

        _told.Clear();
        panel.Hide(() => _told.Add("end"));
        Steps(12);
        Assert.Equal(["hiding", "-> Hiding", "hidden False", "-> Hidden", "end"], _told);
    }

    [Fact]
    public void Every_accepted_callback_runs_once_and_an_early_one_ends_nothing()
    {
        var panel = Make("state='hidden'");
        panel.Show(() => _told.Add("1"));
        // The panel is showing already, so this request gives null and its callback is dropped.
        // The first callback runs now, and the motion goes on.
        Assert.Null(panel.Show(() => _told.Add("2")));
        Assert.Equal(["1"], _told);
        Assert.True(panel.IsTransitioning);
        // Each turn cuts the way before it short: the Show below lets 3 run, and 4 waits for the
        // end of the last way.
        panel.Hide(() => _told.Add("3"));
        panel.Show(() => _told.Add("4"));
        Steps(20);
        Assert.Equal(["1", "3", "4"], _told);
        Assert.Equal(UIPanel.StateType.Shown, panel.State);
    }

    [Fact]
    public void Without_a_motion_it_is_there_at_once_with_all_below()
    {
        // The panel is given no animator, so there is nothing to wait for and showing ends within
        // the call. The inner panel goes along in both directions.
        var panel = Make("state='hidden' showAnimation.type='animator'", "<UIPanel id='subPanels1' state='hidden'/>");
        var inner = panel.Object.Children[0].Get<UIPanel>()!;
        panel.Show(() => _told.Add("end"));
        Assert.Equal((UIPanel.StateType.Shown, UIPanel.StateType.Shown), (panel.State, inner.State));
        Assert.Equal(["end"], _told);
        panel.HideImmediately();
        Assert.Equal((UIPanel.StateType.Hidden, UIPanel.StateType.Hidden), (panel.State, inner.State));
    }

    [Fact]
    public void May_be_hidden_by_who_hears_that_it_is_shown()
    {
        var panel = Make("state='hidden' showAnimation.type='animator'");
        // Hides from inside the event that Show raises. Show must not go on afterwards as if the
        // panel were still shown, or it would take input while it fades.
        panel.OnShown += () => panel.Hide();
        panel.Show();
        Assert.Equal((UIPanel.StateType.Hiding, false), (panel.State, panel.IsInteractable));
        Steps(20);
        Assert.Equal((UIPanel.StateType.Hidden, false), (panel.State, panel.Object.IsActive));
    }

    [Fact]
    public void The_callback_of_a_way_cut_short_may_turn_it_round()
    {
        var panel = Make("state='hidden'");
        // Hide runs this callback while the state is still Showing, so the inner Show changes
        // nothing and the hiding goes on.
        panel.Show(() => panel.Show(() => _told.Add("shown")));
        Steps(2);
        panel.Hide(() => _told.Add("hidden"));
        Steps(20);
        Assert.Equal((UIPanel.StateType.Hidden, false), (panel.State, panel.Object.IsActive)); // It was showing still: nothing to turn.
        // Here the callback runs inside ShowImmediately, and its wish to hide wins over the call
        // that set it off.
        panel.Show(() => panel.HideImmediately());
        panel.ShowImmediately();
        Assert.Equal((UIPanel.StateType.Hidden, false), (panel.State, panel.Object.IsActive));
    }

    [Fact]
    public void Destroyed_on_its_way_it_still_tells_who_waits()
    {
        var panel = Make("state='hidden'");
        panel.Show(() => _told.Add("end"));
        Scene.Destroy(panel.Object);
        Steps(3);
        Assert.Equal(["end"], _told);
        // The callback is told although the panel never arrives, and the state stays where it was.
        Assert.Equal(UIPanel.StateType.Showing, panel.State);
    }

    [Fact]
    public void Moves_in_a_paused_game_only_if_it_ignores_that()
    {
        App.Clock.TimeScale = 0f;
        // Both panels come from the same path, one after the other; the first lives on when its
        // template is replaced.
        UIPanel patient = Make("state='hidden'"), busy = Make("state='hidden' ignoreTimeScale='true'");
        patient.Show();
        busy.Show();
        Steps(20);
        Assert.Equal((UIPanel.StateType.Showing, UIPanel.StateType.Shown), (patient.State, busy.State));
    }

    [Theory]
    [InlineData(true, 0.1f, 0.3f)] // Linear, mirrored: forward all the same.
    [InlineData(false, 0.7f, 0.9f)] // Without an easing: from the end back.
    public void A_reversed_curve_runs_back_only_without_an_easing(bool hasEasing, float least, float most)
    {
        var panel = Make("state='hidden' showAnimation.reverseTime='true'");
        if (!hasEasing) panel.ShowAnimation.TimeEasing = null;
        panel.Show();
        // After one step of a sixtieth the fade is at about 0.17. Run from the end back, it stands
        // at about 0.83.
        Assert.InRange(panel.CanvasGroup!.Alpha, least, most);
    }

    [Fact]
    public void A_curve_moves_only_what_it_names()
    {
        var rect = Scene.Create("Rect", isRect: true).Rect!;
        rect.SetSize(new(200f, 100f));
        (rect.AnchoredPosition, rect.LocalEuler) = (new(7f, 8f), new(0f, 0f, 30f));
        // Runs from 1 to 0.5, so at ratio 1 each value that uses it is 0.5.
        var half = new ToggleValue<FromTo01Curve> { IsEnabled = true, Value = FromTo01Curve.Linear with { From = 1f, To = 0.5f } };
        var curve = UICurve.Default with
        {
            XPosition = new() { IsEnabled = true, Value = new() { Absolute = half, RectRelative = half } },
            YPosition = new() { IsEnabled = true },
            YScale = half,
            Smooth = true,
        };
        curve.Apply(rect, null, 1f);
        Assert.Equal((new(100.5f, 8f), new(1f, 0.5f, 1f)), (rect.AnchoredPosition, rect.LocalScale));
        Assert.Equal(30f, rect.LocalEuler.Z, 3);

        var ratios = new List<float>();
        Host.StartRoutine(curve.Routine(rect, null, ratios.Add, () => _told.Add("end")));
        App.Step(0.1); // A stall counts as a thirtieth.
        Assert.Equal([0f, UICurve.SmoothFrameTime], ratios);
        Steps(60);
        // The final ratio is reported twice, and only then comes the end callback.
        Assert.Equal([1f, 1f], ratios[^2..]);
        Assert.Equal(["end"], _told);
    }

    /// <summary>A panel that fades for a tenth of a second.</summary>
    private UIPanel Make(string fields, string inside = "")
    {
        // The fields follow attributes that are set already, and XML allows each name once, so
        // they must not repeat the two curves or with.
        Put("Test", $"<UIPanel with='CanvasGroup' showAnimation.curve='Fade' hideAnimation.curve='Fade' {fields}>{inside}</UIPanel>");
        return Scene.Instantiate(App.Resources.Load<Template>("Test")!).Get<UIPanel>()!;
    }

    private void Put(string path, string xml)
    {
        // The kind is read from a stream of its own, so the same bytes can be stored whole.
        var bytes = Encoding.UTF8.GetBytes(xml);
        App.Resources.Replace(path, App.Templates.KindOf(new MemoryStream(bytes)), bytes);
    }
}
