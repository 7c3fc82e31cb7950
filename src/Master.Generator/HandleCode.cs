namespace MasterData.Generator;

/// <summary>The handle of a table: where a row lies in the buffer, the readers of its fields and its builder.</summary>
public static class HandleCode
{
    public static string Write(TableSchema table)
    {
        var type = table.HandleType;
        return $$"""
            {{Comment.Of(table.Meaning)}}
            public struct {{type}} : IRowHandle<{{type}}>
            {
                private Table __p;

                public readonly ByteBuffer? ByteBuffer => __p.bb;

                public static {{type}} GetRootAs{{type}}(ByteBuffer buffer) => GetRootAs{{type}}(buffer, default);
                public static {{type}} GetRootAs{{type}}(ByteBuffer buffer, {{type}} row) =>
                    row.__assign(buffer.GetInt(buffer.Position) + buffer.Position, buffer);

                public void __init(int position, ByteBuffer buffer) => __p = new Table(position, buffer);

                public {{type}} __assign(int position, ByteBuffer buffer)
                {
                    __init(position, buffer);
                    return this;
                }

            {{Lines(table.Fields.SelectMany(Readers))}}

                public static Offset<{{type}}> Create{{type}}(FlatBufferBuilder builder, {{string.Join(", ", table.Fields.Select(Argument))}})
                {
                    Start{{type}}(builder);
            {{Lines(InBuildingOrder(table.Fields).Select(field => $"    Add{field.Name}(builder, {field.Name});"))}}
                    return End{{type}}(builder);
                }

                public static void Start{{type}}(FlatBufferBuilder builder) => builder.StartTable({{table.Fields.Count}});
                public static Offset<{{type}}> End{{type}}(FlatBufferBuilder builder) => new(builder.EndTable());

            {{Lines(table.Fields.SelectMany(Builders))}}
            }
            """;
    }

    /// <summary>Wide fields first, so that nothing needs filling up; of one width, the last first.</summary>
    public static IEnumerable<Field> InBuildingOrder(IEnumerable<Field> fields) =>
        fields.Reverse().OrderByDescending(field => field.IsList ? 4 : field.Type.Width);

    private static string Lines(IEnumerable<string> lines) => string.Join('\n', lines.Select(line => "    " + line));

    private static IEnumerable<string> Readers(Field field)
    {
        var (name, slot, type) = (field.Name, field.Slot, field.Type);
        var cast = type.IsEnumeration ? $"({type.CSharp})" : "";
        if (!field.IsList)
        {
            var reader = type.IsText ? "Text" : type.Word;
            yield return $"public readonly {type.CSharp}{(type.IsText ? "?" : "")} {name} => {cast}__p.{reader}({slot});";
            if (!type.IsText) yield break;
            yield return $"public readonly ArraySegment<byte>? Get{name}Bytes() => __p.Bytes({slot}, 1);";
            yield return $"public readonly byte[]? Get{name}Array() => __p.Array<byte>({slot}, 1);";
            yield break;
        }
        yield return type.IsText
            ? $"public readonly string? {name}(int j) => __p.TextAt({slot}, j);"
            : $"public readonly {type.CSharp} {name}(int j) => {cast}__p.{type.Word}At({slot}, j);";
        yield return $"public readonly int {name}Length => __p.Length({slot});";
        if (type.IsText) yield break;
        yield return $"public readonly ArraySegment<byte>? Get{name}Bytes() => __p.Bytes({slot}, {type.Width});";
        yield return $"public readonly {type.CSharp}[]? Get{name}Array() => __p.Array<{type.CSharp}>({slot}, {type.Width});";
    }

    private static string Argument(Field field) =>
        field.IsList ? $"VectorOffset {field.Name}" : $"{ValueType(field)} {field.Name}";

    private static string ValueType(Field field) => field.Type.IsText ? "StringOffset" : field.Type.CSharp;

    private static IEnumerable<string> Builders(Field field)
    {
        var (name, id, type) = (field.Name, field.Id, field.Type);
        if (!field.IsList)
        {
            yield return $"public static void Add{name}(FlatBufferBuilder builder, {ValueType(field)} value) => " + type switch
            {
                { IsText: true } => $"builder.AddOffset({id}, value.Value, 0);",
                { IsEnumeration: true } => $"builder.AddInt({id}, (int)value, 0);",
                { Name: "bool" } => $"builder.AddBool({id}, value, false);",
                _ => $"builder.Add{type.Word}({id}, value, 0);",
            };
            yield break;
        }
        var width = type.Width;
        var element = ValueType(field);
        yield return $"public static void Add{name}(FlatBufferBuilder builder, VectorOffset value) => builder.AddOffset({id}, value.Value, 0);";
        yield return $"public static void Start{name}Vector(FlatBufferBuilder builder, int count) => builder.StartVector({width}, count, {width});";
        yield return $"public static VectorOffset Create{name}Vector(FlatBufferBuilder builder, {element}[] items) => builder.Vector(items);";
        if (type is { IsText: false, IsEnumeration: false })
            yield return $"public static VectorOffset Create{name}VectorBlock(FlatBufferBuilder builder, {element}[] items) => builder.VectorBlock(items, {width});";
    }
}
