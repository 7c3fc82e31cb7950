namespace HollowLantern.SaveGenerator;

/// <summary>A record of the save: an object with hidden fields, or a value with open ones.</summary>
public sealed record Record(string File, string FullName, bool IsValue, string? View, string[] Arguments, string Meaning, IReadOnlyList<Field> Fields)
{
    public string Name => FullName[(FullName.LastIndexOf('.') + 1)..];
    public string Container => FullName.Contains('.') ? FullName[..FullName.LastIndexOf('.')] : "";

    /// <summary>The parts in which the fields are copied. Without parts the record is copied as a whole.</summary>
    public IEnumerable<IGrouping<string, Field>> Parts => Fields.GroupBy(static each => each.Part);
}

public sealed record Field(string Key, string Name, FieldType Type, string Part, string[] Marks, string Meaning)
{
    public string Hidden => $"_{char.ToLowerInvariant(Name[0])}{Name[1..]}";
    public bool Has(string mark) => Marks.Contains(mark);

    /// <summary>What follows a word in the marks: "get CardData".</summary>
    public string? After(string word) => Marks.FirstOrDefault(mark => mark.StartsWith(word + " "))?[(word.Length + 1)..];
}

/// <summary>"int", "map int CardData", "list ElementInfo", "set int" or "array bool"; with a question mark if it may be missing.</summary>
public sealed record FieldType(string Shape, string Key, string Item, bool MayBeMissing)
{
    public static FieldType Parse(string text)
    {
        var words = text.TrimEnd('?').Split(' ');
        var isText = text.EndsWith("string?") && words.Length > 1;
        return words switch
        {
            ["map", var key, var item] => new(words[0], key, item, text.EndsWith('?')),
            ["list" or "set" or "array", var item] => new(words[0], "", item + (isText ? "?" : ""), text.EndsWith('?') && !isText),
            [var item] => new("", "", item, text.EndsWith('?')),
            _ => throw new FormatException($"\"{text}\" is no type"),
        };
    }

    public bool IsCollection => Shape != "";

    public string CSharp => Shape switch
    {
        "map" => $"Dictionary<{Key}, {Item}>",
        "list" => $"List<{Item}>",
        "set" => $"HashSet<{Item}>",
        "array" => $"{Item}[]",
        _ => Item,
    };

    /// <summary>How others see it.</summary>
    public string ReadOnly => Shape switch
    {
        "map" => $"IReadOnlyDictionary<{Key}, {Item}>",
        "list" or "array" => $"IReadOnlyList<{Item}>",
        "set" => $"IReadOnlySet<{Item}>",
        _ => Item,
    };
}
