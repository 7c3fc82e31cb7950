using Engine;
using Gallery.Pages;

namespace Gallery.Tests;

public class DrawingPageTests
{
    [Fact]
    public void Lines_are_squeezed_then_wrapped_and_links_answer()
    {
        using var view = new PageView(TextPage.Build);
        const string Bench = "Letters/bench";
        var sample = view.Find(Bench + "/room/sample").Get<Text>()!;
        var slider = view.Root.GetBelow<Slider>()!;
        view.Run(0.1f);
        view.Shoot("letters");
        var (width, oneLine) = (sample.PreferredWidth, sample.PreferredHeight);
        view.Tap(Bench + "/Image/width");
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
}
