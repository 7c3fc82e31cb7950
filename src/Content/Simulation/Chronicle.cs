namespace Content.Simulation;

/// <summary>What the player had or reached for the first time beyond the main run, in the order in which it came.</summary>
public sealed class Chronicle
{
    /// <summary>In days: what came in the night he sees in the morning. So two spans differ by up to two nights though they are equal.</summary>
    private const double Chance = 2 * 9 / 24.0;

    private readonly List<(double Day, string What)> _firsts = [];
    private readonly HashSet<string> _known = [];
    private readonly Dictionary<string, List<(int Step, double Day)>> _ladders = [];

    public IReadOnlyList<(double Day, string What)> Firsts => _firsts;

    /// <param name="clock">Seconds since the first start.</param>
    public void Tell(double clock, string what)
    {
        if (_known.Add(what)) _firsts.Add((clock / 86400, what));
    }

    /// <summary>Tells of each tenth step of a ladder, or of each if they are few.</summary>
    public void Tell(double clock, string ladder, int step, int every = 10)
    {
        if (!_ladders.TryGetValue(ladder, out var steps)) _ladders[ladder] = steps = [];
        for (var next = steps.Count == 0 ? every : steps[^1].Step + every; next <= step; next += every)
        {
            steps.Add((next, clock / 86400));
            Tell(clock, $"{ladder} {next}");
        }
    }

    public IEnumerable<string> Describe() => _firsts.Select(static first => $"day {first.Day,5:0.0}: {first.What}");

    /// <summary>The longest times without anything new, with the ranks as they came.</summary>
    public IEnumerable<string> Gaps(IEnumerable<Step> steps, double end)
    {
        var days = steps.Where(static step => step.Kind is StepKind.Rank or StepKind.Altar or StepKind.Weapon).Select(static step => (Day: step.Time / 86400, What: $"{step.Kind} {step.Number}".ToLowerInvariant()))
            .Concat(_firsts).Append((Day: end / 86400, What: "the end")).OrderBy(static first => first.Day).ToList();
        return days.Zip(days.Skip(1)).OrderByDescending(static pair => pair.Second.Day - pair.First.Day).Take(5)
            .Select(static pair => $"{pair.Second.Day - pair.First.Day,5:0.0} days without anything new, from day {pair.First.Day:0.0} ({pair.First.What}) to {pair.Second.What}");
    }

    /// <summary>
    /// How long each part of a ladder took, and where that became less three times in a row: there it feeds itself. What two
    /// nights can make of it does not count.
    /// </summary>
    public IEnumerable<string> Paces()
    {
        foreach (var (ladder, steps) in _ladders.Where(static ladder => ladder.Value.Count > 1))
        {
            var days = steps.Zip(steps.Skip(1), static (from, to) => to.Day - from.Day).ToList();
            yield return $"{ladder} {steps[0].Step} on day {steps[0].Day:0.0}, then in days: {string.Join(", ", days.Select(static day => $"{day:0.0}"))}";
            var slowest = 0;
            for (var i = 1; i < days.Count; i++)
            {
                if (days[i] >= days[i - 1]) slowest = i;
                else if (i - slowest >= 3 && days[slowest] - days[i] > Chance)
                    yield return $"  RUNAWAY: {ladder} {steps[i + 1].Step} came faster than the one before for the {i - slowest}th time in a row";
            }
        }
    }
}
