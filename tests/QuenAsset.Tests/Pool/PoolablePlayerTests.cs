/*
 * Tests the pooled players for sound, particles and animation. Play makes a player busy and
 * activates its object. Its end, whether natural or through Stop, frees it, calls back once and
 * carries out the stop action. The tests move the clock in small steps and count how many pass
 * before IsUsing turns false; _ended counts the callbacks.
 */
using Engine;

namespace QuenAsset.Tests.Pool;

public class PoolablePlayerTests : Stage
{
    private static readonly AudioClip TwoSeconds = AudioClip.FromSamples(new float[2 * AudioClip.Rate]);
    private int _ended;

    /// <summary>
    /// Made inactive and without playing on waking, so that sound starts through Play alone.
    /// </summary>
    private PoolableAudio NewAudio() =>
        Make("""<Object active="false" with="AudioSource" AudioSource.playOnAwake="false"><with><PoolableAudio audioSource="#this"/></with></Object>""").Get<PoolableAudio>()!;

    private PoolableParticle NewParticles(string duration) =>
        Make($"""<Object active="false"><with><ParticleSystem duration="4"/><PoolableParticle particleSystem="#this" duration="{duration}"/></with></Object>""").Get<PoolableParticle>()!;

    /// <summary>Steps of a tenth of a second until a player is free.</summary>
    private int TenthsUntilFree(IPoolable player)
    {
        var steps = 0;
        // Slightly more than a tenth, so that rounding can't leave a deadline just short of being
        // reached. The limit of 100 stops the test from hanging on a player that is never freed.
        for (; player.IsUsing && steps < 100; steps++) Steps(1, 0.1001);
        return steps;
    }

    [Fact]
    public void A_sound_frees_its_player_after_delay_and_length()
    {
        var audio = NewAudio();
        // Sound runs in true time; if it followed the tripled scale, the count below would come
        // out lower.
        App.Clock.TimeScale = 3f;
        audio.Play(StopActionType.Deactivate, TwoSeconds, 0.5f, 0f, 0.5f, false, () => _ended++);
        Assert.True(audio.IsUsing && audio.Object.IsActive && audio.AudioSource!.IsPlaying);
        Steps(10, 0.1001);
        audio.Pause();
        Steps(50, 0.1001);
        audio.Resume();
        // Half a second of delay and two of sound make 25 tenths. Ten went by before the pause and
        // the 50 paused ones don't count, which leaves 15.
        Assert.Equal(15, TenthsUntilFree(audio));
        Assert.Equal((1, false, null), (_ended, audio.Object.IsActive, audio.Clip));
        // Stopping a player that has already ended must not call back again.
        audio.Stop();
        Assert.Equal(1, _ended);
    }

    [Fact]
    public void A_loop_plays_until_it_is_stopped()
    {
        var audio = NewAudio();
        audio.Play(StopActionType.Destroy, TwoSeconds, 1f, 0f, 0f, true, () => _ended++);
        // Five seconds, well past the two of the clip.
        Steps(50, 0.1);
        Assert.True(audio.IsUsing && audio.AudioSource!.IsPlaying);
        audio.Stop();
        // The object is destroyed with the next step, not inside Stop.
        Steps(1);
        Assert.Equal((1, false), (_ended, audio.Exists()));
    }

    [Fact]
    public void A_player_can_be_started_anew_by_its_own_end()
    {
        var audio = NewAudio();
        // The callback starts the same player again. Ending must therefore be complete before the
        // callback runs, or its clean-up would wipe out the new sound.
        audio.Play(StopActionType.Deactivate, TwoSeconds, 1f, 0f, 0f, false,
            () => audio.Play(StopActionType.Deactivate, TwoSeconds, 1f, 0f, 0f, false, () => _ended++));
        audio.Stop();
        Assert.True(audio.IsUsing && audio.AudioSource!.IsPlaying);
        audio.Stop();
        Assert.Equal((1, false), (_ended, audio.IsUsing));
    }

    [Fact]
    public void Nothing_to_play_ends_at_once()
    {
        var audio = NewAudio();
        // Without a clip the callback comes before Play returns, so callers can't count on it
        // arriving later.
        audio.Play(StopActionType.Deactivate, null, 1f, 0f, 0f, false, () => _ended++);
        Assert.Equal((1, false), (_ended, audio.IsUsing));
    }

    [Fact]
    public void A_fade_runs_in_true_time_and_ends_with_the_sound()
    {
        var audio = NewAudio();
        var fade = new FromToCurve { Easing = new(), From = 0f, To = 0.8f, Duration = 1f };
        // With the scale at 0 game time stands still, yet the fade must go on.
        App.Clock.TimeScale = 0f;
        audio.Play(StopActionType.Deactivate, TwoSeconds, 1f, 0f, 0f, true, null);
        // The next fade replaces this one, whose callback must not come: it would add 100 to the
        // count.
        audio.Fade(fade, _ => _ended += 100);
        audio.Fade(fade, _ => _ended++);
        Steps(5, 0.1);
        Assert.Equal(0.4f, audio.Volume, 0.1f);
        Steps(7, 0.1);
        Assert.Equal((0.8f, 1, true), (audio.Volume, _ended, audio.IsUsing));

        // Stop drops the running fade without calling back. Were it left alive, it would pull the
        // volume of the next sound away from 0.3.
        audio.Fade(fade, _ => _ended++);
        audio.Stop();
        audio.Play(StopActionType.Deactivate, TwoSeconds, 0.3f, 0f, 0f, true, null);
        Steps(20, 0.1);
        Assert.Equal((0.3f, 1), (audio.Volume, _ended));
    }

    /// <summary>
    /// Delay and duration add up: 0.2 + 1.5 seconds are 17 tenths. With no duration given, the
    /// particle system's own 4 seconds count.
    /// </summary>
    [Theory]
    [InlineData("1.5", 0f, 15)]
    [InlineData("1.5", 0.2f, 17)]
    [InlineData("", 0f, 40)]
    public void An_effect_frees_its_player(string duration, float delay, int tenths)
    {
        var effect = NewParticles(duration);
        effect.Play(StopActionType.Deactivate, delay, player => _ended += player == effect ? 1 : 0);
        // A tiny step lets the effect begin while using up almost none of its time.
        Steps(1, 0.0001);
        Assert.Equal(delay == 0f, effect.ParticleSystem!.IsPlaying);
        Assert.Equal(tenths, TenthsUntilFree(effect));
        Assert.Equal((1, false), (_ended, effect.Object.IsActive));
    }

    [Fact]
    public void An_animation_tells_its_end()
    {
        // OnFinish at 0.5 seconds is the event in the clip that reports the end.
        var clip = "length 0.5\nalpha 0 0, 0.5 1\nat 0.5 OnFinish"u8.ToArray();
        App.Resources.Replace("Motion/end", "clip", clip);
        var player = Make("""
            <Group active="false" with="CanvasGroup"><with>
              <Animator><states><state name="Show" clip="Motion/end"/></states></Animator>
              <PoolableAnimator animator="#this"/>
            </with></Group>
            """).Get<PoolableAnimator>()!;
        player.Play(StopActionType.Deactivate, "Show", () => _ended++);
        Assert.InRange(TenthsUntilFree(player), 5, 6);
        // Here the natural end frees the player but leaves its object showing. Only Stop hides it,
        // and without a second callback.
        Assert.Equal((1, true), (_ended, player.Object.IsActive));
        player.Stop();
        Assert.Equal((1, false), (_ended, player.Object.IsActive));
    }
}
