using System.Collections;
using System.Reflection;

namespace HollowLantern;

/// <summary>Finds every time that a record keeps, however deep it lies: so what is added to the save later is found too.</summary>
internal static class Stamps
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>By type, the fields that hold a time or something with one.</summary>
    private static readonly Dictionary<Type, FieldInfo[]> _fields = [];

    public static void Change(object record, Func<Timestamp, Timestamp> change)
    {
        lock (_fields) Change(record, change, new(ReferenceEqualityComparer.Instance));
    }

    /// <param name="seen">Records that know where they belong lead back there.</param>
    private static void Change(object record, Func<Timestamp, Timestamp> change, HashSet<object> seen)
    {
        if (!record.GetType().IsValueType && !seen.Add(record)) return;
        foreach (var field in FieldsOf(record.GetType()))
        {
            if (field.GetValue(record) is not { } value) continue;
            var changed = Changed(value, change, seen);
            if (field.FieldType.IsValueType) field.SetValue(record, changed);
        }
    }

    private static object? Changed(object? value, Func<Timestamp, Timestamp> change, HashSet<object> seen)
    {
        switch (value)
        {
            case null:
                break;
            case Timestamp stamp:
                return change(stamp);
            case IDictionary map:
                foreach (var key in map.Keys.Cast<object>().ToArray()) map[key] = Changed(map[key], change, seen);
                break;
            case IList list:
                for (var i = 0; i < list.Count; i++) list[i] = Changed(list[i], change, seen);
                break;
            default:
                Change(value, change, seen);
                break;
        }
        return value;
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (_fields.TryGetValue(type, out var fields)) return fields;
        _fields[type] = []; // For records that hold each other.
        var all = new List<FieldInfo>();
        for (var part = type; part is not null && part != typeof(object); part = part.BaseType) all.AddRange(part.GetFields(Own));
        return _fields[type] = [.. all.Where(static field => HoldsTime(field.FieldType))];
    }

    private static bool HoldsTime(Type type)
    {
        if (type == typeof(Timestamp)) return true;
        if (type.IsArray) return HoldsTime(type.GetElementType()!);
        if (type.IsAssignableTo(typeof(IDictionary)) || type.IsAssignableTo(typeof(IList))) return type.IsGenericType && HoldsTime(type.GenericTypeArguments[^1]);
        return type.Assembly == typeof(Stamps).Assembly && !type.IsEnum && !type.IsAssignableTo(typeof(Delegate)) && FieldsOf(type).Length > 0;
    }
}
