using System.Collections;

namespace HollowLantern;

/// <summary>The screen of a battle.</summary>
public abstract partial class UIGame : UIBase
{
    /// <summary>Where falling gold lands.</summary>
    public Engine.RectTransform? ScreenBottom => null;

    public virtual void Init(Game game) { }
    public virtual IEnumerator Load() { yield return null; }
    public virtual void PostLoad() { }
    public virtual void PreReady() { }
    public virtual IEnumerator Ready() { yield return null; }
    public virtual void PostReady() { }
    public virtual void OnStartGame() { }
    public virtual void OnCloseGame() { }
    public virtual void Process() { }
}
