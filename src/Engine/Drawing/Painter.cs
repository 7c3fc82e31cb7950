using System.Numerics;

namespace Engine;

/// <summary>
/// Puts batches on a picture. One implementation draws with the machine's graphics, one with the processor; both give the
/// same picture. Places are in pixels from the upper left corner.
/// </summary>
internal interface IPainter : IDisposable
{
    /// <summary>Starts a picture of one colour.</summary>
    void Begin(int width, int height, Color background);

    void Draw(DrawBatches batches);

    /// <summary>
    /// Lays a clear sheet over a part of the picture, which takes all that is drawn until it is closed. They may be stacked.
    /// </summary>
    void Open(PixelArea area);

    /// <summary>Mixes the uppermost sheet into what lies below it.</summary>
    void Close(BlendMode blend);

    /// <summary>Softens all that was drawn so far, by a strength of 0 to 1.</summary>
    void Blur(float strength);

    /// <summary>The picture is complete.</summary>
    void End();

    /// <summary>The last complete picture.</summary>
    Screenshot Read();

    /// <summary>Gives memory free that textures out of sight take.</summary>
    /// <param name="now">Milliseconds of the machine's clock.</param>
    void Tidy(long now);
}

/// <summary>Whole pixels from the upper left corner; the last ones are left out.</summary>
internal readonly record struct PixelArea(int Left, int Top, int Right, int Bottom)
{
    public int Width => Right - Left;
    public int Height => Bottom - Top;

    /// <summary>All pixels of a picture that something touches.</summary>
    public static PixelArea Around(Vector2 min, Vector2 max, int width, int height)
    {
        int left = Math.Clamp((int)MathF.Floor(min.X), 0, width), top = Math.Clamp((int)MathF.Floor(min.Y), 0, height);
        return new(left, top, Math.Clamp((int)MathF.Ceiling(max.X), left, width), Math.Clamp((int)MathF.Ceiling(max.Y), top, height));
    }
}
