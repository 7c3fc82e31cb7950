/*
 * Runs a small HTTP server on the loopback address. A POST with an access token stores the facts
 * of an account under a random key and answers with that key; a GET with the key shows them as a
 * page. Open starts the listener or puts off its end, one loop accepts clients, and each client
 * gets a single answer on a task of its own. The facts lie in memory only and go when the timer or
 * the owner calls Dispose.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend.Local;

/// <summary>
/// Help for players. The game sends the facts of an account and gets a token for them; a page in the player's browser then shows
/// them, ready to be copied. All on a port of this machine, which stands open for some minutes after it was asked for.
/// </summary>
internal sealed class SupportDesk(ServiceOptions options, KeptContent content) : IDisposable
{
    private const string TokenPath = "/support/token", PagePath = "/portals/finder";
    private static readonly TimeSpan OpenFor = TimeSpan.FromMinutes(10), LongestRequest = TimeSpan.FromSeconds(10);

    private readonly Tokens _tokens = new(options.Key);
    private readonly ConcurrentDictionary<string, JObject> _facts = [];
    /// <summary>
    /// Guards the listener and its timer, since Open and the timer's Dispose can meet on different
    /// threads. Requests read and add facts without it, hence the concurrent dictionary.
    /// </summary>
    private readonly Lock _gate = new();
    private TcpListener? _listener;
    private ITimer? _end;

    /// <summary>Opens the port, or leaves it open for longer.</summary>
    public Uri Open(string path)
    {
        if (path is not (TokenPath or PagePath)) throw new ServiceException($"There is no page {path}.");
        lock (_gate)
        {
            if (_listener is null)
            {
                // Port 0 lets the system choose a free one, so the address can be told only after
                // Start, from LocalEndpoint.
                _listener = new TcpListener(IPAddress.Loopback, 0);
                _listener.Start();
                // Not awaited: the loop runs beside the callers until disposing the listener makes
                // its accept fail.
                _ = Serve(_listener);
            }
            // The old timer has to go, or it would still close the port at its own time. Asked for
            // at minute 0 and again at minute 8, the port closes at minute 18.
            _end?.Dispose();
            _end = options.Time.CreateTimer(_ => Dispose(), null, OpenFor, Timeout.InfiniteTimeSpan);
            return new($"http://{_listener.LocalEndpoint}{path}");
        }
    }

    public void Dispose()
    {
        lock (_gate)
        {
            _end?.Dispose();
            _listener?.Dispose();
            // Null lets the next Open start a new listener, on a port chosen anew; Dispose is the
            // end of one opening, not of the desk.
            _listener = null;
            _facts.Clear();
        }
    }

    private async Task Serve(TcpListener listener)
    {
        try
        {
            while (true) _ = Serve(await listener.AcceptTcpClientAsync().ConfigureAwait(false), listener.LocalEndpoint.ToString()!);
        }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException or InvalidOperationException)
        {
            // The port was closed.
        }
    }

    private async Task Serve(TcpClient client, string host)
    {
        try
        {
            using var _ = client;
            // One limit for reading and writing together: after ten seconds in all the client is
            // dropped.
            using var limit = new CancellationTokenSource(LongestRequest);
            var stream = client.GetStream();
            // The Host header must be exactly the listener's address and port. A request under
            // another name gets 400, even if that name leads to this machine.
            var (status, type, body) = await WebRequest.Read(stream, limit.Token).ConfigureAwait(false) is { } request && request.Host == host
                ? Answer(request)
                : ("400 Bad Request", "text/plain", "This is no request of the game.");
            // Encoded before the head is written, because Content-Length counts bytes and not
            // characters.
            var bytes = Encoding.UTF8.GetBytes(body);
            var head = $"HTTP/1.1 {status}\r\nContent-Type: {type}; charset=utf-8\r\nContent-Length: {bytes.Length}\r\nCache-Control: no-store\r\nReferrer-Policy: no-referrer\r\nConnection: close\r\n\r\n";
            await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. bytes], limit.Token).ConfigureAwait(false);
        }
        catch (Exception fault) when (fault is IOException or SocketException or OperationCanceledException or ObjectDisposedException)
        {
            // Whoever asked has gone.
        }
    }

    private (string Status, string Type, string Body) Answer(WebRequest request) => request switch
    {
        { Method: "POST", Path: TokenPath } => TakeFacts(request.Body) is { } token
            ? ("200 OK", "application/json", JsonConvert.SerializeObject(new { token }))
            : ("401 Unauthorized", "text/plain", "Nobody is signed in with this token."),
        { Method: "GET", Path: PagePath } => ("200 OK", "text/html", ShowFacts(request.Query)),
        _ => ("404 Not Found", "text/plain", "There is no such page."),
    };

    /// <summary>Null unless they come from a player who is signed in.</summary>
    private string? TakeFacts(string body)
    {
        try
        {
            var facts = JObject.Parse(body);
            // The time in an access token is its end, so one made more than twelve hours ago is
            // turned away here. A missing token is read as an empty one.
            if (_tokens.Read(LocalAccounts.Access, (string?)facts["pxbToken"] ?? "") is not { } known || known.Time < options.Now) return null;
            // Taken out before the facts are kept, or the page would show the token among them.
            facts.Remove("pxbToken");
            // 32 hex digits are 128 random bits. The page asks for nothing else, so this key alone
            // opens the facts.
            var token = RandomNumberGenerator.GetHexString(32);
            _facts[token] = facts;
            return token;
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException)
        {
            // A body that is no JSON object ends here, as does a pxbToken that is itself an object
            // or a list, which the cast to string refuses. Answer makes 401 of it.
            return null;
        }
    }

    private string ShowFacts(string query)
    {
        const string Name = "jwt=";
        // The query must begin with the name, and all that follows is the token: "jwt=AB" gives
        // AB.
        var token = query.StartsWith(Name, StringComparison.Ordinal) ? Uri.UnescapeDataString(query[Name.Length..]) : "";
        var facts = _facts.GetValueOrDefault(token);
        var pages = content.Value.SupportPages;
        // The player's language first, then English, then the bare facts without a page around
        // them.
        var page = pages.GetValueOrDefault((string?)facts?["applicationLanguage"] ?? "") ?? pages.GetValueOrDefault("English") ?? "{facts}";
        var lines = facts?.Properties().Where(fact => !fact.Name.StartsWith("brand_", StringComparison.Ordinal)).Select(fact => $"{fact.Name}: {fact.Value}") ?? [];
        // Encoded, so that markup within a fact is shown as text and not run by the browser. An
        // unknown key still gets the page, with nothing in place of the facts.
        return page.Replace("{facts}", WebUtility.HtmlEncode(string.Join('\n', lines)));
    }
}
