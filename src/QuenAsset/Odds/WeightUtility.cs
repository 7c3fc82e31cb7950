namespace QuenAsset;

/// <summary>
/// Chooses an entry with a chance of its weight. Each choice takes one draw, ties go to the earlier entry, and a
/// missing table gives the default entry and index 0.
/// </summary>
/// <remarks>Rounding may leave a draw near 1 above the last sum: then nothing is chosen, as from a missing table.</remarks>
public static class WeightUtility
{
    public static T? SelectElement<T>(IEnumerable<T>? enumerable, Random? random) where T : IWeightValue => Select(enumerable, random).Element;

    public static int SelectIndex<T>(IEnumerable<T>? enumerable, Random? random) where T : IWeightValue => Select(enumerable, random).Index;

    public static (T? Element, int Index) Select<T>(IEnumerable<T>? enumerable, Random? random) where T : IWeightValue
    {
        if (enumerable is null) return default;
        random ??= Surroundings.NewGenerator();

        var total = 0.0;
        foreach (var entry in new Walk<T>(enumerable)) total += entry.Weight;
        var threshold = (float)(random.NextDouble() * (float)total);

        var (sum, index) = (0f, 0);
        foreach (var entry in new Walk<T>(enumerable))
        {
            sum += entry.Weight;
            if (sum >= threshold) return (entry, index);
            index++;
        }
        return default;
    }
}
