namespace Engine;

/// <summary>
/// Which parts of a texture stop a tap: those with an alpha of at least 0.3. One bit for a square of 2 × 2 pixels,
/// so that hit tests do without the pixels.
/// </summary>
public sealed class AlphaMask
{
    private const int Threshold = 77; // 0.3 of 255, rounded up

    private readonly int _width;
    private readonly int _height;
    private readonly byte[] _bits;

    /// <summary>Takes up the <see cref="Bits"/> of a mask made earlier.</summary>
    public AlphaMask(int width, int height, byte[] bits)
    {
        (_width, _height, _bits) = ((width + 1) / 2, (height + 1) / 2, bits);
        if (bits.Length != Length(width, height)) throw new ArgumentException("The mask belongs to another texture.", nameof(bits));
    }

    /// <summary>The mask of premultiplied RGBA pixels.</summary>
    public static AlphaMask Of(int width, int height, ReadOnlySpan<byte> pixels)
    {
        var mask = new AlphaMask(width, height, new byte[Length(width, height)]);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                if (pixels[(y * width + x) * 4 + 3] < Threshold) continue;
                var bit = y / 2 * mask._width + x / 2;
                mask._bits[bit >> 3] |= (byte)(1 << (bit & 7));
            }
        return mask;
    }

    /// <summary>What a pack stores of the mask.</summary>
    public ReadOnlySpan<byte> Bits => _bits;

    /// <summary>By pixel of the texture, from its upper left corner. Nothing outside is solid.</summary>
    public bool this[int x, int y]
    {
        get
        {
            if (x < 0 || y < 0 || x / 2 >= _width || y / 2 >= _height) return false;
            var bit = y / 2 * _width + x / 2;
            return (_bits[bit >> 3] & (1 << (bit & 7))) != 0;
        }
    }

    private static int Length(int width, int height) => ((width + 1) / 2 * ((height + 1) / 2) + 7) / 8;
}
