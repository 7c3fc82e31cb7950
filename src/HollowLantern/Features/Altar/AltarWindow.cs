using Engine;
using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The tab of what lasts beyond a run: its menus above, and at its foot the way to begin anew.</summary>
public sealed class AltarWindow : MenuWindow
{
    public enum SubMenuType { None = 0, Epic = 1, Soul = 2, Science = 3, ArtSociety = 4, Dimension = 5 }

    [Field(IsRequired = true)] private RectTransform _bottomContentPivot = null!;
    [Field(IsRequired = true)] private Template? _prestigePanelTemplate, _wheelOfLifePanelTemplate;
    [Field] private Template? _systemManagerTemplate, _epicMenuTemplate, _soulMenuTemplate, _scienceMenuTemplate, _artSocietyMenuTemplate, _dimensionMenuTemplate;

    private SceneObject? _bottomPanel;
    private Template? _bottomTemplate;
    private UserData? _boundData;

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

    public override DisplayCurrency DisplayCurrencyType =>
        SubMenu == SubMenuType.None ? DisplayCurrency.Soul
        : UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top) ? top.DisplayCurrency
        : DisplayCurrency.None;

    public void OnClickSystemManager() => Open(_systemManagerTemplate);
    public void OnClickEpicMenu() => Open(_epicMenuTemplate);
    public void OnClickSoulMenu() => Open(_soulMenuTemplate);
    public void OnClickScienceMenu() => Open(_scienceMenuTemplate);
    public void OnClickArtSocietyMenu() => Open(_artSocietyMenuTemplate);
    public void OnClickDimensionMenu() => Open(_dimensionMenuTemplate);

    protected override void OnCreate()
    {
        base.OnCreate();
        SubMenu = SubMenuType.None; // The last window may have gone with a menu open.
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _boundData?.OnUnlockedContentsChanged -= ShowBottom;
        _boundData = null;
        if (GameData is null) return;
        _boundData = UserData.Data;
        _boundData.OnUnlockedContentsChanged += ShowBottom;
        ShowBottom();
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
