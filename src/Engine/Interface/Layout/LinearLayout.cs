namespace Engine;

/// <summary>Children side by side, from left to right.</summary>
public sealed class HorizontalLayout : LinearLayout
{
    private protected override int MainAxis => 0;
}

/// <summary>Children one below the other, from the top.</summary>
public sealed class VerticalLayout : LinearLayout
{
    private protected override int MainAxis => 1;
}

public abstract class LinearLayout : LayoutGroup
{
    private float _spacing;
    private bool _controlsWidth, _controlsHeight, _expandsWidth, _expandsHeight;

    /// <summary>Room between neighbours.</summary>
    public float Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>Gives the children the width that they ask for; off, they keep their own.</summary>
    public bool ControlsWidth { get => _controlsWidth; set => Set(ref _controlsWidth, value); }

    /// <summary>Gives the children the height that they ask for; off, they keep their own.</summary>
    public bool ControlsHeight { get => _controlsHeight; set => Set(ref _controlsHeight, value); }

    /// <summary>Shares out spare width among all children, also those that ask for none.</summary>
    public bool ExpandsWidth { get => _expandsWidth; set => Set(ref _expandsWidth, value); }

    /// <summary>Shares out spare height among all children, also those that ask for none.</summary>
    public bool ExpandsHeight { get => _expandsHeight; set => Set(ref _expandsHeight, value); }

    private protected abstract int MainAxis { get; }

    private bool Controls(int axis) => axis == 0 ? _controlsWidth : _controlsHeight;
    private bool Expands(int axis) => axis == 0 ? _expandsWidth : _expandsHeight;

    private LayoutSize Ask(RectTransform item, int axis)
    {
        var size = Controls(axis) ? Layouts.SizeOf(item.Object, axis) : new(item.Size[axis], item.Size[axis], 0f);
        return Expands(axis) ? size with { Flexible = Math.Max(1f, size.Flexible) } : size;
    }

    private protected override LayoutSize MeasureItems(int axis)
    {
        float min = 0f, preferred = 0f, flexible = 0f;
        foreach (var item in Items)
        {
            var size = Ask(item, axis);
            if (axis == MainAxis)
                (min, preferred, flexible) = (min + size.Minimum, preferred + size.Preferred, flexible + size.Flexible);
            else
                (min, preferred, flexible) = (Math.Max(min, size.Minimum), Math.Max(preferred, size.Preferred), Math.Max(flexible, size.Flexible));
        }
        var fixedRoom = PaddingOn(axis) + (axis == MainAxis ? _spacing * Math.Max(0, Items.Count - 1) : 0f);
        return new(min + fixedRoom, preferred + fixedRoom, flexible);
    }

    internal override void Arrange(int axis)
    {
        if (axis == MainAxis) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    private void ArrangeAlong(int axis)
    {
        var (min, preferred, flexible) = GetLayoutSize(axis);
        var room = Rect!.Size[axis];
        var spare = Math.Max(0f, room - preferred);
        var fullness = preferred > min ? Math.Clamp((room - min) / (preferred - min), 0f, 1f) : 1f;
        var perShare = flexible > 0f ? spare / flexible : 0f;
        var at = StartOf(axis) + (flexible > 0f ? 0f : spare * AlignmentOn(axis));
        foreach (var item in Items)
        {
            var asked = Ask(item, axis);
            var slot = asked.Minimum + (asked.Preferred - asked.Minimum) * fullness + asked.Flexible * perShare;
            PlaceIn(item, axis, at, slot, slot);
            at += slot + _spacing;
        }
    }

    private void ArrangeAcross(int axis)
    {
        var room = Rect!.Size[axis] - PaddingOn(axis);
        foreach (var item in Items)
        {
            var asked = Ask(item, axis);
            PlaceIn(item, axis, StartOf(axis), room, asked.Flexible > 0f ? room : Math.Min(room, asked.Preferred));
        }
    }

    /// <summary>Aligns a child in its slot. A child that isn't controlled keeps its size, whatever it is granted.</summary>
    private void PlaceIn(RectTransform item, int axis, float start, float slot, float granted)
    {
        var size = Controls(axis) ? Math.Max(granted, Layouts.SizeOf(item.Object, axis).Minimum) : item.Size[axis];
        Place(item, axis, start + (slot - size) * AlignmentOn(axis), size);
    }
}
