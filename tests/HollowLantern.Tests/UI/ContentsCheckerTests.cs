namespace HollowLantern.Tests.UI;

public sealed class ContentsCheckerTests : ScreenStage
{
    public ContentsCheckerTests() => UserData.Data = new();

    [Fact]
    public void Without_conditions_it_shows_all()
    {
        Assert.True(IsShown(""));
        Assert.False(IsShown("gameModes='divineBeast'"));
    }

    [Fact]
    public void Follows_what_is_unlocked_and_remembered()
    {
        var part = Make("contentsTypes='mine'", "<state><andCondition><state id=' lamp ' value='2'/></andCondition><orCondition><state id='a' value='1'/><state id='b' value='1'/></orCondition></state>");
        var data = UserData.Data;
        data.UnlockContents(ContentsType.Mine);
        data.SetState(new() { Id = "lamp", Value = 2 });
        Steps(1);
        Assert.False(part.IsActive);
        data.SetState(new() { Id = "b", Value = 1 });
        Steps(1);
        Assert.True(part.IsActive);
        data.SetState(new() { Id = "lamp", Value = 3 });
        Steps(1);
        Assert.False(part.IsActive);
    }

    [Theory]
    [InlineData("stepMin='3'", 2, false)]
    [InlineData("stepMin='3'", 3, true)]
    [InlineData("stepMin='1' stepMax='3'", 4, false)]
    [InlineData("", 0, true)]
    [InlineData("", 1, false)]
    public void Follows_the_steps_of_a_tutorial(string steps, int step, bool isShown)
    {
        var part = Make("", $"<tutorial id='7' {steps}/>");
        if (step > 0) UserData.Data.SetTutorial(new() { Id = 7, Step = step });
        Steps(1);
        Assert.Equal(isShown, part.IsActive);
        PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked = true;
        part.Parent!.Get<ContentsChecker>()!.Refresh();
        PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked = false;
        Assert.True(part.IsActive);
    }

    private bool IsShown(string fields) => Make(fields, "").IsActive;

    private SceneObject Make(string fields, string inside)
    {
        AddXml("Checked", $"<ContentsChecker {fields} objects='#part'>{inside}<Group id='part'/></ContentsChecker>");
        return App.Scene.Instantiate(App.Resources.Load<Template>("Checked")!).Find("part")!;
    }
}
