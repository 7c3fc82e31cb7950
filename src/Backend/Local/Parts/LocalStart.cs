namespace Backend.Local;

internal sealed class LocalStart(ServiceOptions options, CallLine line, ServiceFile file, ServiceTester tester, SupportDesk desk) : IServiceStart
{
    /// <summary>Whoever holds the file may let go of it.</summary>
    private static readonly long RetryTicks = TimeSpan.FromSeconds(10).Ticks;

    private long _lastTry;

    /// <summary>Without its file the service can do nothing for a player, who then isn't asked to sign in either.</summary>
    public bool IsReachable
    {
        get
        {
            if (file.IsOutOfReach && options.Now - _lastTry > RetryTicks)
            {
                _lastTry = options.Now;
                line.Post(Try);
            }
            return !tester.IsClosed && !file.IsOutOfReach;
        }
    }

    public bool IsInitialized { get; private set; }
    public string? ExternalUserId { get; set; }

    /// <summary>A file in trouble is no reason to fail: each call tries anew.</summary>
    public Task Initialize(string environment) => line.Call(
        () =>
        {
            Try();
            return true;
        },
        onAnswer: _ => (IsInitialized, _lastTry) = (true, options.Now));

    public Task<Uri> GetAddress(string path) => line.Call(() => desk.Open(path));

    private void Try()
    {
        try
        {
            file.Use(static _ => { });
        }
        catch (StoreException)
        {
            // The log has it from the call that met it first.
        }
    }
}
