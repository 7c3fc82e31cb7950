using Content.Art;

namespace Content.Commands;

/// <summary>"make": everything that the program loads, as far as it changed. Runs with every build.</summary>
public static class MakeCommand
{
    public static int Run(string root)
    {
        // Each part tells its faults, so that one build names them all.
        int[] results = [ArtCommand.Run(root, []), SoundCommand.Run(root, []), TemplatesCommand.Run(root), TablesCommand.Build(root, draft: false)];
        CopyPages(root);
        PaintingBuild.Run(root);
        return results.Max();
    }

    /// <summary>Pages that the player's browser shows lie beside the packs as they are.</summary>
    private static void CopyPages(string root)
    {
        var pages = Directory.CreateDirectory(Path.Combine(root, "build", "content", "pages")).FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(root, "content", "pages"))) File.Copy(file, Path.Combine(pages, Path.GetFileName(file)), overwrite: true);
    }
}
