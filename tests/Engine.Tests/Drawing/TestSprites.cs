namespace Engine.Tests;

/// <summary>Pictures made in code, so that these tests need no content.</summary>
internal static class TestSprites
{
    /// <summary>A soft-edged disc that is red on its left and green on its right, with clear corners.</summary>
    public static Sprite Disc(int size, Border border = default)
    {
        var pixels = new byte[size * size * 4];
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
            {
                var middle = (size - 1) * 0.5f;
                var alpha = Math.Clamp(size * 0.5f - MathF.Sqrt((x - middle) * (x - middle) + (y - middle) * (y - middle)), 0f, 1f);
                var at = (y * size + x) * 4;
                pixels[at + (x < size / 2 ? 0 : 1)] = pixels[at + 3] = (byte)(alpha * 255f);
            }
        return new Sprite("disc", new Texture(size, size, pixels), new(0, 0, size, size)) { Border = border };
    }
}
