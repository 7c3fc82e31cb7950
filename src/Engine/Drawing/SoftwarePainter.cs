using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Draws with the processor alone, the same on every machine: for runs without a display, tests, and windows on machines
/// without usable graphics.
/// </summary>
internal sealed class SoftwarePainter : IPainter
{
    private byte[] _pixels = [];
    private int _width, _height;

    public void Begin(int width, int height, Color background)
    {
        (_width, _height) = (width, height);
        if (_pixels.Length != width * height * 4) _pixels = new byte[width * height * 4];
        var color = (uint)(background.R * 255f + 0.5f) | (uint)(background.G * 255f + 0.5f) << 8 | (uint)(background.B * 255f + 0.5f) << 16 | 255u << 24;
        MemoryMarshal.Cast<byte, uint>(_pixels.AsSpan()).Fill(color);
    }

    public void Draw(DrawBatches batches)
    {
        var target = new Raster(_pixels, _width, _height);
        foreach (ref readonly var call in batches.Calls) target.Draw(call, batches.Vertices, batches.Indices);
    }

    public Screenshot Read() => new(_width, _height, [.. _pixels]);

    public void Dispose() { }
}
