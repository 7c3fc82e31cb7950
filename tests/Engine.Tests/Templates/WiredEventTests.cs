namespace Engine.Tests;

public class WiredEventTests : TemplateFixture
{
    [Theory]
    [InlineData("Stir", "stir")]
    [InlineData("Stir(); Cook(5, 3)", "stir, cook 5 3")]
    [InlineData("#this.Take(7)", "take 7")]
    [InlineData("Say(hello)", "say hello True")]
    [InlineData("Dish.Say('a, b', false)", "say a, b False")]
    [InlineData("Look(#this)", "look dish")]
    public void Constant_arguments(string calls, string expected)
    {
        var dish = Make($"""<Dish onServe="{calls}"/>""").Get<Dish>()!;
        dish.Serve.Invoke();
        Assert.Equal(expected, string.Join(", ", dish.Calls));
    }

    [Fact]
    public void Without_brackets_a_call_gets_what_the_event_carries()
    {
        var dish = Make("""<Dish onPay="Take; Take(1); Stir"/>""").Get<Dish>()!;
        dish.Pay.Invoke(9);
        Assert.Equal(["take 9", "take 1", "stir"], dish.Calls);
        Assert.Equal(3, dish.Pay.Count);
        Assert.Equal(0, dish.Serve.Count);
    }

    [Fact]
    public void Objects_can_be_switched_and_properties_set()
    {
        var dish = Make("""
            <Dish onServe="#lid.SetActive(false); IsHot = true"><Group id="lid"/></Dish>
            """).Get<Dish>()!;
        dish.Serve.Invoke();
        Assert.True(dish.IsHot);
        Assert.False(dish.Object.Find("lid")!.IsActiveSelf);
    }

    [Fact]
    public void A_copy_calls_itself_past_errors_and_missing_parts()
    {
        var dish = Make("""<Group><Dish id="a" onServe="#b.Stir(); #a.Spill(); #a.Stir()"/><Dish id="b"/></Group>""");
        var copy = App.Scene.Instantiate(dish);
        App.Scene.DestroyNow(copy.Find("b"));
        var errors = new List<LogLine>();
        App.Log.ConsoleLevel = LogLevel.Error + 1;
        App.Log.Written += errors.Add;
        copy.Find("a")!.Get<Dish>()!.Serve.Invoke();
        Assert.Equal(["stir"], copy.Find("a")!.Get<Dish>()!.Calls);
        Assert.Empty(dish.Find("a")!.Get<Dish>()!.Calls);
        Assert.Equal("spilled", Assert.Single(errors).Exception!.Message);
    }
}
