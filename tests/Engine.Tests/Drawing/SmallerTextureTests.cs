/*
 * Checks that a sprite is drawn from the smallest texture in its chain of Smaller ones that still
 * has enough pixels for its size on the screen. Red is 3 in the texture of 64, 2 in that of 32 and
 * 1 in that of 16, so the pixel read back tells which was used.
 */
namespace Engine.Tests.Drawing;

public class SmallerTextureTests
{
    [Fact]
    public void A_picture_is_taken_from_the_size_that_fits_its_pixels()
    {
        using var sheet = new Sheet();
        var quarter = Plain(16, 1);
        var half = Plain(32, 2, quarter);
        var sprite = new Sprite("", Plain(64, 3, half), new Rect(0, 0, 64, 64));
        var image = sheet.Add<Image>(0, 0, 64, 64);
        image.Sprite = sprite;

        Assert.Equal("#030000", sheet.Shoot().At(8, 8));
        image.Rect!.SizeDelta = new(40, 40);
        Assert.Equal("#030000", sheet.Shoot().At(8, 8)); // half of 64 would be too few
        // Exactly 32 pixels are just enough.
        image.Rect.SizeDelta = new(32, 32);
        Assert.Equal("#020000", sheet.Shoot().At(8, 8));
        image.Rect.SizeDelta = new(40, 10);
        Assert.Equal("#030000", sheet.Shoot().At(8, 8)); // wide enough to need all pixels across
        // Both 32 and 16 would do for 10, and the smaller is taken.
        image.Rect.SizeDelta = new(10, 10);
        Assert.Equal("#010000", sheet.Shoot().At(8, 8));
    }

    private static Texture Plain(int size, byte red, Texture? smaller = null)
    {
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < pixels.Length; i += 4) (pixels[i], pixels[i + 3]) = (red, 255);
        return new Texture(size, size, pixels) { Smaller = smaller };
    }
}
