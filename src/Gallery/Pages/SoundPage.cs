/*
 * Plays effects from keys and music from a list of pieces. OnCreate makes eight voices for the
 * effects and one key for each sound it finds; PlaySfx loads and plays a sound on the next voice.
 * Music has its own source, and OnUpdate carries its time to the slider and the clock. Since the
 * slider also serves for seeking, _isFollowing tells the page's own moves from the player's.
 */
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
    /// <summary>
    /// The second that the clock label shows; -1 matches no real time and so forces a new text.
    /// </summary>
    private int _shownSecond = -1;
    private bool _isFollowing;

    /// <summary>The piece that plays, or was stopped last.</summary>
    public AudioSource Music => _music;

    public static void Build(SceneObject root) => root.Open("Gallery/Sound");

    /// <summary>Plays an effect; also called by the clip of the music box.</summary>
    public void PlaySfx([Field(Names = "sound")] string name)
    {
        // The voices take turns, so eight effects can sound together; the ninth takes the first
        // voice again.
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
        // The same name builds the path of the clip and finds the child of _pieces to mark, so
        // both must be called alike.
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
        // OnUpdate sets the flag while it moves the slider. Without this check, following the
        // music would seek in it each frame.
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

        // An item that is used: "sfx_QHL_item_gold_tonic" shows the tonic.
        foreach (var sound in Names("Sound/sfx"))
            AddKey("sfx/" + sound, App.Resources.Load<Sprite>("Icon/atlas_icon/ui_" + sound[(sound.IndexOf("_item", StringComparison.Ordinal) + 1)..]));

        // The steps of a gauge that fills.
        var flask = App.Resources.Load<Sprite>("Toy/flask");
        foreach (var sound in Names("Sound/reward").Where(static name => name.StartsWith("sfx_charge_", StringComparison.Ordinal))) AddKey("reward/" + sound, flask);

        // A weapon's skill: "sfx_mallet_knock" shows the mallet, and what many share a spark.
        var weapons = App.Resources.LoadAll<Sprite>("Battle").Where(static picture => picture.Name.StartsWith("toy_", StringComparison.Ordinal)).ToArray();
        var spark = App.Resources.Load<Sprite>("Toy/flash");
        // The first picture that shares a word with the sound wins. Skip(1) drops the "toy" with
        // which each picture name begins, so that it can't count as the shared word.
        foreach (var sound in Names("Sound/skill"))
            AddKey("skill/" + sound, Array.Find(weapons, picture => picture.Name.Split('_').Skip(1).Intersect(sound.Split('_')).Any()) ?? spark);

        IEnumerable<string> Names(string folder) => App.Resources.LoadAll<AudioClip>(folder).Select(static clip => clip.Name);
    }

    private void AddKey(string sound, Sprite? picture)
    {
        // The copy goes beside its pattern and is switched on by itself, so the pattern can stay
        // hidden.
        var key = Scene.Instantiate(_item, _item.Object.Parent);
        key.Object.Find("face")!.Get<Image>()!.Sprite = picture;
        key.Clicked += () => PlaySfx(sound);
        key.Object.SetActive(true);
    }

    protected override void OnUpdate()
    {
        var length = _music.Clip.Exists() ? _music.Clip.Length : 0f;
        _isFollowing = true;
        _place.Value = length > 0f ? _music.Time / length : 0f;
        _isFollowing = false;
        var seconds = (int)_music.Time;
        // The text is built only when the second changes, not each frame.
        if (seconds != _shownSecond) _time.Content = $"{Clock(seconds)} / {Clock((int)length)}";
        _shownSecond = seconds;
    }

    /// <summary>
    /// 125 seconds become "2:05".
    /// </summary>
    private static string Clock(int seconds) => string.Create(CultureInfo.InvariantCulture, $"{seconds / 60}:{seconds % 60:00}");

    private void Mark(string piece)
    {
        // Makes the next update write the clock anew, as another piece can have another length at
        // the same second.
        _shownSecond = -1;
        foreach (var key in _pieces.Children) key.Find("note")!.SetActive(key.Name == piece);
    }
}
