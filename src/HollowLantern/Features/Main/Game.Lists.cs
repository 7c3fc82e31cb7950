namespace HollowLantern;

public partial class Game
{
    partial void OnClearElements() => WeaponPanel.IsScrollReset = ResearchPanel.IsScrollReset = FieldPanel.IsScrollReset = true;
}
