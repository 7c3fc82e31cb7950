/*
 * Checks that SafeInvoke logs what a handler throws instead of passing it on. The log is static,
 * so the constructor puts in one that collects lines and Dispose brings back the usual one after
 * each test.
 */
using Engine;

namespace QuenAsset.Tests.Events;

public sealed class EventExtensionTests : IDisposable
{
    private readonly Log _usual = Surroundings.Log;
    private readonly List<LogLine> _lines = [];

    public EventExtensionTests()
    {
        Surroundings.Log = new Log { ConsoleLevel = (LogLevel)99 };
        Surroundings.Log.Written += _lines.Add;
    }

    public void Dispose() => Surroundings.Log = _usual;

    [Fact]
    public void A_handler_that_throws_is_logged_and_ends_that_raise()
    {
        var calls = "";
        Action<int>? callback = null;
        callback.SafeInvoke(1);
        callback += n => calls += $"a{n}";
        callback += _ => throw new InvalidOperationException("broken");
        callback += n => calls += $"c{n}";
        callback.SafeInvoke(1);
        callback.SafeInvoke(2);
        // The throw cuts off the handlers behind it, so c is missing, but the next raise begins
        // again with a.
        Assert.Equal("a1a2", calls);
        Assert.Equal(["broken", "broken"], _lines.Select(line => line.Exception!.Message));
    }
}
