using System.Diagnostics;

/// <summary>Whether busy code is fast enough.</summary>
internal static class Speed
{
    /// <summary>
    /// An act takes so many milliseconds at most once it is warm. What counts is what the code needs, and not who else wants
    /// the processor: a single round that is quick enough proves it.
    /// </summary>
    public static void IsWithin(double milliseconds, Action act)
    {
        var least = double.MaxValue;
        for (var round = 0; round < 30 && least > milliseconds; round++)
        {
            var start = Stopwatch.GetTimestamp();
            act();
            least = Math.Min(least, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Assert.True(least <= milliseconds, $"The quickest round took {least:0.##} ms, and {milliseconds} are allowed.");
    }
}
