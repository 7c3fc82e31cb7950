using System.IO.Compression;

namespace Engine;

/// <summary>
/// Pixels as they lie in a pack: bands of 1 MB, each compressed on its own, so that all cores unpack a page at once.
/// Measured on a page of 16 MB: 15 ms and 2 MB, where PNG takes 49 ms and 3 MB.
/// </summary>
internal static class PixelPacking
{
    private const int Band = 1 << 20, Quality = 5, Window = 22;

    public static byte[] Pack(ReadOnlySpan<byte> pixels)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var band = new byte[BrotliEncoder.GetMaxCompressedLength(Band)];
        writer.Write(pixels.Length);
        for (var start = 0; start < pixels.Length; start += Band)
        {
            var part = pixels[start..Math.Min(start + Band, pixels.Length)];
            if (!BrotliEncoder.TryCompress(part, band, out var length, Quality, Window)) throw new InvalidOperationException("The pixels don't fit.");
            writer.Write(length);
            writer.Write(band, 0, length);
        }
        return stream.ToArray();
    }

    public static byte[] Unpack(ReadOnlyMemory<byte> packed)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(BitConverter.ToInt32(packed.Span));
        Unpack(packed, pixels);
        return pixels;
    }

    /// <summary>The same into memory that is there already.</summary>
    public static unsafe void Unpack(ReadOnlyMemory<byte> packed, Span<byte> pixels)
    {
        if (BitConverter.ToInt32(packed.Span) != pixels.Length) throw new InvalidDataException("the pixels belong to another picture");
        var bands = new ReadOnlyMemory<byte>[(pixels.Length + Band - 1) / Band];
        packed = packed[sizeof(int)..];
        for (var i = 0; i < bands.Length; i++)
        {
            var length = BitConverter.ToInt32(packed.Span);
            bands[i] = packed.Slice(sizeof(int), length);
            packed = packed[(sizeof(int) + length)..];
        }
        var size = pixels.Length;
        fixed (byte* first = pixels)
        {
            var start = (nint)first;
            if (bands.Length == 1) UnpackBand(0);
            else Parallel.For(0, bands.Length, UnpackBand);

            void UnpackBand(int i)
            {
                var part = new Span<byte>((byte*)start + i * Band, Math.Min(Band, size - i * Band));
                if (!BrotliDecoder.TryDecompress(bands[i].Span, part, out var length) || length != part.Length) throw new InvalidDataException("the pixels are damaged");
            }
        }
    }

    /// <summary>Mixes each square of four pixels into one.</summary>
    public static byte[] Halve(byte[] pixels, int width)
    {
        int row = width * 4, half = row / 2;
        var smaller = new byte[pixels.Length / 4];
        for (var i = 0; i < smaller.Length; i++)
        {
            var at = i / half * 2 * row + i % half / 4 * 8 + i % 4;
            smaller[i] = (byte)((pixels[at] + pixels[at + 4] + pixels[at + row] + pixels[at + row + 4] + 2) / 4);
        }
        return smaller;
    }
}
