using HollowLantern.Tests.Battle;

namespace HollowLantern.Tests.UI;

/// <summary>Which tutorial comes when, and when its steps are done.</summary>
public sealed class TutorialTests : BattleStage
{
    private const int Plain = 1, Lesson = 2, After = 3, Late = 4;

    public TutorialTests()
    {
        UserData.Data.Ready();
        GameManager.Instance.Game = Game;
    }

    private static IEnumerable<int> Open => TutorialManager.Tutorials.Keys;

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.Weapon.Add(new() { Id = 5002 });
        tables.Tutorial.Clear();
        tables.Tutorial.Add(new() { Id = Lesson, Prefab = "Lesson", SkipRank = 5, UnlockContents = ["mine"] });
        tables.Tutorial.Add(new() { Id = After, Prefab = " ", ConditionTutorial = Lesson, UnlockContents = ["Forge", "nonsense"] });
        tables.Tutorial.Add(new() { Id = Plain, Prefab = "Lesson" });
        tables.Tutorial.Add(new() { Id = Late, Prefab = "Lesson", ConditionRank = 9 });
        return tables;
    }

    [Fact]
    public void One_begins_at_a_time_and_the_next_when_it_is_done()
    {
        Write("<TutorialStep eventKey='lamp'/>");
        Process();
        Assert.Equal([Lesson], Open);
        TutorialManager.Start(Lesson, screen => Assert.Null(screen)); // Once is enough.

        TutorialManager.InvokeEvent("lamp");
        Steps(3);
        Assert.Equal((false, true, false), (TutorialManager.IsActive, UserData.Data.IsTutorialCompleted(Lesson), UserData.Data.IsUnlockedContents(ContentsType.Mine)));
        Process(); // The next has no screen.
        Assert.Equal((true, true, false), (UserData.Data.IsUnlockedContents(ContentsType.Mine), UserData.Data.IsUnlockedContents(ContentsType.Forge), TutorialManager.IsActive));
        Process();
        Assert.Equal([Plain], Open);
        TutorialManager.StopAll();
        Assert.Equal((false, 0), (TutorialManager.IsActive, UserData.Data.GetTutorialStep(Plain)));
        UserData.Data.SetTutorial(new() { Id = Plain, Step = -1 });
        Process();
        Assert.False(TutorialManager.IsActive); // The last one waits for its rank.
    }

    [Fact]
    public void Where_all_contents_are_open_none_begins()
    {
        Write("<TutorialStep eventKey='lamp'/>");
        PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked = true;
        Process();
        PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked = false;
        Assert.Equal((false, true, 0), (TutorialManager.IsActive, UserData.Data.IsUnlockedContents(ContentsType.Forge), UserData.Data.GetTutorialStep(Lesson)));
    }

    [Theory]
    [InlineData("<TutorialStep eventKey='lamp' eventCount='2' wait='1'/>", 2, 0.5, false)]
    [InlineData("<TutorialStep eventKey='lamp' eventCount='2' wait='1'/>", 1, 2, false)]
    [InlineData("<TutorialStep eventKey='lamp' eventCount='2' wait='1'/>", 2, 2, true)]
    [InlineData("<TutorialStep eventKey='Lamp'/>", 5, 1, false)]
    [InlineData("<TutorialStep eventKey='other'><TutorialStep eventCount='0' wait='0.5'/></TutorialStep>", 0, 0.2, false)]
    [InlineData("<TutorialStep eventKey='other'><TutorialStep eventCount='0' wait='0.5'/></TutorialStep>", 0, 1, true)]
    [InlineData("<TutorialGameStateStep event='field' value='3' eventCount='0'/>", 0, 1, false)]
    [InlineData("<TutorialGameStateStep event='field' value='1' eventCount='0'/>", 0, 1, true)]
    [InlineData("<TutorialUIStep typeName='UITutorial' eventCount='0'/>", 0, 1, true)]
    [InlineData("<TutorialMenuStep menuType='shop' eventCount='0'/>", 0, 1, false)]
    [InlineData("<TutorialUICommandStep type='moveToNormalShop'/>", 0, 0.1, true)]
    [InlineData("", 0, 0.1, true)]
    public void A_step_waits_for_all_that_it_counts(string steps, int events, double seconds, bool isDone)
    {
        Write(steps);
        Process();
        Steps(1);
        for (var i = 0; i < events; i++) TutorialManager.InvokeEvent("lamp");
        Steps((int)(seconds * 60));
        Assert.Equal(isDone, UserData.Data.IsTutorialCompleted(Lesson));
        TutorialManager.StopAll();
    }

    [Fact]
    public void A_step_counts_what_the_player_does_in_the_game()
    {
        Write("<TutorialGameStep event='buyWeapon, enhanceWeapon, selectCard' eventCount='4'/>");
        Process();
        Steps(1);
        var data = (UserData.GameData)Game.GameData;
        MainManager.Instance.Invoke_OnSelectCard(0);
        MainManager.Instance.Invoke_OnSelectCard(7001);
        data.SetWeaponLevel(5002, 1);
        Steps(2);
        Assert.True(TutorialManager.IsActive);
        data.SetWeaponLevel(5002, 2); // Owned, and stronger: it counts twice.
        Steps(3);
        Assert.False(TutorialManager.IsActive);
    }

    [Fact]
    public void It_goes_on_where_the_player_left()
    {
        Write("<TutorialStep skipStep='1' doneStep='1' eventKey='one'/><TutorialStep activateStep='2' eventKey='two'/>");
        Process();
        Steps(1);
        TutorialManager.InvokeEvent("two"); // Not asked for yet.
        TutorialManager.InvokeEvent("one");
        Steps(2);
        Assert.Equal(2, UserData.Data.GetTutorialStep(Lesson));
        UIManager.Instance.CloseAllUIImmediately();
        Assert.False(TutorialManager.IsActive);
        Process();
        Steps(2);
        TutorialManager.InvokeEvent("two");
        Steps(3);
        Assert.True(UserData.Data.IsTutorialCompleted(Lesson));
    }

    [Fact]
    public void Taps_that_a_step_holds_back_are_free_when_its_tutorial_is_gone()
    {
        Write("<TutorialStep interaction='false' eventKey='lamp'/>");
        Process();
        Steps(2);
        Assert.False(UIManager.Instance.IsInteractable);
        UIManager.Instance.CloseAllUIImmediately();
        Assert.True(UIManager.Instance.IsInteractable);
    }

    private void Write(string steps) => AddXml("UI/Tutorial/Lesson", $"<UITutorial passingInput='true'>{steps}</UITutorial>");

    private void Process()
    {
        TutorialManager.Process();
        Steps(4);
    }
}
