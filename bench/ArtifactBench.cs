/*
 * Measures what a large artifact collection costs on screen and in data. Run starts the game
 * through a Driver, fills the player's data before the artifact room is instantiated, and times
 * the room's list at rest and after each change of sort. Five rounds of Fill and AutoMerge on the
 * same data then time the merge alone.
 */
using System.Diagnostics;
using Engine;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>The artifacts of a player who has gathered ten thousand: their list, and merging them all.</summary>
public static class ArtifactBench
{
    private const int Copies = 10_000;

    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        var data = (UserData.GameData)GameManager.Instance.Game!.GameData;
        Fill(data);
        var page = run.App.Scene.Instantiate(run.App.Resources.Load<Template>("UI/ArtSociety/ArtifactRoom")!, run.Find("UIManager/root/UILobby/page"));
        run.Step(30);
        // With the GameManager switched off, the battle adds nothing to the frames measured from
        // here on.
        GameManager.Instance.Enabled = false;
        List<InventoryPanel> panels = [];
        page.GetAllBelow(panels);
        var inventory = panels[0];
        Measure.Frames("a frame with the list at rest", () => run.Step(), count: 200, warmUp: 50);
        Measure.Frames("a frame after another sort, with 10,000 copies", () =>
        {
            inventory.OnClickChangeSort();
            run.Step();
        }, count: 200, warmUp: 50, rest: () => run.Step());

        for (var round = 0; round < 5; round++)
        {
            Fill(data);
            data.ModifyPrismCrystal(1_000_000_000);
            data.ModifyPrismStone(1_000_000_000);
            // The clock starts only after the copies and both currencies are in place, so it
            // covers nothing but AutoMerge; ~0 sets every bit of the grade flags, so no grade is
            // left out.
            var start = Stopwatch.GetTimestamp();
            data.AutoMerge(ItemKind.Artifact, (ExtendedGradeTypeFlag)~0, out var gains);
            Console.WriteLine($"all 10,000 are merged: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F1} ms, {gains.Count} kinds gained");
            run.Step();
        }
    }

    private static void Fill(UserData.GameData data)
    {
        // Integer division spreads the copies evenly and drops the remainder: 48 kinds would get
        // 208 each, 9,984 together.
        var kinds = M.Data.ArtifactList.Count;
        foreach (var row in M.Data.ArtifactList) data.AddArtifact(new(row.Id, MasterExtendedGradeType.Common), Copies / kinds);
    }
}
