namespace Engine.Tests;

public class ScreenTests
{
    /// <summary>750 pixels are meant across the canvas, which in a wide window is narrower than the window.</summary>
    [Theory]
    [InlineData(750, 1626, 750, 1626)]
    [InlineData(1500, 3252, 750, 1626)]
    [InlineData(500, 1084, 500, 1084)]
    [InlineData(1920, 1080, 1920, 1080)]
    [InlineData(7680, 4320, 2891, 1626)]
    [InlineData(1500, 6000, 750, 3000)]
    public void A_limit_counts_across_the_canvas(int width, int height, int expectedWidth, int expectedHeight)
    {
        var screen = new Screen(new Log()) { CanvasPixels = 750 };
        screen.Resize(width, height);
        Assert.Equal((expectedWidth, expectedHeight), (screen.Width, screen.Height));
        screen.Resize(0, 0); // Minimised.
        Assert.Equal((expectedWidth, expectedHeight), (screen.Width, screen.Height));
        screen.CanvasPixels = 0;
        Assert.Equal((width, height), (screen.Width, screen.Height));
    }
}
