/*
 * Checks how a number becomes a row of glyphs: its separators, shortening, alignment and the time
 * at which it is drawn. MakeText builds a number with a single glyph to start from, and MakeAsset
 * gives it sprites named after their signs. Shown reads those names back as text, so most tests
 * can compare plain strings. A raw image is tested apart, because it shows a part of a texture.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class NumberTextTests : Stage
{
    private readonly Texture _page = new(32, 16, new byte[32 * 16 * 4]);

    /// <summary>
    /// The value is a whole number whose last digits stand behind the point: 1234 with one decimal
    /// is 123.4, and 5 with two is filled up to 0.05. Below zero, 0 is shown.
    /// </summary>
    [Theory]
    [InlineData(1234567, 0, "1,234,567")]
    [InlineData(123, 0, "123")]
    [InlineData(0, 0, "0")]
    [InlineData(-5, 0, "0")]
    [InlineData(1234, 1, "123.4")]
    [InlineData(5, 1, "0.5")]
    [InlineData(0, 1, "0.0")]
    [InlineData(45, 2, "0.45")]
    [InlineData(5, 2, "0.05")]
    [InlineData(123456, 2, "1,234.56")]
    public void Signs_stand_between_the_digits(int value, int decimals, string shown)
    {
        var text = MakeText(",.");
        text.FloatingPoint = decimals;
        text.Value = value;
        Assert.Equal(shown, Shown(text));
        // A shorter number after a longer one: glyphs left over from the first must disappear.
        text.Value = 7;
        Assert.Equal(decimals switch { 0 => "7", 1 => "0.7", _ => "0.07" }, Shown(text));
    }

    /// <summary>
    /// Digits go in groups of three, and each group adds the sprite at its own index: K at 1, M at
    /// 2. Signs are set from the right, so 12345678 reads 12MK. The sprite at 0, the underscore,
    /// appears in none of these cases. With one decimal, 123456 is 12345.6 and becomes 12.3K.
    /// </summary>
    [Theory]
    [InlineData(9999, 0, "9999")]
    [InlineData(12345, 0, "12K")]
    [InlineData(12345678, 0, "12MK")]
    [InlineData(123456, 1, "12.3K")]
    public void Large_numbers_leave_digits_out(int value, int decimals, string shown)
    {
        var text = MakeText("._KM");
        text.FloatingPoint = decimals;
        text.Value = value;
        Assert.Equal(shown, Shown(text));
    }

    [Theory]
    [InlineData(NumberAlignment.Left, 2f)]
    [InlineData(NumberAlignment.Right, 0f)]
    [InlineData(NumberAlignment.Center, 0.5f)]
    public void Glyphs_stand_beside_each_other_from_the_right(NumberAlignment alignment, float first)
    {
        var text = MakeText("");
        (text.Alignment, text.Offset, text.Value) = (alignment, new(0f, 3f), 123);
        // The first child is the last digit, and each further child stands one glyph width to the
        // left. Aligned left, the three digits of 123 therefore stand at 2, 1 and 0.
        Assert.Equal([new(first, 3f, 0f), new(first - 1f, 3f, 0f), new(first - 2f, 3f, 0f)], text.Object.Children.Select(static glyph => glyph.Transform.LocalPosition));
    }

    [Fact]
    public void A_hidden_number_is_shown_when_it_appears()
    {
        var text = MakeText("");
        text.Object.SetActive(false);
        (text.Value, text.Alpha) = (12, 0.5f);
        // While hidden, the number keeps its old glyphs; the new value waits until the object
        // appears.
        Assert.Equal("0", Shown(text));
        text.Object.SetActive(true);
        // The second child was added for the tens, so this also shows that new glyphs take on the
        // alpha.
        Assert.Equal(("12", 0.5f), (Shown(text), text.Object.Children[1].Get<SpriteRenderer>()!.Color.A));
    }

    [Fact]
    public void A_number_of_a_template_is_shown_at_once()
    {
        var template = MakeText(",");
        template.Object.SetActive(false);
        // The value is set while the object is off, so the copy has to carry a number that has not
        // been drawn yet.
        template.Value = 1234;
        var copy = Scene.Instantiate(template);
        copy.Object.SetActive(true);
        Assert.Equal("1,234", Shown(copy));
    }

    [Fact]
    public void A_raw_image_shows_the_glyph_and_not_its_page()
    {
        var root = Scene.Create("Number", isRect: true);
        var glyph = Scene.Create("Glyph", root, isRect: true);
        glyph.Add<RawImage>();
        var text = root.Add<RawImageNumberText>();
        (text.Asset, text.Value) = (MakeAsset(""), 2);
        // The glyph of 2 starts at pixel 8 of 32, hence 0.25, and is 4 wide, hence 0.125. Sprite
        // areas count from the top and UVs from the bottom, so y is 1 - 8 / 16 = 0.5.
        Assert.Equal((new Rect(0.25f, 0.5f, 0.125f, 0.5f), new Vector2(4f, 8f)), (glyph.Get<RawImage>()!.UvArea, glyph.Rect!.Size));
    }

    private SpriteNumberText MakeText(string signs)
    {
        var text = Scene.Create("Number").Add<SpriteNumberText>();
        // The renderer starts disabled, so a sign is only seen once the number itself enables it.
        Scene.Create("Glyph", text.Object).Add<SpriteRenderer>().Enabled = false;
        text.Asset = MakeAsset(signs);
        return text;
    }

    private NumberTextAsset MakeAsset(string signs)
    {
        // Digits lie side by side, four pixels each. For other signs the place falls outside that
        // row, and the tests read only their names.
        Sprite MakeSprite(char name) => new(name.ToString(), _page, new Rect((name - '0') * 4, 0, 4, 8));
        return new()
        {
            Numbers = [.. "0123456789".Select(MakeSprite)],
            Comma = signs.Contains(',') ? MakeSprite(',') : null,
            Dot = signs.Contains('.') ? MakeSprite('.') : null,
            KSprites = [.. signs.Where(static sign => sign is not (',' or '.')).Select(MakeSprite)],
        };
    }

    /// <summary>
    /// Children run from the last digit to the first, hence the reversal; disabled glyphs are spare
    /// ones and do not count.
    /// </summary>
    private static string Shown(SpriteNumberText text) => string.Concat(text.Object.Children
        .Select(static child => child.Get<SpriteRenderer>()!).Where(static glyph => glyph.Enabled).Select(static glyph => glyph.Sprite?.Name).Reverse());
}
