using Engine;
using Gallery.Pages;

namespace Gallery.Tests;

public class DrawingPageTests
{
    [Fact]
    public void Lines_are_squeezed_then_wrapped_and_links_answer()
    {
        using var view = new PageView("Text");
        const string Bench = "Letters/bench";
        var sample = view.Find(Bench + "/room/sample").Get<Text>()!;
        var slider = view.Root.GetBelow<Slider>()!;
        view.Run(0.1f);
        view.Shoot("letters");
        var (width, oneLine) = (sample.PreferredWidth, sample.PreferredHeight);
        view.Tap(Bench + "/width");
        Assert.Equal(375f, slider.Value, 1f);
        view.Run(0.1f);
        Assert.Equal(oneLine * 2f, sample.PreferredHeight);
        slider.Value = width * 0.9f + 32f; // The room's edges take 16 on each side.
        view.Run(0.1f);
        Assert.Equal(oneLine, sample.PreferredHeight);
        view.Tap(Bench + "/more");
        Assert.Equal("Followed https://example.org/letters", view.Find(Bench + "/answer").Get<Text>()!.Content);
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Lightning_strikes_below_the_frame_and_a_window_blurs_the_rest()
    {
        using var view = new PageView("Light");
        var page = view.Root.GetBelow<LightPage>()!;
        view.Run(2f);
        Assert.Equal(3, page.Strikes);
        view.Tap("Light/stage/opening/backdrop");
        Assert.Equal(4, page.Strikes);
        view.Run(0.12f);
        view.Shoot("light");
        view.Tap("Light/below/open");
        view.Run(0.1f);
        view.Shoot("window");
        var blurred = view.App.Renderer.ReadPicture();
        view.Tap("Light/popup/window/Group/close");
        Assert.NotEqual(blurred[60, 1000], view.App.Renderer.ReadPicture()[60, 1000]);
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void The_style_sheet_shows_every_part()
    {
        using var view = new PageView("Style");
        view.Run(0.1f);
        view.Shoot("kit");
        view.Root.GetBelow<Slider>()!.Value = 1f;
        Assert.Equal((1f, "100%"), (view.Find("Kit/track/gauge").Get<Image>()!.FillAmount, view.Find("Kit/track/part").Get<Text>()!.Content));
        Assert.Empty(view.Errors);
    }
}
