using Engine;

namespace HollowLantern;

/// <summary>Lets go of a button as soon as the list around it is dragged, and keeps it from clicking until that ends.</summary>
public sealed class DragButtonCancel : Component, IDragBegin, IDragEnd
{
    [Field] private Button? _button;
    [Field] private CommonButton? _commonButton;

    private bool _isDisabled;

    public void OnDragBegin(PointerEvent pointer)
    {
        if (_button.Exists() && _button.Enabled) (_button.Enabled, _isDisabled) = (false, true);
        if (_commonButton.Exists() && _commonButton.IsDown) _commonButton.OnPointerUp(pointer);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (!_isDisabled) return;
        _isDisabled = false;
        if (_button.Exists()) _button.Enabled = true;
    }
}
