/*
 * Fills a PoolBase with copies of a scene component. The constructor checks the template and makes
 * the first copies; later PoolBase.Next reaches Make whenever it finds no free element. Clear
 * destroys the copies' objects but keeps BaseObj, so the pool can grow again.
 */
using Engine;

namespace QuenAsset;

/// <summary>A pool of copies of a template.</summary>
public sealed class Pool<T> : PoolBase<T> where T : Component, IPoolable
{
    private readonly Action<T>? _onInit;

    public Pool(T baseObj, Action<T>? onInit = null) : this(baseObj, 1, onInit) { }
    /// <summary>
    /// A missing template passes through as null, so that the check in the last constructor reports
    /// it.
    /// </summary>
    public Pool(T baseObj, int size, Action<T>? onInit = null) : this(baseObj, baseObj.OrNull()?.Transform.Parent, size, onInit) { }
    public Pool(T baseObj, Transform? parent, Action<T>? onInit = null) : this(baseObj, parent, 1, onInit) { }

    /// <param name="onInit">Runs once for each new copy.</param>
    public Pool(T baseObj, Transform? parent, int size, Action<T>? onInit = null)
    {
        if (!baseObj.Exists()) throw new ArgumentNullException(nameof(baseObj));
        (BaseObj, Parent, _onInit) = (baseObj, parent, onInit);
        // Make reads the members set above, so they come first.
        Expand(Math.Max(size, 1));
    }

    public T BaseObj { get; }

    /// <summary>What the copies stand below.</summary>
    public Transform? Parent { get; }

    /// <summary>Destroys all copies.</summary>
    public override void Clear()
    {
        foreach (var element in List)
            if (element.Exists()) element.Scene.Destroy(element.Object);
        base.Clear();
    }

    protected override T Make()
    {
        var copy = BaseObj.Scene.Instantiate(BaseObj, Parent?.Object);
        _onInit?.Invoke(copy);
        return copy;
    }
}
