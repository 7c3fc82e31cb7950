namespace QuenAsset;

/// <summary>
/// Chooses an entry with exactly the chance of its weight. Each choice takes one draw, ties go to the earlier entry, and
/// a missing table gives the default entry and index 0.
/// </summary>
public static class DecWeightUtility
{
    public static T? SelectElement<T>(IEnumerable<T>? enumerable, Random? random) where T : IDecWeightValue => Select(enumerable, random).Element;

    public static int SelectIndex<T>(IEnumerable<T>? enumerable, Random? random) where T : IDecWeightValue => Select(enumerable, random).Index;

    public static (T? Element, int Index) Select<T>(IEnumerable<T>? enumerable, Random? random) where T : IDecWeightValue
    {
        if (enumerable is null) return default;
        random ??= Surroundings.NewGenerator();

        var total = 0m;
        foreach (var entry in new Walk<T>(enumerable)) total += entry.Weight;
        // The conversion rounds to 15 digits, which is all that a draw has.
        var threshold = (decimal)random.NextDouble() * total;

        var (sum, index) = (0m, 0);
        foreach (var entry in new Walk<T>(enumerable))
        {
            sum += entry.Weight;
            if (sum >= threshold) return (entry, index);
            index++;
        }
        return default;
    }
}
