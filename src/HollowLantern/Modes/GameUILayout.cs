namespace HollowLantern;

/// <summary>What the lobby shows while a game runs.</summary>
public struct GameUILayout
{
    /// <summary>The tab that the lobby turns to when the game begins. <see cref="LobbyWindow.MenuType.None"/> hides them all.</summary>
    public LobbyWindow.MenuType? Menu;

    public UILobbyTop.DisplayCurrencyType? DisplayCurrencyType;
    public bool NoBottomMenu, NoWeaponBuyAndEnhance, HideHaveNotWeapon, NoResearchAndFieldPanel, NoDivineBeast, NoUpgradeCount;
}
