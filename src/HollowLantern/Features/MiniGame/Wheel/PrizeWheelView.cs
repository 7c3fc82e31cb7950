using Engine;

namespace HollowLantern;

/// <summary>A part of the prize wheel.</summary>
public sealed class PrizeWheelView : UIComponent
{
    [Field] private ElementView _view = null!;

    /// <summary>The tongue points at it.</summary>
    [Field] private ToggleComponent? _toggleHighlight;

    public ElementInfo Reward { get; private set; }

    public void SetReward(ElementInfo reward)
    {
        if (reward.Equals(Reward)) return; // The page looks at it every second.
        _view.Info = Reward = reward;
    }

    public void SetHighlight(bool isPointedAt) => E.SetToggle(_toggleHighlight, isPointedAt);
}
