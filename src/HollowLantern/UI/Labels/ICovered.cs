namespace HollowLantern;

/// <summary>A place over which a notice may lie. News on its pages wait until they can be seen.</summary>
public interface ICovered
{
    bool IsCovered { get; }
}
