/*
 * Drives timelines by the application's clock or by hand and checks what their tracks are shown. A
 * private track writes each start and the time of each clip into a shared list of notes, which
 * Take returns and empties, so that each check covers only what came since the last one. The later
 * tests use real animation and activation tracks and look at the scene objects instead.
 */
namespace Engine.Tests;

public class TimelineTests
{
    private readonly Application _app = TestApplication.Create();

    /// <summary>A track that writes down what its mixer is shown.</summary>
    private sealed class NoteTrack(List<string> notes) : TimelineTrack<NoteClip>
    {
        protected internal override TrackMixer CreateMixer() => new Mixer(notes);
        /// <summary>
        /// The bound object is just the target's name, which lets the notes show what a track was
        /// bound to.
        /// </summary>
        protected internal override object? FindBinding(SceneObject target) => target.Name;

        private sealed class Mixer(List<string> notes) : TrackMixer
        {
            protected internal override void OnPlay() => notes.Add($"play {Binding}");
            /// <summary>
            /// Writes the times of all clips, also of those that haven't begun or are over: at 0.75
            /// a clip that starts at 1 with speed 2 is at (0.75 - 1) * 2 = -0.5.
            /// </summary>
            protected internal override void Process() =>
                notes.Add(string.Join(' ', Inputs.Select(input => FormattableString.Invariant($"{input.Time:0.##}"))));
        }
    }

    private sealed class NoteClip : TimelineClip;

    private readonly List<string> _notes = [];

    private TimelinePlayer Create(bool isAuto = true, TimelineClock clock = TimelineClock.Scaled)
    {
        // Stays inactive until the player is set up, because waking it is what starts the
        // timeline.
        var box = _app.Scene.Create("box", isActive: false);
        _app.Scene.Create("lid", box);
        var player = box.Add<TimelinePlayer>();
        var track = new NoteTrack(_notes) { Name = "notes", Target = "lid", Items = [new() { Duration = 0.5f }, new() { Start = 1f, Speed = 2f }] };
        player.Timeline = new Timeline { Tracks = [track] };
        (player.PlayOnAwake, player.Clock) = (isAuto, clock);
        box.SetActive(true);
        return player;
    }

    private string Take()
    {
        var text = string.Join(", ", _notes);
        _notes.Clear();
        return text;
    }

    [Fact]
    public void Time_stays_at_the_duration_and_the_next_play_begins_anew()
    {
        var player = Create();
        // The second clip ends at 2, which gives the duration. Waking alone shows the mixer
        // nothing yet.
        Assert.Equal((2f, "", false), (player.Duration, Take(), player.IsPlaying));
        _app.Step(0.75);
        _app.Step(0.75);
        Assert.Equal("play lid, 0.75 -0.5, 1.5 1", Take());
        _app.Step(0.75);
        _app.Steps(5);
        // The third step would reach 2.25 but is held at 2, is shown once and ends the play; the
        // five steps after it add no note.
        Assert.Equal(("2 2", 2f, false), (Take(), player.Time, player.IsPlaying));
        player.Play();
        _app.Step(0.5);
        Assert.Equal(("play lid, 0.5 -1", 0.5f), (Take(), player.Time));
    }

    [Fact]
    public void Runs_fast_pauses_and_follows_the_chosen_clock()
    {
        var player = Create(isAuto: false, TimelineClock.Unscaled);
        _app.Steps(3);
        Assert.Equal("", Take());
        // Scaled time stands still from here, so whatever moves the player is unscaled.
        _app.Clock.TimeScale = 0f;
        player.Play();
        _app.Step(0.25);
        player.Pause();
        _app.Step(0.25);
        player.Play();
        player.Speed = 30f;
        _app.Step(0.05);
        // The step during the pause leaves no trace, and going on after it isn't a new start, so
        // "play" is noted once. The last step adds 0.05 * 30 = 1.5.
        Assert.Equal(("play lid, 0.25 -1.5, 1.75 1.5", 1.75f), (Take(), player.Time));
        player.Object.SetActive(false);
        player.Object.SetActive(true);
        _app.Step(0.25);
        // Switching the object off resets the player, and without PlayOnAwake it doesn't start
        // again.
        Assert.Equal((0f, false), (player.Time, player.IsPlaying));
    }

    /// <summary>A skill leads its timeline itself, starting late when it fires late.</summary>
    [Fact]
    public void Owner_leads_by_hand_and_binds_itself()
    {
        var player = Create(isAuto: false, TimelineClock.Manual);
        // Binds by the name of the track and takes the place of its target "lid".
        player.Bind("notes", "skill");
        var rounds = 0;
        for (var play = 0; play < 2; play++)
        {
            // Play keeps a time that was set before it, as long as the end isn't reached.
            player.Time = 0.3f;
            player.Play();
            // A manual clock ignores frames, so these must leave no notes.
            _app.Steps(3);
            // From 0.3 the time goes to 1.2 and then to 2.1, which is held at 2 and ends the loop:
            // two rounds for each play.
            for (; player.Time < player.Duration; rounds++)
            {
                player.Time += 0.9f;
                player.Evaluate();
            }
            player.Stop();
        }
        Assert.Equal((4, "play skill, 1.2 0.4, 2 2, play skill, 1.2 0.4, 2 2"), (rounds, Take()));
    }

    [Fact]
    public void Nothing_is_seen_before_its_time()
    {
        var clip = ClipReader.Read("x 0 7, 1 10", static _ => null, static (_, _) => { });
        var box = _app.Scene.Create("box", isActive: false);
        var glow = _app.Scene.Create("glow", box);
        box.Add<TimelinePlayer>().Timeline = new Timeline
        {
            Tracks = [new AnimationTrack { Items = [new() { Animation = clip }] }, new ActivationTrack { Target = "glow", Items = [new() { Start = 0.5f }] }],
        };
        box.SetActive(true);
        // No frame has run: waking alone must apply time 0, or the box would be seen at 0 and the
        // glow lit for a frame.
        Assert.Equal((7f, false), (box.Transform.LocalPosition.X, glow.IsActiveSelf));
    }

    [Fact]
    public void Objects_move_and_appear_by_their_tracks()
    {
        var clip = ClipReader.Read("x 0 0, 1 10\nat 0 Knock first\nat 0.5 Knock second", static _ => null, static (_, _) => { });
        var box = _app.Scene.Create("box");
        var ears = box.Add<AnimatorTests.Ears>();
        var glow = _app.Scene.Create("glow", box);
        var player = box.Add<TimelinePlayer>();
        player.Timeline = new Timeline
        {
            Tracks =
            [
                new AnimationTrack { Items = [new() { Start = 1f, Animation = clip }, new() { Start = 3f, Animation = clip }] },
                new ActivationTrack { Target = "glow", Items = [new() { Start = 0.5f }, new() { Start = 3f }] },
            ],
        };
        player.Clock = TimelineClock.Manual;
        string At(float time)
        {
            player.Time = time;
            player.Evaluate();
            return FormattableString.Invariant($"{box.Transform.LocalPosition.X} {glow.IsActiveSelf}");
        }
        // Between its clips the box keeps the last value, 10, while the glow goes out. Going by
        // hand without Play moves objects too.
        Assert.Equal(["0 False", "5 True", "10 False", "2.5 True", "10 True"], new[] { 0f, 1.5f, 2.5f, 3.25f, 4f }.Select(At));
        // Moments in a clip are called only while the player plays.
        Assert.Empty(ears.Heard);
        player.Time = 1.25f;
        player.Play();
        // Play begins at 1.25, past the clip's first moment, so the second is heard first, on the
        // way to 2. The way back to 1 and the leap over the rest of that clip bring no extra
        // knocks.
        foreach (var time in new[] { 1.3f, 2f, 1f, 3f, 3.1f }) At(time);
        Assert.Equal(["Knock second", "Knock first"], ears.Heard);
    }
}
