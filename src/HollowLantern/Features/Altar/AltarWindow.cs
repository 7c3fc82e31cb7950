using Engine;

namespace HollowLantern;

/// <summary>The tab of what lasts beyond a run: its menus above, and at its foot the way to begin anew.</summary>
public sealed class AltarWindow : MenuWindow
{
    public enum SubMenuType { None = 0, Epic = 1, Soul = 2, Science = 3, ArtSociety = 4, Dimension = 5 }

    [Field(IsRequired = true)] private Template? _prestigePanelTemplate, _wheelOfLifePanelTemplate;
    [Field] private Template? _artSocietyMenuTemplate;

    private SceneObject? _bottomPanel;
    private Template? _bottomTemplate;

    /// <summary>After every order, also when it changes nothing.</summary>
    public static event Action? OnSubMenuChanged;

    /// <summary>The menu that lies over the tab. Each menu sets it while it is shown.</summary>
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

    public void OnClickArtSocietyMenu() => Open(_artSocietyMenuTemplate);

    protected override void OnCreate()
    {
        base.OnCreate();
        SubMenu = SubMenuType.None; // The last window may have gone with a menu open.
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not null) ShowBottom();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnUnlockedContentsChanged -= ShowBottom;
        if (isOn) save.OnUnlockedContentsChanged += ShowBottom;
    }

    /// <summary>Where there are other dimensions the wheel of life lifts the souls, and nobody gives up a run for them.</summary>
    private void ShowBottom()
    {
        var template = UserData.Data.IsUnlockedContents(ContentsType.Dimension) ? _wheelOfLifePanelTemplate : _prestigePanelTemplate;
        if (template == _bottomTemplate && _bottomPanel.Exists()) return;
        if (_bottomPanel.Exists()) Scene.Destroy(_bottomPanel);
        _bottomTemplate = template;
        _bottomPanel = Scene.Instantiate(template!, _bottomContentPivot.Object);
        GetAbove<UIBase>()?.Reordering(_bottomContentPivot, true);
    }
}
