/*
 * Drives a controller that fades a CanvasGroup between hidden and shown, and checks its state, its
 * alpha and the changes it reports. Make registers a template, instantiates it and subscribes
 * _told, so the list begins after the initial state has been applied. The fade runs from 0 to 1 in
 * one second, which lets steps of 0.1 be read directly as alpha.
 */
using System.Text;
using Engine;
using static QuenAsset.TweenController.StateType;

namespace QuenAsset.Tests.UI;

public class TweenControllerTests : Stage
{
    private readonly List<TweenController.StateType> _told = [];

    [Fact]
    public void Turns_round_where_it_is_and_rests_at_both_ends()
    {
        var (controller, fade) = Make("initialState='hidden'");
        Assert.Equal((Hidden, 0f, false), (controller.State, fade.Alpha, controller.Enabled));
        controller.Show();
        controller.Show();
        Steps(6, 0.1);
        // The second Show neither restarts the fade nor reports again: six steps give 0.6. Hide
        // then runs back from there, 0.6 - 0.2 = 0.4, and not from 1.
        Assert.Equal((Showing, 0.6f), (controller.State, MathF.Round(fade.Alpha, 2)));
        controller.Hide();
        Steps(2, 0.1);
        Assert.Equal(0.4f, fade.Alpha, 0.01f);
        // Six steps are more than the 0.4 that is left, so the fade must stop at 0 and the
        // controller must disable itself.
        Steps(6, 0.1);
        Assert.Equal((Hidden, 0f, false), (controller.State, fade.Alpha, controller.Enabled));
        controller.ShowImmediately();
        controller.ShowImmediately();
        Assert.Equal((Shown, 1f), (controller.State, fade.Alpha));
        Assert.Equal([Showing, Hiding, Hidden, Shown], _told);
    }

    [Fact]
    public void The_way_out_begins_as_gently_as_the_way_in()
    {
        var (controller, fade) = Make("initialState='hidden' timeEasing='accelerate'");
        controller.Show();
        // The easing squares the time: 0.5 gives 0.25 on the way in. On the way out it is
        // mirrored, so the same time gives 1 - 0.25 = 0.75, and a time of 7 is held at the end, 1.
        controller.NormalizedTime = 0.5f;
        Assert.Equal(0.25f, fade.Alpha);
        controller.State = Hiding;
        controller.NormalizedTime = 0.5f;
        Assert.Equal(0.75f, fade.Alpha);
        controller.NormalizedTime = 7f;
        Assert.Equal((1f, 1f), (controller.Time, fade.Alpha));
    }

    [Fact]
    public void States_switch_what_belongs_to_them()
    {
        // The lamp starts inactive, so only the controller can have turned it on. The second item
        // names no states, and its object is off even while the controller is shown.
        var (controller, _) = Make("initialState='shown'", "<stateToggles><item states='showing, shown' objects='#lamp'/><item objects='#never'/></stateToggles><Group id='lamp' active='false'/><Group id='never'/>");
        SceneObject lamp = controller.Object.Find("lamp")!, never = controller.Object.Find("never")!;
        Assert.Equal((true, false), (lamp.IsActive, never.IsActive));
        controller.HideImmediately();
        Assert.False(lamp.IsActive);
    }

    [Theory]
    [InlineData("loop", 0.3f)]
    [InlineData("pingPong", 0.7f)]
    [InlineData("clamp", 1f)]
    public void By_the_clock_all_move_in_step(string wrapMode, float alpha)
    {
        // With arrivalStops at "none" the state stays Showing past the end. The clock reads 0.1
        // from Make plus twelve steps, 1.3: loop gives 0.3, pingPong 2 - 1.3 = 0.7, and clamp 1.
        var (controller, fade) = Make("timeSpace='global'", player: $"wrapMode='{wrapMode}' arrivalStops='none'");
        controller.Show();
        Steps(12, 0.1);
        Assert.Equal((Showing, alpha), (controller.State, MathF.Round(fade.Alpha, 2)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Turned_round_by_who_hears_of_it_it_arrives_there(bool isAtOnce)
    {
        var (controller, fade) = Make("initialState='shown'");
        controller.OnStateChanged += state =>
        {
            // Show is called from inside the report of the change. Hiding is what a gradual Set
            // reports first, Hidden what an immediate one does, so both are answered.
            if (state is Hiding or Hidden) controller.Show();
        };
        // Make has already subscribed the list ahead of the listener that turns the controller
        // round. This adds it once more behind that listener, and the last entry must still be
        // Shown.
        controller.OnStateChanged += _told.Add;
        controller.Set(false, isAtOnce);
        // Fifteen steps exceed the second that a full way from hidden takes.
        Steps(15, 0.1);
        Assert.Equal((Shown, 1f, false), (controller.State, fade.Alpha, controller.Enabled));
        Assert.Equal(Shown, _told[^1]);
    }

    [Fact]
    public void What_was_set_in_a_fresh_row_is_seen_when_the_row_appears()
    {
        var (controller, fade) = Make("active='false' initialState='hidden'");
        // The object has not been active yet. Activating it must not put the written initial
        // state, hidden, over the one set here.
        controller.ShowImmediately();
        controller.Object.SetActive(true);
        Assert.Equal((Shown, 1f), (controller.State, fade.Alpha));
    }

    /// <summary>A controller that fades for a second; the clock stands at 0.1.</summary>
    private (TweenController, CanvasGroup) Make(string fields, string inside = "", string player = "")
    {
        // The step comes before the controller exists, so it moves the clock but not the fade.
        App.Step(0.1);
        App.Resources.Replace("Test", Templates.ObjectKind, Encoding.UTF8.GetBytes(
            $"<TweenController {fields} with='CanvasGroup'><with><TweenPlayer {player}><tweens><Alpha from='0' to='1'/></tweens></TweenPlayer></with>{inside}</TweenController>"));
        var controller = Scene.Instantiate(App.Resources.Load<Template>("Test")!).Get<TweenController>()!;
        controller.OnStateChanged += _told.Add;
        return (controller, controller.Get<CanvasGroup>()!);
    }
}
