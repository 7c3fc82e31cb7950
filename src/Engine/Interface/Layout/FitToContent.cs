namespace Engine;

/// <summary>Gives its own rectangle the size that its content prefers: a text, or the layout group beside it.</summary>
public sealed class FitToContent : LayoutPart
{
    private bool _fitsWidth, _fitsHeight;

    public bool FitsWidth { get => _fitsWidth; set => Set(ref _fitsWidth, value); }
    public bool FitsHeight { get => _fitsHeight; set => Set(ref _fitsHeight, value); }

    internal void Fit(RectTransform rect, int axis)
    {
        if (axis == 0 ? _fitsWidth : _fitsHeight) Layouts.SetSize(rect, axis, Layouts.SizeOf(rect.Object, axis).Preferred);
    }
}
