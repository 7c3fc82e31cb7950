using Content.Simulation;
using Content.Tables;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Bench;

/// <summary>After some hours of play a hand follows every mark from key to key and takes what waits there. None may be left that it can't put out.</summary>
public static class MarkBench
{
    private const int Hour = 3600, Turns = 600;

    private static readonly DateTimeOffset _start = new(2030, 1, 1, 8, 0, 0, TimeSpan.Zero);

    public static void Run()
    {
        foreach (var hours in (int[])[1, 8, 24])
        {
            var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
            Play(hours, folder);
            using (var run = new Driver(new DriverOptions { ContentFolder = "build/content", DataFolder = folder, Start = _start.AddHours(hours + 1), Seed = 5 }))
            {
                Main.Open(run.App);
                run.App.Log.ConsoleLevel = LogLevel.Error;
                run.GoToPlay();
                run.Run(12);
                Look(run, hours);
                var hand = new Follower(run);
                hand.Follow(Turns);
                Console.WriteLine($"after {hours} h, rank {UserData.Data.MainGame.AchievedRank}: {hand.Followed} marks followed, {hand.Taken} gifts taken, left: {hand.Left}");
            }
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>All of them in the same frame, as after an event; those of folded menus and closed rooms too.</summary>
    private static void Look(Driver run, int hours)
    {
        List<RedDot> marks = [];
        run.Find("UIManager").GetAllBelow(marks, includeInactive: true);
        Measure.Frames($"{marks.Count} marks of the lobby after {hours} h look again (goal: 0.2 ms)", () => marks.ForEach(static mark => mark.Refresh()), count: 500, warmUp: 100);
    }

    private static void Play(int hours, string folder)
    {
        GameContent.Load(Environment.CurrentDirectory);
        using var battle = ReckonedBattle.OfNewPlayer(Environment.CurrentDirectory);
        new Life(battle).Play(hours * Hour);
        DataUtil.UseFolder(folder);
        UserData.SaveToFile();
        UserData.Saving.Wait();
    }
}
