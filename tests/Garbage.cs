/// <summary>What busy code leaves for the garbage collector.</summary>
internal static class Garbage
{
    /// <summary>
    /// Bytes that an act allocates once it is warm: the least of some rounds, which must all do the same. The runtime
    /// compiles busy code anew when the machine finds time, and until then it may allocate.
    /// </summary>
    public static long Of(Action act)
    {
        var least = long.MaxValue;
        for (var round = 0; round < 20; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            act();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            if (least == 0) break;
            Thread.Sleep(10);
        }
        return least;
    }
}
