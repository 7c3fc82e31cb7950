using System.Collections.Concurrent;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Engine;

namespace Content.Art;

/// <summary>
/// Draws all atlases into packs. An atlas is drawn again only when its recipes, the drawing code or the data behind its
/// pictures changed; the fingerprint of what it was made from stands beside its pack.
/// </summary>
public sealed class ArtBuild(string root, Atlas[] atlases)
{
    /// <summary>Code that every picture depends on.</summary>
    private static readonly string[] SharedSources = ["src/Content/Art", "content/art/AtlasList.cs", "src/Engine/Resources", "Directory.Packages.props"];

    private readonly string _output = Path.Combine(root, "build", "content");

    /// <summary>What a run did: the atlases it drew, and every recipe that failed, by file and line.</summary>
    public sealed record Result(string[] Drawn, string[] Errors);

    public Result Run()
    {
        Directory.CreateDirectory(_output);
        var shared = Fingerprint(SharedSources, "");
        var stale = atlases
            .Select(atlas => (Atlas: atlas, Print: Fingerprint(["content/art/" + atlas.Sources], shared + JsonSerializer.Serialize(atlas.Data))))
            .Where(work => !IsFresh(work.Atlas, work.Print))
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
            var recipe = new StackTrace(e, fNeedFileInfo: true).GetFrames().FirstOrDefault(frame => frame.GetFileName()?.Replace('\\', '/').Contains("content/art/") == true);
            var place = recipe is null ? "content/art" : $"{Path.GetRelativePath(root, recipe.GetFileName()!)}({recipe.GetFileLineNumber()})";
            errors.Add($"{place}: error: \"{picture.Path}\": {e.Message}");
            return null;
        }
    }

    private string PackOf(Atlas atlas) => Path.Combine(_output, $"art-{atlas.Name.ToLowerInvariant()}.pack");

    private string PrintOf(Atlas atlas) => Path.ChangeExtension(PackOf(atlas), ".from");

    private bool IsFresh(Atlas atlas, string print) =>
        File.Exists(PackOf(atlas)) && File.Exists(PrintOf(atlas)) && File.ReadAllText(PrintOf(atlas)) == print;

    private void Save(Atlas atlas, DrawnPicture[] pictures, string print)
    {
        var pack = new PackWriter();
        new AtlasPages(pictures).AddTo(pack, atlas);
        File.Delete(PrintOf(atlas));
        pack.Save(PackOf(atlas));
        File.WriteAllText(PrintOf(atlas), print);
    }

    private string Fingerprint(string[] sources, string more)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(more));
        foreach (var source in sources.Select(source => Path.Combine(root, source)))
        {
            var files = Directory.Exists(source) ? Directory.GetFiles(source, "*.cs", SearchOption.AllDirectories) : [source];
            foreach (var file in files.Order(StringComparer.Ordinal))
            {
                hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file).Replace('\\', '/')));
                hash.AppendData(File.ReadAllBytes(file));
            }
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
