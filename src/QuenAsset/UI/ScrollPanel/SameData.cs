using System.Reflection;
using Engine;

namespace QuenAsset;

/// <summary>
/// Whether two pieces of data look the same. A type's own equality may leave out what is seen, as a tick. An object that
/// can change by itself is never known to be the same, even when it is the very one.
/// </summary>
internal static class SameData
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static bool Is(object? a, object? b)
    {
        if (a is null || b is null) return a is null && b is null;
        var type = a.GetType();
        if (type != b.GetType()) return false;
        if (type.IsPrimitive || type.IsEnum || type == typeof(string)) return a.Equals(b);
        if (type.IsValueType) return Array.TrueForAll(type.GetFields(All), field => Is(field.GetValue(a), field.GetValue(b)));
        return a is EngineObject and not (Component or SceneObject) && ReferenceEquals(a, b); // Sprites, fonts: nobody changes them.
    }
}
