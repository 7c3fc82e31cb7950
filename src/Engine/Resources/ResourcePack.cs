using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// A file of the content build: an index, then all bytes. Small things stand first and are read together with the
/// index, so that thousands of sprites cost one read.
/// </summary>
internal sealed class ResourcePack : IDisposable
{
    public const uint Magic = 0x314B4150; // "PAK1"
    public const int HeaderLength = 16;

    private readonly SafeFileHandle _file;
    private readonly long _length, _dataStart;
    private readonly byte[] _small;

    public ResourcePack(string file)
    {
        // Shared for deletion too: a content build may replace the file while the program runs.
        _file = File.OpenHandle(file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        try
        {
            _length = RandomAccess.GetLength(_file);
            var header = ReadFile(0, HeaderLength);
            if (BitConverter.ToUInt32(header) != Magic) throw new InvalidDataException("not a pack of this version");
            var indexLength = BitConverter.ToInt32(header, 4);
            _dataStart = HeaderLength + indexLength;
            Entries = ReadIndex(ReadFile(HeaderLength, indexLength));
            _small = ReadFile(_dataStart, BitConverter.ToInt32(header, 8));
        }
        catch (Exception e)
        {
            _file.Dispose();
            if (e is IndexOutOfRangeException or FormatException) throw new InvalidDataException("damaged", e);
            throw;
        }
    }

    public ResourceEntry[] Entries { get; }

    public ReadOnlyMemory<byte> Read(long offset, int length) =>
        offset + length <= _small.Length ? _small.AsMemory((int)offset, length) : ReadFile(_dataStart + offset, length);

    public void Dispose() => _file.Dispose();

    private ResourceEntry[] ReadIndex(byte[] index)
    {
        using var reader = new BinaryReader(new MemoryStream(index), Encoding.UTF8);
        var kinds = new string[ReadCount()];
        for (var i = 0; i < kinds.Length; i++) kinds[i] = reader.ReadString();
        var entries = new ResourceEntry[ReadCount()];
        for (var i = 0; i < entries.Length; i++)
        {
            var path = reader.ReadString();
            var kind = kinds[reader.ReadByte()];
            entries[i] = new(path, kind, this, reader.ReadInt64(), reader.ReadInt32());
        }
        return entries;

        // Each takes a byte at least. A damaged count would reserve gigabytes before anybody notices.
        int ReadCount() => reader.ReadInt32() is var count && count >= 0 && count <= index.Length ? count : throw new InvalidDataException("damaged");
    }

    private byte[] ReadFile(long offset, int length)
    {
        if (length < 0 || offset < 0 || offset > _length - length) throw new InvalidDataException("cut off");
        var bytes = GC.AllocateUninitializedArray<byte>(length);
        for (var done = 0; done < length;)
        {
            var read = RandomAccess.Read(_file, bytes.AsSpan(done), offset + done);
            if (read == 0) throw new InvalidDataException("cut off");
            done += read;
        }
        return bytes;
    }
}
