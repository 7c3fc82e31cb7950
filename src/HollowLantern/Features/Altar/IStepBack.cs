namespace HollowLantern;

/// <summary>A page of the altar on which something can be opened. The way back closes that first, and leaves the menu only then.</summary>
public interface IStepBack
{
    /// <returns>False when nothing was open.</returns>
    bool GoBack();
}
