using System.Diagnostics.CodeAnalysis;

namespace HollowLantern;

/// <summary>A record that holds lists or other records, and copies them with itself.</summary>
public interface ICopied<out T>
{
    T Copy();
}

/// <summary>Copies of collections, entry by entry and in their order. A missing one stays missing.</summary>
internal static class Copies
{
    [return: NotNullIfNotNull(nameof(source))]
    public static T[]? Copied<T>(this T[]? source) => (T[]?)source?.Clone();

    [return: NotNullIfNotNull(nameof(source))]
    public static List<T>? Copied<T>(this List<T>? source) => source is null ? null : [.. source];

    [return: NotNullIfNotNull(nameof(source))]
    public static HashSet<T>? Copied<T>(this HashSet<T>? source) => source is null ? null : new(source, source.Comparer);

    [return: NotNullIfNotNull(nameof(source))]
    public static Dictionary<TKey, T>? Copied<TKey, T>(this Dictionary<TKey, T>? source) where TKey : notnull =>
        source is null ? null : new(source, source.Comparer);

    [return: NotNullIfNotNull(nameof(source))]
    public static List<T>? DeepCopied<T>(this List<T>? source) where T : ICopied<T> =>
        source?.ConvertAll(static entry => entry.Copy());

    [return: NotNullIfNotNull(nameof(source))]
    public static Dictionary<TKey, T>? DeepCopied<TKey, T>(this Dictionary<TKey, T>? source) where TKey : notnull where T : ICopied<T>
    {
        if (source is null) return null;
        var copy = new Dictionary<TKey, T>(source.Count, source.Comparer);
        foreach (var (key, entry) in source) copy.Add(key, entry.Copy());
        return copy;
    }

    /// <summary>Takes out entries that a damaged save has without a record.</summary>
    public static void RemoveMissing<TKey, T>(this Dictionary<TKey, T> source) where TKey : notnull where T : class
    {
        foreach (var (key, entry) in source)
        {
            if (entry is null) source.Remove(key);
        }
    }

    /// <summary>Adds or replaces the entries of another map and keeps the rest.</summary>
    public static void Merge<TKey, T>(this Dictionary<TKey, T> target, Dictionary<TKey, T> other) where TKey : notnull
    {
        foreach (var (key, entry) in other) target[key] = entry;
    }
}
