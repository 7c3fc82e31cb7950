namespace Backend.Local;

/// <summary>What testers do to the service. Used on the main thread.</summary>
public sealed class ServiceTester
{
    private readonly Queue<Exception> _faults = [];

    /// <summary>There is no way to the service.</summary>
    public bool IsClosed { get; set; }

    /// <summary>Remote settings that the next fetch brings instead of the service's own, by name.</summary>
    public Dictionary<string, string> Settings { get; } = [];

    /// <summary>Lets the next calls fail.</summary>
    public void FailNext(int count, StoreFault fault)
    {
        _faults.Clear();
        for (; count > 0; count--) _faults.Enqueue(new StoreException(fault, "Tester", "A tester lets this call fail."));
    }

    internal Exception? TakeFault() => IsClosed ? new ServiceException("The online service can't be reached.") : _faults.TryDequeue(out var fault) ? fault : null;
}
