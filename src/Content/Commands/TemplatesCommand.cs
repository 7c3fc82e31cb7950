using Content.Templates;
using Engine;

namespace Content.Commands;

/// <summary>"templates": checks all templates, names every fault by file and line, and packs them when there is none.</summary>
public static class TemplatesCommand
{
    public static int Run(string root)
    {
        var folder = Path.Combine(root, "content", "templates");
        var output = Path.Combine(root, "build", "content");
        var file = Path.Combine(output, "templates.pack");
        if (IsFresh(file, folder, output)) return 0;

        // The old pack would still answer for files that are gone.
        File.Delete(file);
        var pack = new PackWriter();
        var faults = TemplateCheck.Run(folder, output, pack);
        foreach (var fault in faults) Console.Error.WriteLine($"content/templates/{fault.File}.xml({fault.Line}): error: {fault.Text}");
        if (faults.Length > 0) return 1;
        pack.Save(file);
        return 0;
    }

    /// <summary>A pack is out of date when a template, the art or a class changed after it, or a file went.</summary>
    private static bool IsFresh(string pack, string folder, string output)
    {
        if (!File.Exists(pack)) return false;
        var sources = Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories)
            .Append(folder)
            .Concat(Directory.GetFiles(output, "*.pack"))
            .Concat(Directory.GetFiles(AppContext.BaseDirectory, "*.dll"));
        return sources.Max(File.GetLastWriteTimeUtc) <= File.GetLastWriteTimeUtc(pack);
    }
}
