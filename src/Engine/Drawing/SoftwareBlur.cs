namespace Engine;

/// <summary>Shrinks a picture three times by half and stretches it back.</summary>
internal static class SoftwareBlur
{
    public static void Apply(byte[] pixels, int width, int height, float strength)
    {
        var small = new Texture(width, height, pixels);
        for (var i = 0; i < 3; i++) small = Resized(small, Math.Max(1, small.Width / 2), Math.Max(1, small.Height / 2));
        small = Resized(small, Math.Max(1, width / 4), Math.Max(1, height / 4));
        Stretch(small, pixels, width, height, strength);
    }

    private static Texture Resized(Texture from, int width, int height)
    {
        var to = new byte[width * height * 4];
        Stretch(from, to, width, height, 1f);
        return new Texture(width, height, to);
    }

    private static void Stretch(Texture from, byte[] to, int width, int height, float alpha)
    {
        Span<Vertex> quad = stackalloc Vertex[4];
        MeshBuilder.SetRect(quad, new(0f, 0f, width, height), new(0f, 1f, 1f, -1f), new(alpha, alpha, alpha, alpha));
        var call = new DrawBatch { Texture = from, IndexCount = 6 };
        new Raster(to, width, 0, height).Draw(call, quad.ToArray(), [0, 1, 2, 0, 2, 3]);
    }
}
