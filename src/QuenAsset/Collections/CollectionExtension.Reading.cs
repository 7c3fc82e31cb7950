using System.Diagnostics.CodeAnalysis;

namespace QuenAsset;

/// <summary>
/// Operations on collections that may be missing or too short: they give the default instead of failing.
/// The names with an underscore are for read-only views, since a list is both.
/// </summary>
public static partial class CollectionExtension
{
    /// <summary>True for a missing collection too.</summary>
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this ICollection<T>? collection) => collection is null || collection.Count == 0;

    /// <inheritdoc cref="IsNullOrEmpty{T}"/>
    public static bool _IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? collection) => collection is null || collection.Count == 0;

    /// <summary>The item, or the default outside the list.</summary>
    public static T? SafeGet<T>(this IList<T>? list, int index) => list is not null && (uint)index < (uint)list.Count ? list[index] : default;

    /// <inheritdoc cref="SafeGet{T}(IList{T}?, int)"/>
    public static T? _SafeGet<T>(this IReadOnlyList<T>? list, int index) => list is not null && (uint)index < (uint)list.Count ? list[index] : default;

    /// <summary>The value of a key, or the default without it.</summary>
    public static V? SafeGet<T, V>(this IDictionary<T, V>? map, T key) => map is not null && map.TryGetValue(key, out var value) ? value : default;

    /// <inheritdoc cref="SafeGet{T, V}(IDictionary{T, V}?, T)"/>
    public static V? _SafeGet<T, V>(this IReadOnlyDictionary<T, V>? map, T key) => map is not null && map.TryGetValue(key, out var value) ? value : default;

    /// <summary>Gives the item and true, or the default and false outside the list.</summary>
    public static bool TryGet<T>(this IList<T>? list, int index, [MaybeNullWhen(false)] out T value)
    {
        var isInside = list is not null && (uint)index < (uint)list.Count;
        value = isInside ? list![index] : default;
        return isInside;
    }

    /// <inheritdoc cref="TryGet{T}"/>
    public static bool _TryGet<T>(this IReadOnlyList<T>? list, int index, [MaybeNullWhen(false)] out T value)
    {
        var isInside = list is not null && (uint)index < (uint)list.Count;
        value = isInside ? list![index] : default;
        return isInside;
    }

    /// <summary>The item, or the nearest one outside the list; the default of an empty list.</summary>
    public static T? Clamped<T>(this IList<T>? list, int index) => list is null || list.Count == 0 ? default : list[Math.Clamp(index, 0, list.Count - 1)];

    /// <inheritdoc cref="Clamped{T}"/>
    public static T? _Clamped<T>(this IReadOnlyList<T>? list, int index) => list is null || list.Count == 0 ? default : list[Math.Clamp(index, 0, list.Count - 1)];
}
