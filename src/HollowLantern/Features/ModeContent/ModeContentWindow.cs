using Engine;
using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The tab that a dive adds: the altar's menus on the dive's own progress, and its science and dimension.</summary>
public sealed class ModeContentWindow : MenuWindow
{
    public enum SubMenuType { None = 0, Epic = 1, Soul = 2, Science = 3, Dimension = 5 }

    [Field(IsRequired = true)] private RectTransform _bottomContentPivot = null!;
    [Field] private Template? _bottomPanelTemplate;
    [Field] private Template? _systemManagerTemplate, _epicMenuTemplate, _soulMenuTemplate, _scienceMenuTemplate, _dimensionMenuTemplate;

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

    public override DisplayCurrency DisplayCurrencyType =>
        SubMenu == SubMenuType.None ? DisplayCurrency.Soul
        : UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top) ? top.DisplayCurrency
        : DisplayCurrency.None;

    public void OnClickSystemManager() => Open(_systemManagerTemplate);
    public void OnClickEpicMenu() => Open(_epicMenuTemplate);
    public void OnClickSoulMenu() => Open(_soulMenuTemplate);
    public void OnClickScienceMenu() => Open(_scienceMenuTemplate);
    public void OnClickDimensionMenu() => Open(_dimensionMenuTemplate);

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
