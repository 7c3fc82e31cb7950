/*
 * Runs ArtBuild on a temporary folder that has the source files it looks at, all of them empty.
 * The pictures come from recipes inside the tests, so a change to a file affects only the decision
 * to draw again, never the picture. Each test gets a folder of its own, because xUnit creates the
 * class anew for each one.
 */
using Content.Art;
using SkiaSharp;

namespace Content.Tests.Art;

public sealed class ArtBuildTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("art").FullName;

    public ArtBuildTests()
    {
        foreach (var source in new[] { "src/Content/Art/Kit.cs", "src/Content/Recipes.cs", "src/Engine/Resources/Pack.cs", "content/art/AtlasList.cs", "Directory.Packages.props", "content/art/Sun/Rays.cs", "content/art/Moon/Disc.cs" })
            Write(source, "");
    }

    public void Dispose() => Directory.Delete(_root, true);

    [Fact]
    public void Only_what_changed_is_drawn_again_and_gives_the_same_bytes()
    {
        Assert.Equal(["Sun", "Moon"], Build().Drawn);
        var first = File.ReadAllBytes(Path.Combine(_root, "build/content/art-sun.pack"));
        Assert.Empty(Build().Drawn);

        Write("content/art/Sun/Rays.cs", "// brighter");
        Assert.Equal(["Sun"], Build().Drawn);
        // Drawn again from the same recipe, the pack must be the same byte for byte.
        Assert.Equal(first, File.ReadAllBytes(Path.Combine(_root, "build/content/art-sun.pack")));

        // Moon's data has changed but no file has, and that is enough to draw Moon again.
        Assert.Equal(["Moon"], Build(moonData: "a new row").Drawn);
        Write("src/Content/Art/Kit.cs", "// rounder");
        // Kit.cs belongs to no single atlas, so both are drawn. The data stays the same as before,
        // which leaves the file as the only change.
        Assert.Equal(["Sun", "Moon"], Build(moonData: "a new row").Drawn);
    }

    [Fact]
    public void All_broken_recipes_are_named_at_once_and_nothing_is_replaced()
    {
        var broken = new Atlas("Sun", () =>
        [
            new Picture("Sun/unknown", 10, 10, c => c.Flat("NoSuchGlyph", 5, 5, 10, SKColors.White)),
            Disc("Sun/disc"),
            new Picture("Sun/empty", 10, 10, _ => { }),
        ]);
        var result = new ArtBuild(_root, [broken]).Run();
        Assert.Equal(2, result.Errors.Length);
        // The errors do not follow the order of the recipes: the empty picture is named before the
        // unknown glyph.
        Assert.Contains("\"Sun/empty\"", result.Errors[0]);
        Assert.Contains("NoSuchGlyph", result.Errors[1]);
        // One good picture among the broken ones is not enough for a pack to be written.
        Assert.False(File.Exists(Path.Combine(_root, "build/content/art-sun.pack")));
    }

    private ArtBuild.Result Build(string moonData = "") => new ArtBuild(_root,
    [
        new Atlas("Sun", () => [Disc("Sun/disc"), Disc("Sun/other")]),
        new Atlas("Moon", () => [Disc("Moon/disc")]) { Data = moonData },
    ]).Run();

    private static Picture Disc(string path) => new(path, 20, 20, c => c.Block(Shapes.Circle(10, 10, 9), Palette.Honey, 3, 2));

    private void Write(string file, string text)
    {
        var path = Path.Combine(_root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
