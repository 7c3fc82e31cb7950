using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Puts views where the window is, whenever the content has moved.</summary>
public sealed partial class ScrollPanel
{
    private static readonly Vector2 Nowhere = new(float.PositiveInfinity);

    private readonly List<ScrollComponent> _placed = [];
    private readonly Dictionary<int, ScrollComponent> _components = [], _lastComponents = [];
    private Vector2 _prevPosition = Nowhere;

    /// <summary>From the first change of data on every view is filled whenever the list moves, so that none shows old data.</summary>
    private bool _isDataUpdated;

    /// <summary>How far the content has been scrolled.</summary>
    private float Offset => -Sign * Content!.AnchoredPosition[Axis];

    private float ViewLength => View.Size[Axis];

    private void LayOut()
    {
        if (!Content.Exists() || Controller is not { } controller) return;
        var position = Content.AnchoredPosition;
        if (Vector2.DistanceSquared(position, _prevPosition) < 1e-10f) return;
        // A popup that grows out of nothing has no room yet.
        var scale = Content.WorldScale;
        if (MathF.Abs(scale.X) <= float.Epsilon || MathF.Abs(scale.Y) <= float.Epsilon) return;
        _prevPosition = position;

        foreach (var (index, view) in _components) _lastComponents[index] = view;
        _components.Clear();
        _placed.Clear();
        var (from, to) = (Offset, Offset + ViewLength);
        var drag = FindDrag(controller);
        var entries = new ScrollEntries(this, controller);
        while (entries.MoveNext())
        {
            var start = entries.Start + drag.ShiftOf(entries.Position);
            if (entries.Index != drag.Index && (start < from - entries.Size || start > to + entries.Size)) continue;
            Place(controller, entries, start);
        }
        Content.SetSize(Axis, entries.End + TrailingRoom);
        ReleaseLeft();
        foreach (var view in _placed) view.SetActive(true);
        Sort();
    }

    private void Place(IScrollController controller, in ScrollEntries entry, float start)
    {
        var index = entry.Index;
        if (!_lastComponents.TryGetValue(index, out var view) || view.Index != index || view.Template != entry.Template) view = Take(entry.Template!);
        for (var i = 0; i < entry.ItemCount; i++) _components[index + i] = view;
        _placed.Add(view);
        view.SetUsing(true);
        view.rectTransform.AnchoredPosition = OnAxis(view.rectTransform.AnchoredPosition, Sign * start);
        if (view.Index == index && !_isDataUpdated) return;
        if (view.Index != index) view.Object.SetName(entry.Template!.Object.Name, index);
        view.SetIndex(index);
        Fill(controller, view, entry.ItemCount);
    }

    private static void Fill(IScrollController controller, ScrollComponent view, int itemCount)
    {
        if (view is not IScrollMultiItem row)
        {
            view.SetData(controller.GetData(view.Index));
            return;
        }
        row.OnBeforeSetData(itemCount);
        var cells = row.GetComponents(itemCount);
        for (var i = 0; i < cells?.Count; i++)
            if (cells[i].Exists()) cells[i]!.SetData(controller.GetData(view.Index + i));
        row.OnAfterSetData(itemCount);
    }

    private ScrollComponent Take(ScrollComponent template) =>
        (_componentPoolMap.TryGetValue(template, out var pool) ? pool : NewPool(template)).Next;

    private Pool<ScrollComponent> NewPool(ScrollComponent template) =>
        _componentPoolMap[template] = new(template, Content, view => InitializeComponent(template, view));

    private void InitializeComponent(ScrollComponent template, ScrollComponent view)
    {
        view.Template = template;
        view.SetActive(false);
        Hang(view.rectTransform, IsColumn ? 1f : 0f);
        ListenToDrag(view);
        OnInitComponent.SafeInvoke(view);
    }

    /// <summary>Frees what has left the window: only now, so that no view leaves and comes back in one frame.</summary>
    private void ReleaseLeft()
    {
        foreach (var pool in _componentPoolMap.Values)
        {
            for (var i = 0; i < pool.Size; i++)
                if (pool[i].IsUsing && GetComponentAtIndex(pool[i].Index) != pool[i]) Free(pool[i]);
        }
        _lastComponents.Clear();
    }

    private void Release(ScrollComponent view)
    {
        for (var i = view.Index; _components.TryGetValue(i, out var at) && at == view; i++) _components.Remove(i);
        Free(view);
    }

    private static void Free(ScrollComponent view)
    {
        if (!view.Exists()) return;
        view.SetIndex(-1);
        view.SetActive(false);
        view.SetUsing(false);
    }

    private void Sort()
    {
        if (_hierarchySorting != HierarchySortingType.None)
        {
            for (var i = 0; i < _placed.Count; i++)
                _placed[_hierarchySorting == HierarchySortingType.DownIsFront ? i : _placed.Count - 1 - i].Object.SiblingIndex = i;
        }
        if (_draggingComponent.Exists()) _draggingComponent.Object.MoveLast();
    }
}
