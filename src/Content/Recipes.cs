using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Content;

/// <summary>
/// Packs that are made by code. Each is made again only when that code changed: a fingerprint of what it was made from
/// stands beside it.
/// </summary>
public sealed class Recipes(string root)
{
    private readonly string _output = Path.Combine(root, "build", "content");

    /// <summary>Stands for the content of source files, given as files and folders below the root.</summary>
    public string Fingerprint(IEnumerable<string> sources, string more = "")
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

    public bool IsFresh(string pack, string print) =>
        File.Exists(PackOf(pack)) && File.Exists(PrintOf(pack)) && File.ReadAllText(PrintOf(pack)) == print;

    public void Save(string name, PackWriter pack, string print)
    {
        Directory.CreateDirectory(_output);
        File.Delete(PrintOf(name));
        pack.Save(PackOf(name));
        File.WriteAllText(PrintOf(name), print);
    }

    /// <summary>An error of a recipe, at the file and line where it came about.</summary>
    /// <param name="folder">Where the recipes lie.</param>
    /// <param name="start">Where the recipe stands, for what is only noticed afterwards.</param>
    public string Describe(Exception error, string folder, string thing, (string File, int Line)? start = null)
    {
        // What went wrong beside the main thread comes wrapped.
        while (error is AggregateException { InnerException: { } inner }) error = inner;
        var recipe = new StackTrace(error, fNeedFileInfo: true).GetFrames().FirstOrDefault(frame => frame.GetFileName()?.Replace('\\', '/').Contains(folder + "/") == true);
        var (file, line) = recipe is null ? start ?? (folder, 0) : (recipe.GetFileName()!, recipe.GetFileLineNumber());
        var place = line == 0 ? file : $"{Path.GetRelativePath(root, file)}({line})";
        return $"{place}: error: \"{thing}\": {error.Message}";
    }

    private string PackOf(string name) => Path.Combine(_output, name + ".pack");

    private string PrintOf(string name) => Path.Combine(_output, name + ".from");
}
