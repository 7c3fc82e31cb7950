/*
 * Decides for J which members of a type the serializer sees. The base resolver lists the usual
 * ones, and CreateProperties then adds the marked non-public fields that HiddenFields finds along
 * the inheritance chain.
 */
using System.Reflection;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace HollowLantern;

/// <summary>
/// What is written of a record: its keyed members if it is opt-in; else everything public, and hidden fields marked
/// with <see cref="FieldAttribute"/>.
/// </summary>
public sealed class RecordMembers : DefaultContractResolver
{
    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization)
    {
        var properties = base.CreateProperties(type, memberSerialization);
        if (memberSerialization != MemberSerialization.OptOut) return properties;
        foreach (var field in HiddenFields(type))
        {
            // The library treats a non-public member without its own attribute as neither readable
            // nor writable, so both are switched on.
            var property = CreateProperty(field, memberSerialization);
            (property.Readable, property.Writable) = (true, true);
            // The first holder of a name keeps it, so a derived type's field wins over its base's.
            if (properties.All(other => other.PropertyName != property.PropertyName)) properties.Add(property);
        }
        return properties;
    }

    private static IEnumerable<FieldInfo> HiddenFields(Type? type)
    {
        // Reflection on a derived type leaves out the private fields of its bases, hence the walk
        // upwards.
        for (; type is not null && type != typeof(object); type = type.BaseType)
        {
            const BindingFlags Own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            foreach (var field in type.GetFields(Own))
            {
                if (field.IsDefined(typeof(FieldAttribute))) yield return field;
            }
        }
    }
}
