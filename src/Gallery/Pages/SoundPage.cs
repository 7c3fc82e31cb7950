using System.Globalization;
using Engine;

namespace Gallery.Pages;

/// <summary>Every effect as a key, and the pieces of music with their place and volume.</summary>
public sealed class SoundPage : Component
{
    [Field] private Text _time = null!, _said = null!;
    [Field] private Slider _place = null!;
    [Field] private SceneObject _pieces = null!;
    [Field] private Button _item = null!;

    private readonly AudioSource[] _voices = new AudioSource[8];
    private AudioSource _music = null!;
    private int _next;
    private int _shownSecond = -1;
    private bool _isFollowing;

    /// <summary>The piece that plays, or was stopped last.</summary>
    public AudioSource Music => _music;

    public static void Build(SceneObject root) => root.Open("Gallery/Sound");

    /// <summary>Plays an effect; also called by the clip of the music box.</summary>
    public void PlaySfx([Field(Names = "sound")] string name)
    {
        var voice = _voices[_next++ % _voices.Length];
        voice.Clip = App.Resources.Load<AudioClip>("Sound/" + name);
        voice.Play();
        _said.Content = name;
    }

    public void PlayBox()
    {
        StopMusic();
        Get<Animator>()!.Start("Play");
    }

    public void PlayMusic(string piece)
    {
        _music.Clip = App.Resources.Load<AudioClip>("Sound/bgm/bgm_" + piece);
        _music.Play();
        Mark(piece);
    }

    public void StopMusic()
    {
        _music.Stop();
        Mark("");
    }

    /// <summary>Goes to a part of the piece, 0 to 1.</summary>
    public void Jump(float part)
    {
        if (!_isFollowing && _music.Clip.Exists()) _music.Time = part * _music.Clip.Length;
    }

    public void SetVolume(float volume) => _music.Volume = volume;

    protected override void OnCreate()
    {
        _music = Get<AudioSource>()!;
        for (var i = 0; i < _voices.Length; i++)
        {
            _voices[i] = Scene.Create("Voice", Object, isRect: true).Add<AudioSource>();
            _voices[i].PlayOnAwake = false;
        }
        foreach (var used in App.Resources.LoadAll<AudioClip>("Sound/sfx")) AddItem(used.Name);
    }

    /// <summary>An item that is used: "sfx_QHL_item_gold_tonic" shows the tonic.</summary>
    private void AddItem(string sound)
    {
        var key = Scene.Instantiate(_item, _item.Object.Parent);
        key.Object.Find("face")!.Get<Image>()!.Sprite = App.Resources.Load<Sprite>("Icon/atlas_icon/ui_" + sound[(sound.IndexOf("_item", StringComparison.Ordinal) + 1)..]);
        key.Clicked += () => PlaySfx("sfx/" + sound);
        key.Object.SetActive(true);
    }

    protected override void OnUpdate()
    {
        var length = _music.Clip.Exists() ? _music.Clip.Length : 0f;
        _isFollowing = true;
        _place.Value = length > 0f ? _music.Time / length : 0f;
        _isFollowing = false;
        var seconds = (int)_music.Time;
        if (seconds != _shownSecond) _time.Content = $"{Clock(seconds)} / {Clock((int)length)}";
        _shownSecond = seconds;
    }

    private static string Clock(int seconds) => string.Create(CultureInfo.InvariantCulture, $"{seconds / 60}:{seconds % 60:00}");

    private void Mark(string piece)
    {
        _shownSecond = -1;
        foreach (var key in _pieces.Children) key.Find("note")!.SetActive(key.Name == piece);
    }
}
