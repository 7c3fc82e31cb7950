using Content.Saves;
using Content.Service;
using Content.Tables;
using Engine;
using MasterData;

namespace Content.Commands;

/// <summary>
/// "build": checks balance and texts and packs them for the game. "build draft" packs them in spite of faults, to try them out.
/// "check [TABLE …]": names every fault, or those of some tables.
/// </summary>
public static class TablesCommand
{
    /// <summary>Where the game finds them among its resources.</summary>
    public const string ResourcePath = "MasterData";

    public static int Build(string root, bool draft)
    {
        var file = Path.Combine(root, "build", "content", "master.pack");
        if (IsFresh(file, root)) return 0;

        // The old tables would still answer for what is gone.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.Delete(file);
        var (tables, faults) = Checked(root);
        if (draft && faults.Count > 0) Console.WriteLine($"The tables have {faults.Count} faults, which \"check\" names.");
        else Tell(faults);
        if (faults.Count > 0 && !draft) return 1;

        var bytes = tables.ToBytes();
        if (faults.Count == 0)
        {
            // The last word has the load itself.
            M.UseSource(() => bytes);
            M.Load(true);
            faults.AddRange(ServiceBuild.Run(root, tables));
            Tell(faults, "content/service");
            if (faults.Count > 0) return 1;
            SavedWords.AddNew(root, tables);
        }
        var pack = new PackWriter();
        pack.AddBytes(ResourcePath, MasterSeal.Add(bytes));
        pack.Save(file);
        if (faults.Count == 0) return 0;

        // A draft is out of date at once, so that the next build looks again.
        File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch);
        return 1;
    }

    /// <summary>A quiet build shows only what looks like an error of a compiler.</summary>
    private static void Tell(List<string> faults, string place = "content/balance")
    {
        foreach (var fault in faults) Console.Error.WriteLine(fault.Contains(": error: ") ? fault : $"{place}: error: {fault}");
    }

    public static int Check(string root, string[] names)
    {
        var (tables, all) = Checked(root);
        if (names.FirstOrDefault(name => !tables.All.Any(table => table.Name.Equals(name, StringComparison.OrdinalIgnoreCase))) is { } unknown)
        {
            Console.Error.WriteLine($"There is no table {unknown}.");
            return 1;
        }
        var faults = all.FindAll(fault => names.Length == 0 || names.Contains(fault.Split(' ', ':')[0], StringComparer.OrdinalIgnoreCase));
        foreach (var fault in faults) Console.Error.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? "All rules are kept." : $"{faults.Count} faults.");
        return faults.Count == 0 ? 0 : 1;
    }

    private static (MasterTables Tables, List<string> Faults) Checked(string root)
    {
        var (tables, faults) = TableSource.Read(root);
        faults.AddRange(TableCheck.Run(tables));
        faults.AddRange(CodeTexts.Missing(root, tables));
        faults.AddRange(SavedWords.Faults(tables));
        return (tables, faults);
    }

    /// <summary>Balance is compiled into this tool, so the tool's own files stand for it.</summary>
    private static bool IsFresh(string file, string root)
    {
        if (!File.Exists(file) || !File.Exists(ServiceBuild.FileOf(root))) return false;
        var texts = TableSource.Folder(root);
        var sources = Directory.GetFiles(AppContext.BaseDirectory, "*.dll").Concat(TextFiles.Files(texts)).Append(texts);
        return sources.Max(File.GetLastWriteTimeUtc) <= File.GetLastWriteTimeUtc(file);
    }
}
