using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art;

/// A ridge made of two waves: height, length and phase of each.
public record Ridge(
    float Base, float High, float HighWave, float HighPhase, float Low, float LowWave, float LowPhase)
{
    public float At(float x) =>
        Base + High * MathF.Sin(x * HighWave + HighPhase) + Low * MathF.Sin(x * LowWave + LowPhase);
}

public record House(float X, float Width, float Height, float Roof, int Windows, bool Eaves = true);

public record Tree(float X, float Size, bool Tall = false);

/// One flat layer of scenery, sawn from plywood: hills, houses and trees in a single silhouette.
public record CutOut(Ridge Ridge, SKColor Top, SKColor Foot, SKColor Edge, float Lit, House[] Houses, Tree[] Trees);

public static class Scenery
{
    public static void Stand(this SKCanvas canvas, CutOut layer, SKRect place)
    {
        var silhouette = Silhouette(layer, place);
        canvas.Shadow(silhouette, -4, 9, .35f);
        canvas.Paint(silhouette, Vertical(layer.Ridge.Base - 110, layer.Ridge.Base + 150, layer.Top, layer.Foot));
        canvas.InnerShade(silhouette, 3.2f, 1.3f, layer.Edge);
        foreach (var house in layer.Houses)
        {
            canvas.Windows(house, layer.Ridge.At(house.X) + 4, layer.Lit);
        }
    }

    private static SKPath Silhouette(CutOut layer, SKRect place)
    {
        var ground = Outline(b =>
        {
            b.MoveTo(place.Left, place.Bottom);
            for (var x = place.Left; x <= place.Right; x += 5)
            {
                b.LineTo(x, layer.Ridge.At(x));
            }

            b.LineTo(place.Right, place.Bottom);
            b.Close();
        });
        foreach (var house in layer.Houses)
        {
            ground = ground.Union(HouseOutline(house, layer.Ridge.At(house.X) + 4).Fat(3));
        }

        foreach (var tree in layer.Trees)
        {
            ground = ground.Union(TreeOutline(tree, layer.Ridge.At(tree.X) + 4).Fat(3));
        }

        return ground;
    }

    private static SKPath HouseOutline(House house, float foot)
    {
        var (x, width) = (house.X, house.Width);
        var wall = foot - house.Height;
        var eave = wall + width * .05f;
        var ridge = wall - house.Roof;
        var overhang = width * .67f;
        var roof = Outline(b =>
        {
            b.MoveTo(x - overhang, eave);
            if (house.Eaves)
            {
                b.QuadTo(x - width * .20f, wall - house.Roof * .25f, x, ridge);
                b.QuadTo(x + width * .20f, wall - house.Roof * .25f, x + overhang, eave);
            }
            else
            {
                b.LineTo(x - width * .06f, ridge);
                b.QuadTo(x, ridge - width * .05f, x + width * .06f, ridge);
                b.LineTo(x + overhang, eave);
            }

            b.Close();
        });
        return roof.Union(Rounded(x - width / 2, wall, width, house.Height + 60, width * .06f));
    }

    private static SKPath TreeOutline(Tree tree, float foot)
    {
        var (x, s) = (tree.X, tree.Size);
        var trunk = Square(Box(x - s * .055f, foot - s * .7f, s * .11f, s * .7f + 30));
        if (tree.Tall)
        {
            return trunk.Union(Oval(x, foot - s * .75f, s * .19f, s * .5f));
        }

        return trunk
            .Union(Circle(x, foot - s * .92f, s * .32f))
            .Union(Circle(x - s * .23f, foot - s * .74f, s * .23f))
            .Union(Circle(x + s * .23f, foot - s * .74f, s * .23f));
    }

    private static void Windows(this SKCanvas canvas, House house, float foot, float lit)
    {
        var width = house.Width * .17f;
        var height = width * 1.35f;
        var y = foot - house.Height * .58f;
        for (var i = 0; i < house.Windows; i++)
        {
            var x = house.X + (i - (house.Windows - 1) / 2f) * house.Width * .32f;
            canvas.Glow(x, y, width * 3, Hex("#FFB45E"), .40f * lit);
            var pane = Box(x - width / 2, y - height / 2, width, height);
            var light = Vertical(pane.Top, pane.Bottom, Hex("#FFF1B4").Alpha(lit), Hex("#FFB54E").Alpha(lit));
            canvas.Paint(Rounded(pane, width * .28f), light);
        }
    }

    /// A hanging cloth with scallops and a gold hem.
    public static void Valance(this SKCanvas canvas, SKRect box, int scallops)
    {
        var step = box.Width / scallops;
        var cloth = ValanceOutline(box, scallops);
        canvas.Shadow(cloth, 8, 7, .45f);
        canvas.Paint(cloth.Moved(0, box.Height * .10f), Vertical(box.Top, box.Bottom, Gold.Mid, Gold.Deep));
        canvas.Paint(cloth, Vertical(box.Top, box.Bottom, Cherry.Lip, Cherry.Deep, Cherry.Mid));
        canvas.Inside(cloth, () =>
        {
            for (var i = 0; i < scallops; i++)
            {
                canvas.Fold(Box(box.Left + step * i, box.Top, step, box.Height * 1.2f));
            }
        });
        canvas.InnerShade(cloth, -2, 1.5f, Cherry.Light.Alpha(.5f));
        for (var i = 1; i < scallops; i++)
        {
            var radius = MathF.Max(5.4f, box.Height * .085f);
            var bead = Circle(box.Left + step * i, box.Top + box.Height * .615f, radius);
            canvas.Block(bead, Gold, 1.5f, radius * .4f, .3f);
        }
    }

    private static SKPath ValanceOutline(SKRect box, int scallops) => Outline(b =>
    {
        var step = box.Width / scallops;
        var hem = box.Top + box.Height * .55f;
        var low = box.Top + box.Height * 1.12f;
        b.MoveTo(box.Left, box.Top);
        b.LineTo(box.Right, box.Top);
        b.LineTo(box.Right, hem);
        for (var i = scallops - 1; i >= 0; i--)
        {
            var left = box.Left + step * i;
            b.CubicTo(left + step * .95f, low, left + step * .05f, low, left, hem);
        }

        b.Close();
    });

    private static void Fold(this SKCanvas canvas, SKRect box)
    {
        var shade = Cherry.Lip.Alpha(.65f);
        var clear = Cherry.Lip.Alpha(0);
        var crest = Cherry.Light.Alpha(.22f);
        canvas.Paint(Square(box), Horizontal(box.Left, box.Right, shade, clear, crest, clear, shade));
    }
}
