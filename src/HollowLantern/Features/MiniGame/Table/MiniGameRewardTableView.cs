using Engine;

namespace HollowLantern;

/// <summary>A card of the prize table. It comes by being turned over.</summary>
public sealed class MiniGameRewardTableView : UIPanel
{
    [Field] private ElementView _view = null!;
    [Field] private ToggleComponent? _toggleChosen, _toggleBack;

    public ElementView View => _view;

    /// <summary>Whether its line is chosen; null while no line is.</summary>
    public void SetChosen(bool? isChosen)
    {
        E.SetToggle(_toggleChosen, isChosen == true);
        E.SetToggle(_toggleBack, isChosen == false);
    }
}
