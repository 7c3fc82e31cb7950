using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// Switches, choices, fields and rows.
public static class Controls
{
    public static IEnumerable<Picture> All() => [.. Toggle(), .. Choices(), .. Slider(), .. Fields(), .. Rows(), .. Guides()];

    /// The knob's middle stands 23 units from the left when off and 61 when on, 2 above the track's middle.
    private static IEnumerable<Picture> Toggle()
    {
        yield return new Picture("Skin/toggle_on", 84, 44, c => c.Recess(Rounded(0, 0, 84, 44, 22), Leaf.Deep));
        yield return new Picture("Skin/toggle_off", 84, 44, c => c.Recess(Rounded(0, 0, 84, 44, 22), Hex("#C9AE90")));
        yield return new Picture("Skin/toggle_knob_on", 36, 36, c => c.Knob(18, "CheckBold", 17, Leaf.Deep));
        yield return new Picture("Skin/toggle_knob_off", 36, 36, c => c.Knob(18, "CloseThick", 12, Ivory.Lip));
    }

    private static IEnumerable<Picture> Choices()
    {
        yield return Picture.Sliced("Skin/segments", 60, 52, 25, c => c.Recess(Rounded(0, 0, 60, 52, 21), WoodRecess));
        yield return Picture.Sliced("Skin/segment_chosen", 48, 42, 19, c => c.Block(Rounded(0, 0, 48, 42, 16), Grape, 4, 3, .25f));
        yield return Picture.Sliced("Skin/tab", 52, 44, 20, c => c.Block(Rounded(0, 0, 52, 44, 16), Ivory, 4, 3.5f, .3f));
        yield return Picture.Sliced("Skin/tab_chosen", 52, 50, 20, c => c.Block(Rounded(0, 0, 52, 50, 16), Honey, 6, 3.5f, .3f));
        yield return Picture.Sliced("Skin/main_tab", 72, 104, 30, c => c.Block(Rounded(0, 0, 72, 104, 22), Ivory, 6, 4, .3f));
    }

    private static IEnumerable<Picture> Slider()
    {
        yield return Picture.Sliced("Skin/slider", 40, 20, 9, c => c.Recess(Rounded(0, 0, 40, 20, 10), WoodRecess));
        yield return Picture.Sliced("Skin/slider_fill", 28, 14, 6, c =>
        {
            var bar = Rounded(0, 0, 28, 14, 7);
            c.Paint(bar, Vertical(0, 14, Mix(Palette.Sky.Mid, Palette.Sky.Light, .5f), Palette.Sky.Mid, Palette.Sky.Deep));
            c.InnerShade(bar, 1.5f, .8f, Palette.Sky.Light.Alpha(.95f));
        });
        yield return new Picture("Skin/slider_knob", 34, 34, c => c.Block(Circle(17, 17, 17), Ivory, 5, 3.5f, .35f));
    }

    private static IEnumerable<Picture> Fields()
    {
        yield return Field("field", White, Hex("#C9AE90"), 2);
        yield return Field("field_focus", White, Palette.Sky.Deep, 3);
        yield return Field("field_off", Hex("#EFE2DB"), Hex("#CBB7C4"), 2);
    }

    private static Picture Field(string name, SKColor paper, SKColor line, float width) =>
        Picture.Sliced("Skin/" + name, 56, 54, 22, c =>
        {
            var box = Rounded(0, 0, 56, 54, 17);
            c.Recess(box, paper);
            c.Stroke(box, line, width);
        });

    private static IEnumerable<Picture> Rows()
    {
        (SKColor Top, SKColor Foot) open = (Hex("#FFFDF7"), Hex("#FFF6E2")), closed = (Hex("#EFE2DB"), Hex("#E9D9D3"));
        yield return Picture.Sliced("Skin/row", 60, 96, 26, c => c.Card(open, null));
        yield return Picture.Sliced("Skin/row_chosen", 60, 96, 26, c => c.Card(open, Honey.Deep));
        yield return Picture.Sliced("Skin/row_closed", 60, 96, 26, c => c.Card(closed, null));
        yield return Picture.Sliced("Skin/row_max", 60, 65, 26, c =>
        {
            var plate = Rounded(0, 0, 60, 65, 20);
            c.Paint(plate, Hex("#FFE7AE"));
            c.Stroke(plate, Hex("#E5A02A"), 3);
        });
        yield return Picture.Sliced("Skin/row_lock", 60, 65, 26, c => c.Hollow(Rounded(0, 0, 60, 65, 20), Hex("#D9C6CF")));
        yield return Picture.Sliced("Skin/tile_locked", 60, 60, 26, c => c.Hollow(Rounded(0, 0, 60, 60, 18), Hex("#CBB7C4")));
        yield return Picture.Sliced("Skin/tile_empty", 60, 60, 26, c => c.Recess(Rounded(0, 0, 60, 60, 18), PaperRecess));
    }

    /// What shows the way through long pages, trees and lists.
    private static IEnumerable<Picture> Guides()
    {
        yield return new Picture("Skin/page_dot", 16, 16, c => c.Recess(Circle(8, 8, 7), WoodRecess));
        yield return new Picture("Skin/page_dot_on", 16, 16, c => c.Block(Circle(8, 8, 7), Honey, 1.5f, 2, .3f));
        yield return Picture.Sliced("Skin/divider", 24, 4, 1, c =>
        {
            c.Paint(Square(Box(0, 0, 24, 2)), Hex("#D9B98A"));
            c.Paint(Square(Box(0, 2, 24, 2)), White.Alpha(.8f));
        });
        yield return new Picture("Skin/ring_track", 96, 96, c => c.Recess(Circle(48, 48, 42).Stroked(12), Track));
        yield return new Picture("Skin/ring_fill", 96, 96, c => c.Paint(Circle(48, 48, 42).Stroked(8), White));
        foreach (var (name, lacquer) in new[] { ("", Ivory), ("_on", Leaf), ("_chosen", Honey), ("_locked", Mist) })
        {
            yield return new Picture("Skin/node" + name, 72, 72, c =>
            {
                c.Block(Circle(36, 36, 36), lacquer, 6, 4.5f, .4f);
                c.Recess(Circle(36, 36, 27), Mix(lacquer.Deep, lacquer.Lip, .2f).Alpha(.35f));
            });
        }

        yield return Picture.Sliced("Skin/slot_add", 72, 72, 30, c =>
        {
            var slot = Rounded(1.5f, 1.5f, 69, 69, 18);
            c.Paint(slot, Night.Alpha(.10f));
            c.Stroke(slot, Hex("#C9A878"), 3);
        });
        yield return new Picture("Skin/tile_shade", 112, 112, c => c.Paint(Rounded(9, 9, 94, 94, 18), White));
    }

    private static void Card(this SKCanvas canvas, (SKColor Top, SKColor Foot) paper, SKColor? line)
    {
        var card = Rounded(0, 0, 60, 96, 20);
        canvas.Shadow(card, 4, 3, .16f);
        canvas.Side(card, 4, Hex("#E0BE8B"), Hex("#CFA36C"));
        canvas.Paint(card, Vertical(0, 96, paper.Top, paper.Foot));
        if (line is { } color) canvas.Stroke(Rounded(1.5f, 1.5f, 57, 93, 18.5f), color, 3);
    }

    private static void Hollow(this SKCanvas canvas, SKPath shape, SKColor color)
    {
        canvas.Paint(shape, color);
        canvas.InnerShade(shape, 3, 3, Hex("#6B5478").Alpha(.55f));
    }

    private static void Knob(this SKCanvas canvas, float radius, string glyph, float size, SKColor ink)
    {
        canvas.Block(Circle(radius, radius, radius), Ivory, 4, 3.5f, .35f);
        canvas.Flat(glyph, radius, radius, size, ink);
    }
}
