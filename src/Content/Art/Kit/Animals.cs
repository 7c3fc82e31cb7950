using SkiaSharp;
using static Content.Art.Shapes;

namespace Content.Art;

/// Animals that the icon set lacks, draws too plainly or doesn't tell apart. Each stands in a square of 240, its feet at a height of 180.
public static class Animals
{
    public static SKPath? Outline(string name) => name switch
    {
        "Lion" => Lion(),
        "Fox" => Fox(),
        "Wolf" => Wolf(),
        "Bee" => Bee(),
        "Moth" => Moth(),
        "Elephant" => Elephant(),
        "Ram" => Ram(),
        "Dragon" => Dragon(),
        _ => null,
    };

    /// Written as in a vector drawing.
    public static SKPath Drawn(string lines) => SKPath.ParseSvgPathData(lines);

    /// Its mane has the rays of a sun.
    private static SKPath Lion() => All(
        Mane(),
        Rounded(44, 100, 110, 54, 26), Rounded(48, 126, 27, 54, 9), Rounded(84, 130, 24, 50, 9), Rounded(118, 130, 25, 50, 9), Rounded(150, 130, 25, 50, 9),
        Drawn("M56 124 C32 116 30 92 44 72").Stroked(11), Drawn("M45 82 C26 74 28 52 48 38 C60 54 62 74 45 82Z"));

    public static SKPath Mane() => Star(140, 82, 66, 51, 14, 5);

    private static SKPath Fox() => All(
        Drawn("M84 150 C40 156 22 116 34 64 C38 46 52 40 60 52 C78 78 98 96 96 126Z"),
        Drawn("M74 118 C92 104 130 108 158 108 L180 116 C180 138 176 148 170 152 L168 180 L148 180 L144 154 L106 154 L100 180 L79 180 L76 152 C68 142 68 128 74 118Z"),
        Drawn("M128 16 L152 40 C160 37 170 37 178 40 L202 16 C208 38 209 56 206 70 C202 92 184 108 165 118 C146 108 128 92 124 70 C121 56 122 38 128 16Z"));

    /// Sits and howls at the moon.
    private static SKPath Wolf() => All(
        Oval(86, 146, 40, 34), Drawn("M54 138 C70 98 88 84 104 66 L150 84 C156 112 150 140 148 180 L120 180 L114 150 L84 164Z"),
        Drawn("M98 78 C96 56 108 42 126 36 L176 6 C184 4 190 10 188 18 L160 46 L184 38 C190 38 192 46 188 50 L152 84 C134 100 104 98 98 78Z"), Drawn("M124 44 L84 28 C82 44 90 60 104 68Z"),
        Drawn("M72 180 C44 184 26 160 34 130 C50 140 62 144 72 152Z"));

    private static SKPath Bee() => All(
        Oval(110, 132, 62, 44), Circle(168, 122, 36), Drawn("M58 116 L30 134 L58 150Z").Fat(4),
        Oval(0, 0, 26, 42).Tilted(-28, 84, 62), Oval(0, 0, 25, 42).Tilted(18, 130, 56),
        Drawn("M164 92 C164 72 170 62 180 56 M184 94 C188 78 196 70 206 68").Stroked(8), Circle(181, 55, 8), Circle(205, 68, 8),
        Drawn("M88 166 L88 178 M132 166 L132 178").Stroked(9));

    private static SKPath Moth() => All(
        Drawn("M120 84 C96 44 56 36 30 50 C26 88 46 120 100 122Z"), Drawn("M120 84 C144 44 184 36 210 50 C214 88 194 120 140 122Z"),
        Drawn("M108 108 C74 108 52 126 54 150 C58 172 92 172 112 140Z"), Drawn("M132 108 C166 108 188 126 186 150 C182 172 148 172 128 140Z"),
        Oval(120, 126, 19, 54), Circle(120, 78, 30), Oval(0, 0, 10, 24).Tilted(-38, 92, 34), Oval(0, 0, 10, 24).Tilted(38, 148, 34));

    private static SKPath Elephant() => All(
        Rounded(34, 74, 124, 80, 40), Rounded(44, 120, 32, 60, 9), Rounded(81, 130, 22, 50, 9), Rounded(108, 120, 32, 60, 9), Circle(124, 78, 44),
        Drawn("M150 96 C168 136 202 126 198 82").Stroked(23), Drawn("M42 100 C30 112 32 126 34 138").Stroked(8));

    private static SKPath Ram() => All(
        Scalloped(96, 108, 64, 11, 9), Rounded(54, 140, 24, 40, 8), Rounded(82, 144, 22, 36, 8), Rounded(108, 144, 22, 36, 8), Rounded(134, 140, 22, 40, 8),
        Drawn("M128 62 C150 44 182 52 192 76 C200 94 206 108 202 118 C196 130 178 130 168 122 C146 116 128 96 128 62Z"), Circle(142, 84, 36));

    private static SKPath Dragon() => All(
        Oval(104, 138, 44, 42), Drawn("M116 130 C148 112 118 84 148 60").Stroked(38), Oval(150, 52, 34, 27), Oval(182, 62, 25, 18),
        Drawn("M136 34 L122 6 L152 24Z").Fat(5), Drawn("M160 28 L156 4 L176 30Z").Fat(5),
        Drawn("M84 166 C60 172 44 164 36 148").Stroked(25), Drawn("M20 152 L28 124 L52 140Z").Fat(5),
        Drawn("M100 126 C92 108 76 98 54 104 C50 72 56 46 72 24 C92 34 112 56 118 76Z"),
        Rounded(76, 152, 30, 28, 10), Rounded(114, 152, 30, 28, 10));

    private static SKPath All(params ReadOnlySpan<SKPath> parts)
    {
        var whole = parts[0];
        foreach (var part in parts[1..]) whole = whole.Union(part);
        return whole;
    }

    public static SKPath Tilted(this SKPath path, float degrees, float x, float y) =>
        path.Transformed(SKMatrix.CreateRotationDegrees(degrees).PostConcat(SKMatrix.CreateTranslation(x, y)));
}
