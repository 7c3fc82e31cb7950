/*
 * Tests the way from a drawn picture to a sprite in the game. PagePacker finds places for the
 * sizes, DrawnPicture draws and checks a picture, AtlasPages and PackWriter turn it into bytes,
 * and the engine's resources read it back.
 */
using Content.Art;
using Engine;
using SkiaSharp;

namespace Content.Tests.Art;

public class PageTests
{
    [Fact]
    public void Pictures_never_touch_and_the_same_sizes_get_the_same_places()
    {
        // The fixed seed gives the same 900 sizes in each run, so a failure can be repeated.
        var random = new Random(3);
        var sizes = Enumerable.Range(0, 900).Select(_ => (random.Next(1, 400), random.Next(1, 300))).ToArray();
        var (pages, places) = PagePacker.Pack(sizes);

        Assert.Equal(places, PagePacker.Pack(sizes).Places);
        Assert.All(pages.Heights, height => Assert.InRange(height, 1, PagePacker.MaxSize));
        var taken = pages.Heights.Select(height => new bool[pages.Width, height]).ToArray();
        for (var i = 0; i < sizes.Length; i++)
        {
            // With the repeated edge around it.
            var ((width, height), (page, left, top)) = (sizes[i], places[i]);
            // The gap is marked as taken too, so the gaps of two neighbours must not overlap. A
            // gap that reached past the page would fail as well, by an index out of range.
            for (var y = top - PagePacker.Gap; y < top + height + PagePacker.Gap; y++)
                for (var x = left - PagePacker.Gap; x < left + width + PagePacker.Gap; x++)
                {
                    Assert.False(taken[page][x, y], $"Picture {i} lies on another one.");
                    taken[page][x, y] = true;
                }
        }
        // Gaps count as waste here, and still at least 80 % of the pages must be picture.
        var used = sizes.Sum(size => (double)size.Item1 * size.Item2) / pages.Heights.Sum(height => (double)height * pages.Width);
        Assert.InRange(used, .8, 1);
    }

    [Fact]
    public void A_picture_reaches_the_game_with_its_borders_and_what_hangs_out()
    {
        // A box of 20 × 10 units at double density, with a side of 3 units below and a clear edge of 2 units on the left.
        var box = new Picture("Test/box", 20, 10, c => c.DrawRect(SKRect.Create(2, 0, 18, 13), Brush.Fill(SKColors.Red)))
        {
            Density = 2, Slice = new Border(6, 4, 3, 3), Also = [new Alias("Test/small", .5f)],
        };
        var first = Written(box);
        Assert.Equal(first, Written(box));

        using var app = new Application(new ApplicationOptions { DataFolder = Path.GetTempPath() });
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, first);
        app.Resources.Open(file);
        var sprite = app.Resources.Load<Sprite>("Test/box")!;
        File.Delete(file);

        // The drawing begins 2 units inside the left edge, hence -2, and ends 3 units below the
        // box, at 13 instead of 10.
        Assert.Equal(new Border(-2, 0, 0, 3), sprite.Overhang);
        // The slice is measured from the box, the border from the drawn pixels: left (6 - 2) × 2 =
        // 8, bottom (3 + 3) × 2 = 12, and the other two are just doubled.
        Assert.Equal(new Border(8, 8, 6, 12), sprite.Border);
        Assert.Equal(new System.Numerics.Vector2(20, 10), sprite.Size);
        // The overhang keeps its size when the box is stretched to 50: the left edge moves in to
        // 102, which leaves a width of 48, and the side below reaches from 100 down to 97.
        Assert.Equal(new Rect(102, 97, 48, 13), sprite.DrawnArea(new Rect(100, 100, 50, 10)));
        // This sprite is loaded after its file was deleted, so the resources must not need the
        // path any more.
        Assert.Equal(new System.Numerics.Vector2(10, 5), app.Resources.Load<Sprite>("Test/small")!.Size);

        // The pixel beside the picture repeats its edge, also at a quarter of the size.
        var inside = ((int)sprite.Area.Y * sprite.Texture.Width + (int)sprite.Area.X) * 4;
        Assert.Equal([255, 0, 0, 255], sprite.Texture.Pixels[inside..(inside + 4)]);
        Assert.Equal([255, 0, 0, 255], sprite.Texture.Pixels[(inside - 4)..inside]);
        var small = sprite.Texture.Smaller!.Smaller!;
        Assert.Equal((sprite.Texture.Width / 4, sprite.Texture.Height / 4), (small.Width, small.Height));
        // The first pixel here stands for the first 4 × 4 of the page, and it must be pure red
        // with nothing clear mixed in.
        Assert.Equal([255, 0, 0, 255], small.Pixels[..4]);
    }

    [Fact]
    public void A_picture_that_is_cut_off_or_empty_stops_the_build()
    {
        // Hanging out by 3 units is allowed above, but 99 units in a box of 10 are cut off, and
        // that must throw.
        Assert.Throws<InvalidOperationException>(() => DrawnPicture.Of(new Picture("wide", 10, 10, c => c.DrawRect(SKRect.Create(0, 0, 99, 5), Brush.Fill(SKColors.Red)))));
        Assert.Throws<InvalidOperationException>(() => DrawnPicture.Of(new Picture("empty", 10, 10, _ => { })));
    }

    private static byte[] Written(Picture picture)
    {
        var pack = new PackWriter();
        // The atlas lends only its name; its list is empty because the picture is passed in
        // already drawn.
        new AtlasPages([DrawnPicture.Of(picture)]).AddTo(pack, new Atlas("Test", () => []));
        var stream = new MemoryStream();
        pack.Write(stream);
        return stream.ToArray();
    }
}
