using Engine;

namespace HollowLantern;

/// <summary>The key of a lobby's tab.</summary>
public sealed class MenuButton : UIComponent
{
    [Field] private LobbyWindow.MenuType _menu;
    [Field] private TweenController? _tween;
    [Field] private ToggleComponent? _toggle, _toggleEmpty;

    public event Action<MenuButton>? OnSelect;

    public LobbyWindow.MenuType Menu => _menu;

    /// <summary>Its place on the shelf is bare.</summary>
    [NotField]
    public bool IsEmpty
    {
        get => _toggleEmpty.Exists() && _toggleEmpty.IsOn;
        set => E.SetToggle(_toggleEmpty, value);
    }

    public void Set(bool isEnable, bool isImmediately)
    {
        if (_tween.Exists()) _tween.Set(isEnable, isImmediately);
        E.SetToggle(_toggle, isEnable);
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);
}
