namespace Content.Saves;

/// <summary>What stands for something in saves: a row's id, a record's key, the name of an enumeration's member.</summary>
/// <param name="List">Where it is known: a table, a record, an enumeration.</param>
/// <param name="Saved">What saves hold.</param>
/// <param name="Meaning">What it stands for; the same for names that speak for themselves.</param>
public readonly record struct SavedWord(string List, string Saved, string Meaning)
{
    public override string ToString() => $"{List} {Saved}";
}

/// <summary>
/// A list of all words that players' saves may hold, one in a line of "content/saves". A word keeps its meaning for ever: saves know things by
/// it alone. New words are added by the build. One that is given up on purpose stays, with "gone" behind it, so that nothing else gets it.
/// </summary>
public sealed class Register
{
    public const string Ids = "ids", Keys = "keys", Members = "members";

    private const string Gone = "gone";

    private readonly string _name;
    private readonly List<string> _lines;
    private readonly List<(SavedWord Word, bool IsGone)> _entries;

    public Register(string name, IEnumerable<string> lines)
    {
        (_name, _lines) = (name, [.. lines.Where(line => line.Trim() != "").Distinct()]);
        _entries = _lines.ConvertAll(line => line.Split('\t') switch
        {
            [var list, var saved] => (new SavedWord(list, saved, saved), false),
            [var list, var saved, Gone] => (new SavedWord(list, saved, saved), true),
            [var list, var saved, var meaning] => (new SavedWord(list, saved, meaning), false),
            [var list, var saved, var meaning, Gone] => (new SavedWord(list, saved, meaning), true),
            _ => throw new FormatException($"{FileOf(name)}: \"{line}\" must have a list, what saves hold and its meaning, with tabs between them"),
        });
    }

    /// <summary>The one that this tool was built with.</summary>
    public static Register Of(string name)
    {
        using var reader = new StreamReader(typeof(Register).Assembly.GetManifestResourceStream($"saves/{name}.tsv")!);
        return new(name, reader.ReadToEnd().Split('\n'));
    }

    public static string FileOf(string name) => $"content/saves/{name}.tsv";

    /// <summary>Saves know a row by its id, so its name may change. Keys and members they know by their names.</summary>
    private string Advice => (_name == Ids ? "If it has a new name, write that into its line; i" : "It must keep that name. I") + $"f it is given up for good, write \"{Gone}\" behind its line";

    /// <summary>All words of a list, those that are gone too.</summary>
    public IEnumerable<SavedWord> WordsOf(string list) => _entries.Select(entry => entry.Word).Where(word => word.List == list);

    /// <summary>What would be lost or turn into something else in every player's save.</summary>
    public IEnumerable<string> Faults(IReadOnlyCollection<SavedWord> words)
    {
        var now = words.ToLookup(word => (word.List, word.Saved), word => word.Meaning);
        foreach (var entries in _entries.GroupBy(entry => (entry.Word.List, entry.Word.Saved)))
        {
            var word = entries.First().Word;
            if (entries.Count(entry => !entry.IsGone) > 1) yield return $"{word}: has two meanings in {FileOf(_name)}: {string.Join(", ", entries.Select(entry => entry.Word.Meaning))}";
            foreach (var (known, isGone) in entries)
            {
                var meanings = now[(word.List, word.Saved)].ToList();
                if (meanings.Contains(known.Meaning)) continue;
                if (meanings.Count > 0) yield return $"{known}: is {known.Meaning} in every save, and must not turn into {meanings[0]}";
                else if (!isGone) yield return $"{known}: is {known.Meaning} in every save, which would lose it. {Advice} in {FileOf(_name)}";
            }
        }
    }

    /// <summary>New rows of a list whose places are progress that don't stand at its end, and known ones that have changed places.</summary>
    public IEnumerable<string> OrderFaults(IEnumerable<SavedWord> rows)
    {
        var all = rows.ToList();
        var known = _entries.Select(entry => entry.Word).Where(all.Contains).ToList();
        for (var i = 0; i < known.Count; i++)
        {
            if (all[i] == known[i]) continue;
            yield return $"{all[i]}: {all[i].Meaning} must not stand before {known[i].Meaning}, as saves hold the place that a player has reached. New ones go to the end";
            yield break;
        }
    }

    /// <summary>Writes down what is new, each word behind the last one of its list. Tells how many there were.</summary>
    public int Add(string root, IEnumerable<SavedWord> words)
    {
        var known = _entries.Select(entry => entry.Word).ToHashSet();
        var count = 0;
        foreach (var word in words.Where(known.Add))
        {
            var last = _lines.FindLastIndex(line => line.StartsWith(word.List + "\t", StringComparison.Ordinal));
            _lines.Insert(last < 0 ? _lines.Count : last + 1, word.Meaning == word.Saved ? $"{word.List}\t{word.Saved}" : $"{word.List}\t{word.Saved}\t{word.Meaning}");
            count++;
        }
        if (count > 0) File.WriteAllText(Path.Combine(root, FileOf(_name)), string.Join('\n', _lines) + "\n");
        return count;
    }
}
