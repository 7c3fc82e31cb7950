using Engine;

namespace HollowLantern;

/// <summary>An arrangement in the list of <see cref="PresetPanel"/>.</summary>
public sealed class PresetView : UIComponent
{
    [Field] private LocalizationText? _textName;
    [Field] private ToggleComponent? _toggleSelected;

    public event Action<PresetView>? OnSelect;

    public int Index { get; private set; }

    [NotField]
    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            E.SetToggle(_toggleSelected, value);
        }
    }

    public void Set(int index, string? name)
    {
        Index = index;
        E.SetText(_textName, name);
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);
}
