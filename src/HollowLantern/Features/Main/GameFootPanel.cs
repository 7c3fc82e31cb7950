using Engine;

namespace HollowLantern;

/// <summary>The fire key at the foot of the theatre. It belongs to the screen of whichever battle runs.</summary>
public sealed class GameFootPanel : GameContentsUI
{
    [Field] private Gauge? _gaugeBullet;
    [Field] private ToggleComponent? _toggleFireCall;

    /// <summary>Where it is, lands what falls out of the bricks.</summary>
    [Field] private RectTransform? _screenBottom;

    public void OnTouchFireButton(bool isDown)
    {
        if (Game?.UIGame is { } screen && screen.Exists()) screen.OnTouchFireButton(isDown);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null && game!.UIGame is { } screen && screen.Exists()) screen.UseFoot(_gaugeBullet, _toggleFireCall, _screenBottom);
    }
}
