/*
 * Checks that ByteUtil gives back the bytes it packed or encrypted, and that it refuses broken
 * input with an exception instead of returning part of it. The same 16 bytes serve as both key
 * arguments of the AES calls. Text is 348,889 bytes of counted numbers, long enough for the
 * largest slice taken from it.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace QuenAsset.Tests.Bytes;

public class ByteUtilTests
{
    private static readonly byte[] Key = [.. Enumerable.Range(1, 16).Select(i => (byte)i)];
    private static readonly byte[] Text = Encoding.UTF8.GetBytes(string.Join(',', Enumerable.Range(0, 60_000)));

    [Theory]
    [InlineData(ByteCompressionMode.GZip, CompressionLevel.Optimal)]
    [InlineData(ByteCompressionMode.Brotli, CompressionLevel.Optimal)]
    [InlineData(ByteCompressionMode.Brotli, CompressionLevel.Fastest)]
    [InlineData(ByteCompressionMode.Brotli, CompressionLevel.NoCompression)]
    [InlineData((ByteCompressionMode)7, CompressionLevel.Fastest)]
    public void Packs_and_unpacks(ByteCompressionMode mode, CompressionLevel level)
    {
        // Even an empty array has to give packed bytes, and a mode without a name, such as 7, has
        // to make the same round trip.
        foreach (var bytes in new[] { [], Key, Text })
        {
            var packed = ByteUtil.Compress(bytes, mode, level);
            Assert.NotEmpty(packed);
            Assert.Equal(bytes, ByteUtil.Decompress(packed, mode));
        }
    }

    [Fact]
    public void Optimal_is_the_smallest()
    {
        using var platform = new MemoryStream();
        // Disposing the packer writes out its last block, so it must end before the length is
        // read; leaveOpen keeps the stream readable for that.
        using (var packer = new BrotliStream(platform, CompressionLevel.SmallestSize, leaveOpen: true)) packer.Write(Text);
        Assert.Equal(platform.Length, ByteUtil.Compress(Text, ByteCompressionMode.Brotli, CompressionLevel.Optimal).Length);
    }

    [Theory]
    [InlineData(ByteCompressionMode.GZip)]
    [InlineData(ByteCompressionMode.Brotli)]
    public void Refuses_what_is_damaged_or_too_large(ByteCompressionMode mode)
    {
        var packed = ByteUtil.Compress(Text, mode, CompressionLevel.Fastest);
        // In turn: the end cut off, hardly more than the beginning, nothing at all, and bytes that
        // were not packed.
        foreach (var damaged in new[] { packed[..^100], packed[..5], [], Text })
            Assert.Throws<InvalidDataException>(() => ByteUtil.Decompress(damaged, mode));
        // The limit counts unpacked bytes and is inclusive: one byte less than the text is
        // refused, its exact length passes.
        Assert.Throws<InvalidDataException>(() => ByteUtil.Decompress(packed, mode, Text.Length - 1));
        Assert.Equal(Text, ByteUtil.Decompress(packed, mode, Text.Length));
    }

    /// <summary>
    /// Padding adds 1 to 16 bytes to reach a multiple of 16. So 16 bytes become 32, as a full block
    /// is added, and 306,319 become 306,320 with a single one.
    /// </summary>
    [Theory]
    [InlineData(0, 16)]
    [InlineData(16, 32)]
    [InlineData(17, 32)]
    [InlineData(306_319, 306_320)]
    public void Encrypts_and_decrypts_to_the_last_letter(int length, int encryptedLength)
    {
        var text = Text[..length];
        var secret = ByteUtil.AESEncrypt(text, 128, 128, Key, Key);
        Assert.Equal(encryptedLength, secret.Length);
        Assert.Equal(text, ByteUtil.AESDecrypt(secret, 128, 128, Key, Key));
        Assert.Equal(Encoding.UTF8.GetString(text), ByteUtil.AESDecryptToString(secret, 128, 128, Key, Key, Encoding.UTF8));
    }

    [Fact]
    public void Refuses_damaged_secrets_and_odd_keys()
    {
        var secret = ByteUtil.AESEncrypt(Text, 128, 128, Key, Key);
        Assert.Throws<CryptographicException>(() => ByteUtil.AESDecrypt(secret[..^1], 128, 128, Key, Key));
        // Even an empty text encrypts to 16 bytes, so an empty secret cannot be a whole one.
        Assert.Throws<CryptographicException>(() => ByteUtil.AESDecrypt([], 128, 128, Key, Key));
        // ThrowsAny also takes exceptions derived from CryptographicException, while Throws wants
        // that very type.
        Assert.ThrowsAny<CryptographicException>(() => ByteUtil.AESEncrypt(Text, 100, 128, Key, Key));
        Assert.ThrowsAny<CryptographicException>(() => ByteUtil.AESEncrypt(Text, 128, 256, Key, Key));
    }
}
