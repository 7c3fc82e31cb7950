namespace Content.Simulation;

/// <summary>How fast a life went, in the measures that the balance aims at. What never came is infinitely far.</summary>
public sealed class Pace(IReadOnlyList<Step> steps)
{
    private const double Minute = 60, Hour = 3600;

    /// <summary>Seconds.</summary>
    public double FirstPurchase => TimeOf("purchase", 1);

    /// <summary>The longest that a new player plays without buying something that he never had, in the first ten minutes.</summary>
    public double LongestWait => LongestGap(steps.Where(step => step.Kind is not ("rank" or "purchase")).Select(step => step.Time), 10 * Minute);

    public double TimeOf(string kind, int number) => steps.FirstOrDefault(step => step.Kind == kind && step.Number == number)?.Time ?? double.PositiveInfinity;

    public int Highest(string kind) => steps.Where(step => step.Kind == kind).Select(step => step.Number).DefaultIfEmpty().Max();

    /// <summary>The longest time with the game open in which nothing new was reached, up to a rank.</summary>
    public double LongestStandstill(int rank)
    {
        var end = steps.FirstOrDefault(step => step.Kind == "rank" && step.Number == rank)?.Played ?? double.PositiveInfinity;
        return LongestGap(steps.Where(step => step.Kind is "rank" or "field" or "weapon" or "study" or "altar").Select(step => step.Played), end);
    }

    private static double LongestGap(IEnumerable<double> times, double end)
    {
        var (last, longest) = (0.0, 0.0);
        foreach (var time in times.TakeWhile(time => time < end).Append(end))
            (last, longest) = (time, Math.Max(longest, time - last));
        return longest;
    }

    public IEnumerable<string> Describe() =>
    [
        $"first purchase after {FirstPurchase:0} s (aim: 20)",
        $"something new to buy at least every {LongestWait:0} s in the first ten minutes (60)",
        $"first new rank after {TimeOf("rank", 2) / Minute:0.0} min (5 to 8)",
        $"rank 10 after {TimeOf("rank", 10) / Hour:0} h (48)",
        $"at most {LongestStandstill(30) / Hour:0.0} h of play without anything new before rank 30 (a few)",
    ];
}
