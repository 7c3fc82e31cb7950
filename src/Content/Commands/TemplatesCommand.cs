using Balance;
using Content.Tables;
using Content.Templates;
using Engine;

namespace Content.Commands;

/// <summary>"templates": checks all templates, clips and figures, names every fault by file and line, and packs them when there is none.</summary>
public static class TemplatesCommand
{
    public static int Run(string root)
    {
        var folders = new[] { "animations", "data", "templates" }.Select(name => Path.Combine(root, "content", name)).Where(Directory.Exists).ToArray();
        var output = Path.Combine(root, "build", "content");
        var file = Path.Combine(output, "templates.pack");
        if (IsFresh(file, [.. folders, TableSource.Folder(root)], output)) return 0;

        // The old pack would still answer for files that are gone.
        File.Delete(file);
        var pack = new PackWriter();
        var tables = BalanceList.Make();
        bool IsWritten(string path) => File.Exists(Path.Combine(root, "content", "templates", path + ".xml"));
        var made = MadeTemplates.All(tables)
            .Concat(MadeTemplates.Screens(IsWritten))
            .Concat(MadeTemplates.Flights(IsWritten))
            .ToDictionary(static template => template.Path, static template => template.Text);
        var faults = TemplateCheck.Run(folders, output, made, TextFiles.Keys(TableSource.Folder(root)), tables.Parameter.Select(row => row.Key).ToHashSet(), pack)
            .Concat(Lessons.Faults(Path.Combine(root, "content", "templates"))).Concat(Marks.Faults(Path.Combine(root, "content", "templates"), tables)).Concat(Places.Faults(Path.Combine(root, "content", "templates"), tables)).ToArray();
        foreach (var fault in faults) Console.Error.WriteLine($"{Path.GetRelativePath(root, fault.File)}({fault.Line}): error: {fault.Text}");
        var missing = Ceremonies.Faults(tables, IsWritten).Concat(Ceremonies.MissingCards(tables, IsWritten)).Concat(Lessons.Missing(tables, IsWritten)).ToArray();
        foreach (var fault in missing) Console.Error.WriteLine($"content/balance: error: {fault}");
        if (faults.Length + missing.Length > 0) return 1;
        pack.Save(file);
        return 0;
    }

    /// <summary>A pack is out of date when a template, a text, the art or a class changed after it, or a file went.</summary>
    private static bool IsFresh(string pack, string[] folders, string output)
    {
        if (!File.Exists(pack)) return false;
        folders = Array.FindAll(folders, Directory.Exists);
        var sources = folders.SelectMany(folder => Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories))
            .Concat(folders)
            .Concat(Directory.GetFiles(output, "*.pack"))
            .Concat(Directory.GetFiles(AppContext.BaseDirectory, "*.dll"));
        return sources.Max(File.GetLastWriteTimeUtc) <= File.GetLastWriteTimeUtc(pack);
    }
}
