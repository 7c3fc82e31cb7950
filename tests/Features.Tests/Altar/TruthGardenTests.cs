using Engine;
using MasterData;
using QuenAsset;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.Altar;

public class TruthGardenTests(GameRun run) : IClassFixture<GameRun>
{
    private const int Courage = 23001, Diligence = 23002;

    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    private void Tap(SceneObject room, string part, double wait = 0.5)
    {
        run.Tap(Part(room, part));
        run.Run(wait);
    }

    [Fact]
    public void The_garden_is_built_on_and_its_virtues_are_learned_with_stones()
    {
        var room = ArtSociety.Open(run, "garden");
        var banner = Part(Part(room, "expansion"), "banner");
        Assert.False(banner.IsActive);
        UserData.Data.UnlockContents(ContentsType.TruthGardenExpansionReady);
        run.Step();
        Assert.True(banner.IsActive);

        // The time of waiting ends while the player looks on.
        UserData.Data.SetNumberState(UserState.ContentExpansionReady_TruthGarden, Timestamp.Now + TimeSpan.FromSeconds(1));
        run.Run(2.5);
        Assert.True(UserData.Data.IsUnlockedContents(ContentsType.TruthGardenExpansion));
        Assert.False(banner.IsActive);
        var notice = Part(room, "expansionPanel");
        Assert.True(notice.IsActive);
        run.Press(Key.Escape); // The notice goes, and not the player.
        run.Run(0.5);
        Assert.Equal((false, true), (notice.IsActive, room.IsActive));

        Tap(room, "sage");
        Tap(room, "virtueSide");
        Data.ModifyTruthStone(7 - Data.TruthStone);
        run.Run(0.1);
        List<LadderView> rows = [];
        room.GetAllBelow(rows);
        var (first, second) = (rows.Find(row => row.Data.Id == Courage)!, rows.Find(row => row.Data.Id == Diligence)!);
        Assert.True(first.IsLocked); // Its rank is still far away.
        GameRun.Game.SetRank(M.Data.GetTruthUpgrade(Diligence).UnlockRank);
        run.Run(0.5);
        Assert.False(first.IsLocked || second.IsLocked);
        UserData.Data.UpgradeButtonCount = 10; // One step at a time all the same.
        Tap(first.Object, "buy");
        Tap(first.Object, "buy"); // Too dear now.
        Assert.Equal((1, 2), (Data.GetTruthUpgradeData(Courage).Level, Data.TruthStone));
        run.Shoot("virtues");
        Assert.Empty(run.Errors);
    }
}
