namespace Content.Simulation;

/// <summary>What the player had or reached for the first time beyond the main run, in the order in which it came.</summary>
public sealed class Chronicle
{
    private readonly List<(double Day, string What)> _firsts = [];
    private readonly HashSet<string> _known = [];

    public IReadOnlyList<(double Day, string What)> Firsts => _firsts;

    /// <param name="clock">Seconds since the first start.</param>
    public void Tell(double clock, string what)
    {
        if (_known.Add(what)) _firsts.Add((clock / 86400, what));
    }

    /// <summary>Tells of each tenth step of a ladder, or of each if they are few.</summary>
    public void Tell(double clock, string ladder, int step, int every = 10)
    {
        if (step >= every) Tell(clock, $"{ladder} {step / every * every}");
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
}
