namespace Backend.Local;

/// <summary>
/// What is on, reckoned from the date alone, so it never ends. Festivals take turns, and a new one begins on every third Monday:
/// two weeks of play, four days to claim and to spend, three quiet ones.
/// </summary>
internal sealed class Calendar(ServiceOptions options, ServiceContent content)
{
    private const int Round = 21, Play = 14, Listed = 18;

    /// <summary>Whoever leaves the game running has the weekends for so long.</summary>
    private const int BuffsAhead = 20, WeekendsAhead = 13;

    private static readonly DateTime FirstMonday = new(2026, 1, 5), FirstFriday = new(2026, 1, 2);

    private DateTime Today => options.Time.GetLocalNow().Date;

    /// <summary>Each festival once: the present or next one, and those after it.</summary>
    public IEnumerable<object> Festivals()
    {
        // From the first quiet day on it is the next one's turn.
        var round = (int)Math.Floor((Today.AddDays(Round - Listed) - FirstMonday).TotalDays / Round);
        foreach (var id in Enumerable.Range(round, content.Festivals.Count).Select(FestivalOf))
        {
            var start = FirstMonday.AddDays(Round * round++);
            yield return new { Start = options.MidnightOf(start), End = LastSecondOf(start.AddDays(Play - 1)), Delete = LastSecondOf(start.AddDays(Listed - 1)), Id = id };
        }
    }

    /// <summary>Tasks from Friday to Sunday; on Monday they can still be claimed.</summary>
    public IEnumerable<object> Weekends()
    {
        if (content.Weekend is not { } weekend) yield break;
        var friday = FridayFrom(Today.AddDays(-3));
        for (var week = 0; week < WeekendsAhead; week++, friday = friday.AddDays(7))
            yield return new { Start = options.MidnightOf(friday), End = LastSecondOf(friday.AddDays(2)), Delete = LastSecondOf(friday.AddDays(3)), weekend.Id, weekend.Title };
    }

    /// <summary>From the weekend that runs, or the next one. Which buff has its turn doesn't hang on when somebody asks.</summary>
    public IEnumerable<object> Buffs()
    {
        if (content.WeekendBuffs.Count == 0) yield break;
        var friday = FridayFrom(Today.AddDays(-2));
        for (var week = 0; week < BuffsAhead; week++, friday = friday.AddDays(7))
            yield return new { Start = options.MidnightOf(friday), End = LastSecondOf(friday.AddDays(2)), Id = Turn(content.WeekendBuffs, (int)(friday - FirstFriday).TotalDays / 7) };
    }

    /// <summary>The first and last day of play of a festival that had begun last on some day.</summary>
    public (DateOnly First, DateOnly Last) DaysOf(string festival, DateOnly day)
    {
        var round = (int)Math.Floor((day.DayNumber - DateOnly.FromDateTime(FirstMonday).DayNumber) / (double)Round);
        if (content.Festivals.Contains(festival))
            while (FestivalOf(round) != festival) round--;
        var first = DateOnly.FromDateTime(FirstMonday).AddDays(Round * round);
        return (first, first.AddDays(Play - 1));
    }

    private string FestivalOf(int round) => Turn(content.Festivals, round);

    private static string Turn(IReadOnlyList<string> all, int turn) => all[(turn % all.Count + all.Count) % all.Count];

    private long LastSecondOf(DateTime day) => options.MidnightOf(day.AddDays(1)) - TimeSpan.TicksPerSecond;

    private static DateTime FridayFrom(DateTime day) => day.AddDays(((int)DayOfWeek.Friday - (int)day.DayOfWeek + 7) % 7);
}
