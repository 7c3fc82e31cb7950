using Engine;

namespace Content.Commands;

/// <summary>"animations": packs the clips and figures of content/animations, and names what is wrong in them by file and line.</summary>
public static class AnimationCommand
{
    private static readonly string[] Kinds = [AnimationResources.ClipKind, AnimationResources.SkeletonKind];

    public static int Run(string root)
    {
        var output = Path.Combine(root, "build", "content");
        var files = Find(root);
        var target = Path.Combine(output, "animations.pack");
        var pack = new PackWriter();
        foreach (var (path, kind, file) in files) pack.Add(path, kind, File.ReadAllBytes(file));
        pack.Save(target);

        // The sprites that they name stand in the other packs.
        using var app = new Application(new ApplicationOptions { DataFolder = output, ContentFolder = output });
        var faults = 0;
        app.Templates.FaultFound = fault =>
        {
            faults++;
            var file = files.First(file => file.Path == fault.File).File;
            Console.Error.WriteLine($"{Path.GetRelativePath(root, file)}({fault.Line}): error: {fault.Text}");
        };
        foreach (var (path, kind, _) in files)
        {
            if (kind == AnimationResources.ClipKind) app.Resources.Load<AnimationClip>(path);
            else app.Resources.Load<Skeleton>(path);
        }
        return faults == 0 ? 0 : 1;
    }

    private static List<(string Path, string Kind, string File)> Find(string root)
    {
        var folder = Path.Combine(root, "content", "animations");
        return [.. Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal)
            .Select(file => (Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'), Path.GetExtension(file).TrimStart('.'), file))
            .Where(file => Kinds.Contains(file.Item2))];
    }
}
