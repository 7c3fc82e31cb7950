/*
 * Plays clips through the mixer of a test application and checks the samples that come out, along
 * with the state of the sources. The constructor collects one channel of everything mixed into a
 * list, so an index in that list is the number of frames since the start or the last Clear. Clips
 * are mostly ramps, so a sample tells which frame of the clip it came from. Each usual step adds
 * 800 frames to the list.
 */
namespace Engine.Tests.Audio;

public sealed class AudioSourceTests : IDisposable
{
    private const int Frame = 800; // Frames of sound in 1/60 s.

    private readonly Application _app = TestApplication.Create();
    private readonly List<float> _heard = [];

    /// <summary>
    /// Frames come as pairs of samples, left and right, so every second one is kept.
    /// </summary>
    public AudioSourceTests() => _app.Audio.Heard += frames => { for (var i = 0; i < frames.Length; i += 2) _heard.Add(frames[i]); };

    public void Dispose() => _app.Dispose();

    /// <summary>A slow ramp, so that a sample tells its place in the clip.</summary>
    private static AudioClip Ramp(int frames) => AudioClip.FromSamples([.. Enumerable.Range(0, frames).Select(i => PlaceOf(i))]);

    /// <summary>
    /// The 0.1 sets frame 0 apart from silence. A tolerance of 1e-4 allows for about three frames.
    /// </summary>
    private static float PlaceOf(int frame) => 0.1f + frame / 32768f;

    private AudioSource Source(AudioClip clip, bool playOnAwake = false)
    {
        var source = _app.Scene.Create("Sound", isRect: false).Add<AudioSource>();
        (source.Clip, source.PlayOnAwake) = (clip, playOnAwake);
        return source;
    }

    [Fact]
    public void Plays_a_clip_from_start_to_end_and_then_is_free()
    {
        var source = Source(Ramp(2000));
        source.Play();
        Assert.True(source.IsPlaying);
        _app.Steps(2);
        Assert.Equal(1600f / AudioClip.Rate, source.Time, 1e-5f);
        _app.Steps(1);

        Assert.False(source.IsPlaying);
        Assert.Equal(0f, source.Time);
        // Three steps give 2400 frames: the clip's 2000, then 400 of silence.
        for (var i = 0; i < 2000; i++) Assert.Equal(PlaceOf(i), _heard[i], 1e-4f);
        Assert.All(_heard[2000..], sample => Assert.Equal(0f, sample));
    }

    [Fact]
    public void A_loop_has_no_gap_also_where_blocks_end()
    {
        // 5000 isn't a multiple of 800, so the seam falls inside a block.
        var source = Source(Ramp(5000));
        source.Loop = true;
        source.Play();
        _app.Steps(20);
        for (var i = 0; i < 20 * Frame; i++) Assert.Equal(PlaceOf(i % 5000), _heard[i], 1e-4f);
        // The round under way is still played out: after 16000 frames it has 4000 left, which is
        // five steps.
        source.Loop = false;
        _app.Steps(8);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_delay_is_exact_and_counts_as_playing()
    {
        var source = Source(Ramp(3000));
        source.PlayDelayed(1000f / AudioClip.Rate);
        _app.Steps(1);
        Assert.True(source.IsPlaying);
        // 800 of the 1000 frames of delay are over; the other 200 must wait until Resume.
        source.Pause();
        _app.Steps(5);
        Assert.False(source.IsPlaying);
        source.Resume();
        _app.Steps(1);
        Assert.All(_heard[..(6 * Frame + 200)], sample => Assert.Equal(0f, sample));
        // One step before the pause, five during it and the last 200 frames of delay put the
        // clip's first frame at 5000.
        Assert.Equal(PlaceOf(0), _heard[6 * Frame + 200], 1e-4f);
    }

    [Fact]
    public void Begins_at_the_time_that_was_set_and_jumps_while_it_plays()
    {
        var source = Source(Ramp(20000));
        source.Time = 0.1f;
        source.Play();
        _app.Steps(1);
        // 0.1 s is 4800 frames, and the last frame of the first block is 799 further on.
        Assert.Equal(PlaceOf(4800 + 799), _heard[^1], 1e-3f);
        source.Time = 0.2f;
        Assert.True(source.IsPlaying);
        _app.Steps(1);
        Assert.Equal(PlaceOf(9600 + 799), _heard[^1], 1e-3f);
        // Playing again begins at 0, not at the time set before.
        source.Play();
        _app.Steps(1);
        Assert.Equal(PlaceOf(799), _heard[^1], 1e-3f);
    }

    [Fact]
    public void Nothing_clicks_when_it_stops_pauses_jumps_or_changes_its_volume()
    {
        // A constant clip, so a difference between neighbouring samples can only come from the
        // volume. It is long enough not to end during the acts, even after the jump.
        var source = Source(AudioClip.FromSamples([.. Enumerable.Repeat(0.5f, 48000)]));
        Action[] acts =
        [
            () => source.Time = 0.3f, () => source.Volume = 0.2f, source.Pause, source.Resume, () => _app.Audio.Volume = 0.5f, () => _app.Audio.Volume = 1f,
            () => _app.Audio.IsPaused = true, () => _app.Audio.IsPaused = false, () => source.Volume = 1f, source.Stop,
        ];
        source.Play();
        _app.Steps(1);
        // The start of the sound isn't judged, only the acts that follow.
        _heard.Clear();
        foreach (var act in acts)
        {
            act();
            _app.Steps(2);
        }
        // A hard cut from 0.5 to silence would be a step of 0.5, far beyond this limit.
        for (var i = 1; i < _heard.Count; i++) Assert.InRange(_heard[i] - _heard[i - 1], -0.003f, 0.003f);
        Assert.Equal(0f, _heard[^1]);
    }

    [Fact]
    public void A_pause_of_everything_holds_each_sound_where_it_is()
    {
        var source = Source(Ramp(20000));
        source.Play();
        _app.Steps(3);
        _app.Audio.IsPaused = true;
        // Gives the sound time to fade out, after which its place must not move.
        _app.Steps(2);
        var held = source.Time;
        _app.Steps(100);
        Assert.Equal(held, source.Time);
        // Unlike a pause of the source itself, a pause of everything leaves IsPlaying true.
        Assert.True(source.IsPlaying);
        _app.Audio.IsPaused = false;
        _app.Steps(2);
        Assert.True(source.Time > held);
    }

    [Fact]
    public void What_ignores_the_pause_of_everything_goes_on()
    {
        var (held, free) = (Source(Ramp(20000)), Source(Ramp(20000)));
        free.IgnoresPause = true;
        _app.Audio.IsPaused = true;
        held.Play();
        free.Play();
        _heard.Clear();
        _app.Steps(10);
        Assert.Equal(0f, held.Time);
        // Ten steps are 8000 frames, about 0.167 s.
        Assert.True(free.Time > 0.1f);
        Assert.Contains(_heard, sample => sample > 0);
    }

    [Fact]
    public void An_object_that_is_switched_on_plays_by_itself_from_the_next_frame_and_off_it_stops()
    {
        var source = Source(Ramp(20000), playOnAwake: true);
        // Playing by itself waits for the first frame, which leaves time to set the clip after the
        // source is added.
        Assert.False(source.IsPlaying);
        _app.Steps(1);
        Assert.True(source.IsPlaying);
        source.Object.SetActive(false);
        Assert.False(source.IsPlaying);
        source.Play();
        // Play has no effect while the object is off.
        Assert.False(source.IsPlaying);
        source.Object.SetActive(true);
        // Switched on a second time, it plays at once, without waiting for a frame.
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Unheard_time_passes_like_heard_time()
    {
        using var silent = TestApplication.Create();
        // Only the first application has a listener on Heard; the other must keep the same time
        // with nobody listening.
        var sources = new[] { _app, silent }.Select(app =>
        {
            var source = app.Scene.Create("Sound").Add<AudioSource>();
            (source.Clip, source.PlayOnAwake) = (Ramp(7000), false);
            source.PlayDelayed(0.02f);
            return source;
        }).ToArray();
        for (var i = 0; i < 15; i++)
        {
            // A step is 533⅓ frames, so the fractions have to be carried along alike.
            _app.Step(1 / 90.0);
            silent.Step(1 / 90.0);
            Assert.Equal((sources[0].Time, sources[0].IsPlaying), (sources[1].Time, sources[1].IsPlaying));
        }
        // The delay of 960 frames and the clip's 7000 are over just before the 8000 frames of 15
        // steps.
        Assert.False(sources[1].IsPlaying);
    }

    [Fact]
    public void A_source_leaves_a_voice_alone_that_plays_for_another_by_now()
    {
        var (first, second) = (Source(Ramp(400)), Source(Ramp(40000)));
        first.Play();
        // The 400 frames end within this step, which frees the voice for the second source.
        _app.Steps(1);
        second.Play();
        // Stop and Volume on the finished source must not reach the sound that now plays.
        first.Stop();
        first.Volume = 0f;
        _app.Steps(2);
        Assert.True(second.IsPlaying);
        Assert.Equal(PlaceOf(2 * Frame - 1), _heard[^1], 1e-4f);
    }

    [Fact]
    public void Steady_play_allocates_nothing()
    {
        var sources = Enumerable.Range(0, 20).Select(_ => Source(Ramp(3000))).ToArray();
        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                sources[i % 20].Play();
                _app.Step(1 / 60.0);
                // Keeps the test's own list from growing, which would count as garbage.
                _heard.Clear();
            }
        }
        // Warms up first, so that only steady play is measured.
        Play(100);
        Assert.Equal(0, Garbage.Of(() => Play(200)));
    }

    [Fact]
    public void Too_much_at_once_stays_below_full_scale()
    {
        foreach (var _ in Enumerable.Range(0, 12)) Source(AudioClip.FromSamples([.. Enumerable.Repeat(0.9f, 4000)])).Play();
        _app.Steps(3);
        // Twelve times 0.9 would be 10.8. The sum must stay within 1, but no quieter than a single
        // clip.
        Assert.InRange(_heard.Max(), 0.9f, 1f);
    }
}
