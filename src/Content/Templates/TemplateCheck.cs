using System.Reflection;
using System.Text;
using Engine;

namespace Content.Templates;

/// <summary>Opens every template, clip and figure the way the game does, with all classes and all built art at hand, and gathers what is wrong.</summary>
public static class TemplateCheck
{
    /// <summary>The assemblies whose components and data templates may use.</summary>
    private static readonly string[] Rooms = ["QuenAsset", "HollowLantern", "Gallery"];

    /// <param name="folders">The written content; faults name its files from there on.</param>
    /// <param name="builtContent">The packs that it refers to.</param>
    /// <param name="made">Templates without a file, by path.</param>
    /// <param name="texts">The keys of all texts.</param>
    /// <param name="parameters">The keys of the table of parameters.</param>
    /// <param name="pack">Takes up the files.</param>
    public static Fault[] Run(string[] folders, string builtContent, IReadOnlyDictionary<string, string> made, IReadOnlySet<string> texts,
        IReadOnlySet<string?> parameters, PackWriter pack)
    {
        using var app = new Application(new ApplicationOptions { DataFolder = Path.GetTempPath(), ContentFolder = builtContent });
        foreach (var room in Rooms) app.Types.AddAssembly(Assembly.Load(room));
        app.Layers.Set(HollowLantern.Main.Layers);
        var faults = new List<Fault>();
        app.Templates.FaultFound = faults.Add;
        app.Templates.KnowNames("text", texts.Contains);
        app.Templates.KnowNames("parameter", parameters.Contains);
        app.Templates.KnowNames("sound", name => app.Resources.Has("Sound/" + name));
        app.Templates.KnowNames("bullet", name => app.Resources.Has("Game/Bullet/Prefab/" + name));
        app.Templates.KnowNames("skill", name => app.Resources.Has("Game/Skill/Prefab/" + name));
        app.Templates.KnowNames("fx", name => app.Resources.Has("Game/Fx/Prefab/" + name));
        var all = Array.ConvertAll(folders, folder => (Path: folder, Files: new ContentFolder(app, folder)));
        foreach (var (path, text) in made)
        {
            var bytes = Encoding.UTF8.GetBytes(text);
            app.Resources.Replace(path, Engine.Templates.ObjectKind, bytes);
            pack.Add(path, Engine.Templates.ObjectKind, bytes);
        }
        foreach (var path in made.Keys) _ = app.Resources.Load<Template>(path)!.Root;
        foreach (var (_, files) in all)
        {
            foreach (var path in files.Paths)
            {
                _ = app.Resources.Load<Template>(path, log: false)?.Root;
                app.Resources.Load<DataAsset>(path, log: false);
                app.Resources.Load<AnimationClip>(path, log: false);
                app.Resources.Load<Skeleton>(path, log: false);
            }
            files.AddTo(pack);
        }
        faults.AddRange(SkillCheck.Run(app, all.SelectMany(static folder => folder.Files.Paths)));
        return [.. faults.Distinct().Select(fault => fault with { File = FileOf(fault.File) }).OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)];

        string FileOf(string path) => made.ContainsKey(path) ? path : all.First(folder => folder.Files.Paths.Contains(path)) is var (folder, files) ? Path.Combine(folder, files.FileOf(path)) : path;
    }
}
