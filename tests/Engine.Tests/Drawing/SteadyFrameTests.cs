/*
 * Moves 100 sprites and rewrites 20 labels in each frame, and checks that frames allocate nothing
 * once the scene has settled.
 */
namespace Engine.Tests;

public class SteadyFrameTests
{
    [Fact]
    public void Moving_sprites_and_changing_labels_allocate_nothing()
    {
        using var sheet = new Sheet(400, 400);
        var disc = TestSprites.Disc(16);
        var sprites = new SpriteRenderer[100];
        var labels = new Text[20];
        for (var i = 0; i < sprites.Length; i++)
        {
            sprites[i] = sheet.App.Scene.Create("sprite").Add<SpriteRenderer>();
            (sprites[i].Sprite, sprites[i].Size) = (disc, new(0.5f));
        }
        var clip = sheet.Add<RectClip>(0, 0, 200, 200);
        for (var i = 0; i < labels.Length; i++) labels[i] = sheet.Add<Text>(i * 20, i * 20, 80, 20, clip.Object);
        // Grows by 20 a frame, one for each label, so after 400 frames it is 9000 and the labels
        // keep four digits throughout.
        var value = 1000;
        void Frame()
        {
            // Digits are written to the stack, as a string for each label would itself count as
            // garbage.
            Span<char> digits = stackalloc char[12];
            foreach (var sprite in sprites) sprite.Transform.LocalPosition = new(value % 100 * 0.03f, 0f, 0f);
            foreach (var label in labels)
            {
                value++.TryFormat(digits, out var length);
                label.SetContent(digits[..length]);
            }
            sheet.App.Step(1 / 60.0);
        }
        // Whatever is allocated only in the first frames is done with before the measuring starts.
        for (var i = 0; i < 300; i++) Frame();
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++) Frame();
        }));
    }
}
