/*
 * Draws each divine beast as a wheeled toy, together with separate pictures of its eyes and lids.
 * All finds the animal for a beast's name, settles its colour and yields five pictures: the icon,
 * the large toy, two states of the eyes and the lids. Draw builds the toy from back to front:
 * plank, body, patches, lines, eyes, wheels. The large pictures share one square of 240 and the
 * same eye positions, so eyes and lids fit when laid over the toy.
 */
using SkiaSharp;
using static Content.Art.Animals;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// Divine beasts are pull-along toys: an animal on a plank with two wheels. The same drawing is the icon and the large picture.
public static class Beasts
{
    /// <summary>
    /// Foot is the line on which plank and wheels are placed. The wheels end at 181.6 + 23 + 25 =
    /// 229.6, so little room is left below them in the 240.
    /// </summary>
    private const float Size = 240, Middle = Size / 2, Foot = 181.6f, Body = 176;

    /// <summary>
    /// Hides the Ink of Palette within this class.
    /// </summary>
    private static readonly SKColor Ink = Hex("#2A1836");

    /// A part in a colour of its own. What reaches over the animal's edge is cut off.
    private readonly record struct Patch(Lacquer Lacquer, SKPath Shape);

    /// <param name="Eyes">Where they are and how large. Whoever stands sideways has one.</param>
    /// <param name="Lines">Nose, mouth and the like.</param>
    private sealed record Animal(Lacquer Lacquer, (float X, float Y, float Size)[] Eyes, string Lines = "", params Patch[] Patches);

    /// <summary>
    /// Stands in for names that Known lacks. All also compares with it to see that no animal was
    /// found.
    /// </summary>
    private static readonly Animal Unknown = new(Grape, [(98, 100, 13), (142, 100, 13)]);

    /// <summary>
    /// The key also picks the outline or glyph in Draw, so it must be a name that Words.Animal
    /// returns. Places are in the square of 240. Patches are painted in the order given: the moth's
    /// rose spots of 8 must follow the honey ones of 17 to leave a ring round them.
    /// </summary>
    private static readonly Dictionary<string, Animal> Known = new()
    {
        ["Cat"] = new(Grape, [(93, 109, 14), (147, 109, 14)], "M114 127 L126 127 L120 133Z M120 134 C119 144 108 145 105 138 M120 134 C121 144 132 145 135 138"),
        ["Fox"] = new(Tangerine, [(149, 70, 10), (181, 70, 10)], "M159 109 L171 109 L165 115Z",
            new(Ivory, Drawn("M20 30 L70 30 C74 56 64 78 50 84 C42 70 32 76 20 80Z")), new(Ivory, Drawn("M118 76 C144 76 158 88 165 100 C172 88 186 76 212 76 C204 96 184 114 165 124 C146 114 126 96 118 76Z"))),
        ["Rabbit"] = new(Mist, [(178, 60, 12)], "M198 78 C194 84 188 85 184 82", new Patch(Rose, Oval(0, 0, 7, 22).Tilted(-62, 128, 22))),
        ["Fish"] = new(Cherry, [(163, 110, 13)], "M190 126 C184 132 178 132 174 129", new(Ivory, Oval(118, 84, 26, 22)), new(Ivory, Oval(70, 122, 15, 20))),
        ["Bee"] = new(Honey, [(180, 116, 13)], "M196 134 C192 143 182 145 175 140",
            new(Plum, Drawn("M66 80 C56 110 56 150 66 180 L84 180 C74 150 74 110 84 80Z")), new(Plum, Drawn("M104 80 C94 110 94 150 104 180 L122 180 C112 150 112 110 122 80Z")),
            new(Silver, Oval(0, 0, 26, 42).Tilted(18, 130, 56)), new(Silver, Oval(0, 0, 27, 43).Tilted(-28, 84, 62))),
        ["Turtle"] = new(Leaf, [(108, 24, 9), (132, 24, 9)], "M115 37 C118 40 122 40 125 37"),
        ["Owl"] = new(Palette.Sky, [(79, 97, 25), (161, 97, 25)]),
        ["Ram"] = new(Mist, [(178, 82, 11)], "M194 112 C190 118 183 119 178 116 M140 84 C146 80 150 88 144 94 C134 100 124 90 128 78",
            new(Plum, Drawn("M150 40 L220 40 L220 140 L170 130 C150 110 146 70 150 40Z")), new(Plum, Square(Box(40, 162, 130, 30))), new(Gold, Circle(140, 86, 30))),
        ["Dolphin"] = new(Rose, [(167, 61, 12)], "M208 78 C200 84 190 84 182 80"),
        ["Moth"] = new(Mint, [(108, 76, 10), (132, 76, 10)], "M114 91 C117 95 123 95 126 91",
            new(Honey, Circle(58, 78, 17)), new(Honey, Circle(182, 78, 17)), new(Rose, Circle(58, 78, 8)), new(Rose, Circle(182, 78, 8)), new(Honey, Circle(82, 146, 9)), new(Honey, Circle(158, 146, 9)),
            new(Ivory, Oval(120, 126, 19, 58).Union(Circle(120, 78, 31)))),
        ["Wolf"] = new(Berry, [(130, 58, 10)], "M178 10 L184 16",
            new(Silver, Drawn("M166 74 C140 84 120 110 124 134 C128 150 146 156 166 146Z")), new(Silver, Drawn("M20 110 L60 120 C54 140 44 146 20 150Z"))),
        ["Elephant"] = new(Palette.Sky, [(150, 70, 11)], "M146 92 C150 98 156 98 160 95", new(Rose, Oval(112, 84, 21, 29)), new(Honey, Star(64, 112, 19, 9, 5, 4))),
        ["Lion"] = new(Honey, [(124, 80, 10), (156, 80, 10)], "M133 92 L147 92 L140 99Z M140 99 C139 109 129 110 125 104 M140 99 C141 109 151 110 155 104",
            new(Tangerine, Mane().Fat(8)), new(Tangerine, Square(Box(20, 20, 50, 60))), new(Honey, Circle(140, 84, 40)), new(Ivory, Oval(130, 102, 13, 11).Union(Oval(150, 102, 13, 11)))),
        ["Dragon"] = new(Lime, [(156, 48, 12)], "M204 68 C196 76 184 76 176 72",
            new(Grape, Drawn("M96 122 C90 108 72 102 44 114 C42 72 50 46 72 14 C92 28 108 52 112 76 C104 90 98 104 96 122Z")), new(Honey, Oval(126, 140, 16, 30)),
            new(Gold, Drawn("M120 24 L112 -4 L180 -4 L184 24 Q152 34 120 24Z"))),
        ["Snake"] = new(Lime, [(120, 24, 12)]),
    };

    public static IEnumerable<Picture> All(IReadOnlyList<Thing> beasts)
    {
        var others = new Signs(Grape, Tangerine, Leaf, Palette.Sky, Rose, Honey, Berry, Mint, Cherry, Lime);
        var seen = new HashSet<string>();
        for (var i = 0; i < beasts.Count; i++)
        {
            var name = Words.Animal(beasts[i].Name, i);
            var animal = Known.GetValueOrDefault(name, Unknown);
            // The first beast of a known kind keeps its own colour; a second one, or an unknown
            // animal, gets one from others. The name is added to seen in either case, as Add runs
            // first. The with expression makes a copy, so Known is unchanged.
            if (!seen.Add(name) || animal == Unknown) animal = animal with { Lacquer = others.Next(name, i, animal.Lacquer).Lacquer };
            yield return Icon.Of("Icon/atlas_icon_2", beasts[i].Name, c =>
            {
                // Read from the last step up: the middle of the 240 square goes to the origin, is
                // scaled, then moved to the icon's middle. 220 units become 112, so the full 240
                // take about 122. The f matters: in whole numbers 112 / 220 would be 0.
                c.Translate(Icon.Middle, Icon.Middle);
                c.Scale(112f / 220);
                c.Translate(-Middle, -Middle);
                c.Draw(name, animal);
            });
            var path = "Game/DivineBeast/Resource/" + beasts[i].Name;
            yield return new Picture(path, Size, Size, c => c.Draw(name, animal));
            yield return new Picture(path + "_eyes", Size, Size, c => c.Eyes(animal, 0));
            yield return new Picture(path + "_eyes_up", Size, Size, c => c.Eyes(animal, -.42f));
            yield return new Picture(path + "_lids", Size, Size, c => c.Lids(animal));
        }
    }

    private static void Draw(this SKCanvas canvas, string name, Animal animal)
    {
        canvas.Block(Rounded(21, Foot - 10, 198, 26, 13), Wood, 6.6f, 5.5f);
        // An outline drawn for this animal comes first; if there is none, the glyph is used and
        // set on its feet by Standing.
        var body = (Outline(name) ?? Standing(Glyphs.Glyph(name, Middle, 0, Body))).Fat(8);
        canvas.Toy(body, Body, animal.Lacquer, .10f, .35f);
        // The patch is cut to the fattened body, so it may be drawn roughly past the edge. If the
        // path operation yields null, the patch is left out.
        foreach (var patch in animal.Patches)
            if (patch.Shape.Op(body, SKPathOp.Intersect) is { } shape) canvas.Toy(shape, Body * .6f, patch.Lacquer, 0);
        if (animal.Lines != "") canvas.Paint(Drawn(animal.Lines).Stroked(4), Ink);
        canvas.Eyes(animal, 0);
        // Takes the colour four places further on in Candy, starting again at the front past the
        // end. A lacquer that is not in Candy gives -1 + 4 = 3, still a valid index after the
        // remainder.
        var wheels = Candy[(Array.IndexOf(Candy, animal.Lacquer) + 4) % Candy.Length];
        foreach (var x in new[] { Middle - 59, Middle + 59 })
        {
            canvas.Block(Circle(x, Foot + 23, 25), wheels, 6.6f, 6.6f, .35f);
            canvas.Block(Circle(x, Foot + 23, 9), Ivory, 0, 2.6f, 0);
        }
    }

    /// <summary>
    /// Moves the glyph so that its lowest point lies at 180.6. The plank's top is at 171.6 and was
    /// painted earlier, so the feet overlap it. A glyph ending at 170 moves down by 10.6.
    /// </summary>
    private static SKPath Standing(SKPath glyph) => glyph.Moved(0, Foot - 1 - glyph.TightBounds.Bottom);

    /// Of glass.
    private static void Eyes(this SKCanvas canvas, Animal animal, float look)
    {
        // The value look shifts pupil and glint along x, as a share of the eye's size. At -.42 and
        // size 10 the pupil moves 4.2 to the left and, with radius 5.6, ends at 9.8, just within
        // the eye.
        foreach (var (x, y, size) in animal.Eyes)
        {
            canvas.Block(Circle(x, y, size), Ivory, 0, size * .16f, .35f);
            canvas.Paint(Circle(x + size * look, y + size * .06f, size * .56f), Ink);
            canvas.Paint(Circle(x + size * (look - .18f), y - size * .2f, size * .2f), White);
        }
    }

    private static void Lids(this SKCanvas canvas, Animal animal)
    {
        foreach (var (x, y, size) in animal.Eyes)
        {
            // The lid takes the colour that lies under the eye: that of the last patch holding its
            // centre, as later patches are painted on top. The animal's own lacquer is put in
            // front, so Last finds a value even when no patch matches.
            var skin = animal.Patches.Where(patch => patch.Shape.Contains(x, y)).Select(patch => patch.Lacquer).Prepend(animal.Lacquer).Last();
            // One larger than the eye, so that no edge of it shows round the closed lid.
            canvas.Block(Circle(x, y, size + 1), skin, 0, size * .16f, .35f);
            // Angles run clockwise from the right, so 20 to 160 degrees is the lower part of the
            // oval: a closed eye curving down.
            canvas.Paint(Outline(b => b.AddArc(Box(x - size * .7f, y - size * .7f, size * 1.4f, size * 1.2f), 20, 140)).Stroked(size * .2f), Ink);
        }
    }
}
