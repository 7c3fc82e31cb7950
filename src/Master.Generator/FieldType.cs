namespace MasterData.Generator;

/// <summary>What a field holds: its name in the schema, in C#, the builder's word for it and its width.</summary>
public sealed record FieldType(string Name, string CSharp, string Word, int Width)
{
    public static readonly IReadOnlyList<FieldType> Plain =
    [
        new("int", "int", "Int", 4),
        new("long", "long", "Long", 8),
        new("float", "float", "Float", 4),
        new("double", "double", "Double", 8),
        new("bool", "bool", "Bool", 1),
        new("string", "string", "Offset", 4),
        new("large", "string", "Offset", 4),
    ];

    public static FieldType Of(Enumeration enumeration) => new(enumeration.Name, enumeration.TypeName, "Int", 4) { IsEnumeration = true };

    public bool IsEnumeration { get; private init; }
    public bool IsText => CSharp == "string";

    /// <summary>A number without bounds: a text in the buffer, a number for authors.</summary>
    public bool IsLargeNumber => Name == "large";
}
