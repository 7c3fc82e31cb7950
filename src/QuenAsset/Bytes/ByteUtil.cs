using System.Buffers;
using System.Buffers.Binary;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace QuenAsset;

/// <summary>Anything but <see cref="GZip"/> is Brotli.</summary>
public enum ByteCompressionMode { GZip = 0, Brotli = 1 }

/// <summary>Packs and encrypts whole arrays. Shares nothing between calls, so any thread may use it.</summary>
public static class ByteUtil
{
    private const int PartSize = 16 * 1024;

    // The platform writes nothing at all for nothing, which no reader takes for a file.
    private static ReadOnlySpan<byte> EmptyGZip => [0x1f, 0x8b, 8, 0, 0, 0, 0, 0, 0, 3, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    /// <summary>The level counts for Brotli only.</summary>
    public static byte[] Compress(byte[] bytes, ByteCompressionMode mode, CompressionLevel level)
    {
        ArgumentNullException.ThrowIfNull(bytes);
        if (bytes.Length == 0 && mode == ByteCompressionMode.GZip) return [.. EmptyGZip];
        using var output = new MemoryStream();
        using (Stream packer = mode == ByteCompressionMode.GZip
            ? new GZipStream(output, CompressionLevel.Optimal, leaveOpen: true)
            : new BrotliStream(output, new BrotliCompressionOptions { Quality = QualityOf(level) }, leaveOpen: true))
        {
            packer.Write(bytes);
        }
        return output.ToArray();
    }

    /// <param name="maxLength">Data from strangers may unpack to any size; more than this is refused.</param>
    public static byte[] Decompress(byte[] bytes, ByteCompressionMode mode, int maxLength = int.MaxValue)
    {
        ArgumentNullException.ThrowIfNull(bytes);
        if (bytes.Length == 0) throw Damaged();
        using var output = new MemoryStream();
        if (mode == ByteCompressionMode.GZip) UnpackGZip(bytes, output, maxLength);
        else UnpackBrotli(bytes, output, maxLength);
        return output.ToArray();
    }

    /// <summary>Encrypts with AES in CBC mode and PKCS7 padding. Sizes are in bits; the key's own length decides its strength.</summary>
    public static byte[] AESEncrypt(byte[] bytes, int keySize, int blockSize, byte[] rgbKey, byte[] rgbIV)
    {
        ArgumentNullException.ThrowIfNull(bytes);
        using var aes = CreateAes(keySize, blockSize, rgbKey);
        return aes.EncryptCbc(bytes, rgbIV);
    }

    /// <summary>The reverse of <see cref="AESEncrypt"/>; a wrong key mostly shows as a <see cref="CryptographicException"/>.</summary>
    public static byte[] AESDecrypt(byte[] bytes, int keySize, int blockSize, byte[] rgbKey, byte[] rgbIV)
    {
        ArgumentNullException.ThrowIfNull(bytes);
        using var aes = CreateAes(keySize, blockSize, rgbKey);
        return aes.DecryptCbc(bytes, rgbIV);
    }

    public static string AESDecryptToString(byte[] bytes, int keySize, int blockSize, byte[] rgbKey, byte[] rgbIV, Encoding encoding)
    {
        ArgumentNullException.ThrowIfNull(encoding);
        return encoding.GetString(AESDecrypt(bytes, keySize, blockSize, rgbKey, rgbIV));
    }

    // The platform's streams take the end of cut-off data for the end of the text. Here the length behind it tells.
    private static void UnpackGZip(byte[] bytes, MemoryStream output, int maxLength)
    {
        using var unpacker = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress);
        Span<byte> part = stackalloc byte[PartSize];
        for (int read; (read = unpacker.Read(part)) > 0;) Add(part[..read], output, maxLength);
        if (bytes.Length < 4 || BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(^4..)) != (uint)output.Length) throw Damaged();
    }

    private static void UnpackBrotli(ReadOnlySpan<byte> bytes, MemoryStream output, int maxLength)
    {
        using var decoder = new BrotliDecoder();
        Span<byte> part = stackalloc byte[PartSize];
        var status = OperationStatus.DestinationTooSmall;
        while (status == OperationStatus.DestinationTooSmall)
        {
            status = decoder.Decompress(bytes, part, out var read, out var written);
            bytes = bytes[read..];
            Add(part[..written], output, maxLength);
        }
        if (status != OperationStatus.Done) throw Damaged();
    }

    private static InvalidDataException Damaged() => new("The packed data is damaged or cut off.");

    private static void Add(ReadOnlySpan<byte> part, MemoryStream output, int maxLength)
    {
        if (output.Length + part.Length > maxLength) throw new InvalidDataException($"The data unpacks to more than {maxLength} bytes.");
        output.Write(part);
    }

    private static Aes CreateAes(int keySize, int blockSize, byte[] key)
    {
        var aes = Aes.Create();
        try
        {
            (aes.KeySize, aes.BlockSize, aes.Key) = (keySize, blockSize, key);
            return aes;
        }
        catch
        {
            aes.Dispose();
            throw;
        }
    }

    // The platform's own "optimal" means quality 4, which leaves three times the size.
    private static int QualityOf(CompressionLevel level) => level switch
    {
        CompressionLevel.Fastest => 1,
        CompressionLevel.NoCompression => 0,
        _ => 11,
    };
}
