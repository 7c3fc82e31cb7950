namespace HollowLantern;

/// <summary>Wants the back key before any screen gets it.</summary>
public interface IBackKeyListener
{
    /// <summary>True when it took the key.</summary>
    bool OnBackKey();
}
