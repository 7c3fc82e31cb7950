using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The lobby's upper edge: the player, what the open tab lives on, gems and the menu.</summary>
[UIResourcePath("UI/Lobby", "UILobbyTop"), UIManage(UIInstanceType.Single, Caching)]
public sealed partial class UILobbyTop : UIBase
{
    [Field] private ToggleComponent? _toggleBg;
    [Field] private ToggleComponent? _toggleGold, _toggleSoul;

    [NotField] public DisplayCurrencyType DisplayCurrency { get; set; }

    public void SetDisplayCurrency(DisplayCurrencyType type)
    {
        DisplayCurrency = type;
        RefreshDisplayCurrency();
    }

    public void RefreshDisplayCurrency()
    {
        E.SetToggle(_toggleBg, DisplayCurrency != DisplayCurrencyType.None);
        E.SetToggle(_toggleGold, DisplayCurrency == DisplayCurrencyType.Gold);
        E.SetToggle(_toggleSoul, DisplayCurrency == DisplayCurrencyType.Soul);
    }
}
