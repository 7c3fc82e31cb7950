using Engine;

namespace HollowLantern;

/// <summary>A toggle that also makes pictures pale while it is on. Words stay readable: they only take the colour of notes.</summary>
public sealed class FadeToggle : ToggleComponent
{
    [Field] private CanvasGroup[] _faded = [];
    [Field] private float _alpha = 0.4f;
    [Field] private Text[] _words = [];
    [Field] private Color _wordColor = Color.Black;

    private Color[]? _usual;

    protected override void Refresh()
    {
        base.Refresh();
        foreach (var picture in _faded) picture.Alpha = IsOn ? _alpha : 1f;
        _usual ??= Array.ConvertAll(_words, static text => text.Color);
        for (var i = 0; i < _words.Length; i++) _words[i].Color = IsOn ? _wordColor : _usual[i];
    }
}
