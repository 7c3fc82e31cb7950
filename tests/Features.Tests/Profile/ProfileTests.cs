using MasterData;

namespace HollowLantern.Features.Tests.Profile;

/// <summary>What the player wears, what he could wear, and whose trophies are shown.</summary>
public class ProfileTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserData.GameData Game => (UserData.GameData)UserData.Data.MainGame;

    [Fact]
    public void What_is_put_on_shows_at_once_wherever_the_player_is_shown_and_what_is_locked_stays_off()
    {
        var screen = Open(UserData.Data.UserId);
        var table = GameRun.Part(screen, "iconPanel").Get<ProfileIconPanel>()!;
        var worn = GameRun.Part(screen, "worn");
        UserData.Data.UnlockProfileImage(5002);
        var before = UserData.Data.ProfileIcon;
        Wear("icon", 5002);
        Assert.Equal(5002, UserData.Data.ProfileIcon);
        Assert.False(GameRun.Part(screen, "wear").IsActive); // It is on already.
        table.SetSelectedId(before);
        Assert.True(GameRun.Part(screen, "wear").IsActive);
        UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top);
        Assert.Equal([5002, 5002], new[] { worn, GameRun.Part(top!, "portrait") }.Select(header => GameRun.Part(header, "icon").Get<ProfileImageView>()!.Id));
        Wear("frame", 12100);
        Assert.NotEqual(12100, UserData.Data.ProfileFrame);
        UserData.Data.UnlockProfileImage(12100);
        Wear("frame", 12100);
        Assert.Equal(12100, GameRun.Part(worn, "frame").Get<ProfileImageView>()!.Id);
        Wear("banner", 17001);
        Assert.Equal((5002, 12100, 17001), (UserData.Data.ProfileIcon, UserData.Data.ProfileFrame, UserData.Data.ProfileBanner));
        screen.Close();
        run.Run(1);

        UserData.SaveToFile();
        run.WaitFor(static () => UserData.Saving.IsCompleted);
        UserData.Data = new(); // What comes back comes from the disk.
        Main.ReturnToTitle();
        run.Run(1);
        run.GoToPlay();
        Assert.Equal((5002, 12100, 17001), (UserData.Data.ProfileIcon, UserData.Data.ProfileFrame, UserData.Data.ProfileBanner));
        UIManager.Instance.GetOpenedUI(out top);
        var portrait = GameRun.Part(top!, "portrait");
        Assert.Equal([5002, 12100], new[] { "icon", "frame" }.Select(part => GameRun.Part(portrait, part).Get<ProfileImageView>()!.Id));
        Assert.Empty(run.Errors);

        void Wear(string kind, int id)
        {
            screen.OnTypeChanged(kind);
            table.SetSelectedId(id);
            table.OnClickApply();
        }
    }

    [Fact]
    public void A_new_rank_is_worn_at_once()
    {
        Game.SetRank(7);
        Assert.Equal(7, PlatformManager.Instance.GetUserProfile(UserData.Data.UserId)!.Rank);
    }

    [Fact]
    public void An_answer_for_one_player_says_nothing_about_the_next()
    {
        run.App.MainThread.Post(() => ServiceCommands.Service_Fail(1));
        var screen = Open("nobody");
        screen.SetInfo(UserData.Data.UserId);
        run.Run(1);
        Assert.False(GameRun.Part(screen, "failed").IsActive || GameRun.Part(screen, "waiting").IsActive);
        run.TakeError("[Service]"); // Whichever question came first.
        screen.Close();
        run.Run(1);
    }

    [Fact]
    public void Who_never_signed_in_has_empty_shelves()
    {
        var screen = Open("");
        run.Run(1);
        foreach (var kind in new[] { "cards", "beasts", "cubes", "gears" })
        {
            run.Tap(GameRun.Part(screen, kind + "Kind").Path);
            run.Run(0.3);
        }
        Assert.Empty(run.Errors);
        screen.Close();
        run.Run(1);
    }

    /// <summary>Each picture is worn from a level on; a level below, it tells what is missing.</summary>
    [Fact]
    public void Pictures_open_with_what_they_show()
    {
        var mystic = M.Data.CardList.First(card => card.Grade >= MasterStandardGradeType.Mystic && !card.IsUltimate).Id;
        var card = M.Data.CardList.First(card => card.Grade < MasterStandardGradeType.Mystic).Id;
        var epic = M.Data.UpgradeList.First(row => C.GetDataIdType(row.Id) == DataIdType.EpicUpgrade).Id;
        foreach (var id in new[] { mystic, card, epic, 5010, Game.AchievedRank + 1 })
        {
            Assert.True(ProfileIconPanel.IsLocked(id), $"{id}");
            Assert.DoesNotContain("{", ProfileIconPanel.GetLockedMessage(id));
            Assert.NotEqual("", ProfileIconPanel.GetLockedMessage(id));
        }
        Assert.False(ProfileIconPanel.IsLocked(Game.AchievedRank));
        Assert.Equal("", ProfileIconPanel.GetLockedMessage(Game.AchievedRank));

        foreach (var id in new[] { epic, 5010 }) UserData.Data.UnlockProfileImage(id);
        Assert.True(ProfileIconPanel.IsLocked(epic)); // Nothing but its level opens it.
        Assert.False(ProfileIconPanel.IsLocked(5010));
        Assert.Contains("5", ProfileIconPanel.GetLockedMessage(card));
        Assert.DoesNotContain("5", ProfileIconPanel.GetLockedMessage(mystic));
    }

    [Theory]
    [InlineData(0, 112, 20, 0)]
    [InlineData(111, 112, 20, 0)]
    [InlineData(112, 112, 20, 1)]
    [InlineData(640, 112, 20, 5)]
    [InlineData(639, 112, 20, 4)]
    [InlineData(640, 0, 0, 0)]
    public void A_shelf_holds_as_much_as_has_room(float room, float width, float spacing, int count) => Assert.Equal(count, CellRow<ElementScrollComponent>.Count(room, width, spacing));

    private UIProfile Open(string player)
    {
        var screen = run.Open<UIProfile>();
        run.App.MainThread.Post(() =>
        {
            screen.Set(UIProfile.PageType.Edit, canEdit: player == UserData.Data.UserId);
            screen.SetInfo(player);
        });
        run.Step(2);
        return screen;
    }
}
