namespace QuenAsset;

public static partial class CollectionExtension
{
    /// <summary>Stores the value where the list has such a place.</summary>
    public static void SafeSet<T>(this IList<T>? list, int index, T value)
    {
        if (list is not null && (uint)index < (uint)list.Count) list[index] = value;
    }

    public static void Fill<T>(this IList<T>? list, T value)
    {
        for (var i = 0; i < list?.Count; i++) list[i] = value;
    }

    /// <summary>Adds an element that isn't missing. True also when a set held it already.</summary>
    public static bool TryAdd<T>(this ICollection<T>? collection, T element)
    {
        if (collection is null || element is null) return false;
        collection.Add(element);
        return true;
    }

    public static bool TryRemove<T>(this ICollection<T>? collection, T element) =>
        collection is not null && element is not null && collection.Remove(element);

    /// <summary>Adds a new key; one that is there keeps its value.</summary>
    public static bool TryAdd<T, V>(this IDictionary<T, V>? map, T key, V value)
    {
        if (map is null || key is null || map.ContainsKey(key)) return false;
        map.Add(key, value);
        return true;
    }

    /// <summary>Stores the value and tells whether the key was there before.</summary>
    public static bool Overwrite<T, V>(this IDictionary<T, V>? map, T key, V value)
    {
        if (map is null) return false;
        var wasThere = map.ContainsKey(key);
        map[key] = value;
        return wasThere;
    }

    /// <summary>Appends all elements, missing ones too.</summary>
    public static bool TryAddRange<T>(this List<T>? list, IEnumerable<T>? elements)
    {
        if (list is null || elements is null) return false;
        list.AddRange(elements);
        return true;
    }

    /// <summary>Adds all elements; true also when none was new.</summary>
    public static bool TryAddRange<T>(this HashSet<T>? set, IEnumerable<T>? elements)
    {
        if (set is null || elements is null) return false;
        foreach (var element in elements) set.Add(element);
        return true;
    }

    /// <summary>Adds the elements that aren't missing.</summary>
    public static bool TryAddRangeIfNotNull<T>(this ICollection<T>? collection, IEnumerable<T>? elements)
    {
        if (collection is null || elements is null) return false;
        foreach (var element in elements) collection.TryAdd(element);
        return true;
    }

    /// <summary>Keeps the first items.</summary>
    public static void Limit<T>(this List<T>? list, int count)
    {
        if (list is not null && count >= 0 && count < list.Count) list.RemoveRange(count, list.Count - count);
    }

    /// <summary>Keeps so many items chosen at random, in random order; a list that is short enough keeps its order.</summary>
    public static void LimitAndShuffle<T>(this List<T>? list, int count, Random? rand = null)
    {
        if (list is null || count < 0 || count >= list.Count) return;
        list.SimpleShuffle(rand);
        list.Limit(count);
    }
}
