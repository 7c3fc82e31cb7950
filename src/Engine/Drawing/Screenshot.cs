using SkiaSharp;

namespace Engine;

/// <summary>A finished picture: RGBA, first row on top.</summary>
public sealed class Screenshot(int width, int height, byte[] pixels)
{
    /// <summary>In pixels.</summary>
    public int Width { get; } = width;

    /// <summary>In pixels.</summary>
    public int Height { get; } = height;

    /// <summary>Four bytes for each pixel.</summary>
    public byte[] Pixels { get; } = pixels;

    /// <summary>The colour of a pixel, counted from the upper left corner.</summary>
    public Color this[int x, int y]
    {
        get
        {
            var at = (y * Width + x) * 4;
            return new(Pixels[at] / 255f, Pixels[at + 1] / 255f, Pixels[at + 2] / 255f, Pixels[at + 3] / 255f);
        }
    }

    /// <summary>Writes a PNG file, with the folders that it needs.</summary>
    public void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), Pixels);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
