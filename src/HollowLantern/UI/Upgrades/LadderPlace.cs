using Engine;

namespace HollowLantern;

/// <summary>A place on a <see cref="LadderStage"/>.</summary>
public sealed class LadderPlace : UIComponent
{
    [Field] private IconLoader _icon = null!;

    /// <summary>"owned", "open" or "closed".</summary>
    [Field] private ToggleGroupComponent _state = null!;

    internal void Show(Ladder ladder, Game game, int id)
    {
        Object.SetActive(true);
        E.LoadIcon(_icon, ladder.IconOf(game, id));
        _state.Value = ladder.LevelOf(game, id, 0) > 0 ? "owned" : ladder.IsLocked(game, id) ? "closed" : "open";
    }
}
