using Engine;

namespace HollowLantern;

/// <summary>The tab that a dive adds: the altar's menus on the dive's own progress, and its science and dimension.</summary>
public sealed class ModeContentWindow : MenuWindow
{
    public enum SubMenuType { None = 0, Epic = 1, Soul = 2, Science = 3, Dimension = 5 }

    [Field] private Template? _bottomPanelTemplate;

    /// <summary>On while the run does without souls.</summary>
    [Field] private ToggleComponent? _soulMenuDisabled;

    /// <summary>After every order, also when it changes nothing.</summary>
    public static event Action? OnSubMenuChanged;

    /// <summary>The dive's own menu that lies over the tab; those of the altar tell the altar.</summary>
    public static SubMenuType SubMenu
    {
        get;
        set
        {
            field = value;
            OnSubMenuChanged.SafeInvoke();
        }
    }

    private protected override bool IsMenuOpen => SubMenu != SubMenuType.None;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (_bottomPanelTemplate is not null) Scene.Instantiate(_bottomPanelTemplate, _bottomContentPivot.Object);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        E.SetToggle(_soulMenuDisabled, GameData is not null && Game!.Constraints.ContainsKey(MasterGameConstraintType.NoSoulMenu));
    }

    /// <summary>The dive may end with a menu open, which then goes without being hidden.</summary>
    protected override void OnDestroy()
    {
        SubMenu = SubMenuType.None;
        AltarWindow.SubMenu = AltarWindow.SubMenuType.None;
        base.OnDestroy();
    }
}
