using System.Numerics;

namespace Engine.Tests;

public class PlacementTests : TemplateFixture
{
    /// <summary>Left, bottom, width and height in a parent of 200 × 100.</summary>
    [Theory]
    [InlineData("", 0, 0, 200, 100)]
    [InlineData("size='40'", 80, 30, 40, 40)]
    [InlineData("at='top 8' size='40 20'", 80, 72, 40, 20)]
    [InlineData("at='left 16 bottom 4' size='40 20'", 16, 4, 40, 20)]
    [InlineData("at='right 16' size='40 20'", 144, 40, 40, 20)]
    [InlineData("at='left 10 right 20 top' size='30'", 10, 70, 170, 30)]
    [InlineData("at='left right 50%'", 0, 50, 100, 0)]
    [InlineData("at='left 50% top' size='10'", 100, 90, 10, 10)]
    [InlineData("at='left right 50%+4 top' size='10'", 0, 90, 96, 10)]
    [InlineData("at='x 10 y -5' size='40 20'", 90, 35, 40, 20)]
    [InlineData("margin='10 5'", 10, 5, 180, 90)]
    [InlineData("at='top 8' size='40 20' pivot='center'", 80, 72, 40, 20)]
    [InlineData("at='top 8' size='40 20' scale='0.5' pivot='left bottom'", 80, 72, 20, 10)]
    public void Stands_where_the_words_say(string words, float left, float bottom, float width, float height)
    {
        var made = Make($"<Group size='200 100'><Group id='it' {words}/></Group>").Find("it")!;
        Span<Vector3> corners = stackalloc Vector3[4];
        made.Rect!.GetWorldCorners(corners);
        var origin = new Vector3(-100, -50, 0);
        var (low, high) = (corners[0] - origin, corners[2] - origin);
        Assert.Equal((left, bottom, width, height), (low.X, low.Y, high.X - low.X, high.Y - low.Y));
    }

    [Fact]
    public void Objects_of_the_world_have_a_position_instead()
    {
        var made = Make("""<Dish><Object id="a" position="1 2 3" rotation="90" scale="2"/></Dish>""").Find("a")!;
        Assert.Null(made.Rect);
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(0, 0, 90), new Vector3(2)), (made.Transform.LocalPosition, made.Transform.LocalEuler, made.Transform.LocalScale));
    }
}
