/*
 * Turns a folder of schema files into one Schema. Blocks cuts each file into heads with their
 * indented lines, and Read gathers them from all files before it interprets them, so a table may
 * use an enumeration of another file. Enumerations are built first, since TableOf looks up field
 * types by name, and the order block then gives each table its Id. Line.Fault makes the exceptions
 * that name file and line.
 */
namespace MasterData.Generator;

/// <summary>
/// Reads schema files. A line without indentation opens a block ("enum X: meaning", "table X by Key: meaning",
/// "table X: meaning", "setting X: meaning", "order"); the indented lines below are its values or fields.
/// </summary>
public static class SchemaReader
{
    private sealed record Line(string File, int Number, string Text)
    {
        /// <summary>
        /// Needs a text that isn't empty; Blocks drops blank lines before it asks.
        /// </summary>
        public bool IsIndented => char.IsWhiteSpace(Text[0]);

        /// <summary>
        /// The last word keeps the rest of the line: Words(3) of "  1 Rare Hard to find" gives "1",
        /// "Rare" and "Hard to find".
        /// </summary>
        public string[] Words(int most) => Text.Split(' ', most, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

        public FormatException Fault(string what) => new($"{File}({Number}): {what}: {Text.Trim()}");
    }

    private sealed record Block(Line Head, List<Line> Lines)
    {
        public string Kind => Head.Words(2)[0];
        /// <summary>
        /// Counts on one single space after the kind. An order block has no second word, so its
        /// Name must not be read.
        /// </summary>
        public string Name => Head.Text.Split(':')[0].Split(' ')[1];
        /// <summary>
        /// In "enum Grade: How rare" the first ": " is at 10, so the meaning starts at 12.
        /// </summary>
        public string Meaning => Head.Text.Contains(": ") ? Head.Text[(Head.Text.IndexOf(": ", StringComparison.Ordinal) + 2)..] : "";
    }

    public static Schema Read(string folder)
    {
        // GetFiles promises no order; the ordinal sort makes the result the same on each machine.
        var blocks = Directory.GetFiles(folder, "*.schema").Order(StringComparer.Ordinal).SelectMany(Blocks).ToList();
        var enumerations = blocks.Where(block => block.Kind == "enum").Select(EnumerationOf).ToList();
        // Throws if two types share a name, also if an enumeration is called like a plain type.
        var types = FieldType.Plain.Concat(enumerations.Select(FieldType.Of)).ToDictionary(type => type.Name);

        // Single throws unless all files together hold exactly one order block.
        var order = blocks.Single(block => block.Kind == "order").Lines.ConvertAll(line => line.Text.Trim());
        var tables = blocks.Where(block => block.Kind is "table" or "setting")
            .Select(block => TableOf(block, types, order))
            .OrderBy(table => table.Id)
            .ToList();
        // TableOf refuses a table that the order lacks; this is the check the other way round.
        if (order.Except(tables.Select(table => table.Name)).FirstOrDefault() is { } missing) throw new FormatException($"{missing} stands in the order, but is no table");
        return new Schema(enumerations, tables);
    }

    private static List<Block> Blocks(string file)
    {
        var blocks = new List<Block>();
        var number = 0;
        foreach (var text in File.ReadLines(file))
        {
            // Skipped lines are counted too, so that a fault names the line as an editor shows it.
            var line = new Line(Path.GetFileName(file), ++number, text);
            if (string.IsNullOrWhiteSpace(text) || text.TrimStart().StartsWith('#')) continue;
            if (!line.IsIndented) blocks.Add(new Block(line, []));
            else if (blocks.Count > 0) blocks[^1].Lines.Add(line);
            else throw line.Fault("stands in no block");
        }
        return blocks;
    }

    /// <summary>
    /// After number and name at most one piece is left, so Concat gives the meaning, or "" if there
    /// is none.
    /// </summary>
    private static Enumeration EnumerationOf(Block block) => new(block.Name, block.Meaning, block.Lines.ConvertAll(line => line.Words(3) switch
    {
        [var number, var name, .. var rest] when int.TryParse(number, out var value) => new EnumerationValue(value, name, string.Concat(rest)),
        _ => throw line.Fault("is no value"),
    }));

    private static TableSchema TableOf(Block block, Dictionary<string, FieldType> types, List<string> order)
    {
        // The id is the place among the kept lines. A field put in the middle moves the slots of
        // all later fields, and buffers written before no longer fit.
        var fields = block.Lines.Select((line, id) =>
        {
            if (line.Words(3) is not [var name, var typeName, .. var rest]) throw line.Fault("has no type");
            var isList = typeName.EndsWith("[]");
            var type = types.GetValueOrDefault(isList ? typeName[..^2] : typeName) ?? throw line.Fault("has an unknown type");
            return new Field(id, name, type, isList, string.Concat(rest));
        }).ToList();

        var words = block.Head.Text.Split(':')[0].Split(' ');
        // Only a head of exactly four words, such as "table Artifact by Id", has a key.
        var hasKey = words is [_, _, "by", _];
        if (hasKey && words[3] != fields[0].Name) throw block.Head.Fault("has a key that is not its first field");
        var place = order.IndexOf(block.Name);
        if (place < 0) throw block.Head.Fault("is missing in the order");
        return new TableSchema(block.Name, block.Meaning, block.Kind == "setting", hasKey, fields) { Id = place };
    }
}
