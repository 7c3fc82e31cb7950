namespace HollowLantern;

/// <summary>The screen of a battle.</summary>
public abstract partial class UIGame : UIBase
{
    /// <summary>Where falling gold lands, in the world.</summary>
    public float ScreenBottom => 0f;

    public virtual void Process() { }
}
