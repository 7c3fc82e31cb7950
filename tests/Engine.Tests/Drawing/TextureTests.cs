/*
 * Encodes a red bitmap and checks that Texture.Decode reads PNG and JPEG, but gives null for WebP,
 * for a width of 5000, for a file cut short and for bytes that are no picture.
 */
using SkiaSharp;

namespace Engine.Tests;

public class TextureTests
{
    [Theory]
    [InlineData(SKEncodedImageFormat.Png, 5, 3, true)]
    [InlineData(SKEncodedImageFormat.Jpeg, 5, 3, true)]
    [InlineData(SKEncodedImageFormat.Webp, 5, 3, false)]
    [InlineData(SKEncodedImageFormat.Png, 5000, 1, false)]
    public void Pictures_from_outside_are_read_within_limits(SKEncodedImageFormat format, int width, int height, bool isRead)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(new SKColor(255, 0, 0));
        var file = bitmap.Encode(format, 100).ToArray();
        var texture = Texture.Decode(file);
        Assert.Equal(isRead, texture is not null);
        if (texture is null) return;
        Assert.Equal((width, height), (texture.Width, texture.Height));
        // JPEG is lossy even at quality 100, so red may come back a little below 255.
        Assert.InRange(texture.Pixels[0], 250, 255);
        Assert.Equal(255, texture.Pixels[3]);
        Assert.Null(Texture.Decode(file.AsSpan(0, file.Length / 3)));
        Assert.Null(Texture.Decode("<html>"u8));
    }
}
