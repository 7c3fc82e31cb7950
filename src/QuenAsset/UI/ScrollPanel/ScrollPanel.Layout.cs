/*
 * Gives the places in a list's window their views and frees the others for reuse. LayOut is one
 * pass: FindPlaces walks all entries and notes those near the window in _places, KeepViews matches
 * the views in use to them, Fill takes pooled views for the rest and binds data, and Sort orders
 * the siblings. A freed view has index -1, so it is drawn anew when it is taken again.
 */
using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Puts views where the window is, whenever the content has moved.</summary>
public sealed partial class ScrollPanel
{
    /// <summary>
    /// Infinitely far from any finite position, so the distance check in LayOut lets the pass run
    /// even when the content stands still.
    /// </summary>
    private static readonly Vector2 Nowhere = new(float.PositiveInfinity);

    private readonly List<Place> _places = [];
    /// <summary>
    /// A row of a grid stands under every index it covers: one at 6 with three items is found under
    /// 6, 7 and 8.
    /// </summary>
    private readonly Dictionary<int, ScrollComponent> _components = [];
    private Vector2 _prevPosition = Nowhere;

    /// <summary>From the first change of data on every view is filled whenever the list moves, so that none shows old data.</summary>
    private bool _isDataUpdated;

    /// <summary>In the coming pass: the data may be another, and all is to be drawn anew.</summary>
    private bool _isNews, _isRefreshed;

    /// <summary>A part of the window that wants a view.</summary>
    private record struct Place(int Index, int ItemCount, ScrollComponent Template, float Start, ScrollComponent? View);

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
        // Stored only after the checks above, so a pass skipped for lack of scale is tried again
        // at the next call.
        _prevPosition = position;

        FindPlaces(controller);
        KeepViews();
        _components.Clear();
        for (var i = 0; i < _places.Count; i++) _places[i] = Fill(controller, _places[i]);
        foreach (var place in _places) place.View!.SetActive(true);
        _isNews = _isRefreshed = false;
        Sort();
    }

    /// <summary>What the window shows, and one more on each side.</summary>
    private void FindPlaces(IScrollController controller)
    {
        _places.Clear();
        var (from, to) = (Offset, Offset + ViewLength);
        var drag = FindDrag(controller);
        var entries = new ScrollEntries(this, controller);
        while (entries.MoveNext())
        {
            var start = entries.Start + drag.ShiftOf(entries.Position);
            // The dragged item keeps its place wherever it is: freeing it would switch it off, and
            // its listener ends the drag when disabled. For a window from 200 to 500 and items of
            // 100, starts from 100 to 600 get a place.
            if (entries.Index == drag.Index || (start >= from - entries.Size && start <= to + entries.Size))
                _places.Add(new(entries.Index, entries.ItemCount, entries.Template!, start, null));
        }
        Content!.SetSize(Axis, entries.End + TrailingRoom);
    }

    /// <summary>Frees the views that have left the window, for those that come in.</summary>
    private void KeepViews()
    {
        foreach (var pool in _componentPoolMap.Values)
        {
            for (var i = 0; i < pool.Size; i++)
            {
                var view = pool[i];
                if (!view.IsUsing) continue;
                var at = FindPlace(view);
                if (at < 0) Free(view);
                else _places[at] = _places[at] with { View = view };
            }
        }
    }

    private int FindPlace(ScrollComponent view)
    {
        for (var i = 0; i < _places.Count; i++)
            if (_places[i].Index == view.Index && _places[i].Template == view.Template) return i;
        return -1;
    }

    private Place Fill(IScrollController controller, in Place place)
    {
        var view = place.View ?? (_componentPoolMap.TryGetValue(place.Template, out var pool) ? pool : NewPool(place.Template)).Next;
        for (var i = 0; i < place.ItemCount; i++) _components[place.Index + i] = view;
        view.SetUsing(true);
        view.rectTransform.AnchoredPosition = OnAxis(view.rectTransform.AnchoredPosition, Sign * place.Start);
        if (view.Index != place.Index) view.Object.SetName(place.Template.Object.Name, place.Index);
        if (view.Index != place.Index || _isDataUpdated)
        {
            // Worked out before SetIndex overwrites the old index. A view new to this index must
            // draw; one that kept it may compare its data first.
            var isAnew = _isRefreshed || view.Index != place.Index;
            view.SetIndex(place.Index);
            Bind(controller, view, place.ItemCount, isAnew);
        }
        return place with { View = view };
    }

    private void Bind(IScrollController controller, ScrollComponent view, int itemCount, bool isAnew)
    {
        if (view is not IScrollMultiItem row)
        {
            Bind(view, controller.GetData(view.Index), isAnew);
            return;
        }
        row.OnBeforeSetData(itemCount);
        var cells = row.GetComponents(itemCount);
        // With seven items in rows of three, the last row starts at 6 and also asks for 7 and 8;
        // ItemList answers null for those.
        for (var i = 0; i < cells?.Count && i < itemCount; i++)
            if (cells[i].Exists()) Bind(cells[i]!, controller.GetData(view.Index + i), isAnew);
        row.OnAfterSetData(itemCount);
    }

    private void Bind(ScrollComponent view, object? data, bool isAnew)
    {
        if (isAnew) view.SetData(data);
        else view.Bind(data, _isNews);
    }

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

    private void Release(ScrollComponent view)
    {
        // Has to run before Free, which sets the index to -1 and so loses where the view's entries
        // begin.
        for (var i = view.Index; _components.TryGetValue(i, out var at) && at == view; i++) _components.Remove(i);
        Free(view);
    }

    private static void Free(ScrollComponent view)
    {
        if (!view.Exists()) return;
        // The index goes first: switching off may end a drag, and FindDrag takes an index below 0
        // as no drag, so no new order is told.
        view.SetIndex(-1);
        view.SetActive(false);
        view.SetUsing(false);
    }

    private void Sort()
    {
        if (_hierarchySorting != HierarchySortingType.None)
        {
            for (var i = 0; i < _places.Count; i++)
                _places[_hierarchySorting == HierarchySortingType.DownIsFront ? i : _places.Count - 1 - i].View!.Object.SiblingIndex = i;
        }
        // Comes after the sorting, which would otherwise put the dragged item back among its
        // neighbours.
        if (_draggingComponent.Exists()) _draggingComponent.Object.MoveLast();
    }
}
