namespace HollowLantern;

public partial class Game
{
    /// <summary>What the player buys begins anew, and so do the lists of it.</summary>
    private static void ResetLists() => WeaponPanel.IsScrollReset = ResearchPanel.IsScrollReset = FieldPanel.IsScrollReset = true;
}
