using Engine;

namespace HollowLantern;

/// <summary>A field of the dice board.</summary>
public sealed class BoardGameCellView : UIComponent
{
    [Field] private ElementView? _reward;
    [Field] private ToggleComponent? _toggleEmpty, _toggleHighlight, _toggleActivated;
    [Field] private FxPlayer? _fxStep, _fxActivated, _fxReward;

    public ElementView? Reward => _reward;

    /// <summary>It pays nothing.</summary>
    public bool IsEmpty { get; set => E.SetToggle(_toggleEmpty, field = value); }

    /// <summary>The token is leaving it.</summary>
    public bool IsHighlight { get; set => E.SetToggle(_toggleHighlight, field = value); }

    /// <summary>The token stands on it.</summary>
    public bool IsActivated { get; set => E.SetToggle(_toggleActivated, field = value); }

    public void PlayFxStep() => E.Play(_fxStep);
    public void PlayFxActivated() => E.Play(_fxActivated);
    public void PlayFxReward() => E.Play(_fxReward);
}
