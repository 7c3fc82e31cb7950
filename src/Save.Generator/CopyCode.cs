namespace HollowLantern.SaveGenerator;

/// <summary>How records are copied, so that the copy shares nothing that can change.</summary>
public sealed class CopyCode(IReadOnlyList<Record> records)
{
    public Record? Find(string name) => records.FirstOrDefault(record => record.Name == name);
    public bool IsObject(FieldType type) => !type.IsCollection && Find(type.Item) is { IsValue: false };

    /// <summary>Whether something in the record has to be copied on its own.</summary>
    public bool IsDeep(Record record) => !record.IsValue || DeepFields(record).Any();

    public IEnumerable<Field> DeepFields(Record record) =>
        record.Fields.Where(field => field.Type.IsCollection || Find(field.Type.Item) is { } inner && IsDeep(inner));

    /// <summary>An expression for the copy of a field that is read from somewhere.</summary>
    public string Of(Field field, string from)
    {
        var isDeep = Find(field.Type.Item) is { } inner && IsDeep(inner);
        if (field.Type.IsCollection) return from + (isDeep ? ".DeepCopied()" : ".Copied()");
        return isDeep ? $"{from}{(field.Type.MayBeMissing ? "?" : "")}.Copy()" : from;
    }

    /// <summary>Fills in what an old save lacks, and copies the record as a whole or in its parts.</summary>
    public IEnumerable<string> Methods(Record record)
    {
        var kept = record.Fields.Where(field => !field.Type.MayBeMissing && (field.Type.IsCollection || IsObject(field.Type))).ToList();
        if (kept.Count > 0)
        {
            yield return "";
            yield return "[System.Runtime.Serialization.OnDeserialized]";
            yield return "private void CreateMissing(System.Runtime.Serialization.StreamingContext context)";
            yield return "{";
            foreach (var field in kept) yield return $"    {field.Hidden} ??= {(field.Type.IsCollection ? "[]" : "new()")};";
            foreach (var field in kept.Where(field => field.Type.IsCollection && Find(field.Type.Item) is { IsValue: false })) yield return $"    {field.Hidden}.RemoveMissing();";
            yield return "}";
        }
        foreach (var part in record.Parts)
        {
            yield return "";
            if (part.Key == "")
            {
                yield return $"public {record.Name} Copy() => new()";
                yield return "{";
                foreach (var field in part) yield return $"    {field.Hidden} = {Of(field, field.Hidden)},";
                yield return "};";
                continue;
            }
            yield return $"private void Copy{part.Key}({record.Name} other)";
            yield return "{";
            foreach (var field in part)
                yield return field.Has("merged") ? $"    {field.Hidden}.Merge(other.{field.Hidden});" : $"    {field.Hidden} = {Of(field, "other." + field.Hidden)};";
            yield return "}";
        }
    }
}
