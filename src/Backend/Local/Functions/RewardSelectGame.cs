using System.Globalization;
using Newtonsoft.Json;

namespace Backend.Local;

/// <summary>
/// Nine rewards a day, of which each player picks one; who picked what the fewest did wins. It runs as long as its
/// festival, in days of UTC+9. Results come when the day is over, and the player stays at that day until it is closed.
/// </summary>
internal sealed class RewardSelectGame(ServiceOptions options, KeptContent content)
{
    private const int Options = 9;

    /// <summary>Days are counted from here.</summary>
    private static readonly DateOnly Zero = new(2000, 1, 1);

    private sealed record Pick(int Day, int Choice);

    public string Info(Visit visit)
    {
        var today = Today(visit);
        return State(visit, Pending(visit, today) is { } pending ? pending.Day : today);
    }

    /// <summary>The first pick of a day stays.</summary>
    public string Select(Visit visit)
    {
        var (today, choice) = (Today(visit), (int)visit.Number("select"));
        if (choice is < 0 or >= Options) throw new ServiceException($"There is no choice {choice}.");
        var (_, last) = DaysOf(Zero.AddDays(today));
        if (Pending(visit, today) is null && Zero.AddDays(today) <= last) visit.File.Run($"INSERT OR IGNORE INTO pick (player, day, choice) VALUES ({visit.Player}, {today}, {choice})");
        return Info(visit);
    }

    /// <summary>Closes the day whose results are known and moves the player on.</summary>
    public string Reward(Visit visit)
    {
        visit.File.Run($"UPDATE pick SET is_over = 1 WHERE player = {visit.Player} AND day < {Today(visit)}");
        return Info(visit);
    }

    private static Pick? Pending(Visit visit, int today) =>
        visit.File.All($"SELECT day, choice FROM pick WHERE player = {visit.Player} AND day < {today} AND is_over = 0 ORDER BY day", row => new Pick(row.GetInt32(0), row.GetInt32(1))).FirstOrDefault();

    private string State(Visit visit, int day)
    {
        var date = Zero.AddDays(day);
        var (first, last) = DaysOf(date);
        return JsonConvert.SerializeObject(new
        {
            first = Text(first),
            last = Text(last),
            date = Text(date),
            select = visit.File.One<long?>($"SELECT choice FROM pick WHERE player = {visit.Player} AND day = {day}") ?? -1,
            rewards = RewardsOf(day),
            results = day < Today(visit) ? ResultsOf(visit, day) : [],
        });
    }

    private (DateOnly First, DateOnly Last) DaysOf(DateOnly day) => new Calendar(options, content.Value).DaysOf(content.Value.SelectFestival, day);

    /// <summary>The same for everybody, and others on each day.</summary>
    private int[] RewardsOf(int day)
    {
        int[] rewards = [.. content.Value.SelectRewards];
        new Random(day).Shuffle(rewards);
        return rewards[..Math.Min(Options, rewards.Length)];
    }

    /// <summary>
    /// How many have picked each reward. The invented players pick too. They go for the great ones, which have the high numbers, but
    /// each day their taste is a little different: whoever guesses it wins twice as often as one who picks blindly.
    /// </summary>
    private int[] ResultsOf(Visit visit, int day)
    {
        var (results, random) = (new int[Options], new Random(~day));
        double[] tastes = [.. RewardsOf(day).Select(reward => (reward + 12) * (0.4 + 1.2 * random.NextDouble()))];
        foreach (var _ in content.Value.Players)
        {
            var (choice, roll) = (0, random.NextDouble() * tastes.Sum());
            while (choice < tastes.Length - 1 && (roll -= tastes[choice]) >= 0) choice++;
            results[choice]++;
        }
        foreach (var choice in visit.File.All($"SELECT choice FROM pick WHERE day = {day}", row => row.GetInt32(0))) results[choice]++;
        return results;
    }

    /// <summary>East of here the festival opens some hours before its first day begins: they belong to it.</summary>
    private int Today(Visit visit)
    {
        var today = DateOnly.FromDateTime(DateTime.FromFileTimeUtc(visit.Now).AddHours(9));
        var tomorrow = today.AddDays(1);
        return (DaysOf(tomorrow).First == tomorrow ? tomorrow : today).DayNumber - Zero.DayNumber;
    }

    private static string Text(DateOnly day) => day.ToString("yyyyMMdd", CultureInfo.InvariantCulture);
}
