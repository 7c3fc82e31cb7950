using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Fills quads into premultiplied RGBA pixels as graphics hardware does: a pixel belongs to a shape when its middle does,
/// textures are smoothed between four pixels. A channel lies in 16 bits while it is worked on.
/// </summary>
/// <param name="fromRow">First row to fill; those before are another one's.</param>
internal readonly ref struct Raster(byte[] pixels, int width, int fromRow, int toRow)
{
    private static readonly Vector128<ushort> Full = Vector128.Create((ushort)256);
    private static readonly Vector128<ushort> LeftWeight = Vector128.Create((ushort)256, 256, 256, 256, 0, 0, 0, 0);
    private static readonly Vector128<ushort> RightStep = Vector128.Create((ushort)65535, 65535, 65535, 65535, 1, 1, 1, 1);
    private static readonly Vector128<ushort> Most = Vector128.Create((ushort)255);

    private readonly Span<uint> _pixels = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());

    /// <summary>What fills a shape.</summary>
    private readonly ref struct Fill
    {
        public ReadOnlySpan<uint> Texels { get; init; }
        public int Width { get; init; }
        public int Height { get; init; }
        public bool IsSmooth { get; init; }
        public bool IsRepeated { get; init; }
        public BlendMode Blend { get; init; }
    }

    public void Draw(in DrawBatch call, Vertex[] vertices, int[] indices)
    {
        var texture = call.Texture;
        var fill = new Fill
        {
            Texels = texture is null ? default : MemoryMarshal.Cast<byte, uint>(texture.Pixels.AsSpan()),
            Width = texture?.Width ?? 0,
            Height = texture?.Height ?? 0,
            IsSmooth = texture?.IsSmooth ?? false,
            IsRepeated = call.IsRepeated,
            Blend = call.Blend,
        };
        for (var i = call.FirstIndex; i < call.FirstIndex + call.IndexCount; i += 6)
        {
            var quad = vertices.AsSpan(indices[i], 4);
            if (IsUpright(quad)) DrawUpright(quad, fill);
            else
            {
                DrawTriangle(quad[0], quad[1], quad[2], fill);
                DrawTriangle(quad[0], quad[2], quad[3], fill);
            }
        }
    }

    /// <summary>Mixes in some columns of another picture of the same size.</summary>
    public void Lay(byte[] above, int fromColumn, int toColumn, BlendMode blend)
    {
        var from = MemoryMarshal.Cast<byte, uint>(above.AsSpan());
        for (var y = fromRow; y < toRow; y++)
            for (var i = y * width + fromColumn; i < y * width + toColumn; i++) _pixels[i] = Mix(_pixels[i], Widen(from[i]), blend);
    }

    private static bool IsUpright(ReadOnlySpan<Vertex> q) =>
        q[0].Position.X == q[1].Position.X && q[2].Position.X == q[3].Position.X &&
        q[1].Position.Y == q[2].Position.Y && q[0].Position.Y == q[3].Position.Y &&
        q[0].Color == q[3].Color && q[1].Color == q[2].Color;

    private void DrawUpright(ReadOnlySpan<Vertex> q, in Fill fill)
    {
        Vector2 a = q[1].Position, b = q[3].Position;
        int x0 = Pixel(Math.Min(a.X, b.X)), x1 = Pixel(Math.Max(a.X, b.X));
        int y0 = Pixel(Math.Min(a.Y, b.Y)), y1 = Pixel(Math.Max(a.Y, b.Y));
        (x0, y0, x1, y1) = (Math.Max(x0, 0), Math.Max(y0, fromRow), Math.Min(x1, width), Math.Min(y1, toRow));
        if (x0 >= x1 || y0 >= y1) return;
        Vector2 size = b - a, uvSize = q[3].Uv - q[1].Uv;
        float u = q[1].Uv.X + (x0 + 0.5f - a.X) * uvSize.X / size.X, uStep = uvSize.X / size.X;
        for (var y = y0; y < y1; y++)
        {
            var t = (y + 0.5f - a.Y) / size.Y;
            var color = q[0].Color == q[1].Color ? Channels(q[0].Color) : Vector4.Lerp(Channels(q[1].Color), Channels(q[0].Color), t);
            DrawRow(y, x0, x1, u, q[1].Uv.Y + t * uvSize.Y, uStep, 0f, color, Vector4.Zero, fill);
        }
    }

    private void DrawTriangle(in Vertex a, in Vertex b, in Vertex c, in Fill fill)
    {
        Vector2 ab = b.Position - a.Position, ac = c.Position - a.Position;
        var area = ab.X * ac.Y - ab.Y * ac.X;
        if (MathF.Abs(area) < 1e-6f) return;
        var top = Math.Max(fromRow, Pixel(Math.Min(a.Position.Y, Math.Min(b.Position.Y, c.Position.Y))));
        var bottom = Math.Min(toRow, Pixel(Math.Max(a.Position.Y, Math.Max(b.Position.Y, c.Position.Y))));
        // How uv and colour change with x and y.
        Vector2 uvB = b.Uv - a.Uv, uvC = c.Uv - a.Uv;
        Vector2 uvX = (uvB * ac.Y - uvC * ab.Y) / area, uvY = (uvC * ab.X - uvB * ac.X) / area;
        Vector4 color = Channels(a.Color), colorB = Channels(b.Color) - color, colorC = Channels(c.Color) - color;
        Vector4 colorX = (colorB * ac.Y - colorC * ab.Y) / area, colorY = (colorC * ab.X - colorB * ac.X) / area;
        for (var y = top; y < bottom; y++)
        {
            float middle = y + 0.5f, left = float.MaxValue, right = float.MinValue;
            Meet(a.Position, b.Position, middle, ref left, ref right);
            Meet(b.Position, c.Position, middle, ref left, ref right);
            Meet(c.Position, a.Position, middle, ref left, ref right);
            int x0 = Math.Max(0, Pixel(left)), x1 = Math.Min(width, Pixel(right));
            if (x0 >= x1) continue;
            float x = x0 + 0.5f - a.Position.X, down = middle - a.Position.Y;
            var uv = a.Uv + uvX * x + uvY * down;
            DrawRow(y, x0, x1, uv.X, uv.Y, uvX.X, uvX.Y, color + colorX * x + colorY * down, colorX, fill);
        }
    }

    /// <summary>Where an edge crosses a row. Both triangles at an edge get the same answer, so no gap opens.</summary>
    private static void Meet(Vector2 a, Vector2 b, float y, ref float left, ref float right)
    {
        if (a.Y > b.Y) (a, b) = (b, a);
        if (y < a.Y || y >= b.Y) return;
        var x = a.X + (b.X - a.X) * ((y - a.Y) / (b.Y - a.Y));
        (left, right) = (Math.Min(left, x), Math.Max(right, x));
    }

    /// <summary>The first pixel whose middle is not before a place.</summary>
    private static int Pixel(float place) => (int)MathF.Ceiling(Math.Clamp(place, -1e6f, 1e6f) - 0.5f);

    private static Vector4 Channels(Color color) => Unsafe.BitCast<Color, Vector4>(color) * 256f;

    private void DrawRow(int y, int x0, int x1, float u, float v, float uStep, float vStep, Vector4 color, Vector4 colorStep, in Fill fill)
    {
        var row = _pixels.Slice(y * width + x0, x1 - x0);
        if (fill.Texels.IsEmpty)
        {
            FillRow(row, color, colorStep, fill.Blend);
            return;
        }
        // Texture places in 1/65536 of a pixel, of the upper left of the four pixels that count.
        var smooth = fill.IsSmooth ? 0.5f : 0f;
        long tu = (long)((u * fill.Width - smooth) * 65536f), tv = (long)((v * fill.Height - smooth) * 65536f);
        long du = (long)(uStep * fill.Width * 65536f), dv = (long)(vStep * fill.Height * 65536f);
        var tint = Tint(color);
        if (colorStep == Vector4.Zero && fill.Blend == BlendMode.Normal && fill.IsSmooth)
        {
            // Nearly everything on a screen comes this way; most of it lies far enough from the texture's edges.
            var inside = InsideOf(row.Length, tu, du, fill.Width).Intersect(InsideOf(row.Length, tv, dv, fill.Height));
            CoverRow(row[..inside.From], tu, tv, du, dv, tint, fill);
            CoverInside(row[inside.From..inside.To], tu + du * inside.From, tv + dv * inside.From, du, dv, tint, fill);
            CoverRow(row[inside.To..], tu + du * inside.To, tv + dv * inside.To, du, dv, tint, fill);
            return;
        }
        for (var i = 0; i < row.Length; i++, tu += du, tv += dv)
            row[i] = Mix(row[i], (Sample(tu, tv, fill) * Tint(color + colorStep * i)) >>> 8, fill.Blend);
    }

    private static void FillRow(Span<uint> row, Vector4 color, Vector4 colorStep, BlendMode blend)
    {
        var plain = Vector128.Min(Tint(color), Most);
        if (colorStep == Vector4.Zero && blend == BlendMode.Normal && plain[3] == 255)
        {
            row.Fill(Vector128.Narrow(plain, plain).AsUInt32().ToScalar());
            return;
        }
        for (var i = 0; i < row.Length; i++) row[i] = Mix(row[i], Vector128.Min(Tint(color + colorStep * i), Most), blend);
    }

    private static void CoverRow(Span<uint> row, long u, long v, long uStep, long vStep, Vector128<ushort> tint, in Fill fill)
    {
        for (var i = 0; i < row.Length; i++, u += uStep, v += vStep)
            row[i] = Mix(row[i], (Sample(u, v, fill) * tint) >>> 8, BlendMode.Normal);
    }

    /// <summary>The pixels of a row whose four neighbours lie in the texture, on one axis.</summary>
    private static Stretch InsideOf(int count, long from, long step, int size)
    {
        long last = ((long)(size - 1) << 16) - 1;
        if (step == 0) return from >= 0 && from <= last ? new(0, count) : default;
        long enter = step > 0 ? from : last - from, leave = step > 0 ? last - from : from, pace = Math.Abs(step);
        var first = enter >= 0 ? 0 : (-enter + pace - 1) / pace;
        var end = leave < 0 ? 0 : leave / pace + 1;
        return new((int)Math.Min(first, count), (int)Math.Clamp(end, Math.Min(first, count), count));
    }

    private readonly record struct Stretch(int From, int To)
    {
        public Stretch Intersect(Stretch other)
        {
            var from = Math.Max(From, other.From);
            return new(from, Math.Max(from, Math.Min(To, other.To)));
        }
    }

    /// <summary>The same as <see cref="CoverRow"/> without a look at the edges: several times as fast.</summary>
    private static unsafe void CoverInside(Span<uint> row, long u, long v, long uStep, long vStep, Vector128<ushort> tint, in Fill fill)
    {
        var isTinted = tint != Full;
        var isStraight = vStep == 0 && uStep == 65536 && ((u | v) & 0xFF00) == 0;
        fixed (uint* texels = fill.Texels)
        fixed (uint* pixels = row)
        {
            var width = fill.Width;
            for (var i = 0; i < row.Length; i++, u += uStep, v += vStep)
            {
                var at = texels + (v >> 16) * width + (u >> 16);
                Vector128<ushort> texel;
                if (isStraight)
                {
                    if (*at == 0) continue;
                    texel = Widen(*at);
                }
                else
                {
                    ulong upper = *(ulong*)at, lower = *(ulong*)(at + width);
                    if ((upper | lower) == 0) continue;
                    texel = Blend4(Pair(upper), Pair(lower), (int)(u >> 8) & 255, (int)(v >> 8) & 255);
                }
                if (isTinted) texel = (texel * tint) >>> 8;
                uint alpha = texel[3];
                if (alpha < 255) texel += (Widen(pixels[i]) * (ushort)(256 - alpha - (alpha >> 7))) >>> 8;
                texel = Vector128.Min(texel, Most);
                pixels[i] = Vector128.Narrow(texel, texel).AsUInt32().ToScalar();
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Blend4(Vector128<ushort> upper, Vector128<ushort> lower, int right, int down)
    {
        var mixed = (upper * (ushort)(256 - down) + lower * (ushort)down) >>> 8;
        mixed *= LeftWeight + RightStep * (ushort)right;
        return (mixed + Vector128.Shuffle(mixed.AsUInt64(), Vector128.Create(1UL, 0UL)).AsUInt16()) >>> 8;
    }

    private static Vector128<ushort> Tint(Vector4 color)
    {
        var whole = Vector128.ConvertToInt32(Vector4.Clamp(color, Vector4.Zero, new(256f)).AsVector128());
        return Vector128.Narrow(whole, whole).AsUInt16();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Widen(uint pixel) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(pixel).AsByte());

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Sample(long u, long v, in Fill fill)
    {
        int x = (int)(u >> 16), y = (int)(v >> 16);
        if (!fill.IsSmooth) return Widen(fill.Texels[Place(y, fill.Height, fill.IsRepeated) * fill.Width + Place(x, fill.Width, fill.IsRepeated)]);
        int right = (int)(u >> 8) & 255, down = (int)(v >> 8) & 255;
        Vector128<ushort> upper, lower; // Two neighbours each.
        if ((uint)x < (uint)(fill.Width - 1) && (uint)y < (uint)(fill.Height - 1))
        {
            ref var at = ref Unsafe.Add(ref MemoryMarshal.GetReference(fill.Texels), y * fill.Width + x);
            upper = Pair(Unsafe.As<uint, ulong>(ref at));
            if ((right | down) == 0) return upper;
            lower = Pair(Unsafe.As<uint, ulong>(ref Unsafe.Add(ref at, fill.Width)));
        }
        else
        {
            int x0 = Place(x, fill.Width, fill.IsRepeated), x1 = Place(x + 1, fill.Width, fill.IsRepeated);
            int y0 = Place(y, fill.Height, fill.IsRepeated) * fill.Width, y1 = Place(y + 1, fill.Height, fill.IsRepeated) * fill.Width;
            upper = Pair(fill.Texels[y0 + x0] | (ulong)fill.Texels[y0 + x1] << 32);
            lower = Pair(fill.Texels[y1 + x0] | (ulong)fill.Texels[y1 + x1] << 32);
        }
        return Blend4(upper, lower, right, down);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Pair(ulong pixels) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(pixels).AsByte());

    private static int Place(int at, int size, bool isRepeated)
    {
        if (!isRepeated) return Math.Clamp(at, 0, size - 1);
        at %= size;
        return at < 0 ? at + size : at;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint below, Vector128<ushort> above, BlendMode blend)
    {
        var alpha = above[3];
        var under = Widen(below);
        switch (blend)
        {
            case BlendMode.Normal:
                if (alpha == 0 && above[0] == 0) return below;
                above += (under * (ushort)(256 - alpha - (alpha >> 7))) >>> 8;
                break;
            case BlendMode.Add:
                above = above.WithElement(3, (ushort)0) + under;
                break;
            case BlendMode.Multiply:
                above = (((above + Vector128.Create((ushort)(255 - alpha))) * under + Most) >>> 8).WithElement(3, under[3]);
                break;
            default:
                above = (under * (ushort)(alpha + (alpha >> 7))) >>> 8;
                break;
        }
        above = Vector128.Min(above, Most);
        return Vector128.Narrow(above, above).AsUInt32().ToScalar();
    }
}
