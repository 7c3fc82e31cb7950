using System.Diagnostics;
using Content.Art;

namespace Content.Commands;

/// <summary>
/// "art": draws what changed. "art sheets FOLDER [NAME]": also writes pictures of all sprites of an atlas, to look at.
/// </summary>
public static class ArtCommand
{
    public static int Run(string root, string[] arguments)
    {
        var watch = Stopwatch.StartNew();
        var (drawn, errors) = new ArtBuild(root, AtlasList.All).Run();
        foreach (var error in errors) Console.Error.WriteLine(error);
        if (errors.Length > 0) return 1;
        if (drawn.Length > 0) Console.WriteLine($"Drew {string.Join(", ", drawn)} in {watch.Elapsed.TotalSeconds:F1} s.");
        if (arguments is ["sheets", var folder, .. var names])
        {
            foreach (var atlas in AtlasList.All.Where(atlas => names.Length == 0 || names.Contains(atlas.Name))) ContactSheet.Save(atlas, folder);
        }
        return 0;
    }
}
