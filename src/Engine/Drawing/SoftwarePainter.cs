using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Draws with the processor alone, the same on every machine: for runs without a display, tests, and windows on machines
/// without usable graphics.
/// </summary>
internal sealed class SoftwarePainter : IPainter
{
    private const int SmallestStrip = 64;

    private readonly List<byte[]> _sheets = [[]]; // The picture, and what was ever laid over it.
    private readonly Stack<PixelArea> _areas = [];
    private readonly TextureUse _textures = new(static texture => texture.ForgetPixels());
    private int _width, _height, _open;

    /// <summary>Premultiplied RGBA of the picture.</summary>
    public byte[] Pixels => _sheets[0];

    public void Begin(int width, int height, Color background)
    {
        if (_width != width || _height != height)
        {
            _sheets.Clear();
            _sheets.Add(new byte[width * height * 4]);
        }
        (_width, _height, _open) = (width, height, 0);
        _areas.Clear();
        _textures.BeginPicture();
        var color = (uint)(background.R * 255f + 0.5f) | (uint)(background.G * 255f + 0.5f) << 8 | (uint)(background.B * 255f + 0.5f) << 16 | 255u << 24;
        MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan()).Fill(color);
    }

    public void Draw(DrawBatches batches)
    {
        if (batches.VertexCount == 0) return;
        // Pixels are read from their packs on first use, which only one may do.
        foreach (ref readonly var call in batches.Calls)
        {
            if (call.Texture is not { } texture) continue;
            _textures.Note(texture);
            _ = texture.Pixels;
        }
        InStrips((from, to) =>
        {
            var strip = new Raster(_sheets[_open], _width, from, to);
            foreach (ref readonly var call in batches.Calls) strip.Draw(call, batches.Vertices, batches.Indices);
        });
    }

    public void Open(PixelArea area)
    {
        _areas.Push(area);
        if (++_open == _sheets.Count) _sheets.Add(new byte[Pixels.Length]);
        for (var y = area.Top; y < area.Bottom; y++) Array.Clear(_sheets[_open], (y * _width + area.Left) * 4, area.Width * 4);
    }

    public void Close(BlendMode blend)
    {
        if (_open == 0) return;
        var above = _sheets[_open--];
        var area = _areas.Pop();
        new Raster(_sheets[_open], _width, area.Top, area.Bottom).Lay(above, area.Left, area.Right, blend);
    }

    public void Blur(float strength) => SoftwareBlur.Apply(_sheets[_open], _width, _height, strength);

    public void End() { }

    public Screenshot Read() => new(_width, _height, [.. Pixels]);

    public void Tidy(long now) => _textures.Tidy(now);

    public void Dispose() { }

    /// <summary>Shares the rows out among the processor's cores.</summary>
    private void InStrips(Action<int, int> draw)
    {
        var count = Math.Min(Environment.ProcessorCount, Math.Max(1, _height / SmallestStrip));
        Parallel.For(0, count, i => draw(_height * i / count, _height * (i + 1) / count));
    }
}
