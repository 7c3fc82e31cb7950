/*
 * Loads the engine without the game: Fill builds a field of circling sprites and a canvas of
 * counting labels, whose own components change them in every step. Run owns and disposes the
 * application that Fill returns. It times plain frames, then frames in which sprites are switched
 * on and off, and finally the reading back of the picture.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>A busy battle: 4,000 sprites that move in every frame, and 300 labels that say something else in every frame.</summary>
public static class BusyScene
{
    private const int Sprites = 4000, Labels = 300, Textures = 3;

    /// <summary>Flies a round of its own.</summary>
    private sealed class Flight : Component
    {
        public Vector3 Middle;
        public float Turn;

        protected override void OnUpdate()
        {
            // Turn is an angle in radians that grows by one each second, so a round of radius 1
            // takes about 6.3 seconds.
            Turn += App.Clock.Delta;
            var (sin, cos) = MathF.SinCos(Turn);
            Transform.LocalPosition = Middle + new Vector3(cos, sin, 0f);
        }
    }

    /// <summary>Writes a number that grows.</summary>
    private sealed class Counter : Component
    {
        public Text Text = null!;
        private int _value = 1000;

        protected override void OnUpdate()
        {
            // Lives on the stack, so formatting allocates nothing. The longest int in this format,
            // "-2,147,483,648", has 14 characters and fits.
            Span<char> digits = stackalloc char[16];
            _value += 7;
            _value.TryFormat(digits, out var length, "N0", System.Globalization.CultureInfo.InvariantCulture);
            Text.SetContent(digits[..length]);
        }
    }

    public static void Run()
    {
        using var app = Fill();
        Measure.Frames($"{Sprites} moving sprites, {Labels} changing labels", () => app.Step(1 / 60.0));
        Console.WriteLine($"{"",-58} {app.Renderer.DrawCalls} draw calls");
        // The sprites are the only children of the field, so positions 0 to Sprites - 1 all exist.
        var bullets = app.Scene.Find("field")!.Children;
        var next = 0;
        Measure.Frames("the same, while 100 sprites come and 100 go", () =>
        {
            // A window of 100 hidden sprites moves along the list. The first call hides 0 to 99
            // and shows 3,900 to 3,999, which were visible anyway; the second hides 100 to 199 and
            // brings 0 to 99 back. After 3,999 it starts over at 0.
            for (var i = 0; i < 100; i++, next = (next + 1) % Sprites)
            {
                bullets[next].SetActive(false);
                bullets[(next + Sprites - 100) % Sprites].SetActive(true);
            }
            app.Step(1 / 60.0);
        });
        var start = System.Diagnostics.Stopwatch.GetTimestamp();
        for (var i = 0; i < 20; i++) app.Renderer.ReadPicture();
        Console.WriteLine($"{"",-58} {System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds / 20:F1} ms for its pixels without graphics");
    }

    private static Application Fill()
    {
        var app = Measure.Application();
        // Flight and Counter belong to this assembly, which is registered before either is added
        // to an object.
        app.Types.AddAssembly(typeof(BusyScene).Assembly);
        var sprites = new Sprite[Textures];
        for (var i = 0; i < Textures; i++)
        {
            var pixels = new byte[64 * 64 * 4];
            // All four bytes of a pixel get the same value, 100, 150 or 200, so the three textures
            // differ.
            Array.Fill(pixels, (byte)(100 + 50 * i));
            sprites[i] = new Sprite($"sprite {i}", new Texture(64, 64, pixels), new(0, 0, 64, 64), 160f);
        }
        var field = app.Scene.Create("field");
        for (var i = 0; i < Sprites; i++)
        {
            var bullet = app.Scene.Create("bullet", field);
            // Texture and order both come from i % Textures, so sprites of the same order share a
            // texture.
            var drawn = bullet.Add<SpriteRenderer>();
            (drawn.Sprite, drawn.Order) = (sprites[i % Textures], i % Textures);
            // Starting at the angle i keeps the sprites from moving in step.
            var flight = bullet.Add<Flight>();
            (flight.Middle, flight.Turn) = (new(app.Random.Range(-2f, 2f), app.Random.Range(-4f, 4f), 0f), i);
        }
        var canvas = app.Scene.Create("interface", isRect: true);
        // Above the sprites, whose orders run from 0 to 2.
        canvas.Add<Canvas>().Order = 10;
        var style = new LetterStyle { Bottom = Color.Parse("#FFE9B8"), Rim = Color.Parse("#3B2350"), RimWidth = 0.17f };
        for (var i = 0; i < Labels; i++)
        {
            var label = app.Scene.Create("label", canvas, isRect: true);
            // Ten labels to a row, 30 rows: label 37 is in column 7 of row 3, at x = 7 * 70 - 330
            // = 160 and y = 3 * 50 - 750 = -600.
            label.Rect!.AnchoredPosition = new(i % 10 * 70 - 330, i / 10 * 50 - 750);
            var text = label.Add<Text>();
            (text.Size, text.Style) = (20f, style);
            label.Add<Counter>().Text = text;
        }
        return app;
    }
}
