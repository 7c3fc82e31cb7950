namespace HollowLantern;

/// <summary>The truth garden: tree, spring, path and the sage's stone. Its second half has virtues, enlightenment and the path.</summary>
public sealed class TruthGardenPanel : ExpandingContents
{
    protected override long NoticeState => UserState.Content_TruthGardenExpansion;
    protected override ContentsType Expansion => ContentsType.TruthGardenExpansion;
}
