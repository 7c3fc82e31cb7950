/*
 * Checks TweenPlayer, which moves a normalized time over its duration and applies a list of tweens
 * at that time. The tests either let frames of the application drive it or call Sample by hand,
 * then read the properties of the target objects. Players are made on inactive objects, so their
 * settings are complete before anything starts; those that should run by themselves are switched
 * on afterwards.
 */
using System.Numerics;

namespace Engine.Tests;

public class TweenTests
{
    private readonly Application _app = TestApplication.Create();

    private TweenPlayer Player(float duration, params Tween[] tweens)
    {
        var player = _app.Scene.Create("panel", isRect: true, isActive: false).Add<TweenPlayer>();
        (player.Duration, player.Tweens) = (duration, tweens);
        return player;
    }

    /// <summary>
    /// Moves along x only, between the given parts of the player's time; y must stay as it was.
    /// </summary>
    private static AnchoredPositionTween Across(float to, float start = 0f, float end = 1f, float from = 0f) =>
        new() { From = new(from, 0f), To = new(to, 0f), Axes = Axes.X, Start = start, End = end };

    [Fact]
    public void Plays_by_itself_from_the_first_frame_after_its_creation_and_rests_at_the_end()
    {
        var player = Player(1f, Across(100f));
        var arrivals = 0;
        player.ForwardArrived += () => arrivals++;
        player.Object.SetActive(true);
        // Set after switching on, to show that the first frame puts x right and leaves y at 3.
        player.Rect!.AnchoredPosition = new(7f, 3f);
        Assert.Equal(0f, player.NormalizedTime);
        _app.Step(0.25);
        Assert.Equal(new Vector2(25f, 3f), player.Rect.AnchoredPosition);
        _app.Step(2);
        // Arriving at the end switches the player off and is told once, though the step was longer
        // than what was left.
        Assert.Equal((new Vector2(100f, 3f), false, 1), (player.Rect.AnchoredPosition, player.Enabled, arrivals));
        // Play switches the player on again and goes back from where it rests.
        player.Play(PlayDirection.Back);
        _app.Step(0.25);
        Assert.Equal(75f, player.Rect.AnchoredPosition.X);
    }

    [Fact]
    public void Owner_leads_a_player_that_it_switched_off()
    {
        var player = Player(1f, Across(100f));
        player.Enabled = false;
        // Sample works at once, also while the player is off and its object inactive.
        player.Sample(0.5f);
        Assert.Equal(50f, player.Rect!.AnchoredPosition.X);
        player.Object.SetActive(true);
        _app.Steps(3);
        player.Sample(0.75f);
        player.Sample(0.25f);
        Assert.Equal(25f, player.Rect.AnchoredPosition.X);
    }

    /// <summary>
    /// All cases run for 1.25 of a duration of 1. Forward, Loop wraps to 0.25 and PingPong turns
    /// back to 0.75. Backward they begin at 1 and pass 0 by 0.25, so Loop is at 0.75 and PingPong
    /// at 0.25.
    /// </summary>
    [Theory]
    [InlineData(WrapMode.Loop, ArrivalStops.None, PlayDirection.Forward, 25f)]
    [InlineData(WrapMode.PingPong, ArrivalStops.None, PlayDirection.Forward, 75f)]
    [InlineData(WrapMode.Clamp, ArrivalStops.None, PlayDirection.Forward, 100f)]
    [InlineData(WrapMode.PingPong, ArrivalStops.Back, PlayDirection.Forward, 75f)]
    [InlineData(WrapMode.Loop, ArrivalStops.Forward, PlayDirection.Forward, 100f)]
    [InlineData(WrapMode.Loop, ArrivalStops.None, PlayDirection.Back, 75f)]
    [InlineData(WrapMode.PingPong, ArrivalStops.None, PlayDirection.Back, 25f)]
    public void Wraps_at_its_ends(WrapMode wrap, ArrivalStops stops, PlayDirection direction, float expected)
    {
        var player = Player(1f, Across(100f));
        (player.WrapMode, player.ArrivalStops) = (wrap, stops);
        // The direction is chosen before the object is switched on and has to outlast that.
        player.Play(direction);
        player.Object.SetActive(true);
        _app.Step(0.75);
        _app.Step(0.5);
        Assert.Equal(expected, player.Rect!.AnchoredPosition.X, 0.01f);
        // Only a stop at the forward end switches the player off. Clamp without one rests at 100
        // but stays enabled.
        Assert.Equal(!stops.HasFlag(ArrivalStops.Forward), player.Enabled);
    }

    [Fact]
    public void Time_mode_and_phase_are_chosen()
    {
        var scaled = Player(1f, Across(100f));
        var unscaled = Player(1f, Across(100f));
        (unscaled.TimeMode, unscaled.Phase) = (TimeMode.Unscaled, UpdatePhase.AfterUpdate);
        // Begins at -1, so that a 0 in the end proves the callback ran, and ran before the player
        // moved in its later phase.
        var seen = -1f;
        _app.FrameCallbacks.Register(UpdatePhase.Update, () => seen = unscaled.Rect!.AnchoredPosition.X);
        scaled.Object.SetActive(true);
        unscaled.Object.SetActive(true);
        _app.Clock.TimeScale = 0f;
        _app.Step(0.5);
        Assert.Equal((0f, 50f, 0f), (scaled.Rect!.AnchoredPosition.X, unscaled.Rect!.AnchoredPosition.X, seen));
    }

    [Theory]
    [InlineData(0f, 10f)]
    [InlineData(0.25f, 60f)]
    [InlineData(0.5f, 110f)]
    [InlineData(0.75f, 55f)]
    [InlineData(1f, 0f)]
    public void Later_tween_takes_over_from_an_earlier_one(float time, float expected)
    {
        // The tweens stand in the list in the reverse of their order in time: which one rules x
        // depends on their Start, not on their place. At 0 the first in the list must not push x
        // to its own start of 110.
        var player = Player(1f, Across(0f, 0.5f, 1f, from: 110f), Across(110f, 0f, 0.5f, from: 10f));
        // Comes from the opposite end first, so the expected value can't just be left over.
        player.Sample(time == 0f ? 1f : 0f);
        player.Sample(time);
        Assert.Equal(expected, player.Rect!.AnchoredPosition.X, 0.001f);
    }

    [Fact]
    public void Tweens_of_other_axes_and_moments_don_t_wait_for_each_other()
    {
        var calls = 0;
        // Its moment lies at a tenth of its own range from 0.5 to 1, which is 0.55 of the player's
        // time.
        var late = new CallTween { Start = 0.5f, CriticalValue = 0.1f };
        late.Called += () => calls++;
        var player = Player(1f, Across(100f), new AnchoredPositionTween { From = new(0f, 40f), Axes = Axes.Y, Start = 0.5f }, new CallTween(), late);
        player.Sample(0f);
        // The y tween starts at 0.5, but nothing earlier moves y, so its From already holds at 0.
        Assert.Equal(new Vector2(0f, 40f), player.Rect!.AnchoredPosition);
        foreach (var time in new[] { 0.7f, 0.2f, 0.7f }) player.Sample(time);
        // Both ways up to 0.7 pass 0.55, and the way down to 0.2 makes the moment ready again
        // without calling it.
        Assert.Equal(2, calls);
    }

    [Fact]
    public void Every_property_has_its_tween()
    {
        var target = _app.Scene.Create("target", isRect: true);
        var plain = _app.Scene.Create("plain", isRect: true);
        var group = target.Add<CanvasGroup>();
        var image = plain.Add<Box>();
        var player = Player(1f,
            new ScaleTween { Target = target, To = new(3f, 5f, 1f) },
            new RotationTween { Target = target, To = new(0f, 0f, -90f), Axes = Axes.Z },
            new SizeTween { Target = target, To = new(200f, 80f) },
            new AlphaTween { Target = target, From = 1f, To = 0f },
            new AlphaTween { Target = plain, From = 1f, To = 0.5f },
            new PositionTween { Target = plain, To = new(10f, 20f, 30f) },
            new ActivityTween { Target = plain });
        player.Sample(0.5f);
        // Halfway, -90 degrees are -45, which read back as 315.
        Assert.Equal((new Vector3(2f, 3f, 1f), 315f, new Vector2(100f, 40f), 0.5f),
            (target.Transform.LocalScale, target.Transform.LocalEuler.Z, target.Rect!.Size, group.Alpha));
        // Without a CanvasGroup the alpha goes to the colour of the Box, where halfway from 1 to
        // 0.5 is 0.75.
        Assert.Equal((0.75f, new Vector3(5f, 10f, 15f), true), (image.Color.A, plain.Transform.LocalPosition, plain.IsActiveSelf));
        player.Tweens = [new ColorTween { Target = plain, From = Color.Black, To = Color.White }, new ActivityTween { Target = plain }];
        player.Sample(0f);
        Assert.Equal((Color.Black, false), (image.Color, plain.IsActiveSelf));
        // A destroyed target must be passed over; the test fails if this Sample throws.
        _app.Scene.DestroyNow(plain);
        player.Sample(1f);
    }

    [Fact]
    public void Moment_comes_once_and_again_after_going_back_but_not_on_a_jump_to_the_end()
    {
        var calls = 0;
        var call = new CallTween { CriticalValue = 0.5f };
        call.Called += () => calls++;
        var player = Player(1f, call);
        var seen = new List<int>();
        foreach (var time in new[] { 0f, 0.5f, 0.6f, 0.9f, 1f, 0.7f, 0.4f, 0.8f, 0.1f, 1f })
        {
            player.Sample(time);
            seen.Add(calls);
        }
        // Exactly 0.5 isn't past the moment yet, 0.6 is. Going back to 0.4 makes it ready for 0.8,
        // but the last leap from 0.1 straight to 1 doesn't call it.
        Assert.Equal([0, 0, 1, 1, 1, 1, 1, 2, 2, 2], seen);
    }

    [Fact]
    public void Copy_of_a_player_moves_its_own_parts()
    {
        var root = _app.Scene.Create("root", isRect: true);
        var part = _app.Scene.Create("part", root, isRect: true);
        var player = root.Add<TweenPlayer>();
        player.Tweens = [new ScaleTween { Target = part, To = new(3f) }];
        player.Enabled = false;
        // A target inside the copied tree must become its counterpart in the copy, or the copy
        // would scale the part of the first one.
        var copy = _app.Scene.Instantiate(root);
        copy.Get<TweenPlayer>()!.Sample(1f);
        Assert.Equal((1f, 3f), (part.Transform.LocalScale.X, copy.Children[0].Transform.LocalScale.X));
    }

    [Fact]
    public void Player_at_work_allocates_nothing()
    {
        var player = Player(1f, Across(100f), new ScaleTween { To = new(2f) }, new AlphaTween { Target = _app.Scene.Create("x", isRect: true) });
        (player.WrapMode, player.ArrivalStops) = (WrapMode.PingPong, ArrivalStops.None);
        player.Object.SetActive(true);
        // Runs before the measurement, so what is set up only once isn't counted. PingPong without
        // stops keeps the player at work throughout.
        _app.Steps(200);
        Assert.Equal(0, Garbage.Of(() => _app.Steps(200)));
    }
}
