namespace Engine;

/// <summary>
/// Stands beside a <see cref="ScrollView"/> and makes it as high as what lies in it, up to a limit. From there on that scrolls.
/// </summary>
public sealed class ScrollLayout : LayoutGroup
{
    private float _maxHeight = 940f;

    public float MaxHeight { get => _maxHeight; set => Set(ref _maxHeight, value); }

    internal override void Arrange(int axis)
    {
        foreach (var item in Items)
        {
            // Its width is that of the window. How far it has been scrolled is the view's business.
            if (axis == 0) Place(item, axis, 0f, Rect!.Size.X);
            else Layouts.SetSize(item, axis, Layouts.SizeOf(item.Object, axis).Preferred);
        }
    }

    private protected override LayoutSize MeasureItems(int axis)
    {
        var preferred = 0f;
        foreach (var item in Items) preferred = Math.Max(preferred, Layouts.SizeOf(item.Object, axis).Preferred);
        return axis == 0 ? new(0f, preferred, 0f) : new(0f, Math.Min(preferred, _maxHeight), 0f);
    }
}
