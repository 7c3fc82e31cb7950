using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>Writes a timestamp as one bare integer, and a missing one as null.</summary>
public sealed class TimestampConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(Timestamp) || objectType == typeof(Timestamp?);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is Timestamp stamp) writer.WriteValue(stamp.Value);
        else writer.WriteNull();
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) => reader.TokenType switch
    {
        // An integer too wide for the reader's long arrives as a BigInteger, which overflows here as it should.
        JsonToken.Integer => new Timestamp(reader.Value is System.Numerics.BigInteger wide ? (long)wide : Convert.ToInt64(reader.Value)),
        JsonToken.Null => objectType == typeof(Timestamp?) ? null : default(Timestamp),
        var token => throw new JsonReaderException($"Unexpected token when reading Timestamp. Expected 'null' or 'integer', got '{token}'."),
    };
}
