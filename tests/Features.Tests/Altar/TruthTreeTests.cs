using Engine;
using MasterData;
using QuenAsset;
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

    /// <summary>At the sage's stone, unless another test has been there.</summary>
    private void ClaimSeeds()
    {
        if (Data.TruthSeed <= 3)
        {
            _run.Tap(Part(_run.Find(ArtSociety.Room), "sage"));
            UserData.Data.Mission.Progress(MasterMissionType.GetArtifact, 1_000);
            _run.Run(1);
            _run.Tap(Part(Part(_run.Find(ArtSociety.Room), "TombstoneOfSage"), "foot").Path + "/Key");
            _run.Run(2);
            _run.Press(Key.Escape);
            _run.Run(1);
            Assert.True(Data.TruthSeed > 3);
        }
        _run.Tap(Part(_run.Find(ArtSociety.Room), "tree"));
        _run.Run(0.5);
    }

    private void Confirm()
    {
        _run.RunUntil(() => UIManager.Instance.GetOpenedUI<UICommon>() is { State: UIPanel.StateType.Shown }, limit: 2);
        _run.Tap(Part(UIManager.Instance.GetOpenedUI<UICommon>()!, "confirm"));
        _run.Run(0.5);
    }

    [Fact]
    public void Open_sets_close_with_their_page_and_leave_the_way_back_to_others()
    {
        _run.Tap(Part(_run.Find(ArtSociety.Room), "tree"));
        _run.Run(0.5);
        Tap("sets");
        UIManager.Instance.GetOpenedUI<UILobby>()!.OpenMenu(LobbyWindow.MenuType.Main, isImmediately: true);
        _run.Run(0.5);
        _run.Press(Key.Escape);
        _run.Run(0.6);
        Assert.True(UIManager.Instance.GetOpenedUI<UICommon>(out _)); // Whether to leave the game.
        _run.Press(Key.Escape);
        _run.Run(0.6);
    }

    [Fact]
    public void The_back_key_closes_the_box_of_a_branch_before_it_leaves_the_garden()
    {
        _run.Tap(Part(_run.Find(ArtSociety.Room), "tree"));
        _run.Run(0.5);
        var map = Tree.GetBelow<TreeMap>()!;
        map.Select(Above);
        Back();
        Assert.Equal((0, true), (map.SelectedId, Tree.IsActive));
        Back();
        Assert.False(Tree.IsActive);

        void Back()
        {
            _run.Press(Key.Escape);
            _run.Run(0.8);
        }
    }

    [Fact]
    public void A_set_of_branches_goes_to_another_player_and_comes_back()
    {
        ClaimSeeds();
        Assert.True(GameRun.Game.TruthTreeUpgrade(Above) == ResultCode.Success && GameRun.Game.TruthTreeUpgrade(Outside) == ResultCode.Success);
        var seeds = Data.TruthSeed;
        Tap("sets");
        Tap("export");
        _run.Tap(Part(Part(Tree, "tweenExport"), "Keys").Path + "/Key");
        _run.Run(0.5);
        var text = _run.App.Clipboard.Text;
        List<PresetView> sets = [];
        Tree.GetAllBelow(sets);
        _run.Tap(sets.Find(set => set.Index == 1)!.Object);
        _run.Run(0.5);
        Assert.Equal((0, seeds + 2), (Data.TruthTreeUpgrades.Count, Data.TruthSeed));

        foreach (var (written, count) in (ReadOnlySpan<(string, int)>)[("a letter", 0), (text[..^6], 0), (text, 2)])
        {
            Tap("import");
            Part(Tree, "data").Get<InputField>()!.Value = written;
            _run.Tap(Part(Part(Tree, "tweenImport"), "Keys").Path + "/Key");
            if (count > 0) Confirm();
            _run.Run(0.5);
            Assert.Equal(count, Data.TruthTreeUpgrades.Count);
            if (count == 0) _run.Tap(Part(Part(Tree, "tweenImport"), "Keys").Path + "/IvoryKey");
            _run.Run(0.5);
        }
        Assert.Equal(seeds, Data.TruthSeed);
        UserData.Data.AddGem(0, 10_000);
        Assert.Equal(ResultCode.Success, Data.ResetTruthTree(UserData.Data));
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void Branches_are_lit_from_the_centre_outwards_and_give_their_seeds_back()
    {
        ClaimSeeds();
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
        Confirm();
        Assert.Equal(seeds + 4, Data.TruthSeed);
        Assert.Empty(_run.Errors);
    }
}
