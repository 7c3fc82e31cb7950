using Content.Tables;

namespace Content.Commands;

/// <summary>"build": checks balance and texts and packs them for the game. "build draft" packs them in spite of faults, to try them out.</summary>
public static class TablesCommand
{
    public static int Build(string root, bool draft)
    {
        var file = Path.Combine(root, "build", "content", "master.bin");
        if (IsFresh(file, root)) return 0;

        var (tables, faults) = TableSource.Read(root);
        foreach (var fault in faults) Console.Error.WriteLine(fault);
        if (faults.Count > 0 && !draft) return 1;

        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, tables.ToBytes());
        return faults.Count > 0 ? 1 : 0;
    }

    /// <summary>Balance is compiled into this tool, so the tool's own files stand for it.</summary>
    private static bool IsFresh(string file, string root)
    {
        if (!File.Exists(file)) return false;
        var texts = TableSource.Folder(root);
        var sources = Directory.GetFiles(AppContext.BaseDirectory, "*.dll").Concat(TextFiles.Files(texts)).Append(texts);
        return sources.Max(File.GetLastWriteTimeUtc) <= File.GetLastWriteTimeUtc(file);
    }
}
