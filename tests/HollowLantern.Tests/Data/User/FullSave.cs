using System.Collections;
using System.Reflection;
using Newtonsoft.Json;
using QuenAsset;

namespace HollowLantern.Tests.Data.User;

/// <summary>Fills every member that is written, each with a value of its own, and each collection with so many entries.</summary>
internal sealed class FullSave(int entries)
{
    private int _last;

    public static UserData Make(int entries = 1)
    {
        var save = new UserData();
        new FullSave(entries).Fill(save);
        return save;
    }

    private void Fill(object record)
    {
        foreach (var member in record.GetType().GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (!member.IsDefined(typeof(JsonPropertyAttribute))) continue;
            if (member is FieldInfo field) field.SetValue(record, ValueOf(field.FieldType));
            else if (member is PropertyInfo { CanWrite: true } property) property.SetValue(record, ValueOf(property.PropertyType));
        }
    }

    private object ValueOf(Type type)
    {
        var number = ++_last;
        if (type == typeof(string)) return $"text {number}";
        if (type == typeof(bool)) return true;
        if (type.IsEnum) return Enum.GetValues(type) is var members && members.Length > 1 ? members.GetValue(1 + number % (members.Length - 1))! : Enum.ToObject(type, number);
        if (type.IsPrimitive || type == typeof(decimal)) return Convert.ChangeType(number, type);
        if (type == typeof(LargeNumber)) return (LargeNumber)number;
        if (type == typeof(Timestamp)) return new Timestamp(number);
        if (type == typeof(ExtendedGradeItemId)) return new ExtendedGradeItemId(number);

        var made = type.IsArray ? Array.CreateInstance(type.GetElementType()!, entries) : Activator.CreateInstance(type)!;
        if (made is not IEnumerable)
        {
            Fill(made);
            return made;
        }
        for (var i = 0; i < entries; i++)
        {
            if (made is Array array) array.SetValue(ValueOf(type.GetElementType()!), i);
            else if (made is IDictionary map) map[ValueOf(type.GenericTypeArguments[0])] = ValueOf(type.GenericTypeArguments[1]);
            else type.GetMethod("Add")!.Invoke(made, [ValueOf(type.GenericTypeArguments[0])]);
        }
        return made;
    }
}
