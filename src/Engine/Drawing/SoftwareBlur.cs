namespace Engine;

/// <summary>
/// Shrinks a picture by half a few times and stretches it back step by step. Each step takes exactly two pixels for one or
/// one for two, whatever the size: uneven steps would leave stripes.
/// </summary>
internal static class SoftwareBlur
{
    /// <summary>How often the picture is halved.</summary>
    public const int Steps = 3;

    /// <summary>Pixels of a side after so many halvings; an odd one is rounded up.</summary>
    public static int Halved(int size, int steps) => (size + (1 << steps) - 1) >> steps;

    public static void Apply(byte[] pixels, int width, int height, float strength)
    {
        var small = new Texture(width, height, pixels);
        for (var i = 1; i <= Steps; i++) small = Resized(small, Halved(width, i), Halved(height, i), 2f);
        for (var i = Steps - 1; i > 0; i--) small = Resized(small, Halved(width, i), Halved(height, i), 0.5f);
        Stretch(small, pixels, width, height, 0.5f, strength);
    }

    /// <summary>A quad that covers a target of this size with as many pixels of another texture for each of its own.</summary>
    public static void SetQuad(Span<Vertex> quad, int width, int height, int fromWidth, int fromHeight, float scale, float alpha)
    {
        float u = width * scale / fromWidth, v = height * scale / fromHeight;
        MeshBuilder.SetRect(quad, new(0f, 0f, width, height), new(0f, v, u, -v), new(alpha, alpha, alpha, alpha));
    }

    private static Texture Resized(Texture from, int width, int height, float scale)
    {
        var to = new byte[width * height * 4];
        Stretch(from, to, width, height, scale, 1f);
        return new Texture(width, height, to);
    }

    private static void Stretch(Texture from, byte[] to, int width, int height, float scale, float alpha)
    {
        var quad = new Vertex[4];
        SetQuad(quad, width, height, from.Width, from.Height, scale, alpha);
        new Raster(to, width, 0, height).Draw(new DrawBatch { Texture = from, IndexCount = 6 }, quad, [0, 1, 2, 0, 2, 3]);
    }
}
