/*
 * Turns a table of the schema into the C# source of its row class. Write goes through the fields
 * twice in the same order: Member gives the declarations, and Value gives the arguments of the
 * Create method, which takes them by position. KeyOf picks the field that IRow.Key returns.
 */
namespace MasterData.Generator;

/// <summary>The class in which authors write a row, and how it gets into the buffer.</summary>
public static class RowCode
{
    public static string Write(TableSchema table) => $$"""
        {{Comment.Of(table.Meaning)}}
        public sealed class {{table.RowType}} : IRow<{{table.HandleType}}>
        {
        {{string.Join('\n', table.Fields.SelectMany(Member).Select(line => "    " + line))}}

            object? IRow.Key => {{KeyOf(table)}};

            public Offset<{{table.HandleType}}> Write(FlatBufferBuilder builder) => {{table.HandleType}}.Create{{table.HandleType}}(
                builder,
        {{string.Join(",\n", table.Fields.Select(field => "        " + Value(table, field)))}});
        }
        """;

    /// <summary>The name that people know a row by: its key, or else its first number or word.</summary>
    private static string KeyOf(TableSchema table) =>
        table.IsSetting ? "null" : table.Fields.First(field => table.HasKey || field is { IsList: false, Type.IsEnumeration: false }).Name;

    private static IEnumerable<string> Member(Field field)
    {
        if (field.Meaning != "") yield return Comment.Of(field.Meaning);
        // Large numbers are asked for before texts, so a type that is both becomes a LargeNumber?
        // field and not a string.
        yield return field switch
        {
            { IsList: true } => $"public List<{field.Type.CSharp}> {field.Name} = [];",
            { Type.IsLargeNumber: true } => $"public LargeNumber? {field.Name};",
            { Type.IsText: true } => $"public string? {field.Name};",
            _ => $"public {field.Type.CSharp} {field.Name};",
        };
    }

    /// <summary>
    /// Texts and lists are written inside the argument list, so they are finished before Create
    /// starts the table; the builder can't begin them while a table is open.
    /// </summary>
    private static string Value(TableSchema table, Field field) => field switch
    {
        { IsList: true, Type.IsText: true } => $"builder.Texts({field.Name})",
        { IsList: true } => $"builder.List({field.Name})",
        { Type.IsText: true } => $"builder.Text({field.Name})",
        _ => field.Name,
    };
}
