using System.Collections.Concurrent;
using System.Text.Json;
using Engine;

namespace Content.Art;

/// <summary>
/// Draws all atlases into packs. An atlas is drawn again only when its recipes, the drawing code or the data behind its
/// pictures changed.
/// </summary>
public sealed class ArtBuild(string root, Atlas[] atlases)
{
    /// <summary>Code that every picture depends on.</summary>
    private static readonly string[] SharedSources = ["src/Content/Art", "src/Content/Recipes.cs", "content/art/AtlasList.cs", "src/Engine/Resources", "Directory.Packages.props"];

    /// <summary>Several tables of one atlas are fields of a tuple.</summary>
    private static readonly JsonSerializerOptions Data = new() { IncludeFields = true };

    private readonly Recipes _recipes = new(root);

    /// <summary>What a run did: the atlases it drew, and every recipe that failed, by file and line.</summary>
    public sealed record Result(string[] Drawn, string[] Errors);

    public Result Run()
    {
        var shared = _recipes.Fingerprint(SharedSources);
        var stale = atlases
            .Select(atlas => (Atlas: atlas, Print: _recipes.Fingerprint([.. atlas.Sources.Split(' ').Select(static folder => "content/art/" + folder)], shared + JsonSerializer.Serialize(atlas.Data, Data))))
            .Where(work => !_recipes.IsFresh(PackOf(work.Atlas), work.Print))
            .Select(work => (work.Atlas, work.Print, Pictures: work.Atlas.Pictures().ToArray()))
            .ToArray();

        var errors = new ConcurrentBag<string>();
        var drawn = stale.SelectMany(work => work.Pictures).AsParallel().AsOrdered().Select(picture => Draw(picture, errors)).ToArray();
        if (!errors.IsEmpty) return new Result([], [.. errors.Order(StringComparer.Ordinal)]);

        var first = 0;
        var jobs = new List<Action>();
        foreach (var (atlas, print, pictures) in stale)
        {
            var own = drawn[first..(first += pictures.Length)];
            jobs.Add(() => Save(atlas, own!, print));
        }
        Parallel.Invoke([.. jobs]);
        return new Result([.. stale.Select(work => work.Atlas.Name)], []);
    }

    private DrawnPicture? Draw(Picture picture, ConcurrentBag<string> errors)
    {
        try
        {
            return DrawnPicture.Of(picture);
        }
        catch (Exception e)
        {
            errors.Add(_recipes.Describe(e, "content/art", picture.Path));
            return null;
        }
    }

    private static string PackOf(Atlas atlas) => "art-" + atlas.Name.ToLowerInvariant();

    private void Save(Atlas atlas, DrawnPicture[] pictures, string print)
    {
        var pack = new PackWriter();
        new AtlasPages(pictures).AddTo(pack, atlas);
        _recipes.Save(PackOf(atlas), pack, print);
    }
}
