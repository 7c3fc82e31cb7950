/*
 * Builds small object trees from markup and checks which objects a toggle, a toggle group, an
 * activator and a switch turn on or off. Make returns the root of the tree, the test then changes
 * a component or an object, and the outcome is read back from the active flags. Seen joins the
 * names of the root's direct children that are on, in the order they were written, so an expected
 * string such as "a lamp" depends on that order.
 */
using Engine;

namespace QuenAsset.Tests.UI;

public class ToggleTests : Stage
{
    [Fact]
    public void A_toggle_shows_its_side_and_tells_changes_only()
    {
        var root = Make("<ToggleComponent objectsOn='#on' objectsOff='#off'><Object id='on'/><Object id='off'/></ToggleComponent>");
        var toggle = root.Get<ToggleComponent>()!;
        var told = new List<bool>();
        // Listening starts after Make, so the list holds only what the calls below cause.
        toggle.OnValueChanged += told.Add;
        Assert.Equal("off", Seen(root));
        E.SetToggle(toggle, true);
        E.SetToggle(toggle, true);
        Assert.Equal("on", Seen(root));
        root.Find("on")!.SetActive(false);
        // The value is already true, but the forced call tells it again and switches "on" back on
        // after it was turned off by hand. The list therefore reads true, true, false: first set,
        // forced set, Toggle. The repeated set and the silent one add nothing.
        E.SetToggleForced(toggle, true);
        Assert.Equal("on", Seen(root));
        toggle.Toggle();
        toggle.SetValueWithoutNotify(true);
        Assert.Equal([true, true, false], told);
    }

    /// <summary>
    /// Key b has no group and leads to a. Group c also drives the toggle "lamp", which in turn
    /// shows "light". The object "lamp" itself stays on, so it appears in each expected string.
    /// </summary>
    private const string Groups =
        "<fallbacks><item key='b' fallback='a'/></fallbacks><groups><group key='a' onObjects='#a' offObjects='#notA'/><group key='c' onObjects='#c' toggles='#lamp'/></groups>" +
        "<Object id='a'/><Object id='notA'/><Object id='c'/><ToggleComponent id='lamp' objectsOn='#light'/><Object id='light'/>";

    [Theory]
    [InlineData("false", "a", "a lamp")]
    [InlineData("false", "b", "a lamp")]
    [InlineData("false", "c", "notA c lamp light")]
    [InlineData("false", "none", "notA lamp")]
    [InlineData("true", "c", "a c lamp light")]
    [InlineData("true", "none", "a lamp")]
    public void A_group_is_chosen_by_its_key(string individualMode, string value, string seen)
    {
        var root = Make($"<ToggleGroupComponent value='a' individualMode='{individualMode}'>{Groups}</ToggleGroupComponent>");
        // What the chosen group showed at the start stays where groups keep to themselves.
        root.Find("c")!.SetActive(false);
        // With individualMode, choosing c leaves a as it was at the start, giving "a c lamp
        // light". Without it a is left, so "notA" appears instead. For b the objects of a are
        // shown, yet Value still reads "b".
        var group = root.Get<ToggleGroupComponent>()!;
        E.SetToggle(group, value);
        Assert.Equal((value, seen), (group.Value, Seen(root)));
    }

    [Theory]
    [InlineData("and", "false", "both")]
    [InlineData("or", "false", "one both")]
    [InlineData("or", "true", "none")]
    public void An_activator_follows_the_objects_that_it_watches(string condition, string reverse, string shownWith)
    {
        var root = Make($"<ObjectActivator condition='{condition}' reverse='{reverse}' checkList='#x, #y' targets='#target'><Object id='x' active='false'/><Object id='y' active='false'/><Object id='target'/></ObjectActivator>");
        var target = root.Find("target")!;
        var shown = new List<string>();
        foreach (var (count, name) in new[] { (0, "none"), (1, "one"), (2, "both") })
        {
            // A count of 1 turns on only x and 2 turns on both, which tells "and" from "or".
            root.Find("x")!.SetActive(count > 0);
            root.Find("y")!.SetActive(count > 1);
            App.Step(0.1);
            if (target.IsActive) shown.Add(name);
        }
        Assert.Equal(shownWith, string.Join(' ', shown));
        var before = target.IsActive;
        // Both watched objects are on by now and stay so. The value set by hand must survive a
        // step in which nothing watched has changed.
        root.Get<ObjectActivator>()!.Set(!before);
        App.Step(0.1);
        Assert.NotEqual(before, target.IsActive);
    }

    [Theory]
    [InlineData("all", "false", true, false)]
    [InlineData("all", "true", false, true)]
    [InlineData("enabled", "false", true, true)]
    [InlineData("disabled", "false", false, false)]
    public void A_switch_leads_others_at_the_moments_it_is_told(string mode, string reverse, bool isSeenWith, bool isSeenAfter)
    {
        var target = Scene.Create("Target", isActive: false);
        var root = Make($"<ObjectSwitch executeMode='{mode}' reverse='{reverse}' targets='#t'><Object id='t' active='false'/></ObjectSwitch>");
        target = root.Find("t")!;
        App.Step(0.1);
        Assert.Equal(isSeenWith, target.IsActiveSelf);
        // Turning the root off is the second moment. Mode "enabled" ignores it, so the target
        // stays on. IsActiveSelf is read because the target's parent is off by then.
        root.SetActive(false);
        Assert.Equal(isSeenAfter, target.IsActiveSelf);
    }

    /// <summary>The names of the children that are switched on.</summary>
    private static string Seen(SceneObject root) =>
        string.Join(' ', root.Children.Where(static child => child.IsActiveSelf).Select(static child => child.Name));
}
