using Engine;

namespace QuenAsset;

/// <summary>Plays something once and frees itself at its end. Outside a pool it can clear itself away.</summary>
public abstract class PoolablePlayer : Component, IPoolable
{
    private StopActionType _stopAction;

    public bool IsUsing { get; private set; }

    protected void Begin(StopActionType stopAction)
    {
        _stopAction = stopAction;
        Object.SetActive(true);
        IsUsing = true;
    }

    /// <summary>Does with the object what the stop action says.</summary>
    protected void PutAway(Component player)
    {
        if (_stopAction == StopActionType.Destroy) Scene.Destroy(Object);
        else if (_stopAction == StopActionType.Deactivate) Object.SetActive(false);
        else player.Enabled = false;
    }

    protected void Free() => IsUsing = false;
}
