/*
 * Simulates a player's days and prints a report on them in sections. While the first life runs,
 * the callback feeds the diary and the players and, if wanted, keeps saves; the sections
 * afterwards draw on these and on the life's own records. The players are then written out and
 * sent through GamesCommand. Last comes a second, shorter life that is no patron, for comparison.
 */
using System.Globalization;
using Backend.Local;
using Content.Service;
using Content.Simulation;
using Content.Tables;
using HollowLantern;

namespace Content.Commands;

/// <summary>
/// "simulate [DAYS [FOLDER]]": plays the balance as a sensible player would, and prints when he had what for the first time.
/// With a folder it keeps his save of every tenth day, as FOLDER/day0120; the game plays on with "--data FOLDER/day0120".
/// </summary>
public static class SimulateCommand
{
    /// <summary>In days: what he misses shows early.</summary>
    private const double Thrifty = 40;

    private const int DaysToASave = 10;

    public static int Run(string root, string days, string? saves = null)
    {
        if (!double.TryParse(days, CultureInfo.InvariantCulture, out var count) || count <= 0)
        {
            Console.Error.WriteLine($"{days} is no number of days.");
            return 1;
        }
        GameContent.Load(root);
        using var battle = ReckonedBattle.OfNewPlayer(root);
        var life = new Life(battle);
        var diary = new Diary(life);
        var players = new Players();
        // The last day that was saved. It starts at 0, so day 0 itself is never kept.
        var kept = 0;
        Habits.Live(life, count, () =>
        {
            diary.Write(0);
            players.Look(battle.Game);
            // The integer division rounds down to a tenth day: 127.6 becomes 127, then 12, then
            // 120. Comparing with kept saves each such day once, however often the callback runs
            // within it. If the life jumps from day 9 to day 31, only day0030 is written.
            if (saves is not null && (int)(life.Time / 86400) / DaysToASave * DaysToASave is var day && day > kept) Keep(Path.Combine(saves, $"day{kept = day:0000}"));
        });

        Console.WriteLine("since the start   played");
        // Studies, cards and upgrades are listed only from the first 600 seconds; steps of other
        // kinds are listed whenever they happen.
        foreach (var step in life.Steps.Where(step => step.Kind is not (StepKind.Study or StepKind.Card or StepKind.Upgrade) || step.Time < 600))
            Console.WriteLine($"{TimeSpan.FromSeconds(step.Time),15:d' d 'hh\\:mm\\:ss} {step.Played / 3600,6:0.00} h  {$"{step.Kind}".ToLowerInvariant()} {step.Number}");
        Console.WriteLine();
        foreach (var line in new Pace(life.Steps).Describe()) Console.WriteLine(line);
        Console.WriteLine();
        foreach (var line in life.Album.Describe().Concat(life.Ledger.Describe()).Concat(life.Workshop).Concat(life.Labs).Concat(life.Firsts).Concat(life.Hunter.Describe())) Console.WriteLine(line);
        Console.WriteLine();
        foreach (var line in life.Festivals) Console.WriteLine(line);
        Console.WriteLine();
        // Needs the service content that was built beforehand; ReadAllBytes throws if the file is
        // missing.
        var content = ServiceContent.FromJson(DataUtil.ProcessForRead(File.ReadAllBytes(ServiceBuild.FileOf(root)), DataUtil.Options.All));
        foreach (var (day, place, all) in BoardPlaces.Of(diary.Entries, content)) Console.WriteLine($"day {day,3}: place {place,3} of {all}");

        Console.WriteLine();
        var built = Path.Combine(root, "build", "content");
        // Written before the games are played, so that "simulate games" can play them again later
        // without another simulated life.
        players.Write(GamesCommand.PlayersOf(root));
        foreach (var line in life.Hunter.Prove(built)) Console.WriteLine(line);
        GamesCommand.Play(built, players);

        Console.WriteLine();
        Console.WriteLine("a player who sees no play and spends no stamp:");
        using var other = ReckonedBattle.OfNewPlayer(root);
        var thrifty = new Life(other, isPatron: false);
        // At most 40 days: a run of 365 gives this player 40, a run of 20 gives him 20.
        Habits.Live(thrifty, Math.Min(count, Thrifty));
        foreach (var line in new Pace(thrifty.Steps).Describe().Concat(thrifty.Ledger.Describe())) Console.WriteLine(line);
        Console.WriteLine($"highest rank {new Pace(thrifty.Steps).Highest(StepKind.Rank)}");
        return 0;
    }

    /// <summary>
    /// The folder has to be switched before the save, and it stays switched for the rest of the
    /// process. The wait lets the write finish before the simulation goes on changing the data or
    /// the next call changes the folder.
    /// </summary>
    private static void Keep(string folder)
    {
        DataUtil.UseFolder(folder);
        UserData.SaveToFile();
        UserData.Saving.Wait();
    }
}
