/*
 * Watches its own position in each update and, once it has moved, tests it against the viewport
 * and sets the group's alpha to 1 or 0. Its object stays active, so the updates that notice its
 * return go on.
 */
using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Hides what moves by itself while it is outside a window.</summary>
[Requires(typeof(CanvasGroup))]
public sealed class ViewportCulling : UIComponent
{
    [NullError] private RectTransform? _viewport;

    private CanvasGroup _canvasGroup = null!;
    private Vector2 _prevPosition;
    private bool _isFirstUpdated, _state;

    public void Refresh()
    {
        if (!_viewport.Exists()) return;
        var isVisible = _viewport.Contains(rectTransform);
        // The first test must write the alpha, because the initial false in the stored state is no
        // result yet.
        if (_isFirstUpdated && isVisible == _state) return;
        (_isFirstUpdated, _state) = (true, isVisible);
        _canvasGroup.Alpha = isVisible ? 1f : 0f;
    }

    protected override void OnCreate() => _canvasGroup = Get<CanvasGroup>()!;

    protected override void OnUpdate()
    {
        if (!_viewport.Exists())
        {
            Enabled = false;
            return;
        }
        var world = Transform.Position;
        // Directly under the viewport the anchored position counts, so moving both together isn't
        // taken for a move.
        var position = Transform.Parent == _viewport ? rectTransform.AnchoredPosition : new(world.X, world.Y);
        if (Vector2.DistanceSquared(position, _prevPosition) < 1e-10f) return;
        _prevPosition = position;
        Refresh();
    }
}
