/*
 * Emits the source of the store, the partial class M with its Root. Root writes the constructor,
 * which sets a row table for each table that isn't a setting. Write makes the part of a single
 * table: Setting or Lookups go inside Root, and the accessors of its lists stand beside it as
 * extension methods of M. Both sides take the field's name from Rows, so that the constructor sets
 * what the lookups declare.
 */
namespace MasterData.Generator;

/// <summary>What the store offers for a table: its list and map, the lookups and the safe readers of its lists.</summary>
public static class StoreCode
{
    /// <summary>The constructor that places every table of a buffer.</summary>
    public static string Root(Schema schema) => $$"""
        public static partial class M
        {
            public sealed partial class Root
            {
                private readonly Table _master;

                private Root(in Table master)
                {
                    _master = master;
        {{string.Join('\n', schema.Tables.Where(table => !table.IsSetting).Select(table => "            " + Loader(table)))}}
                }
            }
        }
        """;

    /// <summary>
    /// A table Artifact with Id 3 and a number as key gives _rowsOfArtifact = new(master, 10,
    /// "Artifact", RowKeys.Number); without a key only master and the slot are passed.
    /// </summary>
    private static string Loader(TableSchema table)
    {
        var place = $"master, {4 + 2 * table.Id}";
        return $"{Rows(table)} = new({place}{(table.HasKey ? $", \"{table.Name}\", {KeyReader(table)}" : "")});";
    }

    public static string Write(TableSchema table)
    {
        var accessors = table.Fields.Where(field => field.IsList).SelectMany(field => Accessors(table, field)).Select(line => "    " + line);
        // The empty string put first makes a blank line before the accessors. Without accessors
        // that line would stand before the last brace, so Replace takes it out; its pattern
        // matches only while this source has \n as its line end.
        return $$"""
            public static partial class M
            {
                public sealed partial class Root
                {
            {{string.Join('\n', (table.IsSetting ? Setting(table) : Lookups(table)).Select(line => line == "" ? "" : "        " + line))}}
                }
            {{string.Join('\n', accessors.Prepend(""))}}
            }
            """.Replace("    }\n\n}", "    }\n}");
    }

    private static string Rows(TableSchema table) => "_rowsOf" + table.Name;

    /// <summary>
    /// Means something only if HasKey is set: SchemaReader then makes sure that the first field is
    /// the key.
    /// </summary>
    private static FieldType Key(TableSchema table) => table.Fields[0].Type;

    /// <summary>
    /// Whatever is neither text nor enumeration is read as a number, so a new type of key needs a
    /// case of its own if that doesn't fit.
    /// </summary>
    private static string KeyReader(TableSchema table) => Key(table) switch
    {
        { IsText: true } => "RowKeys.Text",
        { IsEnumeration: true } => "RowKeys.Mode",
        _ => "RowKeys.Number",
    };

    private static IEnumerable<string> Setting(TableSchema table)
    {
        yield return Comment.Of(table.Meaning);
        // A setting that the buffer lacks becomes the empty handle, so callers get zeros and nulls
        // and need no check.
        yield return $"public {table.HandleType} {table.Name} => _master.Row<{table.HandleType}>({4 + 2 * table.Id}) ?? default;";
    }

    private static IEnumerable<string> Lookups(TableSchema table)
    {
        var (name, row) = (table.Name, table.HandleType);
        var key = table.HasKey ? Key(table).CSharp : "";
        yield return $"private readonly {(table.HasKey ? $"KeyedRowTable<{key}>" : "RowTable")} {Rows(table)};";
        yield return "";
        yield return Comment.Of(table.Meaning);
        yield return $"public RowList<{row}> {name}List => new({Rows(table)});";
        if (table.HasKey) yield return $"public RowMap<{key}, {row}> {name}Map => new({Rows(table)});";
        yield return "";
        yield return $"public {row} Get{name}(Func<{row}, bool> predicate) => {name}List.Find(predicate);";
        yield return $"public bool TryGet{name}(Func<{row}, bool> predicate, out {row} element) => {name}List.TryFind(predicate, out element);";
        yield return $"public List<{row}> FindAll{name}(Func<{row}, bool> predicate, List<{row}>? results = null) => {name}List.FindAll(predicate, results);";
        if (!table.HasKey) yield break;
        // Callers may pass null for a text key, though the map itself is typed with string.
        var given = key == "string" ? "string?" : key;
        yield return $"public {row} Get{name}({given} key) => {name}Map.Find(key);";
        yield return $"public bool TryGet{name}({given} key, out {row} element) => {name}Map.TryGetValue(key, out element);";
    }

    private static IEnumerable<string> Accessors(TableSchema table, Field field)
    {
        var (row, name) = (table.HandleType, field.Name);
        var item = field.Type.IsText ? "string?" : field.Type.CSharp;
        // The emitted method is an iterator: it reads an item only when the caller's loop asks for
        // it.
        yield return $"public static IEnumerable<{item}> ForEach{name}(this {row} element) {{ for (var i = 0; i < element.{name}Length; i++) yield return element.{name}(i); }}";
        // The returned bool tells a stored 0 from an index outside the list, as SafeGet gives the
        // same value for both.
        yield return $"public static bool TryGet{name}(this {row} element, int index, out {item} value) {{ value = element.SafeGet{name}(index); return index >= 0 && index < element.{name}Length; }}";
        yield return $"public static {item} SafeGet{name}(this {row} element, int index) => index >= 0 && index < element.{name}Length ? element.{name}(index) : default;";
        // With three items, index 7 gives item 2 and index -1 gives item 0. An empty list is
        // caught first, because Math.Clamp throws when its upper bound is -1.
        yield return $"public static {item} Clamped{name}(this {row} element, int index) => element.{name}Length is var length and not 0 ? element.{name}(Math.Clamp(index, 0, length - 1)) : default;";
    }
}
