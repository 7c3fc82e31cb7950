using Engine;

namespace HollowLantern;

/// <summary>One of the wishes of a day, and when the day is over, how many have picked it.</summary>
public sealed class MiniGameRewardSelectGameView : UIComponent
{
    [Field] private ElementView _view = null!;
    [Field] private ToggleComponent? _toggleInteractable, _toggleSelected, _toggleResult, _toggleHighlight;
    [Field] private LocalizationText? _textResult;
    [Field] private Gauge? _gaugeResult;

    /// <summary>The share that fills the gauge.</summary>
    [Field] private float _fullShare = 0.25f;

    /// <summary>The player points at it.</summary>
    public event Action<MiniGameRewardSelectGameView>? OnSelect;

    public int Index { get; internal set; }

    /// <param name="isHighlight">It comes true.</param>
    /// <param name="share">Its part of all picks, or below 0 while nobody knows.</param>
    public void Set(ElementInfo reward, bool isInteractable, bool isSelected, bool isHighlight, float share)
    {
        E.SetInfo(_view, reward);
        E.SetToggle(_toggleInteractable, isInteractable);
        E.SetToggle(_toggleSelected, isSelected);
        E.SetToggle(_toggleHighlight, isHighlight);
        E.SetToggle(_toggleResult, share >= 0f);
        ShowShare(share);
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    internal void ShowShare(float share)
    {
        E.SetText(_textResult, $"{share * 100:0.#}%");
        E.SetGauge(_gaugeResult, Math.Max(share, 0f), new MinMaxFloat(0f, _fullShare));
    }
}
