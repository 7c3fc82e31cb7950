/*
 * Checks the tables that turn names into icons: each shape named there can be drawn, a name is
 * read from its last word, icons in one list differ, and no two pictures of the atlases share a
 * name.
 */
using Content.Art;
using Content.Art.Icons;

namespace Content.Tests.Art;

public class IconTests
{
    [Fact]
    public void Every_word_leads_to_a_shape_that_can_be_drawn()
    {
        var missing = Words.Shapes.Concat(Stats.All.Values.Select(sign => sign.Glyph)).Distinct().Where(shape =>
        {
            // At size 64 a shape under 10 wide counts as missing, which covers an empty one, and
            // so does one over 65.
            try { return Glyphs.Glyph(shape, 0, 0, 64).TightBounds.Width is < 10 or > 65; }
            catch (ArgumentException) { return true; }
        });
        Assert.Empty(missing);
    }

    [Theory]
    [InlineData("reed_bow", "BowArrow")]
    [InlineData("star_mask", "DramaMasks")]
    [InlineData("two_keys", "Key")]
    public void A_name_is_read_from_its_end(string name, string shape) => Assert.Equal(shape, Words.Object(name, 0));

    [Fact]
    public void Things_of_a_list_never_share_both_shape_and_colour()
    {
        var signs = new Signs(Signs.OnTiles);
        // Sixty icons share at most 12 shapes, so each shape comes up about five times and the
        // colours have to tell them apart.
        var given = Enumerable.Range(0, 60).Select(i => signs.Next(Words.Object("x", i % 12), i, Palette.Leaf)).ToArray();
        Assert.Equal(given.Length, given.Distinct().Count());
        Assert.DoesNotContain(given, sign => sign.Lacquer == Palette.Leaf);
    }

    [Fact]
    public void No_name_is_given_twice()
    {
        // An alias is a name like the picture's own path, so it must not clash with one in another
        // atlas either.
        var names = AtlasList.All.SelectMany(atlas => atlas.Pictures()).SelectMany(picture => picture.Also.Select(alias => alias.Path).Prepend(picture.Path));
        Assert.Empty(names.GroupBy(name => name).Where(group => group.Count() > 1).Select(group => group.Key));
    }
}
