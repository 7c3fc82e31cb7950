/*
 * Stores an ExtendedGradeItemId as a bare JSON number instead of an object.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>Writes a packed id as the one number that it is.</summary>
public sealed class PackedIdConverter : JsonConverter<ExtendedGradeItemId>
{
    public override void WriteJson(JsonWriter writer, ExtendedGradeItemId value, JsonSerializer serializer) => writer.WriteValue(value.Value);

    /// <summary>
    /// The long becomes an id by implicit conversion; a JSON null arrives as a null value and gives
    /// 0.
    /// </summary>
    public override ExtendedGradeItemId ReadJson(JsonReader reader, Type objectType, ExtendedGradeItemId existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        Convert.ToInt64(reader.Value, CultureInfo.InvariantCulture);
}
