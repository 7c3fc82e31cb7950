using Engine;

namespace HollowLantern;

/// <summary>A screen's order, and that of the canvases and sorting groups on it, which stand a fixed number above.</summary>
public partial class UIBase
{
    /// <summary>The order that each part had of its own when it was first met.</summary>
    private readonly Dictionary<ISorted, int> _ownOrders = [];

    private bool _isSubOrderingComponentCollected;

    protected virtual void OnOrdering(int layerId, int order)
    {
        (SortingLayerId, SortingOrder) = (layerId, order);
        ApplyOrder();
        if (!_isSubOrderingComponentCollected) Collect(Object);
        _isSubOrderingComponentCollected = true;
        foreach (var (part, own) in _ownOrders)
        {
            if (!((Component)part).Exists()) _ownOrders.Remove(part);
            else if (part.SortingLayer == Canvas.SortingLayer && part.Order != order + own) part.Order = order + own;
        }
        OnOrderChanged.SafeInvoke();
    }

    /// <summary>To be called after the screen got new parts that sort by themselves.</summary>
    public void Reordering(bool clearAll = false) => Reordering(null, clearAll);

    /// <summary>The same for what lies below one of its parts. Known parts keep their order, whatever is asked for.</summary>
    public virtual void Reordering(Transform? transform, bool clearAll = false)
    {
        Collect(transform.Exists() ? transform.Object : Object);
        _isSubOrderingComponentCollected = true;
        OnOrdering(SortingLayerId, SortingOrder);
    }

    private void ApplyOrder()
    {
        Canvas.SortingLayer = App.SortingLayers.NameOf(SortingLayerId);
        if (!Canvas.IsOverlay) Canvas.Order = SortingOrder;
    }

    private void Collect(SceneObject top)
    {
        var canvases = new List<Canvas>();
        top.GetAllBelow(canvases, includeInactive: true);
        foreach (var canvas in canvases)
            if (canvas != Canvas && canvas.HasOwnOrder) Know(canvas);
        var groups = new List<SortingGroup>();
        top.GetAllBelow(groups, includeInactive: true);
        foreach (var group in groups) Know(group);
    }

    private void Know(ISorted part)
    {
        if (((Component)part).Get<UISorting>() is { IsOrdering: true } || _ownOrders.ContainsKey(part)) return;
        // A copy of a known part has the screen's order in it already.
        var above = part.Order - SortingOrder;
        _ownOrders[part] = above is >= 0 and <= UISorting.MaxOrder ? above : part.Order;
    }
}
