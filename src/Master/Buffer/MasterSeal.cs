using System.Security.Cryptography;

namespace MasterData;

/// <summary>The checksum behind the tables on the disk. A flipped bit is read like any other number, and would be played.</summary>
public static class MasterSeal
{
    public static byte[] Add(byte[] tables) => [.. tables, .. SHA256.HashData(tables)];

    /// <returns>The same bytes: nothing in the tables points behind them.</returns>
    /// <exception cref="InvalidDataException">They aren't what was written.</exception>
    public static byte[] Check(byte[] bytes)
    {
        var end = bytes.Length - SHA256.HashSizeInBytes;
        if (end < 0 || !SHA256.HashData(bytes.AsSpan(0, end)).AsSpan().SequenceEqual(bytes.AsSpan(end))) throw new InvalidDataException("The master data is damaged: install the game anew.");
        return bytes;
    }
}
