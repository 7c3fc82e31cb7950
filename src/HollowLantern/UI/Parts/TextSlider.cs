/*
 * Keeps a text in step with a slider and passes the slider's changes on to its own listeners.
 */
using Engine;

namespace HollowLantern;

/// <summary>A slider that tells its value.</summary>
public sealed class TextSlider : UIComponent
{
    [Field] private Slider? _slider;
    [Field] private LocalizationText? _text;
    [Field] private string _format = "{0}";

    public event Action<float>? OnValueChanged;

    public float Value
    {
        // Without a slider the value reads as 0 and setting it does nothing.
        get => _slider.Exists() ? _slider.Value : 0f;
        set
        {
            if (_slider.Exists()) _slider.Value = value;
        }
    }

    public void Refresh() => E.SetText(_text, string.Format(_format, Value));

    protected override void OnStart()
    {
        if (_slider.Exists()) _slider.Changed += OnChanged;
        // Writes the starting value, which no change has announced yet.
        Refresh();
    }

    private void OnChanged(float value)
    {
        // The text is written first, so a listener may still replace it.
        Refresh();
        OnValueChanged.SafeInvoke(value);
    }
}
