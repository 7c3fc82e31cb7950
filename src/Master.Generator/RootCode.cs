namespace MasterData.Generator;

/// <summary>The root table's handle, and the tables as authors fill them.</summary>
public static class RootCode
{
    public static string Handle(Schema schema)
    {
        var tables = schema.Tables;
        return $$"""
            /// <summary>The root of the buffer: one entry for each table.</summary>
            public struct Master : IRowHandle<Master>
            {
                private Table __p;

                public readonly ByteBuffer? ByteBuffer => __p.bb;

                public static Master GetRootAsMaster(ByteBuffer buffer) => GetRootAsMaster(buffer, default);
                public static Master GetRootAsMaster(ByteBuffer buffer, Master root) =>
                    root.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

                public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

                public Master __assign(int position, ByteBuffer buffer)
                {
                    __init(position, buffer);
                    return this;
                }

            {{Lines(tables.SelectMany(Readers))}}

                public static Offset<Master> CreateMaster(FlatBufferBuilder builder, {{string.Join(", ", tables.Select(Argument))}})
                {
                    StartMaster(builder);
            {{Lines(tables.Reverse().Select(table => $"    Add{table.Name}(builder, {table.Name});"))}}
                    return EndMaster(builder);
                }

                public static void StartMaster(FlatBufferBuilder builder) => builder.StartTable({{tables.Count}});
                public static Offset<Master> EndMaster(FlatBufferBuilder builder) => new(builder.EndTable());

                /// <summary>Finishes a buffer that the game can read.</summary>
                public static void FinishMasterBuffer(FlatBufferBuilder builder, Offset<Master> root) => builder.Finish(root.Value);

                /// <summary>Finishes a buffer with its size in front, which the game can't read.</summary>
                public static void FinishSizePrefixedMasterBuffer(FlatBufferBuilder builder, Offset<Master> root) => builder.FinishSizePrefixed(root.Value);

            {{Lines(tables.SelectMany(Builders))}}
            }
            """;
    }

    public static string Tables(Schema schema) => $$"""
        /// <summary>All tables as authors fill them. The order of rows is kept.</summary>
        public sealed class MasterTables
        {
        {{Lines(schema.Tables.SelectMany(Member))}}

            /// <summary>Every table in its order, for tools that treat all alike. A setting is a table of one row, or of none when it is missing.</summary>
            public IEnumerable<AuthoredTable> All =>
            [
        {{string.Join('\n', schema.Tables.Select(table => "        " + Listed(table)))}}
            ];

            /// <summary>Makes the buffer that the game reads. The same tables always give the same bytes.</summary>
            public byte[] ToBytes()
            {
                var builder = new FlatBufferBuilder(1 << 20);
                var root = Master.CreateMaster(
                    builder,
        {{string.Join(",\n", schema.Tables.Select(table => $"            builder.{(table.IsSetting ? "Setting" : "Rows")}<{table.HandleType}>({table.Name})"))}});
                Master.FinishMasterBuffer(builder, root);
                return builder.SizedByteArray();
            }
        }
        """;

    private static string Lines(IEnumerable<string> lines) => string.Join('\n', lines.Select(line => "    " + line));

    private static IEnumerable<string> Readers(TableSchema table)
    {
        var (name, type, slot) = (table.Name, table.HandleType, 4 + 2 * table.Id);
        if (table.IsSetting)
        {
            yield return $"public readonly {type}? {name} => __p.Row<{type}>({slot});";
            yield break;
        }
        yield return $"public readonly {type}? {name}(int j) => __p.RowAt<{type}>({slot}, j);";
        yield return $"public readonly int {name}Length => __p.Length({slot});";
    }

    private static string Argument(TableSchema table) => $"{OffsetType(table)} {table.Name}";

    private static string OffsetType(TableSchema table) => table.IsSetting ? $"Offset<{table.HandleType}>" : "VectorOffset";

    private static IEnumerable<string> Builders(TableSchema table)
    {
        var (name, type) = (table.Name, table.HandleType);
        yield return $"public static void Add{name}(FlatBufferBuilder builder, {OffsetType(table)} value) => builder.AddOffset({table.Id}, value.Value, 0);";
        if (table.IsSetting) yield break;
        yield return $"public static void Start{name}Vector(FlatBufferBuilder builder, int count) => builder.StartVector(4, count, 4);";
        yield return $"public static VectorOffset Create{name}Vector(FlatBufferBuilder builder, Offset<{type}>[] rows) => builder.Vector(rows);";
    }

    private static string Listed(TableSchema table)
    {
        var kind = table.IsSetting ? "Setting" : table.HasKey ? "Keyed" : "Listed";
        return $"new(\"{table.Name}\", TableKind.{kind}, {(table.IsSetting ? $"{table.Name} is null ? [] : [{table.Name}]" : table.Name)}),";
    }

    private static IEnumerable<string> Member(TableSchema table)
    {
        yield return Comment.Of(table.Meaning);
        yield return table.IsSetting ? $"public {table.RowType}? {table.Name};" : $"public List<{table.RowType}> {table.Name} = [];";
    }
}
