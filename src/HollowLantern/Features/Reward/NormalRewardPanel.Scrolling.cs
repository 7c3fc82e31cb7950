using Engine;

namespace HollowLantern;

// A long list moves along with its newest tile, until the player takes hold of it.
public partial class NormalRewardPanel
{
    /// <summary>The part of the way that is left after a second.</summary>
    private const float Lag = 1e-5f;

    [Field] private ScrollView? _window;

    /// <summary>Room for what stands around a tile, such as its name.</summary>
    [Field] private float _above = 24f, _below = 74f;

    private bool _isFollowing, _isAtStart;
    private float _place;

    protected override void OnUpdate()
    {
        if (!_isFollowing || !_window.Exists() || !_window.Content.Exists() || _elementPanel.Newest is not { } tile) return;
        var content = _window.Content;
        var place = content.AnchoredPosition;
        if (!_isAtStart && MathF.Abs(place.Y - _place) > 1f)
        {
            _isFollowing = false; // Somebody else has moved it.
            return;
        }
        var way = WayIntoView(_window.Rect!, tile.Rect!);
        _place = place.Y + (_isAtStart ? way : way * (1f - MathF.Pow(Lag, App.Clock.UnscaledDelta)));
        _isAtStart = false;
        content.AnchoredPosition = place with { Y = _place };
    }

    private void Follow(bool isFollowing) => _isFollowing = _isAtStart = isFollowing;

    /// <summary>How far up the content must go for a tile to be seen.</summary>
    private float WayIntoView(RectTransform window, RectTransform tile)
    {
        var (low, high) = (window.FromWorld(tile.ToWorld(new(0f, tile.Area.YMin, 0f))).Y, window.FromWorld(tile.ToWorld(new(0f, tile.Area.YMax, 0f))).Y);
        if (low - _below < window.Area.YMin) return window.Area.YMin - low + _below;
        return high + _above > window.Area.YMax ? window.Area.YMax - high - _above : 0f;
    }
}
