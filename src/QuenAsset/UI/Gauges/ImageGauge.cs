using Engine;

namespace QuenAsset;

/// <summary>Fills an image.</summary>
public sealed class ImageGauge : UIGauge
{
    [Field] private Image? _image;

    /// <summary>What the image shows of itself when empty and when full.</summary>
    [Field] private MinMaxFloat _fillRange = new(0f, 1f);

    protected override void Refresh()
    {
        if (_image.Exists()) _image.FillAmount = _fillRange.Value(ShownRatio);
    }
}
