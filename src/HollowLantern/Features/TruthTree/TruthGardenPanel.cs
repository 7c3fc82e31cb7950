using Engine;

namespace HollowLantern;

/// <summary>The truth garden: tree, spring, path and the sage's stone. Its second half has virtues, enlightenment and the path.</summary>
public sealed class TruthGardenPanel : ExpandingContents
{
    private const string Stone = "sage";

    [Field] private ToggleGroupComponent _toggleMenu = null!;

    /// <summary>Where seeds come from.</summary>
    public void ShowStone() => _toggleMenu.Value = Stone;

    protected override long NoticeState => UserState.Content_TruthGardenExpansion;
    protected override ContentsType Expansion => ContentsType.TruthGardenExpansion;
}
