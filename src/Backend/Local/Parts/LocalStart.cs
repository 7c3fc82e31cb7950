namespace Backend.Local;

internal sealed class LocalStart(CallLine line, ServiceTester tester, SupportDesk desk) : IServiceStart
{
    public bool IsReachable => !tester.IsClosed;
    public bool IsInitialized { get; private set; }
    public string? ExternalUserId { get; set; }

    /// <summary>A file in trouble is no reason to fail: each call tries anew.</summary>
    public Task Initialize(string environment) => line.Call(static () => true, onAnswer: _ => IsInitialized = true);

    public Task<Uri> GetAddress(string path) => line.Call(() => desk.Open(path));
}
