/*
 * Checks components that turn a running time into something seen: counters, colours, moves, turns,
 * bands and patterns. CountingComponent, at the end, is the probe for the time itself, since it
 * notes the time whenever it is refreshed. The other tests read positions, scales or texture areas
 * after known steps of the clock. App.Clock.TimeScale slows or halts that clock, so it must be set
 * before the steps it should affect.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class TimeComponentTests : Stage
{
    [Fact]
    public void Counts_its_own_time_and_begins_anew_when_switched_on()
    {
        var counter = MakeCounter("speed='2' offset='1'");
        Steps(5, 0.1);
        // Five steps make 0.5 s; times speed 2 plus offset 1 gives 2.
        Assert.Equal(2.0, counter.GetTime(), 0.0001);
        counter.Enabled = false;
        Steps(5, 0.1);
        counter.Enabled = true;
        // The time starts over and takes in the current step at once: 1 + 0.1 * 2.
        Assert.Equal(1.2, counter.Time, 0.0001);
        counter.Simulate(3f);
        // Simulate sets the time rather than adding to it: 3 * 2 + 1 = 7, not 1.2 + 6.
        Assert.Equal((7.0, 7.0), (counter.Time, counter.Shown[^1]));
        Scene.DestroyNow(counter);
        Assert.Equal(0.0, counter.GetTime());
    }

    [Fact]
    public void Goes_on_where_it_was_if_told_so()
    {
        var counter = MakeCounter("resetOnEnable='false'");
        Steps(5, 0.1);
        counter.Enabled = false;
        var (time, shown) = (counter.Time, counter.Shown.Count);
        // A step of no length must come first, because switching on counts the current step and
        // would otherwise add 0.1 s.
        App.Clock.TimeScale = 0f;
        App.Step(0.1);
        counter.Enabled = true;
        Assert.Equal((time, shown + 1), (counter.Time, counter.Shown.Count));
        Steps(5, 0.1);
        // Switching on refreshed it once; while the clock stands still there are no further
        // refreshes.
        Assert.Equal(shown + 1, counter.Shown.Count);
    }

    [Theory]
    [InlineData("scaled", 1.5)]
    [InlineData("unscaled", 2.0)]
    public void By_the_clock_all_run_in_step(string deltaTime, double time)
    {
        App.Clock.TimeScale = 0.5f;
        // These 0.4 s pass before the counter exists, yet they count. Scaled that is (0.4 + 0.6) *
        // 0.5 + 1 = 1.5, unscaled 1.0 + 1 = 2.
        App.Step(0.4);
        var counter = MakeCounter($"space='global' speed='1' offset='1' deltaTime='{deltaTime}'");
        App.Step(0.6);
        Assert.Equal(time, counter.Time, 0.0001);
    }

    [Fact]
    public void A_limit_of_frames_holds_back_looks_but_not_the_time()
    {
        var counter = MakeCounter("frameLimit='10'");
        App.Step(5.0);
        counter.Shown.Clear();
        Steps(60);
        // The sixty steps last about a second, so a limit of 10 allows about ten refreshes, while
        // the time below still takes in all the steps.
        Assert.InRange(counter.Shown.Count, 9, 10);
        Assert.Equal(6.0, counter.Time, 0.02);
    }

    [Fact]
    public void What_has_nothing_to_show_or_is_over_rests()
    {
        var nothing = Make("<ColorChange/>").Get<TimeComponent>()!;
        var empty = Make("<FlowElementPanel/>").Get<TimeComponent>()!;
        var doomed = Make("<DestroySelf time='2'/>");
        App.Step(1.0);
        // The first two have nothing to work on and have switched themselves off; the third has
        // half of its 2 s left.
        Assert.Equal((false, false, true), (nothing.Enabled, empty.Enabled, doomed.Exists()));
        App.Step(1.0);
        Assert.False(doomed.Exists());
    }

    [Fact]
    public void Moves_turns_and_scales_along_the_axes_that_have_a_curve()
    {
        var moved = Make("<MoveTransform position='3 4 5' offset='0 1 0'><yCurve to='10' easing='linear' duration='2'/></MoveTransform>");
        var scaled = Make("<ScaleTransform scale='3'><xCurve to='10' easing='linear pingPong'/></ScaleTransform>");
        var swung = Make("<MoveRectTransform at='x 3 y 4' size='9'><xCurve to='10' easing='linear loop'/></MoveRectTransform>");
        Steps(6, 0.25);
        // At 1.5 s the y curve is at 7.5, and 4 + 7.5 + 1 makes 12.5. The scale curve is on its
        // way back at 5 and replaces the 3. The looped one is at 5 again and is added to x 3. Axes
        // without a curve keep their values.
        Assert.Equal(new Vector3(3f, 12.5f, 5f), Round(moved.Transform.LocalPosition));
        Assert.Equal(new Vector3(5f, 3f, 3f), Round(scaled.Transform.LocalScale));
        Assert.Equal(new Vector2(8f, 4f), swung.Rect!.AnchoredPosition);
        Steps(4, 0.25);
        // At 2.5 s the curve of 2 s is over and holds its end: 4 + 10 + 1.
        Assert.Equal(15f, moved.Transform.LocalPosition.Y);
        // After a month it is as smooth as on the first day.
        swung.Get<TimeComponent>()!.Time = 30.0 * 24 * 60 * 60;
        // The time set is a whole number of loops, so the step leads to 0.015 * 10 = 0.15 past x
        // 3. A float of that size moves in steps of 0.25 s and would lose it, so the time has to
        // stay a double.
        Steps(1, 0.015);
        Assert.Equal(3.15f, swung.Rect!.AnchoredPosition.X, 0.0001f);
    }

    [Fact]
    public void Turns_either_way_by_chance()
    {
        // The curve stays at 10, so the angle depends only on the flip: 10, or -10, which reads as
        // 350.
        var turned = Make("<RotateTransform randomFlip='z'><zCurve from='10' to='10' easing='linear'/></RotateTransform>");
        var seen = new HashSet<float>();
        for (var i = 0; i < 20; i++)
        {
            turned.SetActive(false);
            turned.SetActive(true);
            seen.Add(MathF.Round(turned.Transform.LocalEuler.Z));
        }
        Assert.Equal([10f, 350f], seen.Order());
    }

    [Fact]
    public void A_band_of_news_runs_on_without_gaps_and_without_a_jump()
    {
        var band = Make("<FlowElementPanel size='250 20' moveSpeed='-100'><Group at='left 0' size='100 20' with='LayoutElement' id='a'/><Group at='left 0' size='100 20' with='LayoutElement' id='b'/><Group at='left 0' size='70 20' id='frame'/></FlowElementPanel>");
        Steps(24, 0.1);
        // Left edges, sorted, of the pieces that run. The frame has no LayoutElement and isn't one
        // of them.
        float[] Places() => [.. band.Children.Where(static child => child.Name != "frame").Select(static child => MathF.Round(child.Rect!.AnchoredPosition.X - child.Rect.Size.X / 2f)).Order()];
        var before = Places();
        Assert.Equal(4, before.Length);
        // Copies are added to fill the width, and they must keep the order of a and b. Only the
        // first letter of a name is compared.
        Assert.Matches("^(ab)+$|^(ba)+$", string.Concat(band.Children.Where(static child => child.Name != "frame").OrderBy(static child => child.Rect!.AnchoredPosition.X).Select(static child => child.Name[..1])));
        Assert.All(before.Skip(1).Zip(before), static pair => Assert.Equal(100f, pair.First - pair.Second));
        band.SetActive(false);
        // With the clock halted, any change in the places would come from hiding and showing the
        // band.
        App.Clock.TimeScale = 0f;
        App.Step(0.1);
        band.SetActive(true);
        App.Step(0.1);
        Assert.Equal(before, Places());

        band.Children.First(static child => child.Name == "b").SetActive(false);
        // ToArray is needed because destroying a child changes the list being walked.
        foreach (var child in band.Children.Where(static child => child.Name == "b").ToArray()) Scene.DestroyNow(child);
        // Builds the row anew from what is left, so a alone must now fill the width of 250.
        band.Get<FlowElementPanel>()!.Reset();
        App.Step(0.1);
        Assert.Equal("a a a", string.Join(' ', band.Children.Where(static child => child.Name != "frame").Select(static child => child.Name[..1])));
    }

    [Fact]
    public void A_pattern_keeps_its_size_when_the_rectangle_grows()
    {
        var image = Make("<PatternRawImageScroll at='x 0 y 0' size='64 32' scrollSpeed='0.5 0' patternSizeMultiplier='2'/>");
        image.Get<RawImage>()!.Texture = new Texture(16, 16, new byte[16 * 16 * 4]);
        image.Rect!.SetSize(new(128f, 32f));
        Steps(6, 0.25);
        // The offset is 1.5 s * 0.5 = 0.75. The repeats follow the new size: 128 / 16 * 2 = 16
        // across and 32 / 16 * 2 = 4 down.
        Assert.Equal(new Rect(0.75f, 0f, 16f, 4f), image.Get<RawImage>()!.UvArea);
    }

    private CountingComponent MakeCounter(string options) =>
        Make($"<CountingComponent><timeOption {options}/></CountingComponent>").Get<CountingComponent>()!;

    /// <summary>
    /// Takes off the small errors of float sums, so that vectors can be compared exactly.
    /// </summary>
    private static Vector3 Round(Vector3 value) => new(MathF.Round(value.X, 3), MathF.Round(value.Y, 3), MathF.Round(value.Z, 3));

    public sealed class CountingComponent : TimeComponent
    {
        public List<double> Shown { get; } = [];
        /// <summary>
        /// Has no target that could be missing, so it always counts as ready to run.
        /// </summary>
        protected override bool IsValid => true;
        protected override void Refresh() => Shown.Add(Time);
    }
}
