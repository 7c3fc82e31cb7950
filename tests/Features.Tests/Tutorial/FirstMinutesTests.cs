using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Tutorial;

/// <summary>The first minutes of new players, by their own hands.</summary>
public class FirstMinutesTests
{
    private const string Bricks = "UIManager/root/UIMainGame/page/field", Sheet = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet";
    private const int Weapon = 5002, FieldTutorial = 125, LastTutorial = 130;

    private static UserData.GameData Data => (UserData.GameData)UserData.Data.MainGame;
    private static LargeNumber PowerOfFirstRank => C.ParseLargeNumberWithCache(M.Data.GetRank(2).Power);

    [Fact]
    public void Who_follows_the_spirit_gets_a_weapon_that_fires_makes_it_stronger_studies_and_rises()
    {
        using var run = GameRun.WithTutorials();
        var player = new NewPlayer(run);
        run.Run(1.5);
        Assert.NotNull(player.Bubble);

        player.Play(() => TutorialManager.Tutorials.ContainsKey(FieldTutorial), limit: 50);
        Assert.Equal((true, true), (Data.IsEquippedWeapon(Weapon, out _), Data.GetWeaponData(Weapon).Level >= 2));
        Assert.Contains(M.Data.UpgradeList, study => Data.GetResearchData(study.Id).Level > 0);
        Assert.True(UserData.Data.IsUnlockedContents(ContentsType.Mission));

        run.Run(60);
        Assert.Null(player.Bubble); // Minutes without a word.
        OutgrowField();
        player.Play(() => TutorialManager.Tutorials.ContainsKey(LastTutorial), limit: 20);
        Assert.Equal(2, Data.SelectedField);
        run.Run(10);
        Assert.Null(player.Bubble);
        Data.SetPower(PowerOfFirstRank);
        player.Play(() => UIManager.Instance.GetOpenedUI<UIRankUp>().Exists(), limit: 10);
        run.Run(1);
        Assert.Null(player.Bubble);
        Assert.Equal(13, player.Heard.Count);
        Assert.False(TutorialManager.IsActive);
        Assert.Empty(run.Errors);
    }

    private static void OutgrowField()
    {
        Data.SetWeaponLevel(Weapon, 100);
        Data.SetGold(150);
    }

    [Fact]
    public void A_weapon_that_lies_idle_is_called_for_until_it_fires_and_nobody_is_taught_what_he_has_done()
    {
        using var run = GameRun.WithTutorials();
        var player = new NewPlayer(run);
        run.Run(1.5);
        run.Tap(Sheet + "/GameFoot/fire/key");
        run.Run(1);
        Data.SetGold(1000);
        run.Run(1);
        Assert.Equal(ResultCode.Success, GameRun.Game.BuyWeapon(Weapon));
        Assert.Equal(ResultCode.Success, GameRun.Game.EnhanceWeapon(Weapon, 3));
        run.Run(120);
        Assert.Contains(player.Target, new[] { "weapon_call", "weapon_idle" });

        Assert.Equal(ResultCode.Success, GameRun.Game.SetWeapon(0, Weapon));
        run.Run(3);
        Assert.Equal("research_page", player.Target);
    }

    [Fact]
    public void A_hint_that_he_has_outgrown_makes_room_for_what_his_rank_opens()
    {
        using var run = GameRun.WithTutorials();
        run.Run(1.5);
        Assert.True(TutorialManager.IsActive);
        GameRun.Game.SetRank(2);
        UILobby.ReserveLobbyProcess();
        run.Run(2);
        Assert.True(UserData.Data.IsUnlockedContents(ContentsType.Shop));
        Assert.DoesNotContain(TutorialManager.Tutorials.Keys, id => id <= LastTutorial);
    }

    /// <summary>Each hint is broken off once, the first weapon's also between buying it and giving it a slot.</summary>
    [Fact]
    public void Who_leaves_during_any_of_them_finds_it_again_and_still_gets_through()
    {
        using var run = GameRun.WithTutorials();
        var player = new NewPlayer(run);
        run.Run(1.5);
        foreach (var (id, isThere) in new (int, Func<bool>)[]
        {
            (100, () => true), (105, () => true), (105, () => Data.GetWeaponData(Weapon).IsBrought), (110, () => true), (120, () => true), (FieldTutorial, () => true), (LastTutorial, () => true),
        })
        {
            if (id == LastTutorial) Data.SetPower(PowerOfFirstRank); // The rank comes first to who never got strong enough for the next field.
            if (!IsIn()) player.Play(IsIn, limit: 40);
            UserData.SaveToFile(); // As the keys do that lead back to the title.
            Main.ReturnToTitle();
            run.Run(1);
            Assert.False(TutorialManager.IsActive);
            run.GoToPlay(withTutorials: true);
            run.RunUntil(() => TutorialManager.Tutorials.ContainsKey(id), limit: 10);

            bool IsIn() => TutorialManager.Tutorials.ContainsKey(id) && isThere();
        }
        Data.SetPower(PowerOfFirstRank);
        player.Play(() => UIManager.Instance.GetOpenedUI<UIRankUp>().Exists(), limit: 10);
        run.Run(1);
        Assert.False(TutorialManager.IsActive);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_first_touch_on_a_brick_fires_too()
    {
        using var run = GameRun.WithTutorials();
        var shots = 0;
        GameRun.Game.OnFireDefaultWeapon += () => shots++;
        run.Tap(Bricks); // Before the tutorial has begun.
        run.Run(0.5);
        Assert.Equal(1, shots);
        run.Tap(Bricks);
        run.Run(0.2);
        Assert.Equal(2, shots);
    }

    [Fact]
    public void Who_goes_his_own_way_isnt_followed_and_can_leave_in_the_middle()
    {
        using var run = GameRun.WithTutorials();
        var player = new NewPlayer(run);
        run.Run(1);
        Main.ReturnToTitle();
        run.Run(1);
        Assert.False(TutorialManager.IsActive);
        run.GoToPlay(withTutorials: true);
        run.Run(1.5);
        Assert.NotNull(player.Bubble); // It goes on, and every tap is heard.
        run.Tap(Sheet + "/GameFoot/fire/key");
        run.Run(1);

        Data.SetGold(1000);
        run.Run(1);
        Assert.Equal("weapon_call", player.Target);
        run.Tap(Sheet + "/sheet/toggleTab/fieldTab"); // Something else than he is shown.
        run.Run(2);
        Assert.Equal("weapon_call", player.Target);
        UIManager.Instance.OpenUI<UIRankUp>();
        run.Run(1);
        Assert.Null(player.Bubble); // Nothing is said over another screen.
        UIManager.Instance.CloseUI<UIRankUp>();
        run.Run(1);
        Assert.NotNull(player.Bubble);

        Data.SetPower(PowerOfFirstRank); // Up to the first new rank without a weapon.
        run.Run(2);
        Assert.Equal(ResultCode.Success, GameRun.Game.RankUp(checkAvailable: true, rank: 2, withoutReset: false));
        UILobby.ReserveLobbyProcess();
        run.RunUntil(() =>
        {
            run.Move(run.App.Screen.Size / (2 + run.App.Clock.Frame / 60 % 2)); // He is there, and looks at none of what the rank has brought.
            return UIManager.Instance.GetOpenedUI<UIAttendance>().Exists();
        }, limit: 200);
        Assert.False(TutorialManager.IsActive);
    }
}
