using Engine;

namespace QuenAsset;

/// <summary>What a pool can hold. It tells by itself when it is free again; nobody gives it back.</summary>
public interface IPoolable
{
    bool IsUsing { get; }
}

/// <summary>A component whose user says when it is busy.</summary>
public class Poolable : Component, IPoolable
{
    public virtual bool IsUsing { get; set; }
}

/// <summary>What a player does with its object when it stops. In a pool it is <see cref="Deactivate"/>.</summary>
public enum StopActionType { Disable = 0, Deactivate = 1, Destroy = 2 }
