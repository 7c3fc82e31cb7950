using Engine;
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// What people press. A rectangle is the face: side and shadow hang out below, so a label stands in its middle.
public static class Buttons
{
    private readonly record struct Size(string Name, float Height, float Radius, float Lip, Border Slice);

    /// For buttons from 72 units up, and for lower ones.
    private static readonly Size[] Sizes =
    [
        new("button_", 96, 30, 11, new Border(36, 36, 34, 34)),
        new("button_small_", 56, 18, 6, new Border(28, 28, 24, 20)),
    ];

    public static IEnumerable<Picture> All()
    {
        foreach (var size in Sizes)
        {
            foreach (var (name, lacquer) in Lacquers.Where(l => l.Name != "mist"))
            {
                yield return Button(size, name, (canvas, box) => canvas.Raised(box, lacquer, size.Radius, size.Lip));
                yield return Button(size, name + "_pressed", (canvas, box) => canvas.Sunk(box, lacquer, size.Radius, size.Lip));
            }

            yield return Button(size, "off", (canvas, box) =>
                canvas.Block(Rounded(box, size.Radius), Mist, size.Lip * .6f, 3, .2f)) with
            {
                Also = [.. Lacquers.Select(l => new Alias($"Skin/{size.Name}{l.Name}_off"))],
            };
        }

        foreach (var (name, lacquer) in Lacquers)
        {
            var box = Box(0, 0, 48, 44);
            yield return Picture.Sliced("Skin/key_" + name, 48, 44, 19, c => c.Block(Rounded(box, 15), lacquer, 5, 3.5f, .35f));
            yield return Picture.Sliced($"Skin/key_{name}_pressed", 48, 44, 19, c => c.Sunk(box, lacquer, 15, 5));
        }
    }

    private static Picture Button(Size size, string name, Action<SKCanvas, SKRect> draw)
    {
        var width = size.Slice.Left * 2 + 8;
        return new Picture("Skin/" + size.Name + name, width, size.Height, c => draw(c, Box(0, 0, width, size.Height)))
        {
            Slice = size.Slice,
        };
    }

    private static void Raised(this SKCanvas canvas, SKRect box, Lacquer lacquer, float radius, float lip)
    {
        canvas.Block(Rounded(box, radius), lacquer, lip, 4.2f, .35f);
        var height = MathF.Min(box.Height * .26f, 16);
        var gloss = Rounded(box.Left + radius * .55f, box.Top + 6, box.Width - radius * 1.1f, height, 9);
        canvas.Paint(gloss, Vertical(box.Top + 6, box.Top + 6 + height, White.Alpha(.30f), White.Alpha(0)));
    }

    /// The face has sunk to the foot of its lip, darker and shaded from above.
    private static void Sunk(this SKCanvas canvas, SKRect box, Lacquer lacquer, float radius, float lip)
    {
        canvas.Paint(Rounded(box.Left - 2, box.Top + 1, box.Width + 4, box.Height + lip + 3, radius + 2), Night.Alpha(.45f));
        box.Offset(0, lip - 1);
        var sunk = new Lacquer(lacquer.Mid, Mix(lacquer.Mid, lacquer.Deep, .55f), lacquer.Deep, lacquer.Lip);
        var face = Rounded(box, radius);
        canvas.Block(face, sunk, 1, 2.5f, 0);
        canvas.InnerShade(face, 5, 4, lacquer.Lip.Alpha(.60f));
    }
}
