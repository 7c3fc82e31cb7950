/*
 * After the updates of each frame, copies the chosen sides of a target's size to its own
 * rectangle; a side that isn't followed keeps its own size but is still limited.
 */
using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Takes the size of another rectangle, within limits.</summary>
public sealed class RectTransformSizeFollower : UIComponent
{
    [Field] private RectTransform? _target;
    [Field] private bool _followWidth, _followHeight;
    [Field] private ToggleValue<float> _minWidth, _maxWidth, _minHeight, _maxHeight;

    private Vector2 _size;

    protected override void OnAfterUpdate()
    {
        if (!_target.Exists()) return;
        var (own, target) = (rectTransform.SizeDelta, _target.Size);
        var size = new Vector2(Limit(_followWidth ? target.X : own.X, _minWidth, _maxWidth), Limit(_followHeight ? target.Y : own.Y, _minHeight, _maxHeight));
        // Compares with the size last written here, so a steady target causes no new write.
        if (Vector2.DistanceSquared(size, _size) < 1e-10f) return;
        rectTransform.SizeDelta = _size = size;
    }

    private static float Limit(float size, ToggleValue<float> min, ToggleValue<float> max)
    {
        // The upper limit comes last and wins: with a minimum of 200 and a maximum of 100 the
        // result is 100.
        if (min.IsEnabled) size = Math.Max(size, min.Value);
        return max.IsEnabled ? Math.Min(size, max.Value) : size;
    }
}
