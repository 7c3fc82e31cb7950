using Content.Saves;
using MasterData;

namespace Balance;

/// <summary>The ids by which saves know rows. They don't follow from a row's place, so a list can grow anywhere.</summary>
public static class Ids
{
    private static readonly Lazy<Register> _known = new(() => Register.Of(Register.Ids));

    /// <summary>What this build has given out. It is written down when all is well.</summary>
    private static readonly List<SavedWord> _new = [];

    /// <summary>The id that a name has always had. A new name gets the next free one from the first of its kind on.</summary>
    public static int IdOf<T>(this List<T> _, object name, int first) where T : IRow
    {
        var list = SavedIds.ListOf<T>();
        lock (_new)
        {
            var words = _known.Value.WordsOf(list).Concat(_new.Where(word => word.List == list)).ToList();
            if (words.Find(word => word.Meaning == name.ToString()) is { Saved: { } known }) return int.Parse(known);

            var taken = words.Select(word => word.Saved).ToHashSet();
            var id = first;
            while (taken.Contains($"{id}")) id++;
            _new.Add(new(list, $"{id}", $"{name}"));
            return id;
        }
    }
}
