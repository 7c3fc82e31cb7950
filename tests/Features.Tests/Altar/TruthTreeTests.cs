using Engine;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.Altar;

/// <summary>Seeds from the sage, and what they light in the tree, by the player's own hand.</summary>
public class TruthTreeTests : IClassFixture<GameRun>
{
    private const int Above = 14101, Outside = 14201; // Straight up from the centre.

    private readonly GameRun _run;

    public TruthTreeTests(GameRun run)
    {
        _run = run;
        ArtSociety.Open(run, "garden");
    }

    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;
    private SceneObject Tree => Part(_run.Find(ArtSociety.Room), "TruthTree");

    private void Tap(string part, double wait = 0.5)
    {
        _run.Tap(Part(Tree, part));
        _run.Run(wait);
    }

    [Fact]
    public void Branches_are_lit_from_the_centre_outwards_and_give_their_seeds_back()
    {
        _run.Tap(Part(_run.Find(ArtSociety.Room), "sage"));
        UserData.Data.Mission.Progress(MasterMissionType.GetArtifact, 1_000);
        _run.Run(1);
        _run.Tap(Part(Part(_run.Find(ArtSociety.Room), "TombstoneOfSage"), "foot").Path + "/Key");
        _run.Run(2);
        _run.Press(Key.Escape);
        _run.Run(1);
        Assert.True(Data.TruthSeed > 3);

        _run.Tap(Part(_run.Find(ArtSociety.Room), "tree"));
        _run.Run(0.5);
        Tap($"{Outside}");
        Tap("light");
        Assert.Empty(Data.TruthTreeUpgrades); // Nothing around it burns.
        Tap($"{Above}");
        Tap("light");
        Tap($"{Outside}");
        Tap("light");
        Assert.Equal([Above, Outside], Data.TruthTreeUpgrades.Keys.Order());
        Tap("oneTap");
        Tap("14108", 0.1);
        Tap("14107", 0.1);
        Assert.Equal(4, Data.TruthTreeUpgrades.Count);
        Tap("oneTap");
        UserData.Data.AddGem(0, 10_000);
        var seeds = Data.TruthSeed;
        Tap("reset");
        Assert.True(UIManager.Instance.GetOpenedUI<UICommon>(out var question));
        _run.Tap(Part(question!, "confirm"));
        _run.Run(0.5);
        Assert.Equal(seeds + 4, Data.TruthSeed);
        Assert.Empty(_run.Errors);
    }
}
