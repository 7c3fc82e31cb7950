/*
 * Converts one file into another: compressed and encrypted, or back. Run checks the arguments,
 * gets the key bytes from ReadKey and holds the whole file in memory. It writes the target only
 * after the conversion has succeeded, so a failed one leaves an existing target as it was.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using QuenAsset;

namespace Content.Commands;

/// <summary>
/// "pack KEY FILE PACKED" and "unpack KEY PACKED FILE": Brotli and AES, as the game keeps its own files. The key is 16
/// letters, or 32 hexadecimal digits.
/// </summary>
public static class PackCommand
{
    /// <summary>
    /// Also sets the key lengths that ReadKey accepts: 128 / 4 = 32 hexadecimal digits or 128 / 8 =
    /// 16 bytes.
    /// </summary>
    private const int Bits = 128;

    public static int Run(string[] args)
    {
        if (args is not [("pack" or "unpack") and var command, var keyText, var from, var to])
        {
            Console.Error.WriteLine("Say: pack KEY FILE PACKED, or: unpack KEY PACKED FILE");
            return 1;
        }
        if (ReadKey(keyText) is not { } key)
        {
            Console.Error.WriteLine("The key must have 16 letters, or 32 hexadecimal digits.");
            return 1;
        }
        try
        {
            var bytes = File.ReadAllBytes(from);
            var result = command == "pack" ? Pack(bytes, key) : Unpack(bytes, key);
            File.WriteAllBytes(to, result);
            Console.WriteLine($"{to}: {bytes.Length:N0} bytes became {result.Length:N0}.");
            return 0;
        }
        catch (Exception e) when (e is CryptographicException or InvalidDataException)
        {
            // A wrong key may show itself in decrypting or only in decompressing, so both
            // exceptions share one message.
            Console.Error.WriteLine($"{from} can't be unpacked: the key is another one, or the file is damaged.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(e.Message);
        }
        return 1;
    }

    /// <summary>
    /// Compression has to come first, because encrypted bytes hardly shrink. Unpack undoes the two
    /// steps in reverse order.
    /// </summary>
    private static byte[] Pack(byte[] bytes, byte[] key) =>
        ByteUtil.AESEncrypt(ByteUtil.Compress(bytes, ByteCompressionMode.Brotli, CompressionLevel.Optimal), Bits, Bits, key, key);

    private static byte[] Unpack(byte[] bytes, byte[] key) =>
        ByteUtil.Decompress(ByteUtil.AESDecrypt(bytes, Bits, Bits, key, key), ByteCompressionMode.Brotli);

    /// <summary>
    /// Returns null for a key of the wrong length. The two forms can't be confused, as 32 digits
    /// are 32 bytes of text and never 16. Text is measured in UTF-8 bytes, so 16 ASCII letters fit,
    /// but 16 accented ones don't.
    /// </summary>
    private static byte[]? ReadKey(string text)
    {
        if (text.Length == Bits / 4 && text.All(char.IsAsciiHexDigit)) return Convert.FromHexString(text);
        var key = Encoding.UTF8.GetBytes(text);
        return key.Length == Bits / 8 ? key : null;
    }
}
