using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace HollowLantern;

/// <summary>
/// The one form of everything that leaves memory: JSON, packed with Brotli, encrypted, without a header.
/// Any thread may use it.
/// </summary>
public static partial class DataUtil
{
    /// <summary>Which steps a payload takes. Its reader must name the same ones.</summary>
    public readonly record struct Options(bool UseCompression, bool UseEncryption)
    {
        /// <summary>The options of every save and payload.</summary>
        public static readonly Options All = new(true, true);
    }

    /// <summary>The largest text of a payload, in bytes: many times any save, and little for a machine's memory.</summary>
    public const int MaxTextSize = 64 * 1024 * 1024;

    private const ByteCompressionMode _c = ByteCompressionMode.Brotli;
    private const CompressionLevel _c_l = CompressionLevel.Fastest;
    private const int _k_s = 128;

    /// <summary>Asked for again when it couldn't be read: the player may put the file back while the game runs.</summary>
    private static readonly Lazy<byte[]> _k_b = new(() => Encoding.ASCII.GetBytes(ShippedSettings.Read().PayloadKey), LazyThreadSafetyMode.PublicationOnly);
    private static readonly UTF8Encoding StrictText = new(false, throwOnInvalidBytes: true);

    public static byte[] ProcessForWrite(byte[] bytes, Options options)
    {
        if (options.UseCompression) bytes = Compress(bytes);
        return options.UseEncryption ? Encrypt(bytes) : bytes;
    }

    /// <exception cref="PayloadException">The bytes are damaged, or were written with another key or other options.</exception>
    public static string ProcessForRead(byte[]? bytes, Options options)
    {
        if (bytes is null) throw new PayloadException(PayloadFault.Missing, "There is no data to read.");
        if (options.UseEncryption) bytes = Decrypt(bytes);
        if (options.UseCompression) bytes = Decompress(bytes);
        return ReadText(bytes);
    }

    /// <summary>An object as a payload that travels as text, in Base64.</summary>
    public static string ToPackedText(object value) => Convert.ToBase64String(ProcessForWrite(Encoding.UTF8.GetBytes(J.Encode(value)), Options.All));

    /// <summary>Reads a payload that travels as text, in Base64.</summary>
    /// <exception cref="PayloadException">The text is no Base64, or its bytes are damaged.</exception>
    public static string ProcessForRead(string? text, Options options)
    {
        if (string.IsNullOrEmpty(text)) throw new PayloadException(PayloadFault.Missing, "There is no text to read.");
        var bytes = new byte[text.Length / 4 * 3 + 3];
        return Convert.TryFromBase64String(text, bytes, out var count)
            ? ProcessForRead(bytes[..count], options)
            : throw new PayloadException(PayloadFault.Damaged, "The text is not in Base64.");
    }

    public static byte[] Compress(byte[] bytes) => ByteUtil.Compress(bytes, _c, _c_l);
    public static byte[] Encrypt(byte[] bytes) => ByteUtil.AESEncrypt(bytes, _k_s, _k_s, _k_b.Value, _k_b.Value);

    public static byte[] Decompress(byte[] bytes)
    {
        try
        {
            return ByteUtil.Decompress(bytes, _c, MaxTextSize);
        }
        catch (InvalidDataException fault)
        {
            throw new PayloadException(PayloadFault.Damaged, fault.Message, fault);
        }
    }

    public static byte[] Decrypt(byte[] bytes)
    {
        try
        {
            return ByteUtil.AESDecrypt(bytes, _k_s, _k_s, _k_b.Value, _k_b.Value);
        }
        catch (CryptographicException fault)
        {
            throw new PayloadException(PayloadFault.Damaged, "The data is damaged, or encrypted with another key.", fault);
        }
    }

    public static string DecryptToString(byte[] bytes) => ReadText(Decrypt(bytes));

    private static string ReadText(byte[] bytes)
    {
        try
        {
            return StrictText.GetString(bytes);
        }
        catch (DecoderFallbackException fault)
        {
            throw new PayloadException(PayloadFault.Damaged, "The data holds no text.", fault);
        }
    }
}
