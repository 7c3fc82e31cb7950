namespace HollowLantern;

/// <summary>A page on which something can be opened. The way back closes that first, and leaves the page only then.</summary>
public interface IStepBack
{
    /// <returns>False when nothing was open.</returns>
    bool GoBack();
}
