using System.Collections;

namespace HollowLantern;

/// <summary>A part of a game that goes through its stages with it.</summary>
public abstract class GameSystem : GameElement
{
    public virtual void PreLoad() { }
    public virtual IEnumerator Load() { yield return null; }
    public virtual void PostLoad() { }
    public virtual void PreReady() { }
    public virtual IEnumerator Ready() { yield return null; }
    public virtual void PostReady() { }
    public virtual void OnStartGame() { }
    public virtual void OnCloseGame() { }
    public virtual void Process() { }
}
