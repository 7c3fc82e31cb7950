using SkiaSharp;

namespace Engine;

/// <summary>Draws one layer of one letter as white on clear.</summary>
internal sealed class GlyphPainter
{
    /// <summary>Shifts of a letter between two pixels that are told apart.</summary>
    public const int Shifts = 4;

    /// <summary>The picture, and where its upper left corner lies from the letter's origin, y downward.</summary>
    public static SKBitmap? Paint(FontFace face, ushort glyph, float size, int shift, LetterLayer layer, LetterShape shape, out SKPointI corner)
    {
        corner = default;
        using var bare = face.OutlineOf(glyph, size);
        if (bare is null) return null;
        bare.Transform(SKMatrix.CreateTranslation((float)shift / Shifts, 0f));
        using var letter = Fattened(bare, shape.Fat * size);
        using var outline = layer is LetterLayer.Face or LetterLayer.Light ? new SKPath(letter) : Fattened(letter, shape.Rim * size);
        var side = shape.Side * size;
        var blur = layer == LetterLayer.Shadow ? size * 0.06f + 1f : 0f;
        var drop = layer == LetterLayer.Shadow ? side + 2f : 0f;

        var box = outline.Bounds;
        box.Inflate(blur * 3f, blur * 3f);
        box.Bottom += Math.Max(side, drop);
        var area = SKRectI.Ceiling(box);
        area = new(area.Left - 1, area.Top - 1, area.Right + 1, area.Bottom + 1);
        corner = area.Location;

        var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-area.Left, -area.Top);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        switch (layer)
        {
            case LetterLayer.Shadow:
                using (paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur))
                {
                    canvas.Translate(0f, drop);
                    canvas.DrawPath(outline, paint);
                }
                break;
            case LetterLayer.Side:
                for (var y = side; y > 0f; y -= 0.75f)
                {
                    canvas.Save();
                    canvas.Translate(0f, y);
                    canvas.DrawPath(outline, paint);
                    canvas.Restore();
                }
                break;
            case LetterLayer.Light:
                canvas.ClipPath(letter, antialias: true);
                canvas.DrawPath(letter, paint);
                using (paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Math.Max(0.3f, size * 0.012f)))
                {
                    paint.BlendMode = SKBlendMode.DstOut;
                    canvas.Translate(0f, size * 0.035f);
                    canvas.DrawPath(letter, paint);
                }
                break;
            default:
                canvas.DrawPath(outline, paint);
                break;
        }
        return bitmap;
    }

    private static SKPath Fattened(SKPath path, float width)
    {
        if (width <= 0f) return new SKPath(path);
        using var pen = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        return pen.GetFillPath(path) ?? new SKPath(path);
    }
}
