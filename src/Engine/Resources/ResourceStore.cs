using System.Diagnostics.CodeAnalysis;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Everything that was made before the program started, by path and without extension: "Skin/panel". Answers only
/// from the names in its packs and never makes a file path out of a name, so a name may come from anywhere.
/// What was loaded stays until it is unloaded. Used from the main thread.
/// </summary>
public sealed class ResourceStore(Log log, MainThread mainThread) : IDisposable
{
    private readonly record struct Reader(Type Type, Func<ResourceEntry, ReadOnlyMemory<byte>, object?> Read);

    private readonly Dictionary<string, ResourceEntry> _entries = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Reader> _readers = new(StringComparer.Ordinal);
    private readonly HashSet<string> _missing = new(StringComparer.Ordinal);
    private readonly List<ResourcePack> _packs = [];

    /// <summary>A name got new content, in a development build. What was loaded from it before is out of date.</summary>
    public event Action<string>? Changed;

    /// <summary>Takes up all packs of a folder.</summary>
    public void OpenFolder(string folder)
    {
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.pack") : [];
        if (files.Length == 0) log.Error($"There is no built content in {folder}.");
        foreach (var file in files.Order(StringComparer.Ordinal)) Open(file);
    }

    /// <summary>Takes up the names of one pack. A broken pack is reported and left out.</summary>
    public void Open(string file)
    {
        try
        {
            var pack = new ResourcePack(file);
            _packs.Add(pack);
            foreach (var entry in pack.Entries) Add(entry);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            log.Error($"Can't read the content in {file}: {e.Message}");
        }
    }

    /// <summary>Tells how things of a kind are made from their bytes. The reader gives null when it can't.</summary>
    public void Register<T>(string kind, Func<ResourceEntry, ReadOnlyMemory<byte>, T?> read) where T : class =>
        _readers.Add(kind, new Reader(typeof(T), read));

    /// <summary>True when there is anything under this path.</summary>
    public bool Has([NotNullWhen(true)] string? path) => path is not null && _entries.ContainsKey(path);

    /// <summary>The thing of this type under a path, or null. A missing one is logged once for each name.</summary>
    public T? Load<T>(string? path, bool log = true) where T : class
    {
        var value = (T?)Load(typeof(T), path);
        if (value is null && log) ReportMissing<T>(path);
        return value;
    }

    /// <summary>The same for a type that is only known now; a missing thing is not logged.</summary>
    public object? Load(Type type, string? path)
    {
        var value = Find(type, path) is { } entry ? entry.Value ?? Make(entry, null) : null;
        return type.IsInstanceOfType(value) ? value : null;
    }

    /// <summary>Everything of this type at or below a path, in order of the names.</summary>
    public T[] LoadAll<T>(string path) where T : class
    {
        var below = path.Length == 0 || path.EndsWith('/') ? path : path + "/";
        return [.. _entries.Keys
            .Where(key => key == path || key.StartsWith(below, StringComparison.Ordinal))
            .Order(StringComparer.Ordinal)
            .Select(key => Load<T>(key, log: false))
            .OfType<T>()];
    }

    /// <summary>
    /// Calls back with the thing or null: at once when it is loaded already, else in the next frame. The bytes are read
    /// beside the main thread.
    /// </summary>
    public void LoadAsync<T>(string? path, Action<T?> onLoad, bool log = true) where T : class
    {
        var entry = Find(typeof(T), path);
        if (entry?.Value is T loaded)
        {
            onLoad(loaded);
            return;
        }
        var bytes = entry is null ? null : Aside.Read(entry.Read);
        // Always the next frame, however fast the disk is: a run can be repeated.
        mainThread.After(0f, () =>
        {
            var value = entry is null ? null : (entry.Value ?? Make(entry, bytes)) as T;
            if (value is null && log) ReportMissing<T>(path);
            onLoad(value);
        });
    }

    /// <summary>Forgets a loaded thing, which counts as destroyed from now on. It is made anew when it is next asked for.</summary>
    public void Unload(object? asset)
    {
        if (asset is null) return;
        foreach (var first in _entries.Values)
            for (var entry = first; entry is not null; entry = entry.Next)
                if (ReferenceEquals(entry.Value, asset)) Forget(entry);
    }

    /// <summary>
    /// Forgets all loaded things that nobody else holds, and gives the memory back. Takes as long as some frames, so it
    /// belongs behind a loading screen.
    /// </summary>
    public void ReleaseUnused()
    {
        var loaded = LetGo();
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        foreach (var (entry, value) in loaded) entry.Value = value.Target;
    }

    /// <summary>A method of its own: its variables would hold the last thing.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private List<(ResourceEntry Entry, WeakReference Value)> LetGo()
    {
        var loaded = new List<(ResourceEntry, WeakReference)>();
        foreach (var first in _entries.Values)
            for (var entry = first; entry is not null; entry = entry.Next)
            {
                if (entry.Value is null) continue;
                loaded.Add((entry, new WeakReference(entry.Value)));
                entry.Value = null;
            }
        return loaded;
    }

    /// <summary>Puts new content under a name, as a development build does when a file was changed.</summary>
    public void Replace(string path, string kind, byte[] bytes)
    {
        for (var old = _entries.GetValueOrDefault(path); old is not null; old = old.Next)
            if (old.Kind == kind) Remove(old);
        Add(new ResourceEntry(path, kind, bytes));
        _missing.Remove(path);
        Changed?.Invoke(path);
    }

    public void Dispose()
    {
        foreach (var pack in _packs) pack.Dispose();
    }

    /// <summary>The entry under a name, for readers whose things consist of several parts.</summary>
    internal ResourceEntry Part(string path) =>
        _entries.GetValueOrDefault(path) ?? throw new InvalidDataException($"its part \"{path}\" is missing");

    private ResourceEntry? Find(Type type, string? path)
    {
        if (path is null) return null;
        for (var entry = _entries.GetValueOrDefault(path); entry is not null; entry = entry.Next)
        {
            if (type.IsInstanceOfType(entry.Value)) return entry;
            if (entry.Value is null && !entry.IsBroken && _readers.TryGetValue(entry.Kind, out var reader) && CanMake(reader, type)) return entry;
        }
        return null;
    }

    /// <summary>A reader may make something more special than it says: which data asset it is stands in the file.</summary>
    private static bool CanMake(Reader reader, Type type) =>
        reader.Type.IsAssignableTo(type) || (reader.Type.IsAbstract && type.IsAssignableTo(reader.Type));

    private object? Make(ResourceEntry entry, Task<ReadOnlyMemory<byte>>? bytes)
    {
        try
        {
            entry.Value = _readers[entry.Kind].Read(entry, bytes is null ? entry.Read() : bytes.GetAwaiter().GetResult());
        }
        catch (Exception e)
        {
            ReportBroken(entry, e);
        }
        entry.IsBroken = entry.Value is null;
        if (entry.Value is EngineObject { Name: "" } named) named.Name = entry.Name;
        return entry.Value;
    }

    /// <summary>Tells once that something can't be read.</summary>
    internal void ReportBroken(ResourceEntry entry, Exception fault)
    {
        if (_missing.Add(entry.Path)) log.Exception(fault, $"Can't load the {entry.Kind} \"{entry.Path}\"");
    }

    private void ReportMissing<T>(string? path)
    {
        if (_missing.Add(path ?? "")) log.Warning($"There is no {typeof(T).Name} \"{path}\".");
    }

    private void Add(ResourceEntry entry)
    {
        if (!_entries.TryAdd(entry.Path, entry))
        {
            var last = _entries[entry.Path];
            while (last.Next is not null) last = last.Next;
            last.Next = entry;
        }
    }

    private void Remove(ResourceEntry entry)
    {
        Forget(entry);
        var first = _entries[entry.Path];
        if (first != entry)
        {
            while (first.Next != entry) first = first.Next!;
            first.Next = entry.Next;
        }
        else if (entry.Next is null) _entries.Remove(entry.Path);
        else _entries[entry.Path] = entry.Next;
    }

    private static void Forget(ResourceEntry entry)
    {
        if (entry.Value is EngineObject asset) asset.IsDestroyed = true;
        entry.Value = null;
        entry.IsBroken = false;
    }
}
