using SkiaSharp;

namespace Content.Art.Icons;

/// The frame of every icon: a square that the drawing fills, packed once and found under its three sizes.
public static class Icon
{
    /// Native size in units; with "_s" it counts half, with "_l" twice.
    public const float Size = 128, Middle = Size / 2;

    /// Fine enough that a large icon is sharp on a usual screen. Small ones are drawn from the page at half its size.
    public const float Density = 1.5f;

    /// How large a toy may be so that its rim, side and shadow stay inside.
    public const float Toy = 100;

    public static Picture Of(string folder, string name, Action<SKCanvas> draw) => Named($"{folder}/ui_{name}", draw);

    public static Picture Named(string path, Action<SKCanvas> draw) => new(path, Size, Size, draw) { Density = Density, Also = Sizes(path) };

    public static Alias[] Sizes(string path) => [new(path + "_s", .5f), new(path + "_l", 2)];

    /// One drawing under several paths.
    public static Picture Shared(IEnumerable<string> paths, Action<SKCanvas> draw)
    {
        var all = paths.ToArray();
        return new(all[0], Size, Size, draw) { Density = Density, Also = [.. Sizes(all[0]), .. all[1..].SelectMany(path => Sizes(path).Prepend(new(path)))] };
    }

    public static void Toy1(this SKCanvas canvas, Sign sign, float size = Toy) =>
        canvas.Toy(sign.Glyph, Middle, Middle - 2, size, sign.Lacquer);
}

/// A shape in a colour: what an icon tells at a glance.
public readonly record struct Sign(string Glyph, Lacquer Lacquer);
