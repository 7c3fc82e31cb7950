using Engine;

namespace QuenAsset;

/// <summary>Fills the rectangle with a texture in its own size, over and over, and lets it glide.</summary>
public sealed class PatternRawImageScroll : RawImageScroll
{
    /// <summary>Of the number of repeats: 2 shows the pattern half as large.</summary>
    [Field] private float _patternSizeMultiplier = 1f;

    protected override void OnEnable()
    {
        base.OnEnable();
        Apply();
    }

    protected override void OnRectChange() => Apply();

    private void Apply()
    {
        if (!RawImage.Texture.Exists()) return;
        var repeats = rectTransform.Size * _patternSizeMultiplier;
        RawImage.UvArea = RawImage.UvArea with { Width = repeats.X / RawImage.Texture.Width, Height = repeats.Y / RawImage.Texture.Height };
    }
}
