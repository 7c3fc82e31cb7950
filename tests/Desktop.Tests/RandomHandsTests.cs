/*
 * Feeds the game or the gallery 500 random inputs and expects no logged error. The test opens one
 * of the two and calls Act once per input; Act picks the kind of input and ends with a step, so
 * that the frame deals with it.
 */
using System.Numerics;
using Engine;
using Gallery;

namespace HollowLantern.Desktop.Tests;

/// <summary>Somebody taps, drags and types without a thought, in windows of all shapes. Nothing may fail.</summary>
public class RandomHandsTests
{
    private const int Inputs = 500;
    /// <summary>
    /// Awkward text: an unclosed tag, a number beyond the range of a double, and a character of two
    /// UTF-16 units.
    /// </summary>
    private static readonly string[] Words = ["a", "日本", "<color=#", "-1e999", "😀", "help"];

    [Theory]
    [InlineData(false, 750, 1626)]
    [InlineData(false, 1200, 800)]
    [InlineData(true, 750, 1626)]
    [InlineData(true, 500, 1200)]
    public void No_input_breaks_the_game(bool isGallery, int width, int height)
    {
        using var run = new Driver(new DriverOptions { ContentFolder = Folders.Content, Width = width, Height = height, Seed = width });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        if (isGallery) GalleryFrame.Open(run.App);
        else Main.Open(run.App);
        run.Run(1);
        // Both seeds come from the window's size, so a failing case can be repeated. The loop
        // stops at the first error.
        var random = new Random(height);
        for (var i = 0; i < Inputs && run.Errors.Length == 0; i++) Act(run, random, Spot, isGallery);
        Assert.Empty(run.Errors);

        Vector2 Spot() => new(random.Next(width), random.Next(height));
    }

    private static void Act(Driver run, Random random, Func<Vector2> spot, bool isGallery)
    {
        // Out of ten, four are taps and two drags; wheel, key, text and waiting get one each.
        switch (random.Next(10))
        {
            case < 4:
                run.Tap(spot());
                break;
            case < 6:
                // About one drag in eight is not released, so later inputs meet a pointer that is
                // still down.
                run.Drag(spot(), spot(), frames: random.Next(1, 12), release: random.Next(8) > 0);
                break;
            case 6:
                run.Wheel(spot(), random.Next(-5, 6));
                break;
            case 7:
                run.Press((Key)random.Next((int)Key.F12 + 1), isShift: random.Next(2) == 0, isControl: random.Next(4) == 0);
                break;
            case 8:
                run.Type(Words[random.Next(Words.Length)]);
                break;
            default:
                if (isGallery) run.Press(Key.PageDown);
                run.Step(random.Next(1, 60));
                break;
        }
        run.Step();
    }
}
