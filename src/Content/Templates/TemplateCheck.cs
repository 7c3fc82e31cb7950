using System.Reflection;
using Engine;

namespace Content.Templates;

/// <summary>Opens every template the way the game does, with all classes and all built art at hand, and gathers what is wrong.</summary>
public static class TemplateCheck
{
    /// <summary>The assemblies whose components and data templates may use.</summary>
    private static readonly string[] Rooms = ["QuenAsset", "HollowLantern"];

    /// <param name="folder">The template files.</param>
    /// <param name="builtContent">The packs that they refer to.</param>
    /// <param name="pack">Takes up the files.</param>
    public static Fault[] Run(string folder, string builtContent, PackWriter pack)
    {
        using var app = new Application(new ApplicationOptions { DataFolder = Path.GetTempPath(), ContentFolder = builtContent });
        foreach (var room in Rooms) app.Types.AddAssembly(Assembly.Load(room));
        var faults = new List<Fault>();
        app.Templates.FaultFound = faults.Add;
        using var files = new TemplateFolder(app, folder);
        foreach (var path in files.Paths)
        {
            if (app.Resources.Load<Template>(path, log: false) is { } template) _ = template.Root;
            else app.Resources.Load<DataAsset>(path, log: false);
        }
        files.AddTo(pack);
        return [.. faults.Distinct().OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)];
    }
}
