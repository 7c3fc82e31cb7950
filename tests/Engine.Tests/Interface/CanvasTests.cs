/*
 * Checks how canvases take their size, scale and place from the screen and the camera, and when a
 * canvas counts as a root. A root canvas is sized in its own units and laid over the camera's
 * view, so tests compare both its units and where its corners or parts end up.
 */
using System.Numerics;

namespace Engine.Tests;

public class CanvasTests
{
    /// <summary>
    /// Width fixes 750 units across, Height 1626 units up, and the other side follows the screen's
    /// shape: 2400 * 750 / 1080 = 1666.667 and 2560 * 1626 / 1440 = 2890.667.
    /// </summary>
    [Theory]
    [InlineData(1080, 2400, ScaleMatch.Width, 750, 1666.667f)]
    [InlineData(2560, 1440, ScaleMatch.Height, 2890.667f, 1626)]
    [InlineData(1, 3000, ScaleMatch.Width, 750, 2250000)]
    public void A_root_canvas_fills_the_view_in_its_own_units(int width, int height, ScaleMatch match, float unitsX, float unitsY)
    {
        using var stage = new Stage(width, height);
        var camera = stage.App.Canvases.MainCamera!;
        (camera.HalfHeight, camera.Transform.Position) = (8, new(3, -2, -5));
        stage.Root.Get<CanvasScaler>()!.Match = match;
        var size = stage.Root.Rect!.Size;
        Assert.Equal(unitsX, size.X, unitsX * 1e-5f);
        Assert.Equal(unitsY, size.Y, unitsY * 1e-5f);

        stage.Step();
        var corners = new Vector3[4];
        stage.Root.Rect.GetWorldCorners(corners);
        // Corner 0 is the lower left and 2 the upper right, so they must meet the screen's (0, 0)
        // and its full size.
        Assert.True(Vector3.Distance(corners[0], camera.ToWorld(Vector2.Zero)) < 1e-3f, $"{corners[0]}");
        Assert.True(Vector3.Distance(corners[2], camera.ToWorld(new(width, height))) < 1e-3f, $"{corners[2]}");
    }

    [Fact]
    public void A_canvas_follows_screen_and_camera_at_once()
    {
        using var stage = new Stage();
        var box = stage.Add("box", x: 100);
        // No step follows, so size, scale and places must be right as soon as they are asked for.
        stage.App.Screen.Resize(1500, 3252);
        Assert.Equal(new Vector2(750, 1626), stage.Root.Rect!.Size);
        Assert.Equal(2, stage.Canvas.ScaleFactor);
        // The middle is at 750 and the box 100 units to its right at scale 2: 750 + 200 = 950.
        Assert.Equal(950, stage.PlaceOf(box).X, 0.01f);

        var other = stage.App.Scene.Create("Other").Add<Camera>();
        other.Transform.Position = new(100, 0, 0);
        stage.Canvas.Camera = other;
        Assert.Equal(100, stage.Root.Transform.Position.X, 0.001f);
        // The canvas went along with its camera, so on the screen the box stays put.
        Assert.Equal(950, stage.PlaceOf(box).X, 0.01f);
    }

    [Fact]
    public void Canvases_below_a_plain_group_are_roots_and_nested_ones_stay_where_they_are()
    {
        using var stage = new Stage();
        var group = stage.App.Scene.Create("Screens", isRect: true);
        var screen = stage.AddCanvas("Screen");
        // The group has a rect but no canvas, so the screen is still a root and fills the view.
        screen.Object.SetParent(group);
        stage.Step();
        Assert.True(screen.IsRoot);
        Assert.Equal(new Vector2(750, 1626), screen.Rect!.Size);
        var nested = stage.Add("nested", screen.Object, x: 10, width: 50).Add<Canvas>();
        Assert.Equal(screen, nested.Root);
        Assert.Equal(50, nested.Rect!.Size.X);

        screen.Object.SetParent(stage.Root); // From now on a part like any other.
        stage.Step();
        // The scale and place it had as a root must not linger once it has a canvas above it.
        Assert.Equal((Vector3.One, Vector3.Zero), (screen.Transform.LocalScale, screen.Transform.LocalPosition));
    }
}
