using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>A menu of the dive's own: science or dimension. The top bar shows what it is paid with.</summary>
public abstract class ModeContentMenuPanel : AltarMenuPanel
{
    protected abstract ModeContentWindow.SubMenuType SubMenu { get; }
    protected abstract DisplayCurrency Currency { get; }

    protected override void OnEnable()
    {
        base.OnEnable();
        ModeContentWindow.SubMenu = SubMenu;
        SetDisplayCurrency(Currency);
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        ModeContentWindow.SubMenu = ModeContentWindow.SubMenuType.None;
    }
}

public sealed class ModeContentScienceMenuPanel : ModeContentMenuPanel
{
    protected override ModeContentWindow.SubMenuType SubMenu => ModeContentWindow.SubMenuType.Science;
    protected override DisplayCurrency Currency => DisplayCurrency.SciencePoint;
}

public sealed class ModeContentDimensionMenuPanel : ModeContentMenuPanel
{
    protected override ModeContentWindow.SubMenuType SubMenu => ModeContentWindow.SubMenuType.Dimension;
    protected override DisplayCurrency Currency => DisplayCurrency.DStone;
}
