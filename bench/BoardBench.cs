/*
 * Plays saved games for twenty seconds each in a tall and a wide window, and reports how empty the
 * board looks, how much flies about and what a frame costs. Watch prepares a private copy of the
 * save, starts the game on it and clears the greetings. Tell then steps the frames, takes the
 * pictures and prints one row under the header that Run wrote.
 */
using System.Diagnostics;
using Engine;
using HollowLantern;

namespace Bench;

/// <summary>
/// What players see of their bricks, and what it costs. Each argument is a folder with a save, as "simulate 360 FOLDER"
/// keeps them; a picture of each second goes into "shots".
/// </summary>
public static class BoardBench
{
    private const int Seconds = 20;

    /// <summary>Less than one brick in so many is left; and fewer pieces of broken ones than these are in the air.</summary>
    private const int Few = 10, FewPieces = 6;

    public static void Run(string[] saves)
    {
        Console.WriteLine($"{"player",-8} {"width",5} {"few stand",9} {"nothing else",14} {"flying",7} {"falling",8} {"runes",6} {"frame",9} {"90 %",9} {"bytes",7}");
        foreach (var save in saves)
            foreach (var (width, height) in ((int, int)[])[(750, 1626), (1920, 1080)]) Watch(save, width, height);
    }

    private static void Watch(string save, int width, int height)
    {
        // The game runs on a copy, so the save stays as it was and both window sizes start from
        // the same state.
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(save, "Data"))) File.Copy(file, Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "Data")).FullName, Path.GetFileName(file)));
        // The block disposes the driver before the folder it works in is deleted below.
        using (var run = new Driver(new() { ContentFolder = "build/content", DataFolder = folder, Seed = 1, Width = width, Height = height }))
        {
            run.App.Log.ConsoleLevel = LogLevel.Error;
            Main.Open(run.App);
            run.GoToPlay(limit: 60);
            // Whatever greets him.
            for (var i = 0; i < 10; i++)
            {
                run.Run(1);
                // The list is copied first, because closing a popup can change the collection
                // being walked.
                foreach (var (_, popup) in UIManager.Instance.AllUIInfos.Where(static info => info.UI is UIPopup).ToArray()) popup.Close();
            }
            Tell(Path.GetFileName(save), run);
        }
        Directory.Delete(folder, recursive: true);
    }

    private static void Tell(string player, Driver run)
    {
        var game = GameManager.Instance.Game!;
        // Single throws unless the game holds exactly one of each.
        var (pieces, next) = (AllOf<BrickPieces>(game.Object).Single(), AllOf<NextBoard>(game.Object).Single());
        var (few, empty, bytes) = (0, 0, 0L);
        var most = new int[3];
        var times = new List<double>();
        for (var frame = 0; frame < Seconds * 60; frame++)
        {
            // The picture is taken before the clock and the byte counter are read, so its cost
            // stays out of the figures.
            if (frame % 60 == 0) run.Shoot(Path.Combine("shots", $"{player}-{run.App.Screen.Width}-{frame / 60:00}.png"));
            var (time, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            run.Step();
            // Counts only what this thread allocates during the step, not the searches below.
            bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
            times.Add(Stopwatch.GetElapsedTime(time).TotalMilliseconds);

            // Entities are held against half the cells of the board: with a BoardSize of 20, 400 /
            // 2 / 10 = 20, so 19 bricks count as few and 20 do not.
            if (game.Entities.Count < game.Field.BoardSize * game.Field.BoardSize / 2 / Few)
            {
                few++;
                // Counted only inside the case above, so "nothing else" can't exceed "few stand".
                if (pieces.Count < FewPieces && !next.IsShown) empty++;
            }
            // The lookup's key tells runes (true) from other drops (false); a key without drops
            // gives an empty group, so both counts below work even when nothing falls.
            var drops = AllOf<GameDropFx>(game.Effector.Object).Where(static drop => drop.IsUsing).ToLookup(static drop => drop.Object.Name.StartsWith("fx_drop_rune", StringComparison.Ordinal));
            int[] now = [AllOf<UIElementProjectile>(UIManager.Instance.Object).Count(static icon => icon.IsUsing), drops[false].Count(), drops[true].Count()];
            // Each maximum is kept on its own, so the three may come from different frames.
            for (var i = 0; i < now.Length; i++) most[i] = Math.Max(most[i], now[i]);
        }
        // Sorting lets the row read its figures by position: of 1,200 times, index 600 is the
        // median and index 1,080 the 90 % mark.
        times.Sort();
        Console.WriteLine($"{player,-8} {run.App.Screen.Width,5} {(double)few / times.Count,9:0 %} {(double)empty / times.Count,14:0 %} {most[0],7} {most[1],8} {most[2],6} {times[times.Count / 2],6:0.00} ms {times[times.Count * 9 / 10],6:0.00} ms {bytes / times.Count,7}");
    }

    /// <summary>
    /// Walks the whole tree below root and yields children before their parent, taking one T from
    /// each object at most.
    /// </summary>
    private static IEnumerable<T> AllOf<T>(SceneObject root) where T : Component
    {
        foreach (var child in root.Children)
            foreach (var part in AllOf<T>(child)) yield return part;
        if (root.Get<T>() is { } found) yield return found;
    }
}
