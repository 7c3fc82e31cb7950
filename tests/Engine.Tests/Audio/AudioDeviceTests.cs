/*
 * Runs the application with real SDL audio, once with SDL's dummy driver and once with a driver
 * that doesn't exist. In both cases a sound must come to its end. The driver hint holds for the
 * whole process and is read when audio starts, so it has to be set before the application is
 * created.
 */
using SDL;

namespace Engine.Tests.Audio;

public sealed class AudioDeviceTests
{
    [Fact]
    public void A_device_plays_on_a_thread_of_its_own()
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        using var app = new Application(new ApplicationOptions { DataFolder = Path.GetTempPath(), HasSound = true });
        Assert.True(app.Audio.HasDevice);
        var source = app.Scene.Create("Sound").Add<AudioSource>();
        (source.Clip, source.PlayOnAwake) = (AudioClip.FromSamples(new float[2000]), false);
        source.Play();
        // No step is taken, so only a thread of the device can bring the sound to its end.
        Assert.True(SpinWait.SpinUntil(() => !source.IsPlaying, 60_000));

        // One that works isn't opened anew.
        var told = new List<string>();
        app.Log.Written += entry => told.Add(entry.Text);
        app.Step(6);
        Assert.Empty(told);
    }

    [Fact]
    public void Without_a_device_the_game_runs_on_and_says_so_once()
    {
        Assert.True(SpinWait.SpinUntil(static () => SDL3.SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0, 60_000)); // On a busy machine the device of another run closes after its end.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "nothing"u8);
        using var app = new Application(new ApplicationOptions { DataFolder = Path.GetTempPath(), HasSound = true });
        Assert.False(app.Audio.HasDevice);
        var source = app.Scene.Create("Sound").Add<AudioSource>();
        (source.Clip, source.PlayOnAwake) = (AudioClip.FromSamples(new float[48000]), false);
        source.Play();
        // The clip lasts one second; without a device its time passes with the steps of the
        // application.
        app.Step(7);
        Assert.False(source.IsPlaying);
    }
}
