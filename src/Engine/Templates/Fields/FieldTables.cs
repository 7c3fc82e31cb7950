using System.Reflection;

namespace Engine;

/// <summary>The field tables of all classes met so far, and what can be said of a class as such.</summary>
internal sealed class FieldTables
{
    private readonly Dictionary<Type, FieldTable> _tables = [];
    private readonly Dictionary<Type, bool> _isPlain = [];

    public FieldTable Of(Type type)
    {
        if (!_tables.TryGetValue(type, out var table)) _tables[type] = table = new FieldTable(type);
        return table;
    }

    /// <summary>Sprites, fonts, templates, data: things that all objects share.</summary>
    public static bool IsAsset(Type type) =>
        type.IsSubclassOf(typeof(EngineObject)) && type != typeof(SceneObject) && !type.IsAssignableTo(typeof(Component));

    /// <summary>True when a copy may simply hold the same value: it leads to nothing that belongs to one object.</summary>
    public bool IsPlain(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || type.IsPointer) return true;
        if (type.IsAssignableTo(typeof(Delegate)) || type.IsAssignableTo(typeof(MemberInfo))) return true;
        if (!type.IsValueType) return IsAsset(type);
        if (_isPlain.TryGetValue(type, out var isPlain)) return isPlain;
        _isPlain[type] = true; // A value type can lead back to itself only through a class, which decides by itself.
        return _isPlain[type] = !type.IsAssignableTo(typeof(IWired))
            && type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).All(field => IsPlain(field.FieldType));
    }
}
