using System.Numerics;

namespace Engine;

/// <summary>
/// Finds the topmost graphic under a point of the screen: sheet by sheet from the front, each against its drawing
/// order, so that the first one found is the answer.
/// </summary>
internal sealed class HitTest(Canvases canvases)
{
    /// <summary>What the objects above make of a part: whether its raycaster is on and whether the groups let it block.</summary>
    private record struct Gate(bool IsOn, bool IsBlocking);

    private Vector2 _world;

    public SceneObject? Find(Vector2 screen)
    {
        var sheets = canvases.FrontToBack;
        for (var i = 0; i < sheets.Count; i++)
        {
            var world = sheets[i].ToWorld(screen);
            _world = new(world.X, world.Y);
            if (TryPassAbove(sheets[i].Object.Parent, out var gate) && Walk(sheets[i].Object, gate, sheets[i]) is { } hit) return hit;
        }
        return null;
    }

    /// <summary>Looks up from a sheet; false when something there hides it at this point.</summary>
    private bool TryPassAbove(SceneObject? at, out Gate gate)
    {
        gate = new(true, true);
        bool hasCaster = false, hasLastGroup = false;
        for (; at is not null; at = at.Parent)
        {
            foreach (var component in at.ComponentList)
            {
                switch (component)
                {
                    case Canvas { IsLive: false }:
                    case RectClip or Mask when component.IsLive && !IsInside(at.Rect, out _):
                        return false;
                    case Raycaster caster when !hasCaster:
                        hasCaster = true;
                        gate.IsOn = caster.IsLive;
                        break;
                    case CanvasGroup { IsLive: true } group when !hasLastGroup:
                        gate.IsBlocking &= group.BlocksRaycasts;
                        hasLastGroup = group.IgnoresParents;
                        break;
                }
            }
        }
        return true;
    }

    private SceneObject? Walk(SceneObject at, Gate gate, Canvas sheet)
    {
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
                    gate.IsBlocking = group.BlocksRaycasts && (gate.IsBlocking || group.IgnoresParents);
                    break;
                case RectClip or Mask when components[i].IsLive && !IsInside(at.Rect, out _):
                    return null;
                case Canvas canvas when !canvas.IsLive || (canvas != sheet && canvas.IsSheet):
                    return null;
                case Raycaster caster:
                    gate.IsOn = caster.IsLive;
                    break;
            }
        }
        var children = at.ChildList;
        for (var i = children.Count - 1; i >= 0; i--)
            if (children[i].IsActive && Walk(children[i], gate, sheet) is { } hit) return hit;
        return graphic is { IsRaycastTarget: true } && gate is { IsOn: true, IsBlocking: true } &&
               IsInside(at.Rect, out var point) && graphic.IsHit(point) ? at : null;
    }

    private bool IsInside(RectTransform? rect, out Vector2 point)
    {
        point = default;
        return rect is not null && rect.TryFromWorldFlat(_world, out point) && rect.Area.Contains(point);
    }
}
