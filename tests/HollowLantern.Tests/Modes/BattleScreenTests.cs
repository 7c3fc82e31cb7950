using HollowLantern.Tests.Battle;

namespace HollowLantern.Tests.Modes;

public sealed class BattleScreenTests : BattleStage
{
    private const string Template = """
        <TestScreen with='CanvasGroup' gaugePower='#power' toggleCanRankUp='#can' toggleMaxRank='#max' gaugeBullet='#bullets' textGameSpeed='#speed' rankRoot='#rank' rankFrontRoot='#front'>
          <ImageGauge id='power'/><ImageGauge id='bullets'/><ToggleComponent id='can'/><ToggleComponent id='max'/>
          <Text id='speed' with='LocalizationText'/><Group id='rank' with='Canvas'/><Group id='front' with='Canvas'/>
          <TouchArea id='field' with='Image' down='OnTouchDownScreen' up='OnTouchUpScreen'/>
        </TestScreen>
        """;

    private readonly TestScreen _screen;

    public BattleScreenTests()
    {
        AddXml("UI/TestScreen", Template);
        AddXml("UI/TestRankScreen", "<TestRankScreen with='CanvasGroup'/>");
        _screen = Open<TestScreen>();
        _screen.Init(Game);
        _screen.PostReady();
        _screen.OnStartGame();
    }

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.Rank.Clear();
        for (var rank = 1; rank <= 3; rank++) tables.Rank.Add(new() { Rank = rank, Tier = 1, Power = rank * 100 });
        tables.DefaultValues = new() { ChallengeTimeScaleMax = 3 };
        return tables;
    }

    [Theory]
    [InlineData(1, 50, 0.25f, false, false)]
    [InlineData(1, 900, 1f, true, false)]
    [InlineData(3, 900, 0f, false, true)]
    public void Power_fills_the_gauge_until_the_next_rank_can_be_taken(int rank, int power, float filled, bool can, bool isMax)
    {
        Game.SetRank(rank);
        Game.AddPower(power);
        Steps(1);
        Assert.Equal((filled, can, isMax), (Part<Gauge>("power").Value, Part<ToggleComponent>("can").IsOn, Part<ToggleComponent>("max").IsOn));
    }

    [Fact]
    public void A_touch_fires_at_once_and_goes_on_for_as_long_as_it_lasts()
    {
        App.Input.Add(new(InputKind.PointerDown, App.Screen.Size / 2));
        Steps(1);
        _screen.Process();
        Assert.Empty(Game.Shots); // Who is new is taught first.
        App.Input.Add(new(InputKind.PointerUp, App.Screen.Size / 2));
        Steps(1);

        UserData.Data.SetTutorial(new() { Id = 100, Step = -1 });
        App.Input.Add(new(InputKind.PointerDown, App.Screen.Size / 2));
        Steps(1);
        _screen.Process();
        App.Input.Add(new(InputKind.PointerUp, App.Screen.Size / 2));
        Steps(1);
        _screen.Process();
        Assert.Equal(["tap", "hold"], Game.Shots);
    }

    [Fact]
    public void The_speed_stays_in_its_bounds_and_is_remembered_whole()
    {
        Game.SetGameSpeed(1.5f);
        Assert.Equal("x1.5", Part<Engine.Text>("speed").Content);
        _screen.OnClickModifySpeed(1);
        Assert.Equal(2, UserData.Data.GetNumberStateValue(UserState.Game_ChallengeGameSpeed)); // Half goes to the even number.
        _screen.OnClickModifySpeed(5);
        Assert.Equal(("x3", 3f), (Part<Engine.Text>("speed").Content, App.Clock.TimeScale));
        _screen.OnClickModifySpeed(-9);
        Assert.Equal(1f, Game.GameSpeed);
    }

    [Fact]
    public void The_rank_stands_in_front_of_the_last_screen_that_asks_for_it()
    {
        var (first, second) = (Open<TestRankScreen>(), Open<TestRankScreen>());
        _screen.SetRankLayer(first, true);
        _screen.SetRankLayer(second, true);
        Steps(1);
        Assert.Equal((second.SortingOrder + 96, second.SortingOrder + 98), (Part<Canvas>("rank").Order, Part<Canvas>("front").Order));
        _screen.SetRankLayer(second, false);
        Steps(1);
        Assert.Equal(first.SortingOrder + 96, Part<Canvas>("rank").Order);
        _screen.SetRankLayer(first, false);
        Steps(1);
        Assert.Equal((_screen.SortingOrder + 5, _screen.SortingOrder + 10), (Part<Canvas>("rank").Order, Part<Canvas>("front").Order));
    }

    private T Part<T>(string name) where T : class => _screen.Object.Find(name)!.Get<T>()!;

    private T Open<T>() where T : UIBase
    {
        T? opened = null;
        UIManager.Instance.OpenUI<T>(ui => opened = ui);
        Steps(2);
        return opened!;
    }
}

[UIResourcePath("UI", "TestScreen"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class TestScreen : UIGame;

[UIResourcePath("UI", "TestRankScreen"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class TestRankScreen : UIPopup;
