/*
 * Checks how the main camera fits the field into screens of different shape, against a reference
 * of 750 by 1626.
 */
namespace HollowLantern.Tests.Start;

public sealed class MainCameraTests : GameStage
{
    [Theory]
    [InlineData(750, 1626, 1f, 5f)]
    [InlineData(1500, 1626, 1f, 5f)]
    [InlineData(375, 1626, 1f, 10f)]
    [InlineData(750, 1626, 2f, 10f)]
    [InlineData(375, 1626, 2f, 20f)]
    public void The_field_fits_and_its_upper_edge_stays(int width, int height, float fieldSize, float halfHeight)
    {
        App.Layers.Set(Main.Layers);
        App.Screen.Resize(width, height);
        var camera = MainCamera.Instance;
        camera.FieldSize = fieldSize;
        camera.Refresh();
        Assert.Equal(halfHeight, camera.Camera.HalfHeight, 0.001f);
        // On a screen of half the width HalfHeight doubles to 10, so the camera sinks to Y = -5
        // and the upper edge stays at 5.
        Assert.Equal(5f * fieldSize, camera.Transform.Position.Y + halfHeight, 0.001f);
        // What is as wide as the canvas is as wide in the world.
        var canvas = Math.Min(1f, width / 750f * 1626 / height);
        // There, 20 × 750 / 1626 × 0.5 is about 4.61, the same as on the full width.
        Assert.Equal(camera.Camera.HalfHeight * 2f * 750f / 1626f * canvas, camera.GetWorldDistance(750f), 0.001f);
    }
}
