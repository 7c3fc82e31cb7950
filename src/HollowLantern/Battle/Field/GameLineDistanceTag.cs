using Engine;

namespace HollowLantern;

/// <summary>A flag beside the lines that says how far it is.</summary>
public sealed class GameLineDistanceTag : TweenController, IPoolable
{
    [Field] private WorldText[] _textDistance = [];

    /// <summary>On at every hundredth line.</summary>
    [Field] private ToggleComponent? _toggleBanner;

    public bool IsUsing { get; private set; }

    public void Create(int distance)
    {
        var text = $"{distance:N0}m";
        foreach (var label in _textDistance) label.Content = text;
        E.SetToggle(_toggleBanner, distance % Expression.ChallengeWallStretch == 0);
        Object.SetActive(true);
        Show();
        IsUsing = true;
    }

    public void Remove()
    {
        Hide();
        IsUsing = false;
    }
}
