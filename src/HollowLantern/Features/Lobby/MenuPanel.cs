using Engine;

namespace HollowLantern;

/// <summary>The keys of the lobby's tabs.</summary>
public sealed class MenuPanel : UIComponent
{
    /// <summary>Shows the key of the tab that the running mode adds.</summary>
    [Field] private ToggleComponent? _toggleModeContent;

    private readonly List<MenuButton> _menuButtons = [];
    private bool _isInit;

    public event Action<LobbyWindow.MenuType>? OnSelect;
    public event Action? OnExit;

    public IReadOnlyList<MenuButton> MenuButtons
    {
        get
        {
            Init();
            return _menuButtons;
        }
    }

    public void Set(LobbyWindow.MenuType menu, bool isImmediately)
    {
        foreach (var button in MenuButtons) button.Set(button.Menu == menu, isImmediately);
    }

    public void SetModeContentButton(bool isEnable) => E.SetToggle(_toggleModeContent, isEnable);

    public void OnClickMenu(MenuButton? menuButton)
    {
        Init();
        if (menuButton.Exists()) OnSelect.SafeInvoke(menuButton.Menu);
    }

    public void OnClickExit() => OnExit.SafeInvoke();

    protected override void OnCreate() => Init();

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        Object.GetAllBelow(_menuButtons, includeInactive: true);
        foreach (var button in _menuButtons) button.OnSelect += OnClickMenu;
    }
}
