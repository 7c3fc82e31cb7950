using System.Security.Cryptography;

namespace QuenAsset;

public static partial class CollectionExtension
{
    /// <summary>A random index of the list, and 0 for an empty one, which is none of its indices.</summary>
    public static int RandomIndex<T>(this IList<T>? list) => IndexBelow(list?.Count ?? 0);

    /// <inheritdoc cref="RandomIndex{T}"/>
    public static int _RandomIndex<T>(this IReadOnlyList<T>? list) => IndexBelow(list?.Count ?? 0);

    /// <summary>A random item, or the default of an empty list.</summary>
    public static T? Random<T>(this IList<T>? list) => list.SafeGet(list.RandomIndex());

    /// <inheritdoc cref="Random{T}(IList{T}?)"/>
    public static T? _Random<T>(this IReadOnlyList<T>? list) => list._SafeGet(list._RandomIndex());

    /// <summary>A random item drawn from a generator. Lists of one item and less draw nothing.</summary>
    public static T? Random<T>(this IList<T>? list, Random? rand) => list.SafeGet(IndexFrom(rand, list?.Count ?? 0));

    /// <inheritdoc cref="Random{T}(IList{T}?, System.Random?)"/>
    public static T? _Random<T>(this IReadOnlyList<T>? list, Random? rand) => list._SafeGet(IndexFrom(rand, list?.Count ?? 0));

    /// <summary>Shuffles in place, with one draw less than there are items: equal generators give equal orders.</summary>
    public static void SimpleShuffle<T>(this IList<T>? list, Random? rand = null)
    {
        if (list is null || list.Count < 2) return;
        rand ??= Surroundings.NewGenerator();
        for (var n = list.Count; n > 1; n--) list.Swap(rand.Next(n), n - 1);
    }

    /// <summary>Shuffles in place with strong random numbers.</summary>
    public static void Shuffle<T>(this IList<T>? list, RandomNumberGenerator? provider = null)
    {
        if (list is null || list.Count < 2) return;
        using var own = provider is null ? RandomNumberGenerator.Create() : null;
        for (var n = list.Count; n > 1; n--) list.Swap(StrongIndex(provider ?? own!, n), n - 1);
    }

    private static int IndexBelow(int count) => count < 2 ? 0 : Surroundings.Random.Range(0, count);

    private static int IndexFrom(Random? rand, int count) => count < 2 ? 0 : (rand ?? Surroundings.NewGenerator()).Next(count);

    private static int StrongIndex(RandomNumberGenerator provider, int count)
    {
        if (count > byte.MaxValue) return RandomNumberGenerator.GetInt32(count);
        Span<byte> draw = stackalloc byte[1];
        // Bytes past the last full round of indices would favour the first ones.
        do provider.GetBytes(draw); while (draw[0] >= count * (byte.MaxValue / count));
        return draw[0] % count;
    }

    private static void Swap<T>(this IList<T> list, int a, int b) => (list[a], list[b]) = (list[b], list[a]);
}
