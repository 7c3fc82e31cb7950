/*
 * Makes the square tiles behind icons and the golden frame for cards. All yields them one at a
 * time: first those of the grades, then those of the weapon grades, then a few plain ones and the
 * frame. Tile turns a Grade into a picture, and Plain makes a Grade on the spot for tiles that
 * have none in Grades.
 */
using SkiaSharp;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// The tiles on which icons stand, and the frame that lies over good cards.
public static class Backgrounds
{
    private const string Folder = "Icon/atlas_icon/";

    /// <summary>
    /// The tile and its light are both drawn into this rectangle, so they cover each other exactly.
    /// </summary>
    private static readonly SKRect Square = Box(0, 0, Icon.Size, Icon.Size);

    public static IEnumerable<Picture> All()
    {
        foreach (var grade in Grades.Ladder.Append(Grades.Golden)) yield return Tile("bg_gr_" + grade.Name, grade);
        // The first weapon grade has no number in its name; the next is "bg_weapon_1".
        for (var grade = 0; grade < Grades.Weapon.Length; grade++) yield return Tile(grade == 0 ? "bg_weapon" : "bg_weapon_" + grade, Grades.Weapon[grade]);
        yield return Tile("bg_profile_frame", Plain("frame", Wood, "#FFF7E6", "#E9CF9E"));
        yield return Tile("bg_profile_banner", Plain("banner", Rose, "#FFE3F0", "#F2A6C8"));
        yield return Tile("bg_profile_icon", Plain("icon", Ivory, "#8A66B8", "#4A3578"));
        yield return Tile("bg_block_01", Plain("block", Plum, "#7A62A4", "#3A2A62"));
        yield return Tile("bg_rank_01", Plain("rank", Grades.Birch, "#FFE9C4", "#D9A86E"));
        yield return new Picture(Folder + "fr_card", Icon.Size, Icon.Size, CardFrame) { Density = Icon.Density, Also = Icon.Sizes(Folder + "fr_card") };
    }

    /// <summary>
    /// Light is added from Ornament.Rays upwards, by comparing enum values, so the order in which
    /// Ornament is declared decides which tiles shine.
    /// </summary>
    private static Picture Tile(string name, Grade grade) => new(Folder + name, Icon.Size, Icon.Size, c => c.Tile(grade, Square))
    {
        Light = grade.Ornament >= Ornament.Rays ? c => c.TileLight(grade, Square) : null,
        Room = 100,
        Density = Icon.Density,
        Also = Icon.Sizes(Folder + name),
    };

    private static Grade Plain(string name, Lacquer frame, string centre, string edge) =>
        new(name, frame, Hex(centre), Hex(edge), Ink, Ornament.None);

    /// A golden border with a leaf at each corner, as high as a card.
    private static void CardFrame(SKCanvas canvas)
    {
        var outer = Rounded(Cards.Card, Cards.Radius);
        var box = Cards.Card;
        // SKRect is a struct, so this shrinks the local copy and leaves Cards.Card as it is. The
        // band between the two outlines is 6 wide.
        box.Inflate(-6, -6);
        var band = outer.Minus(Rounded(box, Cards.Radius - 5));
        canvas.Block(band, Gold, 3, 2.5f, .3f);
        // Two sides by two heights give the four corners, each 5 inside the card's edge.
        foreach (var x in new[] { Cards.Card.Left + 5, Cards.Card.Right - 5 })
        {
            foreach (var y in new[] { Cards.Card.Top + 5, Cards.Card.Bottom - 5 })
            {
                canvas.Block(Diamond(x, y, 12, 4), Gold, 2, 2.5f, .35f);
                canvas.Block(Circle(x, y, 3.4f), Cherry, 0, 1.2f, 0);
            }
        }
    }
}
