namespace MasterData.Generator;

/// <summary>All tables and enumerations, in the order of the buffer.</summary>
public sealed record Schema(IReadOnlyList<Enumeration> Enumerations, IReadOnlyList<TableSchema> Tables);

public sealed record Enumeration(string Name, string Meaning, IReadOnlyList<EnumerationValue> Values)
{
    public string TypeName => "Master" + Name;
}

public sealed record EnumerationValue(int Number, string Name, string Meaning);

/// <summary>A table of many rows, or a setting of one. A key is always the first field.</summary>
public sealed record TableSchema(string Name, string Meaning, bool IsSetting, bool HasKey, IReadOnlyList<Field> Fields)
{
    /// <summary>Its field in the root table.</summary>
    public int Id { get; init; }
    public string HandleType => "Master" + Name;
    public string RowType => Name + "Row";
}

public sealed record Field(int Id, string Name, FieldType Type, bool IsList, string Meaning)
{
    /// <summary>Where the table's own index says at which place the field lies.</summary>
    public int Slot => 4 + 2 * Id;
}
