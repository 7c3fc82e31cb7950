/*
 * Checks how sprites, masks, cameras, materials and lines of the world come out in the picture.
 * The sheet is 100 pixels high and shows 10 units, so a unit is 10 pixels and the world's origin
 * lies at pixel (50, 50). Each test builds a small scene, shoots it and reads pixels chosen well
 * inside or outside the shapes; many then change one thing and shoot again.
 */
using System.Numerics;

namespace Engine.Tests;

public class WorldDrawingTests
{
    /// <summary>
    /// None is the background where nothing is drawn.
    /// </summary>
    private const string Red = "#FF0000", Green = "#00FF00", Blue = "#0000FF", None = "#000000";

    /// <summary>
    /// White lets the renderer's colour through unchanged; 16 bytes are 2 * 2 pixels of four.
    /// </summary>
    private static readonly Sprite White = new("white", new Texture(2, 2, [.. Enumerable.Repeat((byte)255, 16)]), new(0, 0, 2, 2));

    /// <summary>A square of the world with its middle in the screen's middle; 10 units fill the height.</summary>
    private static SpriteRenderer AddSquare(Sheet sheet, string color, int order = 0, SceneObject? parent = null, float size = 4)
    {
        var square = sheet.App.Scene.Create(color, parent).Add<SpriteRenderer>();
        (square.Sprite, square.Size, square.Color, square.Order) = (White, new(size), Color.Parse(color), order);
        return square;
    }

    [Fact]
    public void Groups_order_the_world_among_the_canvases()
    {
        using var sheet = new Sheet();
        sheet.App.SortingLayers.Set(["Back", "Default"]);
        // The group below starts with order 0, so the canvas with 5 covers it.
        sheet.Canvas.Get<Canvas>()!.Order = 5;
        sheet.AddBox(0, 0, 100, 100, Blue);
        var group = sheet.App.Scene.Create("group").Add<SortingGroup>();
        AddSquare(sheet, Red, order: 99, group.Object);
        AddSquare(sheet, Green, order: -99, group.Object);
        Assert.Equal(Blue, sheet.Shoot().At(50, 50)); // Inside the group the squares' own orders count for nothing outside.
        // Now 6 beats 5, and within the group red with 99 lies over green with -99.
        group.Order = 6;
        Assert.Equal(Red, sheet.Shoot().At(50, 50));
        // The layer is compared before the order: "Back" comes before "Default", so 6 no longer
        // helps.
        group.SortingLayer = "Back";
        Assert.Equal(Blue, sheet.Shoot().At(50, 50));
        // Without the group the red square sorts by itself again, and its 99 beats the canvas's 5.
        group.Enabled = false;
        Assert.Equal(Red, sheet.Shoot().At(50, 50));
        // An overlay lies over all the rest here, even with the lowest order.
        var overlay = sheet.AddCanvas("overlay", -1000);
        overlay.Get<Canvas>()!.IsOverlay = true;
        sheet.AddBox(0, 0, 100, 100, Green, overlay);
        Assert.Equal(Green, sheet.Shoot().At(50, 50));
    }

    [Fact]
    public void A_sprite_can_fill_its_size_with_tiles()
    {
        using var sheet = new Sheet();
        var square = AddSquare(sheet, "#FFFFFF", size: 8);
        square.Sprite = TestSprites.Disc(40);
        Assert.NotEqual(None, sheet.Shoot().At(50, 50));
        // The square is 80 pixels wide, from 10 to 90. Tiles of 4 units make two by two discs of
        // 40 pixels, with middles at 30 and 70, that meet at (50, 50).
        square.Tile = new(4);
        var picture = sheet.Shoot();
        Assert.Equal(None, picture.At(50, 50)); // The corners of four discs.
        Assert.All(new[] { 30, 70 }, x => Assert.NotEqual(None, picture.At(x, 30)));
    }

    [Fact]
    public void A_nine_slice_of_the_world_keeps_edges_and_glow_in_proportion()
    {
        using var sheet = new Sheet();
        var pixels = new byte[40 * 40 * 4];
        // Columns 0 to 9 and 30 to 39 are red, those between are green, and all are opaque.
        for (var i = 0; i < 40 * 40; i++) pixels[i * 4 + (i % 40 is < 10 or >= 30 ? 0 : 1)] = pixels[i * 4 + 3] = 255;
        var square = AddSquare(sheet, "#FFFFFF");
        square.Sprite = new("beam", new Texture(40, 40, pixels), new(0, 0, 40, 40)) { Border = new(10, 10, 10, 10), Overhang = new(5, 5, 5, 5) };
        square.Size = new(3, 8);
        var picture = sheet.Shoot();
        // The size of 3 units covers columns 35 to 65, and the overhang adds 5 on each side: red
        // from 30 to 40, green to 60, red to 70. So 25 and 75 stay empty.
        Assert.Equal([None, Red, Green, Red, None], new[] { 25, 35, 50, 65, 75 }.Select(x => picture.At(x, 50)));
    }

    [Fact]
    public void Cameras_see_their_layers_and_follow_their_place()
    {
        using var sheet = new Sheet();
        var camera = sheet.App.Scene.Create("camera").Add<Camera>();
        var square = AddSquare(sheet, Red);
        Assert.Equal(Red, sheet.Shoot().At(50, 50));
        // A camera that goes 3 units right moves the square 30 pixels left, from 30..70 to 0..40.
        camera.Transform.LocalPosition = new(3, 0, -10);
        var moved = sheet.Shoot();
        Assert.Equal((Red, None), (moved.At(20, 50), moved.At(50, 50)));
        square.Object.Layer = 4;
        // All bits but that of layer 4, so the first camera loses the square.
        camera.LayerMask = ~(1u << 4);
        Assert.Equal(None, sheet.Shoot().At(20, 50));
        // Sees layer 4 alone and stands at the origin, so the square is back in the middle.
        var second = sheet.App.Scene.Create("second").Add<Camera>();
        (second.LayerMask, second.Order) = (1u << 4, 1);
        Assert.Equal(Red, sheet.Shoot().At(50, 50));
    }

    [Fact]
    public void A_sprite_mask_cuts_what_lies_below_it()
    {
        using var sheet = new Sheet();
        var mask = sheet.App.Scene.Create("mask").Add<SpriteMask>();
        (mask.Sprite, mask.Size) = (TestSprites.Disc(64), new(4));
        // As a child of the mask the blue square is cut to the disc of 40 pixels, while the green
        // one beside it in the scene stays whole. (32, 32) is about 25 pixels from the middle,
        // beyond the disc's radius of 20, so green shows there.
        AddSquare(sheet, Blue, 0, mask.Object, size: 8);
        AddSquare(sheet, Green, -1, size: 8);
        var picture = sheet.Shoot();
        Assert.Equal((Blue, Green, None), (picture.At(50, 50), picture.At(32, 32), picture.At(5, 5)));
        mask.Enabled = false;
        Assert.Equal(Blue, sheet.Shoot().At(32, 32));
    }

    [Fact]
    public void A_write_to_a_shared_material_changes_every_user()
    {
        using var sheet = new Sheet();
        var material = new Material();
        var (world, box) = (AddSquare(sheet, "#FFFFFF", order: 1, size: 1), sheet.AddBox(0, 0, 20, 20, "#FFFFFF"));
        world.Material = box.Material = material;
        // Draws once with the material as it was, so that the writes below must reach users
        // already drawn.
        sheet.Shoot();
        material.SetColor(Material.IdOf("_Color"), Color.Parse(Green));
        var picture = sheet.Shoot();
        Assert.Equal((Green, Green), (picture.At(50, 50), picture.At(5, 5)));
        material.SetColor(Material.IdOf("_Color"), Color.Parse("#400000"));
        // A highlight of 1 doubles the colour here: 0x40 becomes 0x80.
        material.SetFloat(Material.IdOf("_Highlight"), 1f);
        Assert.Equal("#800000", sheet.Shoot().At(5, 5));
        // Without a material the box shows its own white again.
        box.Material = null;
        Assert.Equal("#FFFFFF", sheet.Shoot().At(5, 5));
    }

    [Fact]
    public void Lines_keep_their_width_around_a_bend()
    {
        using var sheet = new Sheet();
        var line = sheet.App.Scene.Create("line").Add<LineRenderer>();
        (line.Width, line.Color) = (1, Color.Parse(Red));
        // On the screen the line goes from (20, 80) up to (20, 20) and right to (80, 20). It is 10
        // pixels wide, so the upright part fills columns 15 to 24.
        line.SetPoints(new(-3, -3), new(-3, 3), new(3, 3));
        var picture = sheet.Shoot();
        // Shows columns 10 to 29 as text, so column 15 is the sixth character.
        string Row(int y) => string.Concat(Enumerable.Range(10, 20).Select(x => picture.At(x, y) == Red ? '#' : '.'));
        Assert.Equal(".....##########.....", Row(60));
        Assert.Equal(".....###############", Row(20));
        Assert.Equal("....................", Row(12));
        // Puts the last point onto the bend, which leaves nothing of the level part that crossed
        // (60, 20).
        line.SetWorldPoint(2, new Vector3(-3, 3, 0));
        Assert.Equal(None, sheet.Shoot().At(60, 20));
    }
}
