using Engine;

namespace HollowLantern;

/// <summary>Shows how much the player has of an element.</summary>
public partial class ValueLabel : UIComponent
{
    [Field] private ElementId _elementId;
    [Field] private LocalizationText? _text;
    [Field] private IconLoader? _icon;

    protected override void OnEnable()
    {
        UserData.Data.OnValueChanged += OnValueChanged;
        if (_icon.Exists()) _icon.Load(_elementId);
        Refresh();
    }

    protected override void OnDisable() => UserData.Data.OnValueChanged -= OnValueChanged;

    private void Refresh()
    {
        if (_text.Exists() && UserData.Data.TryGetValue(out var count, out var amount, _elementId)) _text.SetText((amount ?? count ?? 0L).Display());
    }

    private void OnValueChanged(ElementId element)
    {
        if (element.Type == _elementId.Type) Refresh();
    }
}
