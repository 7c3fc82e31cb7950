/*
 * Pushes its own size, limited and then enlarged, to a target on the chosen axes, whenever it is
 * enabled or its rectangle changes.
 */
using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Gives its size, within those of two others and with something added, to another rectangle.</summary>
public sealed class SizeMatcher : UIComponent
{
    [Field] private RectTransform? _target, _min, _max;
    [Field] private bool _matchX, _matchY;
    [Field] private Vector2 _delta;

    public void Refresh()
    {
        if (!_target.Exists()) return;
        var size = rectTransform.Size;
        if (_min.Exists()) size = Vector2.Max(size, _min.Size);
        if (_max.Exists()) size = Vector2.Min(size, _max.Size);
        // The addition follows the limits and may pass them: 120 with a maximum of 100 and 10
        // added gives 110.
        if (_matchX) _target.SetSize(0, size.X + _delta.X);
        if (_matchY) _target.SetSize(1, size.Y + _delta.Y);
    }

    protected override void OnEnable() => Refresh();
    protected override void OnRectChange() => Refresh();
}
