/*
 * Compares two things gathered from all templates: the visits that marks wait for, and the states
 * that a StateSetter gives. Faults reads the files once and takes both lists from them, then has
 * Begin set up tables and a new save before RedDot is asked which visits a type needs. Without a
 * folder or a mark it returns early, and the shared data stays untouched.
 */
using System.Xml.Linq;
using HollowLantern;
using MasterData;
using Fault = Engine.Fault;

namespace Content.Templates;

/// <summary>A mark that waits for a visit which nobody notes down would shine for ever.</summary>
public static class Marks
{
    /// <param name="folder">All templates.</param>
    public static IEnumerable<Fault> Faults(string folder, MasterTables tables)
    {
        if (!Directory.Exists(folder)) return [];
        var files = Directory.GetFiles(folder, "*.xml", SearchOption.AllDirectories).Select(file => (Path: file, Root: Lessons.Read(file))).Where(file => file.Root is not null).ToArray();
        var asked = files.SelectMany(file => file.Root!.DescendantsAndSelf().SelectMany(part => TypesOf(part).Select(type => (file.Path, Line: Lessons.LineOf(part), Type: type)))).ToArray();
        if (asked.Length == 0) return [];
        // A StateSetter element has its state in "id"; another part carries it as
        // "StateSetter.id". Parts with neither give null, which OfType drops.
        var noted = files.SelectMany(file => file.Root!.DescendantsAndSelf())
            .Select(part => part.Attribute(part.Name == nameof(StateSetter) ? "id" : nameof(StateSetter) + ".id")?.Value).OfType<string>().ToHashSet();
        Begin(tables);
        // This query runs only when the caller goes through it, so the tables and the save from
        // Begin must still be in place then.
        return from mark in asked
               from state in RedDot.VisitsOf(mark.Type)
               where !noted.Contains(state)
               select new Fault(mark.Path, mark.Line, $"{mark.Type} waits for a visit that no StateSetter notes down as \"{state}\". List the parts that exist instead.");
    }

    private static IEnumerable<RedDot.CheckType> TypesOf(XElement part)
    {
        // The attribute is a list: types="A, b" asks for two, whatever their case. A name that the
        // enum doesn't know is passed over here.
        if (part.Name.LocalName is not (nameof(RedDot) or "Waiting") || part.Attribute("types")?.Value is not { } types) yield break;
        foreach (var name in types.Split(','))
            if (Enum.TryParse<RedDot.CheckType>(name.Trim(), ignoreCase: true, out var type)) yield return type;
    }

    /// <summary>The checks look into a save.</summary>
    private static void Begin(MasterTables tables)
    {
        // The source must be set before the load. Both this and the save replace what the whole
        // process shares.
        M.UseSource(() => tables.ToBytes());
        M.Load(true);
        UserData.Data = new();
        UserData.Data.Ready();
    }
}
