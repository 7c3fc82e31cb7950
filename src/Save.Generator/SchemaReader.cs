/*
 * Parses schema files into records, in ordinal order of their names so that the result doesn't
 * depend on the file system. A head line opens a record, and the part and field lines after it
 * belong to the record opened last. A line that fits nothing throws with its file and number, so
 * that a typo can't silently drop a field from the save.
 */
using System.Text.RegularExpressions;

namespace HollowLantern.SaveGenerator;

/// <summary>
/// Reads the schema. A line without indentation opens a record ("value X: meaning", "object X: meaning"); the indented
/// lines below are its fields: key in the save, name, type, marks in brackets, meaning after a colon.
/// </summary>
public static partial class SchemaReader
{
    /// <summary>
    /// "object Hero(Id, Level) is IHero: A fighter" gives the kind, the name, the arguments "Id,
    /// Level", the view and the meaning. Arguments and view may be left out, the meaning may not.
    /// </summary>
    [GeneratedRegex(@"^(value|object) ([\w.]+)(?:\((.+?)\))?(?: is (\w+))?: (.+)$")]
    private static partial Regex Head { get; }

    /// <summary>
    /// The type may hold spaces and so also takes those before the bracket; they are trimmed before
    /// parsing, which would count them as another word.
    /// </summary>
    [GeneratedRegex(@"^ +(\S+) +(\w+) +([\w ]+\??) *(?:\[(.+?)\])? *(?:: (.+))?$")]
    private static partial Regex Line { get; }

    public static List<Record> Read(string folder) =>
        [.. Directory.GetFiles(folder, "*.schema").Order(StringComparer.Ordinal).SelectMany(ReadFile)];

    private static List<Record> ReadFile(string file)
    {
        var (records, part, number) = (new List<Record>(), "", 0);
        foreach (var line in File.ReadLines(file))
        {
            number++;
            if (line.Trim() is "" or ['#', ..]) continue;
            if (Head.Match(line) is { Success: true } head)
            {
                // Without this, the first fields of a record would fall into the last part of the
                // one before.
                part = "";
                var arguments = head.Groups[3].Value.Split(", ", StringSplitOptions.RemoveEmptyEntries);
                var view = head.Groups[4].Success ? head.Groups[4].Value : null;
                records.Add(new(Path.GetFileNameWithoutExtension(file), head.Groups[2].Value, head.Groups[1].Value == "value", view, arguments, head.Groups[5].Value, new List<Field>()));
            }
            else if (line.StartsWith("  part ")) part = line.Trim()[5..];
            else if (Line.Match(line) is { Success: true } match && records.Count > 0)
            {
                var words = match.Groups;
                var marks = words[4].Value.Split(", ", StringSplitOptions.RemoveEmptyEntries);
                ((List<Field>)records[^1].Fields).Add(new(words[1].Value, words[2].Value, FieldType.Parse(words[3].Value.TrimEnd()), part, marks, words[5].Value));
            }
            else throw new FormatException($"{Path.GetFileName(file)}({number}): is no record and no field: {line.Trim()}");
        }
        return records;
    }
}
