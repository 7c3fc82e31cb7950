using Engine;
using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>A menu of the altar: the way back, and its <see cref="AltarPages"/>.</summary>
public class AltarMenuPanel : UIPanel
{
    [Field] private AltarWindow.SubMenuType _subMenu;

    /// <summary>For templates: a step back within the page, else back to the altar.</summary>
    public void OnClickBack()
    {
        if (!GoBack()) Hide();
    }

    /// <summary>The top bar shows souls, unless a page is paid with something else: it says so when it is enabled.</summary>
    public static void SetDisplayCurrency(DisplayCurrency currency)
    {
        if (UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top)) top.SetDisplayCurrency(currency);
    }

    /// <summary>One step back within the menu; false when only the way out of it is left.</summary>
    public virtual bool GoBack() => IStepBack.GoBackBelow(Object);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (_subMenu != AltarWindow.SubMenuType.None) AltarWindow.SubMenu = _subMenu;
        SetDisplayCurrency(DisplayCurrency.Soul);
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        if (_subMenu != AltarWindow.SubMenuType.None) AltarWindow.SubMenu = AltarWindow.SubMenuType.None;
        SetDisplayCurrency(DisplayCurrency.Soul);
    }
}
