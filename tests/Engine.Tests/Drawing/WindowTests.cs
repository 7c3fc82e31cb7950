/*
 * Checks drawing, input and window events with a real SDL window on the "offscreen" driver, which
 * needs no display. One test compares its picture with that of a sheet without a window; others
 * push SDL events or queue input and step the app so that they are handled. The last ones watch
 * when textures are read and when frames are painted.
 */
using System.Numerics;
using SDL;

namespace Engine.Tests;

/// <summary>Tests that touch the system's window or sound run one after the other.</summary>
[CollectionDefinition("System", DisableParallelization = true)]
public class SystemCollection;

[Collection("System")]
public class WindowTests
{
    /// <summary>A little of everything that a painter has to do.</summary>
    private static void Fill(Sheet sheet)
    {
        sheet.AddBox(0, 0, 300, 400, "#44357A");
        var disc = TestSprites.Disc(32);
        // The fractions put the edges between pixels, where both painters have to blend.
        var image = sheet.Add<Image>(10.3f, 10.6f, 90, 90);
        image.Sprite = disc;
        var turned = sheet.Add<Image>(130, 40, 120, 50);
        (turned.Sprite, turned.Color) = (disc, Color.Parse("#FFCB3B"));
        turned.Transform.LocalEuler = new(0, 0, 30);
        var text = sheet.Add<Text>(0, 120, 300, 60);
        (text.Content, text.Size, text.Color) = ("7.77ac 등불 ★", 30, Color.Parse("#FFF7E6"));
        var raw = sheet.Add<RawImage>(10, 200, 130, 60);
        (raw.Texture, raw.UvArea) = (disc.Texture, new(0.25f, 0, 3, 1.5f));
        var mask = sheet.Add<Image>(160, 200, 100, 60);
        mask.Sprite = disc;
        mask.Object.Add<Mask>();
        // Its place counts from the mask's corner, so it covers the left 70 of the mask's 100
        // pixels and is cut by the disc.
        sheet.AddBox(0, 0, 70, 60, "#45C673", mask.Object);
        var veil = sheet.AddCanvas("veil", 1);
        veil.Get<Canvas>()!.Blur = 0.5f;
        sheet.AddBox(0, 300, 300, 60, "#F4505C", veil);
    }

    [Fact]
    public void The_graphics_card_draws_what_the_processor_draws()
    {
        using var plain = new Sheet(301, 403);
        Fill(plain);
        var expected = plain.Shoot();
        using var windowed = new Sheet(301, 403, new WindowOptions { Width = 301, Height = 403, Driver = "offscreen" });
        Fill(windowed);
        windowed.Shoot();
        var seen = windowed.Shoot();
        Assert.Equal((expected.Width, expected.Height), (seen.Width, seen.Height));
        var far = 0;
        // Counts single colour values, not pixels. A picture of 301 by 403 has 485212 of them, so
        // up to 969 may be off by more than 12.
        for (var i = 0; i < seen.Pixels.Length; i++)
            if (Math.Abs(seen.Pixels[i] - expected.Pixels[i]) > 12) far++;
        // Saved before the assertion, so that the pictures are there to look at when it fails.
        if (Environment.GetEnvironmentVariable("SHOTS") is { } folder)
        {
            expected.Save($"{folder}/processor.png");
            seen.Save($"{folder}/card.png");
        }
        Assert.True(far < seen.Pixels.Length / 500, $"{far} values differ with {windowed.App.Window!.Graphics}.");
    }

    [Fact]
    public void Typing_opens_the_systems_text_input_and_shares_its_clipboard()
    {
        using var sheet = new Sheet(301, 403, new WindowOptions { Width = 301, Height = 403, Driver = "offscreen" });
        var field = sheet.AddBox(0, 0, 300, 60, "#FFFFFF").Object.Add<InputField>();
        field.Line = sheet.Add<Text>(10, 10, 280, 40);
        // Written and read back first, so that a failing paste below can't be blamed on the
        // clipboard.
        sheet.App.Clipboard.Text = "등불";
        Assert.Equal("등불", sheet.App.Clipboard.Text);
        field.Focus();
        sheet.App.Steps(2);
        // Ctrl+V goes through the input queue like a real key, and the steps after it let the
        // field take the text.
        sheet.App.Input.Add(new(InputKind.KeyDown, Key: Key.V, IsControl: true));
        sheet.App.Steps(2);
        Assert.Equal("등불", field.Value);
    }

    private sealed class PointerWatcher : Component, IPointerDown
    {
        public Vector2 Place;
        public void OnPointerDown(PointerEvent pointer) => Place = pointer.Position;
    }

    [Fact]
    public unsafe void Presses_arrive_in_pixels_of_the_picture_and_a_hidden_window_draws_nothing()
    {
        using var sheet = new Sheet(1500, 1626, new WindowOptions { Width = 1500, Height = 1626, Driver = "offscreen" });
        var app = sheet.App;
        var window = app.Window!;
        app.Screen.CanvasPixels = 375; // Half the canvas's width in this window.
        // The picture has half the window's pixels each way: 1500 / 2 = 750 and 1626 / 2 = 813.
        Assert.Equal(new Vector2(750, 813), app.Screen.Size);
        var watcher = sheet.AddBox(0, 0, 750, 813, "#F4505C").Object.Add<PointerWatcher>();
        // SDL counts window pixels from the top, the pointer counts picture pixels from the
        // bottom: x = 300 / 2 = 150 and y = 813 - 26 / 2 = 800.
        var press = new SDL_Event { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = SDL3.SDL_BUTTON_LEFT, down = true, x = 300, y = 26 } };
        SDL3.SDL_PushEvent(&press);
        app.Steps(2);
        Assert.Equal(new Vector2(150, 800), watcher.Place);

        // Puts a window event in SDL's queue and steps once, so that the app has dealt with it on
        // return.
        void Tell(SDL_EventType type)
        {
            var happened = new SDL_Event { window = new() { type = type } };
            SDL3.SDL_PushEvent(&happened);
            app.Steps(1);
        }
        Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        // Covers the first box, but the picture must keep the old colour as long as the window is
        // minimized.
        sheet.AddBox(0, 0, 750, 813, "#45C673");
        app.Steps(2);
        Assert.Equal((false, "#F4505C"), (window.IsVisible, app.Renderer.ReadPicture().At(400, 400)));
        // The single step inside Tell is enough to bring the picture up to date.
        Tell(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        Assert.Equal("#45C673", app.Renderer.ReadPicture().At(400, 400));
        Tell(SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED);
        Assert.False(window.IsVisible);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_EXPOSED);
        Assert.True(window.IsVisible);
        Assert.False(window.IsClosing);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        Assert.True(window.IsClosing);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Textures_out_of_sight_are_given_up_and_come_back_when_they_are_shown(bool hasWindow)
    {
        using var sheet = new Sheet(300, 300, hasWindow ? new WindowOptions { Width = 300, Height = 300, Driver = "offscreen" } : null);
        var painter = sheet.App.Renderer.Painter;
        var reads = 0;
        var image = sheet.Add<RawImage>(0, 0, 50, 50);
        // The pixels come from a function that is called when they are needed, so reads counts how
        // often the texture had to be filled.
        image.Texture = new Texture(1, 1, pixels =>
        {
            reads++;
            pixels.Fill(255);
        });
        sheet.Shoot();
        // The time handed in lies 100 seconds ahead, which spares the test the waiting. The image
        // was in the last frame, so its texture is kept and reads stays at 1.
        painter.Tidy(Environment.TickCount64 + 100_000);
        image.Color = Color.Parse("#FF0000");
        sheet.Shoot();
        Assert.Equal(1, reads);

        image.Object.SetActive(false);
        // This frame goes by without the image, so the next Tidy gives its texture up and showing
        // it again needs a second read.
        sheet.Shoot();
        painter.Tidy(Environment.TickCount64 + 200_000);
        image.Object.SetActive(true);
        Assert.Equal("#FF0000", sheet.Shoot().At(10, 10));
        Assert.Equal(2, reads);
    }

    [Fact]
    public void A_screen_on_which_nothing_moves_is_drawn_once()
    {
        using var sheet = new Sheet(300, 300, new WindowOptions { Width = 300, Height = 300, Driver = "offscreen" });
        var image = sheet.Add<RawImage>(0, 0, 50, 50);
        image.Texture = new Texture(1, 1, [255, 0, 0, 255]);
        var app = sheet.App;
        // The first painting has to be over before the counting starts.
        app.Steps(5);
        // Tells how many of the five frames after a change were painted: 0 without a change, and 1
        // when only the first of them had something new.
        int Painted(Action change)
        {
            var before = app.Renderer.Painted;
            change();
            app.Steps(5);
            return app.Renderer.Painted - before;
        }
        Assert.Equal(0, Painted(() => { }));
        Assert.Equal(1, Painted(() => image.Rect!.AnchoredPosition = new(5, 0)));
        // The array is written in place, so Change has to announce it. Red with full green is the
        // yellow read at the end.
        Assert.Equal(1, Painted(() => { image.Texture.Pixels[1] = 255; image.Texture.Change(); }));
        Assert.Equal(1, Painted(() => sheet.Canvas.Get<Canvas>()!.Blur = 0.5f));
        Assert.Equal("#FFFF00", app.Renderer.ReadPicture().At(25, 25));
    }
}
