namespace Engine;

/// <summary>Helps with names that were written wrong.</summary>
internal static class Names
{
    /// <summary>Ends a message about an unknown name: the one that was probably meant, or all there are.</summary>
    public static string Suggest(string wrong, IEnumerable<string> known)
    {
        var names = known.Distinct().ToArray();
        var near = names.Select(name => (name, distance: Distance(wrong, name))).OrderBy(near => near.distance).FirstOrDefault();
        if (near.name is not null && near.distance <= Math.Max(2, wrong.Length / 3)) return $"; did you mean \"{near.name}\"?";
        return names.Length is 0 or > 40 ? "." : $"; there are {string.Join(", ", names.Order(StringComparer.Ordinal))}.";
    }

    /// <summary>How many letters have to be changed, added or taken away; capitals don't count.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var same = char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]);
                (diagonal, row[j]) = (row[j], Math.Min(diagonal + (same ? 0 : 1), Math.Min(row[j], row[j - 1]) + 1));
            }
        }
        return row[^1];
    }
}
