using Engine;

namespace HollowLantern;

/// <summary>A dimension of an area, with how much of it is known.</summary>
public sealed class AreaExplorationSearchAreaView : UIComponent
{
    [Field] private LocalizationText? _textDimension, _textProgress;
    [Field] private ToggleComponent? _toggleCompleted;
    [Field] private Gauge? _gaugeProgress;

    public event Action<AreaExplorationSearchAreaView>? OnSelect;

    public int Index { get; set; }

    public void Set(int areaId, int index, bool isCompleted, float progress)
    {
        E.SetTextArgument(_textDimension, $"{index + 1}");
        E.SetToggle(_toggleCompleted, isCompleted);
        E.SetText(_textProgress, $"{progress * 100f:0.#}%");
        E.SetGauge(_gaugeProgress, progress);
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);
}
