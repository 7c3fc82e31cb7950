/*
 * Instantiates small templates with an EnvironmentChecker and looks at which parts are active. The
 * checker compares its condition with the platform, store, build, service and id provider of the
 * running game, which here is Android with the Google Play store. No frame is stepped: the outcome
 * must stand when Instantiate returns.
 */
namespace HollowLantern.Tests.Start;

public sealed class EnvironmentTests : GameStage
{
    [Theory]
    [InlineData("", true)]
    [InlineData("platform='iOS'", false)]
    [InlineData("platform='android, iOS' store='appleAppStore'", false)]
    [InlineData("platform='android, iOS' store='googlePlayStore'", true)]
    [InlineData("build='dev'", false)]
    [InlineData("service='webView'", true)]
    [InlineData("service='none'", false)]
    [InlineData("idProvider='facebook'", true)]
    [InlineData("idProvider='apple'", false)]
    public void A_part_shows_where_its_condition_holds(string condition, bool isShown)
    {
        // A list in an attribute holds if one entry fits, but the attributes must hold together:
        // "android, iOS" fits, and appleAppStore still makes it fail. An empty condition holds.
        AddXml("Part", $"<Group><EnvironmentChecker targets='#part' toggle='#mark'><condition {condition}/></EnvironmentChecker><Group id='part'/><Group id='mark' with='ToggleComponent'/></Group>");
        var made = App.Scene.Instantiate(App.Resources.Load<Template>("Part")!);
        Assert.Equal(isShown, made.Find("part")!.IsActive);
        Assert.Equal(isShown, made.Find("mark")!.Get<ToggleComponent>()!.IsOn);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_part_that_goes_with_its_condition_can_still_be_hidden()
    {
        AddXml("Part", "<Group><Group id='here' with='EnvironmentChecker' EnvironmentChecker.controlSelf='true'/><Group id='gone'><with><EnvironmentChecker controlSelf='true'><condition platform='iOS'/></EnvironmentChecker></with></Group></Group>");
        var made = App.Scene.Instantiate(App.Resources.Load<Template>("Part")!);
        Assert.True(made.Find("here")!.IsActive);
        Assert.False(made.Find("gone")!.IsActive);
        // The condition of "here" holds, yet the checker must not switch it on again when others
        // hide it.
        made.Find("here")!.SetActive(false);
        Assert.False(made.Find("here")!.IsActive);
        Assert.Empty(Errors);
    }
}
