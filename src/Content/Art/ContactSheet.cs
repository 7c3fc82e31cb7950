using SkiaSharp;

namespace Content.Art;

/// <summary>All pictures of an atlas with their names, to look at.</summary>
public static class ContactSheet
{
    private const int Width = 1500, Margin = 14, Line = 16;

    private static readonly SKFont Font = new(SKTypeface.Default, 11);

    public static void Save(Atlas atlas, string folder)
    {
        Directory.CreateDirectory(folder);
        var pictures = atlas.Pictures().AsParallel().AsOrdered().Select(DrawnPicture.Of).ToArray();
        var places = Arrange(pictures, out var height);
        using var surface = SKSurface.Create(new SKImageInfo(Width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(Palette.Hex("#3F3070"));
        using var ink = new SKPaint { Color = Palette.Cream, IsAntialias = true };
        for (var i = 0; i < pictures.Length; i++)
        {
            var picture = pictures[i];
            using var image = SKImage.FromPixelCopy(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul), picture.Pixels);
            surface.Canvas.DrawImage(image, places[i].X, places[i].Y, SKSamplingOptions.Default);
            surface.Canvas.DrawText(ShortName(picture), places[i].X, places[i].Y + picture.Height + 11, SKTextAlign.Left, Font, ink);
        }
        using var sheet = surface.Snapshot();
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(Path.Combine(folder, atlas.Name + ".png"));
        png.SaveTo(file);

        SKPointI[] Arrange(DrawnPicture[] all, out int bottom)
        {
            var (x, y, row) = (Margin, Margin, 0);
            var found = new SKPointI[all.Length];
            for (var i = 0; i < all.Length; i++)
            {
                var wide = Math.Max(all[i].Width, (int)Font.MeasureText(ShortName(all[i])));
                if (x > Margin && x + wide > Width - Margin) (x, y, row) = (Margin, y + row + Line + Margin, 0);
                found[i] = new SKPointI(x, y);
                x += wide + Margin;
                row = Math.Max(row, all[i].Height);
            }
            bottom = y + row + Line + Margin;
            return found;
        }
    }

    private static string ShortName(DrawnPicture picture) => picture.Picture.Path[(picture.Picture.Path.LastIndexOf('/') + 1)..];
}
