using Engine;

namespace HollowLantern;

/// <summary>What the top bar shows of the running game. A game against the clock has a head of its own there.</summary>
public sealed class LobbyTopGamePanel : GameContentsUI
{
    /// <summary>Player, gems and menu.</summary>
    [Field] private ToggleComponent? _toggleMenu;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (game is not null) E.SetToggle(_toggleMenu, game is not TimedGame);
    }
}
