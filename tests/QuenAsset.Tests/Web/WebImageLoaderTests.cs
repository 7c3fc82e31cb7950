/*
 * Checks image loading over HTTP against a tiny server on the loopback address, run by the test
 * class itself. The constructor starts Serve in the background; it answers one connection after
 * another and counts them, so a test can tell a cached answer from a fetched one. Dispose empties
 * the loader's shared cache and closes the listener.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using SkiaSharp;

namespace QuenAsset.Tests.Web;

public sealed class WebImageLoaderTests : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one, which Address reads back after Start.
    /// </summary>
    private readonly TcpListener _server = new(IPAddress.Loopback, 0);
    private int _requests;

    public WebImageLoaderTests()
    {
        _server.Start();
        // The task is not awaited. Its endless loop ends when Dispose closes the listener and the
        // pending accept throws.
        _ = Serve();
    }

    public void Dispose()
    {
        WebImageLoader.ClearCache();
        _server.Dispose();
    }

    private string Address => $"http://127.0.0.1:{((IPEndPoint)_server.LocalEndpoint).Port}/";

    private async Task Serve()
    {
        using var bitmap = new SKBitmap(3, 2);
        var picture = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        while (true)
        {
            using var client = await _server.AcceptTcpClientAsync();
            _requests++;
            using var stream = client.GetStream();
            var asked = new byte[4096];
            // The second word of the request line is the path.
            var path = Encoding.ASCII.GetString(asked, 0, await stream.ReadAsync(asked)).Split(' ')[1];
            // "/huge" announces a gigabyte but sends no body, so the loader must give up without
            // the announced bytes.
            var (status, length) = path switch { "/missing" => ("404 Not Found", 0), "/huge" => ("200 OK", 1 << 30), _ => ("200 OK", picture.Length) };
            await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: {length}\r\nConnection: close\r\n\r\n"));
            if (length == picture.Length) await stream.WriteAsync(picture);
        }
    }

    [Fact]
    public async Task Fetches_a_picture_once()
    {
        var texture = await WebImageLoader.Load(Address + "a", true);
        Assert.Equal((3, 2), (texture!.Width, texture.Height));
        Texture? heard = null;
        var again = WebImageLoader.Load(Address + "a", true, found => heard = found);
        // A cached picture is handed over before Load returns, so the callback has already run.
        Assert.True(again.IsCompleted);
        Assert.Same(texture, heard);
        Assert.NotSame(texture, await WebImageLoader.Load(Address + "a", false));
        // The first load and the one without the cache reach the server; the second does not.
        Assert.Equal(2, _requests);
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("huge")]
    [InlineData("http://\u2024/")]
    public async Task Answers_with_none_when_there_is_no_picture(string path)
    {
        var calls = new List<Texture?>();
        Assert.Null(await WebImageLoader.Load(path.StartsWith("http") ? path : Address + path, true, calls.Add));
        // Failure still calls back, exactly once and with null.
        Assert.Equal([null], calls);
    }

    [Fact]
    public async Task Reads_no_files_of_this_machine()
    {
        var file = Path.GetTempFileName();
        // Other schemes, plain paths, an empty text and null all give null and do not throw.
        foreach (var url in new[] { "file://" + file, file, "ftp://127.0.0.1/a", "//127.0.0.1/a", "", null }) Assert.Null(await WebImageLoader.Load(url, true));
        File.Delete(file);
    }
}
