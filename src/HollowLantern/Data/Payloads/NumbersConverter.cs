/*
 * Turns small numeric structs into JSON objects and back, with one generic converter that is set
 * up per type by a list of names and two functions. The position in the list ties everything
 * together: the name at index i labels the number that take puts at i and make expects at i. J
 * adds the whole set to its settings.
 */
using System.Numerics;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace HollowLantern;

/// <summary>Writes vectors, colours and rectangles as objects of named numbers: {"x":1.0,"y":2.0}.</summary>
public sealed class NumbersConverter<T>(string[] names, Func<T, float[]> take, Func<float[], T> make) : JsonConverter where T : struct
{
    public override bool CanConvert(Type objectType) => objectType == typeof(T) || objectType == typeof(T?);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        // A nullable that has a value is boxed as a plain T, so this cast serves both types that
        // CanConvert accepts.
        var numbers = take((T)value!);
        writer.WriteStartObject();
        for (var i = 0; i < names.Length; i++)
        {
            writer.WritePropertyName(names[i]);
            writer.WriteValue(numbers[i]);
        }
        writer.WriteEndObject();
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return objectType == typeof(T) ? default(T) : null;
        var read = JObject.Load(reader);
        // Order and additional keys in the text don't matter, and a missing number counts as 0:
        // {"y":2} becomes the Vector2 (0, 2).
        return make(Array.ConvertAll(names, name => read.Value<float?>(name) ?? 0f));
    }
}

public static class NumbersConverters
{
    /// <summary>
    /// The integer vectors travel as floats, and their casts cut off fractions: 2.9 reads as 2.
    /// </summary>
    public static JsonConverter[] All() =>
    [
        new NumbersConverter<Vector2>(["x", "y"], v => [v.X, v.Y], n => new(n[0], n[1])),
        new NumbersConverter<Vector3>(["x", "y", "z"], v => [v.X, v.Y, v.Z], n => new(n[0], n[1], n[2])),
        new NumbersConverter<Vector4>(["x", "y", "z", "w"], v => [v.X, v.Y, v.Z, v.W], n => new(n[0], n[1], n[2], n[3])),
        new NumbersConverter<Vector2Int>(["x", "y"], v => [v.X, v.Y], n => new((int)n[0], (int)n[1])),
        new NumbersConverter<Vector3Int>(["x", "y", "z"], v => [v.X, v.Y, v.Z], n => new((int)n[0], (int)n[1], (int)n[2])),
        new NumbersConverter<Color>(["r", "g", "b", "a"], c => [c.R, c.G, c.B, c.A], n => new(n[0], n[1], n[2], n[3])),
        new NumbersConverter<Rect>(["x", "y", "width", "height"], r => [r.X, r.Y, r.Width, r.Height], n => new(n[0], n[1], n[2], n[3])),
    ];
}
