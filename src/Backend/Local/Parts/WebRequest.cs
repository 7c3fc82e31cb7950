/*
 * Reads one HTTP request from a stream: first up to the blank line that ends the head, then as
 * many bytes of body as Content-Length tells. Both share one buffer, since a read for the head may
 * already bring the start of the body. A stream that ends early, a malformed request line or a
 * length out of range gives null.
 */
using System.Globalization;
using System.Text;

namespace Backend.Local;

/// <summary>A request of a browser, as far as the service's own pages need it.</summary>
internal sealed record WebRequest(string Method, string Path, string Query, string Host, string Body)
{
    private const int MaxHead = 16 * 1024, MaxBody = 64 * 1024;

    /// <summary>Null for anything that is none, or too long.</summary>
    public static async Task<WebRequest?> Read(Stream stream, CancellationToken cancel)
    {
        var (bytes, count, end) = (new byte[MaxHead + MaxBody], 0, -1);
        // Reads stop at MaxHead, so the blank line must come within the first 16 KiB.
        while (end < 0 && count < MaxHead)
        {
            var read = await stream.ReadAsync(bytes.AsMemory(count, MaxHead - count), cancel).ConfigureAwait(false);
            if (read == 0) return null;
            count += read;
            end = bytes.AsSpan(0, count).IndexOf("\r\n\r\n"u8);
        }
        if (end < 0) return null;

        var lines = Encoding.ASCII.GetString(bytes, 0, end).Split("\r\n");
        // Needs three words, the second with a leading slash: "GET /a?b HTTP/1.1" passes, "GET a
        // HTTP/1.1" doesn't.
        if (lines[0].Split(' ') is not [var method, ['/', ..] address, _]) return null;
        var heads = lines.Skip(1).Select(line => line.Split(':', 2)).Where(head => head.Length == 2).ToLookup(head => head[0], head => head[1].Trim(), StringComparer.OrdinalIgnoreCase);
        var length = 0;
        // The upper limit also keeps the body within the buffer, as start is never above MaxHead.
        // Without the header the length stays 0.
        if (heads["Content-Length"].FirstOrDefault() is { } told && (!int.TryParse(told, CultureInfo.InvariantCulture, out length) || length is < 0 or > MaxBody)) return null;

        var start = end + 4;
        // With start 104, length 50 and 120 bytes already there, 34 are still to come.
        while (count < start + length)
        {
            var read = await stream.ReadAsync(bytes.AsMemory(count, start + length - count), cancel).ConfigureAwait(false);
            if (read == 0) return null;
            count += read;
        }
        var parts = address.Split('?', 2);
        return new(method, parts[0], parts.ElementAtOrDefault(1) ?? "", heads["Host"].FirstOrDefault() ?? "", Encoding.UTF8.GetString(bytes, start, length));
    }
}
