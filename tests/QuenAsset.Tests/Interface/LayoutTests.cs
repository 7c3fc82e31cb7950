/*
 * Checks the turning of children around a wheel, and that the spacing and offset set through
 * TextUtility reach the Text beside it.
 */
using Engine;

namespace QuenAsset.Tests.Interface;

public class LayoutTests : Stage
{
    [Fact]
    public void Spokes_stand_around_the_wheel()
    {
        var wheel = Scene.Create("wheel").Add<CircleRotationLayout>();
        for (var i = 0; i < 4; i++) Scene.Create("spoke", wheel.Object);
        wheel.Refresh();
        // Four children stand 360 / 4 = 90 degrees apart, turning backwards from 0.
        Assert.Equal([0f, 270f, 180f, 90f], wheel.Object.Children.Select(child => child.Transform.LocalEuler.Z));
    }

    [Fact]
    public void The_language_adds_to_the_spacing_of_the_screen()
    {
        var label = Scene.Create("label", isRect: true);
        var utility = label.Add<TextUtility>();
        var text = label.Get<Text>()!;
        text.Content = "lantern";
        text.LetterSpacing = 5f; // What the text has of its own stays.
        var width = text.PreferredWidth;
        utility.SetExtraSpacing(10f);
        utility.SetExtraOffset(new(1f, -2f));
        // Seven letters have six gaps, and an extra spacing of 10 is a tenth of the text size.
        Assert.Equal(width + 6 * text.Size * 0.1f, text.PreferredWidth, 0.01f);
        Assert.Equal(new(1f, -2f), text.Offset);
        text.OwnSpacings = [new('n', 50f)];
        // The letter n occurs twice, and its 50 adds half the size each time, even at the end.
        Assert.Equal(width + 6 * text.Size * 0.1f + 2 * text.Size * 0.5f, text.PreferredWidth, 0.01f);
    }
}
