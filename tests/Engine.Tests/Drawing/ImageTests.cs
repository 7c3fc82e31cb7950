using System.Numerics;

namespace Engine.Tests;

public class ImageTests
{
    private const string Red = "#FF0000", Green = "#00FF00", None = "#000000";

    /// <summary>Which of nine points (three rows from above, each from the left) of a 60 × 60 box are drawn.</summary>
    [Theory]
    [InlineData(FillMethod.Horizontal, false, 0.5f, "##. ##. ##.")]
    [InlineData(FillMethod.Horizontal, true, 0.4f, "..# ..# ..#")]
    [InlineData(FillMethod.Vertical, false, 0.4f, "... ... ###")]
    [InlineData(FillMethod.Vertical, true, 0.4f, "### ... ...")]
    [InlineData(FillMethod.Radial, false, 0.3f, "..# ..# ...")]
    [InlineData(FillMethod.Radial, false, 0.7f, "..# .## ###")]
    [InlineData(FillMethod.Radial, true, 0.3f, "##. #.. ...")]
    [InlineData(FillMethod.Radial, false, 1.5f, "### ### ###")]
    [InlineData(FillMethod.Horizontal, false, -1f, "... ... ...")]
    [InlineData(FillMethod.None, false, 0f, "### ### ###")]
    public void A_fill_amount_shows_its_part(FillMethod method, bool isReversed, float amount, string expected)
    {
        using var sheet = new Sheet();
        var box = sheet.AddBox(20, 20, 60, 60, Red);
        (box.Fill, box.IsFillReversed, box.FillAmount) = (method, isReversed, amount);
        var picture = sheet.Shoot();
        // The middle column stands a little to the left: there the clock's hands would run through it.
        var rows = new[] { 22, 52, 77 }.Select(y => string.Concat(new[] { 22, 48, 77 }.Select(x => picture.At(x, y) == Red ? '#' : '.')));
        Assert.Equal(expected, string.Join(' ', rows));
        Assert.Equal(amount, box.FillAmount);
    }

    [Fact]
    public void A_border_keeps_its_width_and_the_overhang_lies_outside()
    {
        var pixels = new byte[16 * 16 * 4];
        for (var i = 0; i < 256; i++) pixels[i * 4 + (i % 16 is < 4 or > 11 || i / 16 is < 4 or > 11 ? 0 : 1)] = pixels[i * 4 + 3] = 255;
        var framed = new Sprite("framed", new Texture(16, 16, pixels) { IsSmooth = false }, new(0, 0, 16, 16)) { Border = new(4, 4, 4, 4), Overhang = new(2, 2, 2, 2) };
        using var sheet = new Sheet();
        var image = sheet.Add<Image>(20, 20, 60, 40);
        image.Sprite = framed;
        var picture = sheet.Shoot();
        Assert.Equal([None, Red, Red, Green, Green, Red, Red, None], new[] { 17, 18, 21, 22, 77, 78, 81, 82 }.Select(x => picture.At(x, 40)));
        Assert.Equal([None, Red, Green, Green, Red, None], new[] { 17, 21, 22, 57, 58, 62 }.Select(y => picture.At(50, y)));

        image.SetNativeSize();
        Assert.Equal(new Vector2(12, 12), image.Rect!.Size);
        image.Rect.SetSize(new Vector2(3, 3)); // Too small for its borders: they shrink.
        Assert.Equal(Red, sheet.Shoot().At(19, 19));
    }

    [Fact]
    public void A_picture_that_hangs_on_another_point_is_drawn_there()
    {
        using var sheet = new Sheet();
        var box = sheet.AddBox(40, 40, 20, 20, Red);
        Assert.Equal((Red, None), (sheet.Shoot().At(55, 55), sheet.Shoot().At(35, 35)));
        box.Rect!.Pivot = Vector2.UnitX; // Its place is now that of its lower right corner.
        var picture = sheet.Shoot();
        Assert.Equal((None, Red), (picture.At(55, 55), picture.At(35, 35)));
    }

    [Fact]
    public void Taps_go_through_the_clear_corners_of_a_shape()
    {
        using var sheet = new Sheet();
        var image = sheet.Add<Image>(0, 0, 80, 80);
        image.Sprite = TestSprites.Disc(40);
        Vector2 corner = image.Rect!.Area.Position + new Vector2(3), middle = image.Rect.Area.Center;
        Assert.True(image.IsHit(corner));
        image.IsHitByShape = true;
        Assert.Equal((false, true), (image.IsHit(corner), image.IsHit(middle)));
        image.IsTiled = true; // Four discs of 40: their corners meet in the middle.
        Assert.Equal((false, false, true), (image.IsHit(corner), image.IsHit(middle), image.IsHit(middle + new Vector2(20))));
    }

    [Fact]
    public void A_turned_picture_is_clipped_without_a_further_draw_call()
    {
        using var sheet = new Sheet();
        var clip = sheet.Add<RectClip>(20, 20, 60, 60);
        var box = sheet.AddBox(10, 10, 40, 40, Red, clip.Object);
        box.Rect!.Pivot = new(0.5f, 0.5f);
        box.Transform.LocalEuler = new(0, 0, 45);
        box.Rect.AnchoredPosition = new(0, 0);
        var picture = sheet.Shoot();
        Assert.Equal([None, Red, Red, None], new[] { (19, 22), (21, 21), (40, 25), (45, 30) }.Select(at => picture.At(at.Item1, at.Item2)));
        Assert.Equal(1, sheet.App.Renderer.DrawCalls);
    }

    private sealed class Ring : ShadowEffect
    {
        protected override void Modify(MeshBuilder mesh)
        {
            var count = mesh.Count;
            foreach (var way in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY })
                mesh.AddBehind(count, EffectColor, way * EffectDistance, UseGraphicAlpha);
        }
    }

    [Fact]
    public void A_mesh_effect_lays_copies_behind_the_picture()
    {
        using var sheet = new Sheet();
        var box = sheet.AddBox(40, 40, 20, 20, Red);
        var ring = box.Object.Add<Ring>();
        (ring.EffectColor, ring.EffectDistance) = (Color.Parse(Green), new(5, 5));
        var picture = sheet.Shoot();
        Assert.Equal([None, Green, Red, Red, Green, None], new[] { 34, 35, 40, 59, 64, 65 }.Select(x => picture.At(x, 50)));
        Assert.Equal(None, picture.At(36, 36));
        ring.Enabled = false;
        Assert.Equal(None, sheet.Shoot().At(36, 50));
    }
}
