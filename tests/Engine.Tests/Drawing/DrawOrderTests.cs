namespace Engine.Tests;

public class DrawOrderTests
{
    private const string Red = "#FF0000", Green = "#00FF00", Blue = "#0000FF";

    [Fact]
    public void Later_in_the_hierarchy_is_in_front_until_an_order_says_otherwise()
    {
        using var sheet = new Sheet();
        var red = sheet.AddBox(0, 0, 60, 60, Red);
        var green = sheet.AddBox(30, 30, 60, 60, Green);
        Assert.Equal(Green, sheet.Shoot().At(40, 40));
        red.Object.MoveLast();
        Assert.Equal(Red, sheet.Shoot().At(40, 40));

        var front = sheet.AddCanvas("front", order: 5);
        sheet.AddBox(0, 0, 100, 100, Blue, front);
        Assert.Equal(Blue, sheet.Shoot().At(40, 40));
        front.Get<Canvas>()!.Order = -1;
        Assert.Equal(Red, sheet.Shoot().At(40, 40));
        red.Enabled = false;
        Assert.Equal(Green, sheet.Shoot().At(40, 40));
        green.Object.SetActive(false);
        Assert.Equal(Blue, sheet.Shoot().At(40, 40));
    }

    [Fact]
    public void Groups_fade_and_clips_cut_everything_below()
    {
        using var sheet = new Sheet();
        var outer = sheet.Add<RectClip>(10, 10, 50, 50);
        var inner = sheet.Add<RectClip>(20, 20, 50, 50, outer.Object);
        var group = inner.Object.Add<CanvasGroup>();
        sheet.AddBox(-20, -20, 200, 200, Red, inner.Object);
        var picture = sheet.Shoot();
        Assert.Equal(("#000000", Red, Red, "#000000"), (picture.At(29, 35), picture.At(30, 35), picture.At(59, 59), picture.At(60, 35)));
        group.Alpha = 0.5f;
        Assert.Equal("#800000", sheet.Shoot().At(40, 40));
        outer.Object.Add<CanvasGroup>().Alpha = 0.5f;
        Assert.Equal("#400000", sheet.Shoot().At(40, 40));
        group.IgnoresParents = true;
        Assert.Equal("#800000", sheet.Shoot().At(40, 40));
    }
}
