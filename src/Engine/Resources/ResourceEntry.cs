namespace Engine;

/// <summary>One name of the index: what kind of thing it is and where its bytes lie.</summary>
public sealed class ResourceEntry
{
    private readonly ResourcePack? _pack;
    private readonly long _offset;
    private readonly int _length;
    private readonly byte[]? _bytes;

    internal ResourceEntry(string path, string kind, ResourcePack pack, long offset, int length)
    {
        (Path, Kind) = (path, kind);
        (_pack, _offset, _length) = (pack, offset, length);
    }

    internal ResourceEntry(string path, string kind, byte[] bytes) => (Path, Kind, _bytes) = (path, kind, bytes);

    /// <summary>The name it is asked by: folders and a file name without extension, joined by "/".</summary>
    public string Path { get; }

    public string Kind { get; }

    /// <summary>The last part of the path.</summary>
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>What the reader made of the bytes; kept until it is unloaded.</summary>
    internal object? Value { get; set; }

    /// <summary>The reader failed; it is not asked again.</summary>
    internal bool IsBroken { get; set; }

    /// <summary>Another kind of thing under the same path.</summary>
    internal ResourceEntry? Next { get; set; }

    /// <summary>Reads the bytes. May be called from any thread.</summary>
    internal ReadOnlyMemory<byte> Read() => _bytes ?? _pack!.Read(_offset, _length);
}
