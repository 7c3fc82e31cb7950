/*
 * Plays music and effects through SoundManager and checks what can be heard in the scene. The
 * constructor writes a pack of four clips and an XML configuration, then fetches the manager,
 * which the tests drive by calls and by stepping time. Heard turns the audio sources that are
 * playing into a short text, so expectations read like "a b:0.25". Time matters throughout: fades
 * take half a second unless told otherwise, a clip lasts one second, and a clip can't be started
 * twice within a short slice.
 */
namespace HollowLantern.Tests.Sound;

public class SoundManagerTests : GameStage
{
    private readonly SoundManager _sound;

    public SoundManagerTests()
    {
        var pack = new PackWriter();
        // Each clip is one second of silent samples on one channel; the tests look at the state of
        // the sources, not at the sound.
        foreach (var name in new[] { "X", "Y", "a", "b" }) pack.AddSound([$"Sound/{name}"], new float[AudioClip.Rate], 1, 0f);
        pack.Save(Path.Combine(Folder, "sounds.pack"));
        App.Resources.Open(Path.Combine(Folder, "sounds.pack"));
        // The clip "b" has a volume of 0.5 here, which appears as 0.25 on its source in the tests
        // below.
        AddXml("SoundManager", """
            <SoundManager sfxPoolSize="2">
              <bgmFadeInCurve from="0" to="1" duration="0.5"/>
              <bgmFadeOutCurve to="0" duration="0.5"/>
              <clipInfos><info clip="Sound/b" volume="0.5"/></clipInfos>
              <Object id="bgmTemplate" with="AudioSource" AudioSource.playOnAwake="false"><with><PoolableAudio audioSource="#this"/></with></Object>
              <Object id="sfxTemplate" with="AudioSource" AudioSource.playOnAwake="false"><with><PoolableAudio audioSource="#this"/></with></Object>
            </SoundManager>
            """);
        // Comes after the pack and the XML, from which the manager takes its pool, fades, volumes
        // and templates. Full volumes then make sure that a number in Heard stems from a clip or a
        // fade.
        _sound = SoundManager.Instance;
        (_sound.BgmVolume, _sound.SfxVolume) = (1f, 1f);
    }

    /// <summary>The clips that sound, each as often as it does, with the volume where it isn't full.</summary>
    private string Heard()
    {
        var sources = new List<AudioSource>();
        foreach (var root in App.Scene.Roots) root.GetAllBelow(sources);
        // Sorting makes the text independent of which pooled source plays which clip.
        return string.Join(' ', sources.Where(source => source is { IsPlaying: true, Volume: > 0f })
            .Select(source => source.Clip!.Name + (source.Volume < 1f ? $":{source.Volume:0.##}" : "")).Order(StringComparer.Ordinal));
    }

    /// <summary>Lets fades end, and the slice in which a clip starts once.</summary>
    private string HeardLater()
    {
        // 12 steps of 0.05 s are 0.6 s: longer than the fade of 0.5 s, yet shorter than a clip, so
        // an effect started just before is still heard.
        Steps(12, 0.05);
        return Heard();
    }

    /// <summary>
    /// "+X" plays X, "-0" stops the music with handle 0 and "-X" stops it by name; handles count
    /// from 0. One result per call is joined by blanks, so silence at the end leaves a trailing
    /// blank. In the third row the X played last has handle 2, and stopping 2 again doesn't touch
    /// Y. A missing clip uses up no handle: in the last row X gets 0.
    /// </summary>
    [Theory]
    [InlineData("+X +Y -1", "X Y X")]
    [InlineData("+X +Y -0 -1", "X Y Y ")]          // The lower one goes in silence, and the upper one can still be stopped.
    [InlineData("+X +Y -0 +X -2 -2 -1", "X Y Y X Y Y ")] // A handle is never another one's.
    [InlineData("+X +X -0 -1", "X X X ")]
    [InlineData("+X +Y +X -X", "X Y X Y")]
    [InlineData("+missing +X -0", "|X|")]
    public void The_last_music_of_the_stack_is_heard(string calls, string heard)
    {
        // Select is lazy, so the calls run one after another while string.Join below reads the
        // results.
        var heards = calls.Split(' ').Select(call =>
        {
            if (call[0] == '+') _sound.PlayBgm(call[1..]);
            else if (int.TryParse(call[1..], out var handle)) _sound.StopBgm(handle);
            else _sound.StopBgm(call[1..]);
            return HeardLater();
        });
        Assert.Equal(heard.Replace('|', ' '), string.Join(' ', heards));
    }

    [Fact]
    public void Music_changes_by_a_fade_which_ends_at_the_volume_of_then()
    {
        _sound.PlayBgm("X");
        HeardLater();
        // This fade takes 1 s. After 0.3 s both are partly audible; muting then must not halt the
        // fade, so Y alone is there at full volume once the mute is lifted.
        _sound.PlayBgm("Y", 1f);
        Steps(6, 0.05);
        Assert.Matches(@"^X:0\.\d+ Y:0\.\d+$", Heard());
        _sound.IsBgmMuted = true;
        Steps(20, 0.05);
        Assert.Equal("", Heard());
        _sound.IsBgmMuted = false;
        Assert.Equal("Y", Heard());
        _sound.PauseBgm();
        Assert.Equal("", HeardLater());
        _sound.ResumeBgm();
        Assert.Equal("Y", HeardLater());
    }

    [Fact]
    public void A_clip_starts_once_at_a_time_and_loops_once()
    {
        Assert.NotNull(_sound.Play(" a ", false));
        // The same clip is refused within the slice, whether it is to loop or to go to a channel.
        // Blanks around the name don't make it another clip.
        Assert.Null(_sound.Play("a", true));
        Assert.Null(_sound.Play(3, "a", false));
        Assert.NotNull(_sound.Play("b", true));
        Assert.Equal("a b:0.25", Heard());
        // 0.15 s is past the slice, so "a" may sound twice. The loop of "b" is already running and
        // isn't doubled. Three sources now play although sfxPoolSize is 2, so the pool size is no
        // upper limit.
        Steps(3, 0.05);
        _sound.Play("a", false);
        _sound.Play("b", true);
        Assert.Equal("a a b:0.25", Heard());
        // Reading twice lets 1.2 s pass: both "a" have run out, and "b" goes on because it loops.
        Assert.Equal("b:0.25", (HeardLater(), HeardLater()).Item2);
        _sound.Stop("b");
        Assert.Equal("", Heard());
    }

    [Fact]
    public void A_channel_has_one_sound_and_loses_it_to_nobody()
    {
        var first = _sound.Play(1, "a", false);
        Steps(3, 0.05);
        // A new sound on a busy channel takes over the same player instead of adding one.
        Assert.Same(first, _sound.Play(1, "b", false));
        Assert.Equal("b:0.25", Heard());
        _sound.Pause(1);
        Assert.Equal("", Heard());
        _sound.Resume(1);
        _sound.Stop(1);

        // The player of channel 1 is free and goes to others.
        Steps(3, 0.05);
        _sound.Play(2, "a", true);
        _sound.Play(3, "b", true);
        // Channel 1 no longer owns a player, so stopping it once more must leave the sounds of
        // channels 2 and 3 alone.
        _sound.Stop(1);
        Assert.Equal("a b:0.25", Heard());
        _sound.StopAllSfx();
        Assert.Equal("", Heard());
    }

    [Fact]
    public void Is_silent_until_all_have_let_go()
    {
        var states = new List<bool>();
        _sound.MasterVolume = 0.7f;
        _sound.OnMasterMuteStateChanged += states.Add;
        _sound.SetMasterMute(this, true);
        _sound.SetMasterMute("ad", true);
        _sound.SetMasterMute(this, false);
        // Lifts only the mute that was set through this property; "ad" still holds its own. The
        // event tells the resulting state after each call, even an unchanged one, hence four times
        // true before false.
        _sound.IsMasterMuted = false;
        Assert.Equal(0f, App.Audio.Volume);
        _sound.SetMasterMute("ad", false);
        Assert.Equal(0.7f, App.Audio.Volume);
        Assert.Equal([true, true, true, true, false], states);
    }

    [Fact]
    public void Screens_and_clips_play_sounds()
    {
        AddXml("loops", """<Object with="SoundPlayer" SoundPlayer.onEnableSfx="a" SoundPlayer.onDisableSfx="b" SoundPlayer.loop="true"/>""");
        var loops = App.Scene.Instantiate(App.Resources.Load<Template>("loops")!);
        Assert.Equal("a", HeardLater());
        // "a" loops, so its silence comes from the disabling and not from its end.
        loops.SetActive(false);
        Assert.Equal("b:0.25", HeardLater());
        App.Scene.DestroyNow(loops);
        Assert.Equal("", HeardLater());

        // A clip in text form whose three events name a method without argument, a method that
        // receives an object, and an effect to play.
        App.Resources.Replace("Motion/show", "clip", "length 1\nat 0.1 OnEvent Show\nat 0.2 OnEventWithObject Take\nat 0.3 PlaySfx a"u8.ToArray());
        AddXml("chest", """
            <Object><with>
              <Animator><states><state name="Open" clip="Motion/show"/></states></Animator>
              <Lid/><AnimationEvent target="#this"/>
            </with></Object>
            """);
        // Makes the component Lid known by name before the template that uses it is instantiated.
        App.Types.AddAssembly(typeof(Lid).Assembly);
        var chest = App.Scene.Instantiate(App.Resources.Load<Template>("chest")!);
        var told = new List<string>();
        chest.Get<AnimationEvent>()!.OnInvokeEvent += told.Add;
        // 0.5 s is past the last event at 0.3 s, while "a" still sounds and the animation of 1 s
        // hasn't come round again. Take receives the chest itself, and listeners are told the
        // names of both methods.
        Steps(10, 0.05);
        Assert.Equal((1, chest, "Show Take", "a"), (chest.Get<Lid>()!.Shown, chest.Get<Lid>()!.Taken, string.Join(' ', told), Heard()));
    }

    public sealed class Lid : Component
    {
        public int Shown;
        public SceneObject? Taken;
        public void Show() => Shown++;
        public void Take(SceneObject by) => Taken = by;
    }
}
