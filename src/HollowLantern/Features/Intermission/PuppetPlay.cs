using Engine;

namespace HollowLantern;

/// <summary>A little play on its stage: a clip moves the puppets. It is heard while the game is silent.</summary>
public sealed class PuppetPlay : UIComponent
{
    /// <summary>So many noises at once.</summary>
    private const int Voices = 4;

    private readonly AudioSource[] _voices = new AudioSource[Voices];
    private int _next;

    /// <summary>For the play's clip.</summary>
    public void PlaySfx([Field(Names = "sound")] string key)
    {
        if (SoundManager.Instance.Load(key) is not { } clip) return;
        var voice = _voices[_next];
        _next = (_next + 1) % Voices;
        (voice.Clip, voice.Volume) = (clip, SoundManager.Instance.GetSfxVolume(clip));
        voice.Play();
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < Voices; i++)
        {
            _voices[i] = Object.Add<AudioSource>();
            (_voices[i].PlayOnAwake, _voices[i].IgnoresPause) = (false, true);
        }
    }
}
