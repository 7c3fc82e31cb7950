/*
 * Reads enumeration names out of JSON so that one this build does not know costs only itself.
 * NamesConverter handles single values, while NamedItemsConverter handles dictionaries, lists and
 * sets whose first type argument is an enumeration; J registers both. The collections test a name
 * before they pass an item on, because NamesConverter alone would turn an unknown one into an
 * additional entry of value 0.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace HollowLantern;

/// <summary>
/// Writes enumerations by name, so members may be sorted anew but never renamed. A name that only a newer version knows
/// reads as None: it must not cost all that stands around it.
/// </summary>
public sealed class NamesConverter : StringEnumConverter
{
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        // Numbers, nulls and empty texts keep the library's own handling.
        if (reader is not { TokenType: JsonToken.String, Value: string { Length: > 0 } names }) return base.ReadJson(reader, objectType, existingValue, serializer);
        // Enum.TryParse wants the enumeration itself and throws for its nullable form.
        var type = Nullable.GetUnderlyingType(objectType) ?? objectType;
        if (Enum.TryParse(type, names, ignoreCase: true, out var value)) return value;
        // Of several flags those that are known.
        var known = names.Split(',').Sum(name => Enum.TryParse(type, name, ignoreCase: true, out var flag) ? Convert.ToInt64(flag) : 0);
        // With A = 1 and B = 4, "A,Future,B" fails as a whole above and adds up to 5 here; a lone
        // unknown name gives 0.
        return Enum.ToObject(type, known);
    }
}

/// <summary>Reads lists, sets and maps by names. What stands under a name that only a newer version knows is left out.</summary>
public sealed class NamedItemsConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) =>
        objectType is { IsGenericType: true, GenericTypeArguments: [{ IsEnum: true }, ..] } &&
        (IsMap(objectType) || objectType.GetGenericTypeDefinition() is var shape && (shape == typeof(List<>) || shape == typeof(HashSet<>)));

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        return IsMap(objectType) ? ReadMap(reader, objectType, serializer) : ReadItems(reader, objectType, serializer);
    }

    private static object ReadMap(JsonReader reader, Type type, JsonSerializer serializer)
    {
        Expect(reader, JsonToken.StartObject, type);
        var map = (System.Collections.IDictionary)Activator.CreateInstance(type)!;
        while (reader.Read() && reader.TokenType == JsonToken.PropertyName)
        {
            var isKnown = Enum.TryParse(type.GenericTypeArguments[0], (string)reader.Value!, ignoreCase: true, out var key);
            // Steps from the key to its value, which must be used up either way: Skip passes over
            // a whole nested object or array, so the loop's next Read lands on the next key and
            // not inside the value.
            reader.Read();
            if (isKnown) map[key!] = serializer.Deserialize(reader, type.GenericTypeArguments[1]);
            else reader.Skip();
        }
        return map;
    }

    private static object ReadItems(JsonReader reader, Type type, JsonSerializer serializer)
    {
        Expect(reader, JsonToken.StartArray, type);
        var (itemType, items) = (type.GenericTypeArguments[0], new List<object?>());
        while (reader.Read() && reader.TokenType != JsonToken.EndArray)
        {
            // Only texts are tested; a number goes on to the serializer as it is.
            var isUnknown = reader.Value is string name && !Enum.TryParse(itemType, name, ignoreCase: true, out _);
            if (!isUnknown) items.Add(serializer.Deserialize(reader, itemType));
        }
        // The constructors of List and HashSet take a sequence of the exact item type, which a
        // list of objects is not, so the items move into a typed array first.
        var known = Array.CreateInstance(itemType, items.Count);
        for (var i = 0; i < items.Count; i++) known.SetValue(items[i], i);
        return Activator.CreateInstance(type, known)!;
    }

    private static bool IsMap(Type type) => type.GetGenericTypeDefinition() == typeof(Dictionary<,>);

    private static void Expect(JsonReader reader, JsonToken token, Type type)
    {
        if (reader.TokenType != token) throw new JsonSerializationException($"A {type.Name} can't be read from a {reader.TokenType}.");
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
