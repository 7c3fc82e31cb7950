namespace HollowLantern;

/// <summary>Chaos chamber and tachyon lab.</summary>
public sealed class SigmaPanel : ExpandingContents
{
    protected override long NoticeState => UserState.Content_Omega;
}
