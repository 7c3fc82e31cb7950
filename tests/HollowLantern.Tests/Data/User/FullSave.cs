using System.Collections;
using System.Reflection;
using Newtonsoft.Json;

namespace HollowLantern.Tests.Data.User;

/// <summary>Fills every member that is written, each with a value of its own, and each collection with an entry.</summary>
internal sealed class FullSave
{
    private int _last;

    public static T Make<T>() where T : new()
    {
        object save = new T();
        new FullSave().Fill(save);
        return (T)save;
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
        if (type.IsEnum) return Enum.ToObject(type, number);
        if (type.IsPrimitive || type == typeof(decimal)) return Convert.ChangeType(number, type);
        if (type == typeof(LargeNumber)) return (LargeNumber)number;
        if (type == typeof(Timestamp)) return new Timestamp(number);
        if (type == typeof(ExtendedGradeItemId)) return new ExtendedGradeItemId(number);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(ValueOf(type.GetElementType()!), 0);
            return array;
        }

        var made = Activator.CreateInstance(type)!;
        if (made is IDictionary map) map.Add(ValueOf(type.GenericTypeArguments[0]), ValueOf(type.GenericTypeArguments[1]));
        else if (made is IEnumerable) type.GetMethod("Add")!.Invoke(made, [ValueOf(type.GenericTypeArguments[0])]);
        else Fill(made);
        return made;
    }
}
