/*
 * Runs several players at once, each a chain of child processes on one folder. Follow starts a
 * child, reads its lines of a word and a value, and kills it after a random time; the next child
 * loads what is left. RunAsChild plays the game in real time, buys and starts events through Act,
 * and reports through Tell what it loaded, played and saved. A counter in the save rises with each
 * frame of play, so Follow can tell from its value whether a later load lost anything that was
 * reported as saved.
 */
using System.Diagnostics;
using System.Globalization;
using Engine;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>
/// The whole game, killed at any moment, again and again on one folder: at its first start, in play, during purchases, claims,
/// festivals and challenges, and while it saves. The next one must find a save that is no older than promised, and
/// everything that was bought or claimed exactly once.
/// </summary>
public static class KilledGames
{
    private const string Word = "play-until-killed", Counter = "bench_counter";
    private const int Lives = 30, Players = 4, Stamps = 10_000, GemPlace = 2, GemPrice = 5;

    /// <summary>Two challenges were called at once.</summary>
    private const string Hasty = "error [Game] Another game is already launching.";

    /// <summary>What was under way when the last game died is brought to its end by then.</summary>
    private const double Settling = 4;

    /// <summary>Of play: a save comes every five, and takes a moment.</summary>
    private const double Promised = 7;

    private static readonly string[] Events =
    [
        "MainEvent ev_main_kites 600", "MainEvent ev_main_snow 600", "Challenge Chaos", "Challenge Wall", "Dive", "Hunt 1", "RankUp", "open UIMailbox", "open UIForge", "Currency_Rune",
    ];

    private static int _playedLives;
    private static bool _isBuying;

    public static void Run(string[] words)
    {
        var lives = words.Length > 0 ? int.Parse(words[0]) : Lives;
        var faults = 0;
        Parallel.For(0, Players, player => Interlocked.Add(ref faults, Follow(player, lives)));
        Console.WriteLine($"{Players * lives} games were killed, {_playedLives} of them in play: {faults} faults");
    }

    private static int Follow(int player, int lives)
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-killed-").FullName;
        var random = new Random(player);
        var (faults, saved, played, savedAt) = (0, 0L, 0.0, 0.0);
        for (var life = 0; life < lives; life++)
        {
            using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [typeof(KilledGames).Assembly.Location, Word, folder, $"{life}", $"{player * 1000 + life}"]) { RedirectStandardOutput = true, Environment = { ["DOTNET_EnableDiagnostics"] = "0" } })!;
            var isKilledAtStart = random.Next(4) == 0;
            // A kill at the start comes within 4 seconds of the launch, any other within 12
            // seconds of the line "loaded".
            var end = random.NextDouble() * (isKilledAtStart ? 4 : 12);
            if (isKilledAtStart) KillSoon();
            while (game.StandardOutput.ReadLine() is { } line)
            {
                var parts = line.Split(' ');
                if (line == Hasty) continue;
                // A message whose second word isn't a number ends here; one like "purchases 3 were
                // paid, 2 came" passes this test and becomes a fault in the last branch.
                if (parts.Length < 2 || !double.TryParse(parts[1], CultureInfo.InvariantCulture, out var value)) Fault(line);
                else if (parts[0] == "loaded")
                {
                    // More than was reported is fine, as the game may die between a write and its
                    // line: after 1200 saved, 1500 is accepted and 1199 is not.
                    if (value < saved) Fault($"{saved} was saved, and {value} is there");
                    Interlocked.Increment(ref _playedLives);
                    if (!isKilledAtStart) KillSoon();
                }
                else if (parts[0] == "saved") (saved, savedAt) = ((long)value, played);
                else if (parts[0] == "played") (played, savedAt) = (value, value < played ? value : savedAt);
                else Fault(line);
                // Play time starts at zero in each life, so a value below the last one also resets
                // savedAt. With a save at 3.0, play at 10.1 is a fault.
                if (played - savedAt > Promised) Fault($"nothing was saved for {played - savedAt:F1} s");
            }
            // The next game must not start on the folder while this one still lives.
            game.WaitForExit();

            void KillSoon() => Task.Delay(TimeSpan.FromSeconds(end)).ContinueWith(_ => game.Kill());

            void Fault(string what)
            {
                faults++;
                Console.WriteLine($"player {player}, life {life}, after {end:F1} s: {what}");
            }
        }
        if (faults == 0) Directory.Delete(folder, recursive: true);
        else Console.WriteLine($"player {player}: {folder}");
        return faults;
    }

    /// <summary>The life of a game that will be killed. False for a process that was started for anything else.</summary>
    public static bool RunAsChild(string[] args)
    {
        if (args is not [Word, var folder, var life, var seed]) return false;
        var start = new DateTimeOffset(2026, 3, 2, 9, 0, 0, TimeSpan.Zero).AddMinutes(int.Parse(life) * 10);
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content", DataFolder = folder, Seed = int.Parse(seed), Start = start });
        // Standard output belongs to the lines for Follow, so the log itself stays off the console
        // and errors go through Tell, each on one line.
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        run.App.Log.Written += static line => { if (line.Level == LogLevel.Error) Tell("error", line.Text.ReplaceLineEndings(" ")); };
        Main.Open(run.App);
        var random = new Random(int.Parse(seed));
        var clock = Stopwatch.StartNew();
        var (way, isPlaying, played, told, isChecked) = (WayToPlay.Play(), false, 0.0, 0.0, false);
        var writing = Task.CompletedTask;
        run.RunUntil(() => Main.IsInitialized, 15);
        while (true)
        {
            run.Step();
            // The kill comes by the wall clock, so the game may not run ahead of it.
            var ahead = run.App.Clock.UnscaledTime - clock.Elapsed.TotalSeconds;
            if (ahead > 0) Thread.Sleep(TimeSpan.FromSeconds(ahead));
            if (!isPlaying)
            {
                if (way.MoveNext()) continue;
                isPlaying = true;
                Begin();
            }
            if (!WayToPlay.IsPlaying) continue;
            played += 1 / 60.0;
            UserData.Data.SetState(Counter, UserData.Data.GetStateValue(Counter) + 1);
            if (played - told > 0.5) Tell("played", (told = played).ToString(CultureInfo.InvariantCulture));
            if (writing != UserData.Saving)
            {
                // The save began in the step above, before this frame's increment, so it holds one
                // less: with 501 now, 500 was written.
                var (task, count) = (writing = UserData.Saving, UserData.Data.GetStateValue(Counter) - 1);
                _ = task.ContinueWith(_ => Tell("saved", count.ToString()), TaskContinuationOptions.ExecuteSynchronously);
            }
            if (played < Settling) continue;
            // Act waits for this check, so no new purchase of this life can blur the count.
            if (!isChecked) CheckPurchases();
            isChecked = true;
            if (random.Next(40) == 0) Act(random);
        }
    }

    private static void Begin()
    {
        Tell("loaded", UserData.Data.GetStateValue(Counter).ToString());
        if (UserData.LastLoad.LostCount > 0) Tell("damaged", $"{UserData.LastLoad.LostCount} files");
        if (StampStore.Instance.Stamps < 5000)
        {
            StampStore.Instance.SetStamps(Stamps);
            CommandRunner.Instance.Run("Contents_UnlockAll; Weapon1");
        }
    }

    /// <summary>What was paid must be there, once.</summary>
    private static void CheckPurchases()
    {
        // With 9,985 stamps left, 15 are gone and three purchases were paid, so the shop must
        // count three: fewer means one was lost, more that one came twice.
        var (paid, got) = ((Stamps - StampStore.Instance.Stamps) / GemPrice, UserData.Data.Shop.TotalIAPCount);
        if (paid != got) Tell("purchases", $"{paid} were paid, {got} came");
    }

    private static void Act(Random random)
    {
        // While a store window is there, nothing else begins; it takes the click only once it is
        // opened.
        if (UIManager.Instance.GetOpenedUI<UIStampStore>() is { } window)
        {
            if (window.UIState == UIStateType.Opened) window.OnClickBuy();
        }
        else if (random.Next(3) == 0) CommandRunner.Instance.Run(Events[random.Next(Events.Length)]);
        else if (!_isBuying && MonetizationManager.TryGetPlacement(MasterGameModeType.Main, "gem", GemPlace, 0, out var placement))
        {
            _isBuying = true;
            MonetizationManager.Instance.Purchase(placement, null, false, static (_, _, _) => _isBuying = false);
        }
    }

    private static void Tell(string what, string value)
    {
        // Saves report from the thread that ends their write, so lines of two threads must not
        // mix.
        lock (Word) Console.WriteLine($"{what} {value}");
    }
}
