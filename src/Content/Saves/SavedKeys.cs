using System.Reflection;
using HollowLantern;
using MasterData;
using Newtonsoft.Json;

namespace Content.Saves;

/// <summary>A member that is written under a key.</summary>
/// <param name="Item">Of a collection its entries, else the type itself.</param>
public readonly record struct SavedMember(string Key, string Name, Type Type, Type Item);

/// <summary>All keys under which saves hold something, and the enumerations whose members stand in them.</summary>
public static class SavedKeys
{
    /// <summary>Some records have them as plain numbers.</summary>
    private static readonly Type[] _asNumbers = [typeof(MasterUpgradeType), typeof(MasterUpgradeValueType), typeof(MasterExtendedGradeType), typeof(MasterSystemAssistType)];

    public static IEnumerable<SavedMember> MembersOf(Type record)
    {
        foreach (var member in record.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (member.GetCustomAttribute<JsonPropertyAttribute>() is not { PropertyName: { } key }) continue;
            var type = (member as FieldInfo)?.FieldType ?? ((PropertyInfo)member).PropertyType;
            yield return new(key, member.Name, type, type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GenericTypeArguments[^1] : type);
        }
    }

    public static bool IsRecord(Type type) => type.Assembly == typeof(UserData).Assembly && !type.IsEnum;

    /// <summary>The keys of all records, and the names of what is remembered as a state.</summary>
    public static List<SavedWord> Keys() =>
    [
        .. Records().SelectMany(record => MembersOf(record).Select(member => new SavedWord(NameOf(record), member.Key, $"{member.Name.TrimStart('_')}: {TypeName(member.Type)}"))),
        .. typeof(UserState).GetFields().Where(field => field.IsLiteral).Select(field => new SavedWord(nameof(UserState), $"{field.GetRawConstantValue()}", field.Name)),
    ];

    /// <summary>The members of all enumerations that saves hold, by name or by number.</summary>
    public static List<SavedWord> Members() =>
    [
        .. Records().SelectMany(MembersOf).SelectMany(member => member.Type.GenericTypeArguments.Append(member.Item)).Select(type => Nullable.GetUnderlyingType(type) ?? type)
            .Where(type => type.IsEnum).Concat(_asNumbers).Distinct().OrderBy(type => type.Name, StringComparer.Ordinal)
            .SelectMany(type => Enum.GetNames(type).Select(name => new SavedWord(type.Name, name, Convert.ToInt64(Enum.Parse(type, name)).ToString()))),
    ];

    /// <summary>Every record that can be reached from the save.</summary>
    private static List<Type> Records()
    {
        var records = new List<Type> { typeof(UserData) };
        for (var i = 0; i < records.Count; i++)
            records.AddRange(MembersOf(records[i]).Select(member => Nullable.GetUnderlyingType(member.Item) ?? member.Item).Where(IsRecord).Distinct().Except(records).ToList());
        return records;
    }

    private static string NameOf(Type type) => type.DeclaringType is { } outer && outer != typeof(UserData) ? $"{NameOf(outer)}.{type.Name}" : type.Name;

    private static string TypeName(Type type) => type switch
    {
        { IsArray: true } => TypeName(type.GetElementType()!) + "[]",
        { IsGenericType: true } => $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GenericTypeArguments.Select(TypeName))}>",
        _ => type.Name,
    };
}
