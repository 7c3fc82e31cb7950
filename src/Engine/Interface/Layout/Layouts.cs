namespace Engine;

/// <summary>
/// Knows which layouts have something to do and does it once per frame: widths from the inside out, then placing from
/// the outside in, then the same for heights. A frame without changes costs nothing.
/// </summary>
public sealed class Layouts
{
    private const int MostRounds = 8;

    private readonly Scene _scene;
    private readonly Canvases _canvases;
    private readonly Log _log;
    private readonly List<SceneObject> _marked = [];
    private SceneObject? _restless;

    internal Layouts(Scene scene, Canvases canvases, Log log)
    {
        (_scene, _canvases, _log) = (scene, canvases, log);
        scene.StructureChanged += Mark;
        scene.Resized += rect =>
        {
            // Sizes that a layout gave have been dealt with in the same pass.
            if (rect.Size != rect.LaidOutSize) Mark(rect.Object);
        };
    }

    /// <summary>Layouts that were rebuilt since the start, for tests and figures.</summary>
    internal long Rebuilds { get; private set; }

    /// <summary>Tells that an object asks for another size now, or has other children.</summary>
    public void Mark(SceneObject changed)
    {
        var top = IsLaidOut(changed) ? changed : changed.Parent;
        if (top is null || !IsLaidOut(top)) return;
        while (top.Parent is { } above && IsLaidOut(above)) top = above;
        if (top.Rect!.IsLayoutMarked) return;
        top.Rect.IsLayoutMarked = true;
        _marked.Add(top);
    }

    /// <summary>Lays out an object and everything below it at once.</summary>
    public void Rebuild(SceneObject root)
    {
        if (!root.Exists()) return;
        Rebuilds++;
        for (var axis = 0; axis < 2; axis++)
        {
            MeasureAll(root, axis);
            ArrangeAll(root, axis);
        }
    }

    /// <summary>Lays out what is marked, without waiting for the end of the frame.</summary>
    public void RebuildMarked()
    {
        for (var i = 0; i < _marked.Count; i++)
        {
            var root = _marked[i];
            root.Rect!.IsLayoutMarked = false;
            if (root.Exists() && root.IsActive) Rebuild(root);
        }
        _marked.Clear();
    }

    internal void Run()
    {
        _canvases.Fit();
        for (var round = 0; round < MostRounds; round++)
        {
            _scene.ReportSizes();
            if (_marked.Count == 0) return;
            RebuildMarked();
        }
        if (_marked.Count == 0 || _marked[0] == _restless) return;
        _restless = _marked[0];
        _log.Warning($"The layout of {_restless.Path} does not come to rest.");
    }

    /// <summary>What all components of an object ask for together.</summary>
    internal static LayoutSize SizeOf(SceneObject part, int axis)
    {
        LayoutSize asked = default;
        LayoutElement? element = null;
        foreach (var component in part.ComponentList)
        {
            if (!component.Enabled || component.IsDestroyed) continue;
            if (component is LayoutElement own) element ??= own;
            else if (component is ILayoutSize sized)
            {
                var size = sized.GetLayoutSize(axis);
                asked = new(Math.Max(asked.Minimum, size.Minimum), Math.Max(asked.Preferred, size.Preferred), Math.Max(asked.Flexible, size.Flexible));
            }
        }
        if (element is not null) asked = element.Override(asked, axis);
        return asked with { Preferred = Math.Max(asked.Minimum, asked.Preferred) };
    }

    internal static void SetSize(RectTransform rect, int axis, float size)
    {
        if (rect.Size[axis] != size) rect.SetSize(axis, size);
        rect.LaidOutSize = rect.Size;
    }

    private static void MeasureAll(SceneObject at, int axis)
    {
        foreach (var child in at.ChildList)
            if (child.IsActiveSelf && IsLaidOut(child)) MeasureAll(child, axis);
        foreach (var component in at.ComponentList)
            if (component is LayoutGroup { Enabled: true } group) group.Measure(axis);
    }

    private static void ArrangeAll(SceneObject at, int axis)
    {
        foreach (var component in at.ComponentList)
            if (component is FitToContent { Enabled: true } fitter) fitter.Fit(at.Rect!, axis);
        foreach (var component in at.ComponentList)
            if (component is LayoutGroup { Enabled: true } group) group.Arrange(axis);
        foreach (var child in at.ChildList)
            if (child.IsActiveSelf && IsLaidOut(child)) ArrangeAll(child, axis);
    }

    private static bool IsLaidOut(SceneObject at)
    {
        if (at.Rect is null || at.IsDestroyed) return false;
        foreach (var component in at.ComponentList)
            if (component is LayoutPart { Enabled: true }) return true;
        return false;
    }
}
