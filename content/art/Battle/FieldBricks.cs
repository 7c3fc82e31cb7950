using Content.Art.Icons;
using SkiaSharp;
using static Content.Art.Palette;

namespace Content.Art.Battle;

/// Bricks and what blows leave on them. The rectangle is the slot of a field with 12 rows: 114 × 57 units.
public static class FieldBricks
{
    /// Lacquers times carvings: after so many kinds the same pictures begin again.
    public const int Kinds = 80;

    private const float Unit = 57;

    /// Drawn finer than a unit, for fields with fewer rows show them larger.
    private const float Density = 1.4f, SpecialDensity = 2;

    private const string Folder = "Game/atlas_entity/";

    /// The game asks for a brick by its data name.
    public static IEnumerable<Picture> All(Things things)
    {
        var bricks = things.Bricks;
        Picture[] special = [.. Special()];
        var normal = bricks.Where(brick => brick.Stat == "").ToArray();
        for (var kind = 1; kind <= Kinds; kind++)
        {
            var number = kind;
            yield return Brick($"Battle/brick_{kind}", Density, (c, slot) => c.NormalBrick(slot, Unit, number)) with
            {
                Also = [.. normal.Where((_, i) => i % Kinds == number - 1).Select(brick => new Alias(Folder + brick.Name))],
            };
        }

        foreach (var picture in special)
        {
            var name = picture.Path["Battle/brick_".Length..];
            yield return picture with { Also = [.. bricks.Where(brick => brick.Stat == name).Select(brick => new Alias(Folder + brick.Name))] };
        }

        // Presents of an event show its sign, in gold when they hold more.
        yield return Large("event", (c, slot, unit) => c.EventBrick(slot, unit, "PartyPopper", Honey));
        foreach (var (sign, name, _) in Shelves.SignsOf(things.Events))
        {
            foreach (var brick in bricks.Where(brick => brick.Stat == "event" && brick.Name.StartsWith($"brick_{name}_")))
            {
                var lacquer = brick.Name.EndsWith("_golden") ? Gold : sign.Lacquer == Rose ? Palette.Sky : sign.Lacquer;
                yield return Brick(Folder + brick.Name, SpecialDensity, (c, slot) => c.EventBrick(slot, Unit, sign.Glyph, lacquer));
            }
        }

        yield return Brick("Battle/socket", 1, (c, slot) => c.Paint(Shapes.Rounded(Unit * .05f, Unit * .05f, slot.Width - Unit * .1f, slot.Height - Unit * .1f, Unit * .2f), Night.Alpha(.13f)));

        for (var stage = 0; stage < 4; stage++)
        {
            for (var set = 0; set < 4; set++)
            {
                var (worn, side) = (stage, set);
                yield return Brick($"Battle/damage_{stage + 1}_{set + 1}", Density, (c, slot) => c.DamageOverlay(slot, Unit, worn, side));
            }
        }
    }

    private static IEnumerable<Picture> Special()
    {
        yield return Large("gold", SpecialBricks.GoldBrick);
        yield return Large("gem", SpecialBricks.GemBrick);
        yield return Large("trace", SpecialBricks.TraceBrick);
        yield return Large("chest", SpecialBricks.ChestBrick);
        yield return Large("beast_board", SpecialBricks.BeastBoardBrick);
        yield return Large("last_wall", SpecialBricks.LastWallBrick);
        for (var kind = 1; kind <= 10; kind++)
        {
            var number = kind;
            yield return Large("monster_" + Lacquers.First(l => l.Lacquer == Bricks.Kind(number).Lacquer).Name, (c, slot, unit) => c.BrickMonster(slot, unit, number));
        }
    }

    private static Picture Large(string name, Action<SKCanvas, SKRect, float> draw) =>
        Brick("Battle/brick_" + name, SpecialDensity, (c, slot) => draw(c, slot, Unit));

    private static Picture Brick(string path, float density, Action<SKCanvas, SKRect> draw) =>
        new(path, Unit * 2, Unit, c => draw(c, Shapes.Box(0, 0, Unit * 2, Unit))) { Density = density };
}
