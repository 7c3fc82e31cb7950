using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace HollowLantern;

/// <summary>
/// Objects as JSON, by the rules of saves: a member at its default is not written, and a missing one reads as its
/// default whatever the constructor set, so a missing list reads as null. Unknown keys are skipped. Any thread may use it.
/// </summary>
public static class J
{
    private static readonly JsonSerializerSettings _setting = new()
    {
        ContractResolver = new RecordMembers(),
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        DefaultValueHandling = DefaultValueHandling.IgnoreAndPopulate,
        NullValueHandling = NullValueHandling.Ignore,
        MissingMemberHandling = MissingMemberHandling.Ignore,
        // Texts come from outside too: they fill declared members, and never choose a type or refer to each other.
        TypeNameHandling = TypeNameHandling.None,
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
        MaxDepth = 64,
        Converters = [.. NumbersConverters.All(), new NamesConverter(), new NamedItemsConverter(), new VersionConverter(), new TimestampConverter()],
    };

    public static string Encode(object value, bool pretty = false) =>
        JsonConvert.SerializeObject(value, pretty ? Formatting.Indented : Formatting.None, _setting);

    /// <exception cref="PayloadException">The text is missing, or not the JSON of a <typeparamref name="T"/>.</exception>
    public static T Decode<T>(string? text)
    {
        if (string.IsNullOrEmpty(text)) throw new PayloadException(PayloadFault.Missing, "There is no text to read.");
        try
        {
            if (JsonConvert.DeserializeObject<T>(text, _setting) is { } value) return value;
        }
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            throw new PayloadException(PayloadFault.Unreadable, fault.Message, fault);
        }
        throw new PayloadException(PayloadFault.Unreadable, $"The text holds no {typeof(T).Name}.");
    }
}
