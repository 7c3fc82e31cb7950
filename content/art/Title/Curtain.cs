using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Title;

/// Gathered cloth at one side of the stage: wide at the top, tied at two thirds, falling again.
/// The direction is 1 for the left curtain and -1 for the right one. Drawn, it hangs straight over its whole width.
public class Curtain(float edge, int direction, float width, float bottom, bool isDrawn = false)
{
    private const int Strips = 126;

    private static readonly SKColor Dark = Hex("#3A0A2E");

    private readonly float _tie = bottom * .66f;
    private readonly float _folds = isDrawn ? 9.5f : 6.5f;

    public void Draw(SKCanvas canvas)
    {
        var cloth = ClothOutline();
        canvas.Shadow(cloth, 8, 18, .55f);
        canvas.Inside(cloth, () =>
        {
            DrawFolds(canvas);
            DrawShade(canvas);
        });
        canvas.InnerShade(cloth, -7, 1.2f, Gold.Deep);
        canvas.InnerShade(cloth, -5, 1, Gold.Mid);
        DrawHemOfLight(canvas);
        if (!isDrawn) DrawTie(canvas);
    }

    /// The place of a share of the cloth's width at a height.
    private float X(float share, float y)
    {
        if (isDrawn) return edge + direction * share * width;
        var gathered = y < _tie
            ? 1 - .58f * MathF.Pow(y / _tie, 1.7f)
            : .42f + .16f * MathF.Pow((y - _tie) / (bottom - _tie), .7f);
        return edge + direction * share * width * gathered;
    }

    private SKPath ClothOutline() => Outline(b =>
    {
        b.MoveTo(edge - direction * 40, 0);
        for (float y = 0; y <= bottom; y += 12)
        {
            b.LineTo(X(1, y), y);
        }

        for (var i = 6; i >= 0; i--)
        {
            b.QuadTo(X((i + .5f) / 6, bottom), bottom + 16, X(i / 6f, bottom), bottom);
        }

        b.LineTo(edge - direction * 40, bottom);
        b.Close();
    });

    /// Thin strips, each shaded by its place in its fold.
    private void DrawFolds(SKCanvas canvas)
    {
        var valley = Hex("#6B1238");
        var crest = Mix(Cherry.Mid, Cherry.Light, .25f);
        canvas.DrawColor(Cherry.Deep);
        for (var i = 0; i < Strips; i++)
        {
            var share = i / (float)Strips;
            var height = .5f + .5f * MathF.Cos((share * _folds + .1f) * 2 * MathF.PI);
            var light = MathF.Pow(height, .8f) * 2;
            var color = light < 1 ? Mix(valley, Cherry.Deep, light) : Mix(Cherry.Deep, crest, light - 1);
            canvas.Paint(Strip(share, (i + 1.6f) / Strips), color);
        }
    }

    private SKPath Strip(float left, float right) => Outline(b =>
    {
        b.MoveTo(X(left, 0), 0);
        for (float y = 0; y <= bottom + 20; y += 14)
        {
            b.LineTo(X(left, MathF.Min(y, bottom)), y);
        }

        for (var y = bottom + 20; y >= 0; y -= 14)
        {
            b.LineTo(X(right, MathF.Min(y, bottom)), y);
        }

        b.Close();
    });

    private void DrawShade(SKCanvas canvas)
    {
        var all = Square(Box(-50, 0, 900, bottom + 30));
        SKColor[] down = [Dark.Alpha(.62f), Dark.Alpha(.10f), Dark.Alpha(.42f), Dark.Alpha(.02f), Dark.Alpha(.30f)];
        canvas.Paint(all, Linear(new SKPoint(0, 0), new SKPoint(0, bottom), down, [0, .42f, .655f, .74f, 1]));
        canvas.Paint(all, Horizontal(edge, edge + direction * width, Dark.Alpha(.35f), Hex("#FFB070").Alpha(.16f)));
    }

    private void DrawHemOfLight(SKCanvas canvas)
    {
        var hem = Outline(b =>
        {
            b.MoveTo(X(1, 0), 0);
            for (float y = 0; y <= bottom; y += 12)
            {
                b.LineTo(X(1, y), y);
            }
        });
        canvas.Stroke(hem.Moved(-direction * 2, 0), Hex("#FFC9A0").Alpha(.7f), 2.5f);
    }

    private void DrawTie(SKCanvas canvas)
    {
        var outer = X(-.1f, _tie);
        var inner = X(1.06f, _tie);
        var band = Rounded(MathF.Min(outer, inner), _tie - 14, MathF.Abs(inner - outer), 28, 12);
        var x = X(1.02f, _tie);
        canvas.Block(band, Gold, 5, 4, .5f);
        canvas.Block(Circle(x, _tie, 18), Gold, 5, 4.5f);
        var tassel = Polygon(x - 7, _tie + 24, x + 7, _tie + 24, x + 13, _tie + 86, x - 13, _tie + 86);
        canvas.Block(tassel.Fat(5), Gold, 3, 3);
        foreach (var thread in new[] { -5, 0, 5 })
        {
            canvas.Stroke(x + thread * .7f, _tie + 34, x + thread * 1.5f, _tie + 84, Gold.Lip.Alpha(.5f), 2);
        }
    }
}
