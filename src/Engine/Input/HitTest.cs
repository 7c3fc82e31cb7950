using System.Numerics;

namespace Engine;

/// <summary>
/// Finds the topmost graphic under a point of the screen, in the order in which things are drawn: layer, order, then
/// place in the hierarchy. One walk over the canvases, without a list.
/// </summary>
internal sealed class HitTest(Canvases canvases)
{
    private SceneObject? _best;
    private long _bestKey;
    private Vector2 _world;

    public SceneObject? Find(Vector2 screen)
    {
        _best = null;
        var live = canvases.Live;
        for (var i = 0; i < live.Count; i++)
        {
            var canvas = live[i];
            if (!canvas.IsRoot) continue;
            var world = canvas.ToWorld(screen);
            _world = new(world.X, world.Y);
            var isBlocking = GroupsAboveBlock(canvas.Object.Parent);
            Walk(canvas.Object, canvas.SortKey, takesTaps: true, isBlocking, isFirstOfCanvas: true);
        }
        return _best;
    }

    private static bool GroupsAboveBlock(SceneObject? at)
    {
        for (; at is not null; at = at.Parent)
            if (at.Get<CanvasGroup>() is { IsLive: true } group)
            {
                if (!group.BlocksRaycasts) return false;
                if (group.IgnoresParents) return true;
            }
        return true;
    }

    private void Walk(SceneObject at, long key, bool takesTaps, bool isBlocking, bool isFirstOfCanvas = false)
    {
        if (!at.IsActive) return;
        Graphic? graphic = null;
        var components = at.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case Graphic { IsLive: true } found:
                    graphic ??= found;
                    break;
                case CanvasGroup { IsLive: true } group:
                    isBlocking = group.BlocksRaycasts && (isBlocking || group.IgnoresParents);
                    break;
                case RectClip { IsLive: true }:
                    if (!IsInside(at.Rect, out _)) return;
                    break;
                case Canvas canvas:
                    if (!canvas.IsLive) return;
                    if ((canvas.HasOwnOrder || canvas.IsOverlay) && !isFirstOfCanvas) key = canvas.SortKey;
                    break;
                case Raycaster caster:
                    takesTaps = caster.IsLive;
                    break;
            }
        }
        if (graphic is { IsRaycastTarget: true } && takesTaps && isBlocking && IsInside(at.Rect, out var point) &&
            IsInFront(at, key) && graphic.IsHit(point))
            (_best, _bestKey) = (at, key);
        var children = at.ChildList;
        for (var i = 0; i < children.Count; i++) Walk(children[i], key, takesTaps, isBlocking);
    }

    private bool IsInside(RectTransform? rect, out Vector2 point)
    {
        point = default;
        return rect is not null && rect.TryFromWorldFlat(_world, out point) && rect.Area.Contains(point);
    }

    /// <summary>At equal order whatever comes later in the hierarchy is in front.</summary>
    private bool IsInFront(SceneObject candidate, long key)
    {
        if (_best is null || key > _bestKey) return true;
        return key == _bestKey && candidate.IsAfter(_best);
    }
}
