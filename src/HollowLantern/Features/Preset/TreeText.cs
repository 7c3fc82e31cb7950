using System.IO.Compression;
using System.Text.RegularExpressions;

namespace HollowLantern;

/// <summary>
/// An arrangement of a tree as a short text that players keep and share: which of its nodes are lit.
/// The tree grows in rings; the first has eight places, each further one eight more.
/// </summary>
/// <param name="firstId">Of the ring before the first. Each ring has a hundred ids.</param>
internal sealed class TreeText(string marker, int firstId, int ringCount)
{
    private const int PlacesOfByte = 8;

    /// <summary>Texts come from anywhere. What unpacks to more is no arrangement.</summary>
    private const int MaxLength = 4096;

    // The last marker of a line counts: a name before it may look like one. What follows it is looked at once, however long it is.
    private readonly Regex _pattern = new($@".*\*{marker}\*(?<data>(?>[a-zA-Z0-9+/=]+))\*", RegexOptions.CultureInvariant);

    /// <summary>A node outside the rings can't be written, and isn't.</summary>
    public string Write(IEnumerable<(int Ring, int Number)> nodes)
    {
        var bits = new byte[FirstByte(ringCount + 1)];
        foreach (var (ring, number) in nodes)
        {
            if (ring < 1 || ring > ringCount || number < 1 || number > ring * PlacesOfByte) continue;
            bits[FirstByte(ring) + (number - 1) / PlacesOfByte] |= (byte)(1 << (number - 1) % PlacesOfByte);
        }
        return $"*{marker}*{Convert.ToBase64String(ByteUtil.Compress(bits, ByteCompressionMode.Brotli, CompressionLevel.Optimal))}*";
    }

    /// <summary>The ids of the nodes; null when the text holds no arrangement of this tree.</summary>
    public SortedSet<int>? Read(string? text)
    {
        if (string.IsNullOrEmpty(text) || _pattern.Match(text) is not { Success: true } match) return null;
        byte[] bits;
        try
        {
            bits = ByteUtil.Decompress(Convert.FromBase64String(match.Groups["data"].Value), ByteCompressionMode.Brotli, MaxLength);
        }
        catch (Exception e) when (e is FormatException or InvalidDataException)
        {
            return null;
        }
        SortedSet<int> ids = [];
        for (var ring = 1; ring <= ringCount; ring++)
        {
            for (var place = 0; place < ring * PlacesOfByte; place++)
            {
                var index = FirstByte(ring) + place / PlacesOfByte;
                if (index < bits.Length && (bits[index] >> place % PlacesOfByte & 1) == 1) ids.Add(firstId + 100 * ring + place + 1);
            }
        }
        return ids;
    }

    private static int FirstByte(int ring) => ring * (ring - 1) / 2;
}
