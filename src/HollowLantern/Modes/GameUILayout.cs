namespace HollowLantern;

/// <summary>What the lobby shows while a game runs.</summary>
public struct GameUILayout
{
    public bool NoBottomMenu, NoWeaponBuyAndEnhance, HideHaveNotWeapon, NoResearchAndFieldPanel, NoDivineBeast, NoUpgradeCount;
}
