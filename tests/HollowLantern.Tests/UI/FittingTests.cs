using System.Numerics;

namespace HollowLantern.Tests.UI;

public class FittingTests : GameStage
{
    private SceneObject Make(string xml)
    {
        AddXml("Test", xml);
        return App.Scene.Instantiate(App.Resources.Load<Template>("Test")!);
    }

    [Theory]
    [InlineData(1080, 2400, "", 750, 1666.7f)]
    [InlineData(1536, 2048, "", 1219.5f, 1626)]  // Wide: all of the height, and more at the sides.
    [InlineData(750, 1626, "", 750, 1626)]
    [InlineData(1000, 1000, "customResolution='500 400'", 500, 500)]
    public void All_that_a_screen_is_laid_out_for_is_seen(int width, int height, string fields, float across, float down)
    {
        App.Screen.Resize(width, height);
        App.Scene.Create("Camera").Add<Camera>();
        var canvas = Make($"<Group with='Canvas'><with><CanvasScaleMatcher {fields}/></with></Group>");
        Steps(1);
        Assert.Equal((across, down), (canvas.Rect!.Size.X, MathF.Round(canvas.Rect.Size.Y, 1)));
        UIManager.Instance.ReferenceResolution = new Vector2(1500, 3252);
        Steps(1);
        Assert.Equal(fields.Length > 0 ? across : 2 * across, canvas.Rect.Size.X, 0.1f);
    }

    [Theory]
    [InlineData("apply='false false true true'", 100 / 1.44f, 100 / 1.44f)]
    [InlineData("apply='false false true true' ignoreSize='0 0 150 0'", 100 / 1.44f, 0)]
    [InlineData("", 0, 0)]
    public void What_the_screen_covers_is_left_free(string asset, float bottom, float top)
    {
        App.Screen.Resize(1080, 2400);
        App.Screen.SetFreePart(new(0, 100 / 2400f, 1, 2200 / 2400f));
        App.Scene.Create("Camera").Add<Camera>();
        AddXml("Sides", $"<SafeAreaAsset {asset}/>");
        var panel = Make("<Group with='Canvas CanvasScaleMatcher'><Group id='panel' margin='0 10'><with><SafeAreaPanel asset='Sides'/></with></Group></Group>").Find("panel")!.Rect!;
        for (var i = 0; i < 3; i++)
        {
            Steps(1);
            Assert.Equal(10 + bottom, panel.OffsetMin.Y, 0.1f);
            Assert.Equal(-10 - top, panel.OffsetMax.Y, 0.1f);
            App.Screen.Resize(1080, 2400 + i % 2); // Doesn't add up.
        }
    }

    [Theory]
    [InlineData("ScrollView", "", 60)]
    [InlineData("ScrollPanel", "", 60)]
    [InlineData("ScrollView", "horizontal='true' vertical='false'", -60)]
    [InlineData("ScrollView", "wheelSensitivity='0'", 0)]
    public void A_list_that_fits_holds_still(string kind, string fields, float sensitivity)
    {
        var made = Make($"<Group size='1000'><with><{kind} content='#content' {fields}/><ScrollRectConfigurator/></with><Group id='content' size='800'/></Group>");
        var list = made.Get<ScrollView>()!;
        bool IsFree() => list is ScrollPanel panel ? panel.IsInteractable : list.Enabled;
        Assert.Equal(sensitivity, list.WheelSensitivity);
        Steps(3);
        Assert.False(IsFree());
        list.Content!.SetSize(new Vector2(1200));
        Steps(2);
        Assert.True(IsFree());
    }

    [Fact]
    public void A_list_that_was_led_to_a_row_as_it_was_filled_stays_there()
    {
        var made = Make("<Group size='1000'><with><ScrollView content='#content'/><ScrollRectConfigurator/></with><Group id='content' size='0'/></Group>");
        var list = made.Get<ScrollView>()!;
        Steps(1);
        list.Content!.SetSize(new Vector2(3000));
        list.VerticalPosition = 0.5f;
        Steps(3);
        Assert.Equal(0.5f, list.VerticalPosition, 0.01f);
    }
}
