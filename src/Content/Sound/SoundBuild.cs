using System.Collections.Concurrent;
using System.Text.Json;
using Engine;

namespace Content.Sound;

/// <summary>Sounds that are made and packed together.</summary>
/// <param name="Source">The file or folder of their recipes below content/sound.</param>
public sealed record Shelf(string Name, string Source, Func<IEnumerable<Recording>> Recordings)
{
    /// <summary>Rows from elsewhere that its sounds follow: a change in them makes it anew.</summary>
    public object? Data { get; init; }
}

/// <summary>Plays all recipes that changed and packs what was recorded.</summary>
public sealed class SoundBuild(string root, Shelf[] shelves)
{
    /// <summary>Code that every sound depends on.</summary>
    private static readonly string[] SharedSources = ["src/Content/Sound", "src/Content/Recipes.cs", "src/Engine/Audio", "src/Engine/Resources/PackWriter.cs"];

    /// <summary>What packing may add: a noise 52 dB below the sound. It takes a third of the room that 16 bits take.</summary>
    private const float Noise = 0.0025f;

    private readonly Recipes _recipes = new(root);

    /// <summary>What a run did: the shelves it made, and every recipe that failed, by file and line.</summary>
    public sealed record Result(string[] Made, string[] Errors);

    public Result Run()
    {
        var shared = _recipes.Fingerprint(SharedSources);
        var stale = shelves
            .Select(shelf => (Shelf: shelf, Print: _recipes.Fingerprint(["content/sound/" + shelf.Source], shared + JsonSerializer.Serialize(shelf.Data))))
            .Where(work => !_recipes.IsFresh(PackOf(work.Shelf), work.Print))
            .ToArray();

        var errors = new ConcurrentBag<string>();
        var recorded = stale.SelectMany(static work => work.Shelf.Recordings().Select(recording => (work.Shelf, Recording: recording)))
            .AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.FullyBuffered)
            .Select(work => (work.Shelf, work.Recording, Tape: Finish(work.Recording, errors)))
            .ToLookup(static work => work.Shelf);
        if (!errors.IsEmpty) return new Result([], [.. errors.Order(StringComparer.Ordinal)]);
        foreach (var (shelf, print) in stale)
        {
            var pack = new PackWriter();
            foreach (var (_, recording, tape) in recorded[shelf])
                pack.AddSound([.. recording.Also.Prepend(recording.Name).Select(static name => "Sound/" + name)], tape!.ToSamples(), tape.Channels, Noise);
            _recipes.Save(PackOf(shelf), pack, print);
        }
        return new Result([.. stale.Select(static work => work.Shelf.Name)], []);
    }

    private static string PackOf(Shelf shelf) => "sound-" + shelf.Name.ToLowerInvariant();

    private Tape? Finish(Recording recording, ConcurrentBag<string> errors)
    {
        try
        {
            return recording.Finish();
        }
        catch (Exception e)
        {
            errors.Add(_recipes.Describe(e, "content/sound", recording.Name, (recording.File, recording.Line)));
            return null;
        }
    }
}
