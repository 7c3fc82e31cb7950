/*
 * Writes one record of the schema as source text, a struct for a value and a class for an object.
 * An object also gets a read-only interface when the schema names a view, and its lines come from
 * the same helpers as the class, so that the two match. What has to be copied, and how, is decided
 * by CopyCode.
 */
namespace HollowLantern.SaveGenerator;

/// <summary>A record as a C# type.</summary>
public static class RecordCode
{
    public static string Write(Record record, CopyCode copies) => record.IsValue ? Value(record, copies) : Object(record, copies);

    private static string Value(Record record, CopyCode copies)
    {
        var members = new List<string>();
        foreach (var field in record.Fields)
        {
            if (field.Meaning != "") members.Add(Summary(field.Meaning));
            // A default struct runs no initializer, so its collections can be null and are
            // declared that way: "list int" becomes "List<int>?".
            var type = field.Type.CSharp + (field.Type.IsCollection || field.Type.MayBeMissing ? "?" : "");
            members.Add($"[JsonProperty(\"{field.Key}\")] public {type} {field.Name};");
        }
        var isDeep = copies.IsDeep(record);
        // "with" alone would share the collections between both copies. Only the fields that need
        // it are replaced, as in "this with { Items = Items.Copied() }".
        if (isDeep) members.AddRange(["", $"public readonly {record.Name} Copy() => this with {{ {string.Join(", ", copies.DeepFields(record).Select(field => $"{field.Name} = {copies.Of(field, field.Name)}"))} }};"]);
        return $$"""
            {{Summary(record.Meaning)}}
            [JsonObject(MemberSerialization.OptIn)]
            public partial record struct {{record.Name}}{{(isDeep ? $" : ICopied<{record.Name}>" : "")}}
            {
            {{Lines(members)}}
            }
            """;
    }

    private static string Object(Record record, CopyCode copies)
    {
        // These fields are still stored and copied, but get no property, query or view entry here.
        // The class is partial, so the property can be written by hand.
        var seen = record.Fields.Where(field => !field.Has("own property")).ToList();
        List<string> bases = [.. record.View is null ? Array.Empty<string>() : [record.View], $"ICopied<{record.Name}>"];
        var code = $$"""
            {{Summary(record.Meaning)}}
            [JsonObject(MemberSerialization.OptIn)]
            public partial class {{record.Name}} : {{string.Join(", ", bases)}}
            {
            {{Lines(record.Fields.Select(field => $"[JsonProperty(\"{field.Key}\")] private {HiddenType(field)} {field.Hidden}{Start(field, copies)};"))}}
            {{Lines(Constructors(record))}}
            {{Lines(seen.Select(field => $"public {OpenType(field)} {field.Name} => {field.Hidden}{(IsPlainText(field) ? " ?? \"\"" : "")};"))}}
            {{Lines(seen.Where(field => field.After("get") is not null).Select(field => Query(field, copies)).Prepend(""))}}
            {{Lines(copies.Methods(record))}}
            }
            """;
        return record.View is null ? code : $$"""
            {{Summary(record.Meaning + ", to look at and not to change")}}
            public partial interface {{record.View}}
            {
            {{Lines(seen.Where(field => !field.Has("no view")).SelectMany(field => ViewOf(field, copies)))}}
            }

            {{code}}
            """;
    }

    private static IEnumerable<string> ViewOf(Field field, CopyCode copies)
    {
        if (field.Meaning != "") yield return Summary(field.Meaning);
        yield return $"{OpenType(field)} {field.Name} {{ get; }}";
        if (field.After("get") is null) yield break;
        yield return "/// <summary>One that isn't there reads as nothing but its id.</summary>";
        // Cuts the class's own query at its arrow, so both signatures stay alike: "public CardData
        // GetCard(int id) => ..." becomes "CardData GetCard(int id);".
        yield return Query(field, copies).Replace("public ", "").Split(" =>")[0] + ";";
    }

    private static IEnumerable<string> Constructors(Record record)
    {
        yield return "";
        if (record.Arguments is []) yield break;
        // Arguments are names of fields, in the order the constructor takes them. One that fits no
        // field, or several, makes Single throw and stops the generator.
        var fields = record.Arguments.Select(name => record.Fields.Single(field => field.Name == name)).ToList();
        // Has to be spelled out, since the constructor below takes away the implicit one that Copy
        // and the "new()" initializers call.
        yield return $"public {record.Name}() {{ }}";
        // A tuple of one can't be written with parentheses, so a single argument is assigned
        // plainly: "_id = id;" against "(_id, _level) = (id, level);".
        yield return $"public {record.Name}({string.Join(", ", fields.Select(field => $"{field.Type.CSharp} {field.Hidden[1..]}"))}) => " +
            (fields is [var only] ? $"{only.Hidden} = {only.Hidden[1..]};" : $"({string.Join(", ", fields.Select(field => field.Hidden))}) = ({string.Join(", ", fields.Select(field => field.Hidden[1..]))});");
        yield return "";
    }

    /// <summary>The record under a key, or one that has only the key.</summary>
    private static string Query(Field field, CopyCode copies)
    {
        // The item's first field in the schema counts as its key, so moving another field to the
        // top changes the query. The item must be a record of the schema, and its key must have
        // the type of the map's key.
        var key = copies.Find(field.Type.Item)!.Fields[0];
        var name = char.ToLowerInvariant(key.Name[0]) + key.Name[1..];
        return $"public {field.Type.Item} Get{field.After("get")}({key.Type.CSharp} {name}) => {field.Hidden}.TryGetValue({name}, out var data) ? data : new() {{ {key.Name} = {name} }};";
    }

    private static bool IsPlainText(Field field) => field.Type is { IsCollection: false, Item: "string", MayBeMissing: false };

    /// <summary>
    /// A plain text is stored as nullable because CreateMissing doesn't fill it in after loading;
    /// the property turns null into an empty text instead.
    /// </summary>
    private static string HiddenType(Field field) => field.Type.CSharp + (field.Type.MayBeMissing || IsPlainText(field) ? "?" : "");

    private static string OpenType(Field field) => (field.After("as") ?? field.Type.ReadOnly) + (field.Type.MayBeMissing ? "?" : "");

    /// <summary>
    /// The order of the cases matters: what may be missing starts as null even if it is a
    /// collection. CreateMissing in CopyCode fills in the same fields after loading, so change both
    /// together.
    /// </summary>
    private static string Start(Field field, CopyCode copies) => field.Type switch
    {
        { MayBeMissing: true } => "",
        { IsCollection: true } => " = []",
        var type when copies.IsObject(type) => " = new()",
        _ => "",
    };

    /// <summary>
    /// Needs at least one character, which is why callers skip fields without a meaning. The
    /// ampersand is replaced first, or the one in "&amp;lt;" would be escaped again.
    /// </summary>
    private static string Summary(string meaning) =>
        $"/// <summary>{char.ToUpperInvariant(meaning[0])}{meaning[1..].Replace("&", "&amp;").Replace("<", "&lt;")}.</summary>";

    private static string Lines(IEnumerable<string> lines) => GeneratedRecords.Indented(string.Join('\n', lines));
}
