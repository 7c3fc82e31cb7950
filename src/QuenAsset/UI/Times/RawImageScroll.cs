using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Lets the texture of a raw image glide.</summary>
[Requires(typeof(RawImage))]
public class RawImageScroll : UITimeComponent
{
    /// <summary>Widths and heights of the texture a second.</summary>
    [Field] private Vector2 _scrollSpeed;

    private RawImage? _rawImage;

    public Vector2 ScrollSpeed { get => _scrollSpeed; set => _scrollSpeed = value; }

    public RawImage RawImage => _rawImage.Exists() ? _rawImage : _rawImage = Object.GetOrAdd<RawImage>();

    protected override bool IsValid => true;

    protected override void Refresh()
    {
        var place = Scroll.At(_scrollSpeed, Time);
        RawImage.UvArea = RawImage.UvArea with { X = place.X, Y = place.Y };
    }
}
