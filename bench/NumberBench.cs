/*
 * Fills a table of 1,024 numbers from a fixed seed and lets Measure.Frames time a loop of
 * arithmetic over it, so that runs compare like with like.
 */
using QuenAsset;

namespace Bench;

/// <summary>A million additions, multiplications and comparisons of large numbers, mixed as the balance mixes them.</summary>
public static class NumberBench
{
    private const int Count = 1_000_000;

    public static void Run()
    {
        var random = new Random(1);
        var numbers = Enumerable.Range(0, 1024).Select(_ => new LargeNumber(random.NextDouble() * 1000.0, random.Next(40))).ToArray();
        LargeNumber sum = 0.0;
        var larger = 0;
        Measure.Frames("a million operations on large numbers (goal: 30 ms)", () =>
        {
            // Four operations a pass: two multiplications, an addition and a comparison.
            for (var i = 0; i < Count / 4; i++)
            {
                // The mask wraps both places into the table: i = 200 pairs place 200 with 1400 &
                // 1023 = 376.
                var (a, b) = (numbers[i & 1023], numbers[(i * 7) & 1023]);
                sum += a * b;
                if (a * 1.15 > b) larger++;
            }
        }, count: 100);
        // Reads both results, so the loop's work is used.
        if (sum.IsZero || larger == 0) throw new InvalidOperationException("Nothing was calculated.");
    }
}
