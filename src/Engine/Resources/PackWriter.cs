using System.Text;

namespace Engine;

/// <summary>
/// Collects what a step of the content build made and writes it as one pack, which the resource store answers from.
/// The same things give the same bytes, in whatever order they were added.
/// </summary>
public sealed class PackWriter
{
    private const int SmallLength = 4096;

    private readonly SortedDictionary<(string Path, string Kind), byte[]> _things = new(
        Comparer<(string Path, string Kind)>.Create(static (a, b) =>
            string.CompareOrdinal(a.Path, b.Path) is var order and not 0 ? order : string.CompareOrdinal(a.Kind, b.Kind)));

    /// <summary>Adds a thing. The same array may be added under several names; it is stored once.</summary>
    public void Add(string path, string kind, byte[] bytes)
    {
        if (!IsPath(path)) throw new ArgumentException($"\"{path}\" can't be a resource name: it takes parts joined by \"/\", without \"..\" or \"\\\".", nameof(path));
        if (!_things.TryAdd((path, kind), bytes)) throw new ArgumentException($"The {kind} \"{path}\" was added twice.", nameof(path));
    }

    /// <summary>Writes the pack beside the old one and then puts it in its place, so that no reader sees half of it.</summary>
    public void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var temporary = file + ".new";
        using (var stream = File.Create(temporary)) Write(stream);
        File.Move(temporary, file, overwrite: true);
    }

    public void Write(Stream stream)
    {
        var blobs = _things.Values.Distinct(ReferenceEqualityComparer.Instance).Cast<byte[]>().ToArray();
        blobs = [.. blobs.Where(b => b.Length <= SmallLength), .. blobs.Where(b => b.Length > SmallLength)];
        var places = new Dictionary<byte[], long>(ReferenceEqualityComparer.Instance);
        long end = 0, smallEnd = 0;
        foreach (var blob in blobs)
        {
            places[blob] = end;
            end += blob.Length;
            if (blob.Length <= SmallLength) smallEnd = end;
        }

        var index = Index(places);
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(ResourcePack.Magic);
        writer.Write(index.Length);
        writer.Write((int)smallEnd);
        writer.Write(0);
        writer.Write(index);
        foreach (var blob in blobs) writer.Write(blob);
    }

    private byte[] Index(Dictionary<byte[], long> places)
    {
        var kinds = _things.Keys.Select(k => k.Kind).Distinct().Order(StringComparer.Ordinal).ToList();
        var index = new MemoryStream();
        using var writer = new BinaryWriter(index, Encoding.UTF8);
        writer.Write(kinds.Count);
        foreach (var kind in kinds) writer.Write(kind);
        writer.Write(_things.Count);
        foreach (var ((path, kind), bytes) in _things)
        {
            writer.Write(path);
            writer.Write((byte)kinds.IndexOf(kind));
            writer.Write(places[bytes]);
            writer.Write(bytes.Length);
        }
        writer.Flush();
        return index.ToArray();
    }

    private static bool IsPath(string path) =>
        path.Length > 0 && !path.Contains('\\') && !path.Contains(':') && path.Split('/').All(part => part.Trim().Length > 0 && part != "..");
}
