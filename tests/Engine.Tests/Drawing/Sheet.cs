/*
 * Gives drawing tests a driver with a canvas, ways to hang parts on it, and pixels as text to
 * compare. A test adds its parts first and then calls Shoot, which steps one frame before it reads
 * the picture, so changes made just before are in it.
 */
namespace Engine.Tests;

/// <summary>A small screen with one canvas of the same size: a unit is a pixel, places count from the upper left corner.</summary>
internal sealed class Sheet : Driver
{
    public Sheet(int width = 100, int height = 100, WindowOptions? window = null) : base(new DriverOptions { Width = width, Height = height, Window = window }) =>
        Canvas = AddCanvas("canvas");

    public SceneObject Canvas { get; }

    public SceneObject AddCanvas(string name, int order = 0)
    {
        var made = App.Scene.Create(name, isRect: true);
        made.Add<Canvas>().Order = order;
        return made;
    }

    public T Add<T>(float x, float y, float width, float height, SceneObject? parent = null) where T : Component, new()
    {
        // Anchors and pivot all sit in the upper left corner, where y grows upward, so y is
        // negated: a y of 20 becomes -20, 20 below the parent's top.
        var made = App.Scene.Create(typeof(T).Name, parent ?? Canvas, isRect: true);
        (made.Rect!.AnchorMin, made.Rect.AnchorMax, made.Rect.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        (made.Rect.SizeDelta, made.Rect.AnchoredPosition) = (new(width, height), new(x, -y));
        return made.Add<T>();
    }

    public Image AddBox(float x, float y, float width, float height, string color, SceneObject? parent = null)
    {
        var box = Add<Image>(x, y, width, height, parent);
        box.Color = Color.Parse(color);
        return box;
    }

    /// <summary>Draws a frame and reads it.</summary>
    public Screenshot Shoot()
    {
        Step();
        return App.Renderer.ReadPicture();
    }
}

internal static class PictureChecks
{
    /// <summary>The pixel as "#RRGGBB".</summary>
    public static string At(this Screenshot picture, int x, int y)
    {
        // Rows follow each other with four bytes a pixel: (8, 8) in a picture 100 wide starts at
        // (8 * 100 + 8) * 4 = 3232.
        var at = (y * picture.Width + x) * 4;
        return $"#{picture.Pixels[at]:X2}{picture.Pixels[at + 1]:X2}{picture.Pixels[at + 2]:X2}";
    }
}
