using System.Xml;
using System.Xml.Linq;
using Engine;
using MasterData;

namespace Content.Templates;

/// <summary>What only all templates together can tell about the tutorials.</summary>
public static class Lessons
{
    private const string Folder = "UI/Tutorial/", Mark = "TutorialObject";

    private static readonly string[] _pointing = ["objectKey", "wayTo", "room", "way", "place"];

    /// <param name="isWritten">Whether there is a template for a path.</param>
    public static IEnumerable<string> Missing(MasterTables tables, Predicate<string> isWritten) =>
        from row in tables.Tutorial
        where !string.IsNullOrWhiteSpace(row.Prefab) && !isWritten(Folder + row.Prefab)
        select $"Tutorial {row.Id}: there is no template \"{Folder}{row.Prefab}\".";

    /// <summary>Steps that point at a control which no template marks, and those that hold back taps until the end.</summary>
    /// <param name="folder">All templates.</param>
    public static IEnumerable<Fault> Faults(string folder)
    {
        if (!Directory.Exists(Path.Combine(folder, Folder))) yield break;
        var files = Directory.GetFiles(folder, "*.xml", SearchOption.AllDirectories).Select(file => (Path: file, Root: Read(file))).Where(file => file.Root is not null).ToArray();
        var marks = files.SelectMany(file => MarksOf(file.Path, file.Root!, files!)).ToHashSet();
        foreach (var (path, root) in files.Where(file => Path.GetFullPath(file.Path).StartsWith(Path.GetFullPath(Path.Combine(folder, Folder)))))
        {
            XElement? blocking = null;
            foreach (var step in root!.DescendantsAndSelf())
            {
                foreach (var name in _pointing)
                    if (step.Attribute(name)?.Value is { } key && !marks.Contains(key)) yield return new(path, LineOf(step), $"No template has a {Mark} with the key \"{key}\".");
                if (step.Attribute("interaction")?.Value is { } isFree) blocking = isFree == "false" ? step : null;
            }
            if (blocking is not null) yield return new(path, LineOf(blocking), "This step holds back all taps, and none after it frees them.");
        }
    }

    /// <summary>The keys that a file gives. In a piece they may come from its users, and from theirs.</summary>
    private static IEnumerable<string> MarksOf(string path, XElement root, (string Path, XElement Root)[] files)
    {
        return root.DescendantsAndSelf(Mark).SelectMany(mark => Given(path, mark.Attribute("key")?.Value));

        IEnumerable<string> Given(string path, string? key) => key switch
        {
            null => [],
            ['{', .. var taken, '}'] => files.SelectMany(file => file.Root.Descendants(Path.GetFileNameWithoutExtension(path)).SelectMany(user => Given(file.Path, user.Attribute(taken)?.Value))),
            _ => [key],
        };
    }

    /// <summary>What can't be read has been told already.</summary>
    internal static XElement? Read(string file)
    {
        try { return XElement.Load(file, LoadOptions.SetLineInfo); }
        catch (XmlException) { return null; }
    }

    internal static int LineOf(XElement element) => ((IXmlLineInfo)element).LineNumber;
}
