using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Fills in the pixels of a texture.</summary>
public delegate void PixelReader(Span<byte> pixels);

/// <summary>
/// A picture that can be drawn: premultiplied RGBA, first row on top. The renderer takes the pixels up when
/// it first draws the texture and again after each <see cref="Change"/>.
/// </summary>
public sealed class Texture : EngineObject
{
    private const int LargestDecoded = 4096;

    private readonly PixelReader? _read;
    private readonly Func<AlphaMask>? _loadMask;
    private byte[]? _pixels;
    private AlphaMask? _mask;

    /// <summary>A texture of given pixels, which it keeps.</summary>
    public Texture(int width, int height, byte[] pixels)
    {
        if (pixels.Length != width * height * 4) throw new ArgumentException($"{width} × {height} needs {width * height * 4} bytes, not {pixels.Length}.", nameof(pixels));
        (Width, Height, _pixels) = (width, height, pixels);
    }

    /// <summary>A texture whose pixels are read when they are first needed, and may be read again later.</summary>
    public Texture(int width, int height, PixelReader read, Func<AlphaMask>? loadMask = null)
    {
        (Width, Height, _read, _loadMask) = (width, height, read, loadMask);
    }

    /// <summary>
    /// Reads a picture that came from outside, as PNG or JPEG. Null when it is none, or larger than a screen could need. May
    /// be called from any thread.
    /// </summary>
    public static Texture? Decode(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null || codec.EncodedFormat is not (SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg)) return null;
        var info = codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Premul);
        if (info.Width > LargestDecoded || info.Height > LargestDecoded) return null;
        var pixels = new byte[info.BytesSize];
        unsafe
        {
            fixed (byte* to = pixels)
                if (codec.GetPixels(info, (nint)to) != SKCodecResult.Success) return null;
        }
        return new Texture(info.Width, info.Height, pixels);
    }

    /// <summary>In pixels.</summary>
    public int Width { get; }

    /// <summary>In pixels.</summary>
    public int Height { get; }

    /// <summary>The same picture at half the size, for where it is drawn so small that pixels would be skipped.</summary>
    public Texture? Smaller { get; init; }

    /// <summary>Smooth when scaled; switch off for pixel art.</summary>
    public bool IsSmooth { get; set; } = true;

    /// <summary>Goes up with every change; the renderer compares it with what it has taken up.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>What the renderer keeps for this texture.</summary>
    internal object? Uploaded { get; set; }

    /// <summary>Whether the pixels can be read again after they were given free.</summary>
    internal bool CanReload => _read is not null;

    /// <summary>The pixels, read now when they were not at hand.</summary>
    public byte[] Pixels
    {
        get
        {
            if (_pixels is null) _read!(_pixels = GC.AllocateUninitializedArray<byte>(Width * Height * 4));
            return _pixels;
        }
    }

    /// <summary>Reads the pixels beside the game, so that the frame that first draws the texture doesn't wait for them.</summary>
    public Task ReadAhead()
    {
        if (_pixels is not null || _read is null || Uploaded is not null) return Task.CompletedTask;
        return Aside.Read(() =>
        {
            var pixels = GC.AllocateUninitializedArray<byte>(Width * Height * 4);
            _read(pixels);
            // Whoever was faster has taken them up already.
            return Uploaded is null ? _pixels ??= pixels : null;
        });
    }

    /// <summary>Tells the renderer that <see cref="Pixels"/> were written to.</summary>
    public void Change() => Change(0, 0, Width, Height);

    /// <summary>The same for a part of them, counted from the upper left corner.</summary>
    public void Change(int x, int y, int width, int height)
    {
        Version++;
        _mask = null;
        var part = new Rect(x, y, width, height);
        ChangedArea = ChangedArea.Width > 0f
            ? Rect.MinMax(Math.Min(ChangedArea.XMin, x), Math.Min(ChangedArea.YMin, y), Math.Max(ChangedArea.XMax, part.XMax), Math.Max(ChangedArea.YMax, part.YMax))
            : part;
    }

    /// <summary>Written to since the renderer last took the pixels up, which empties it.</summary>
    internal Rect ChangedArea { get; set; }

    /// <summary>Whether a tap on this pixel hits the picture, for images that let taps through where they are clear.</summary>
    public bool IsSolid(int x, int y) => (_mask ??= _loadMask?.Invoke() ?? AlphaMask.Of(Width, Height, Pixels))[x, y];

    /// <summary>Gives the pixels free if they can be read again.</summary>
    internal void ForgetPixels()
    {
        if (CanReload) _pixels = null;
    }

    /// <summary>
    /// Lends the pixels to the graphics card. Those that can be read again leave nothing behind: as garbage they would fill
    /// the memory for hours.
    /// </summary>
    internal unsafe void Lend(Action<nint> upload)
    {
        if (_pixels is not null)
        {
            fixed (byte* pixels = _pixels) upload((nint)pixels);
            ForgetPixels();
            return;
        }
        var size = Width * Height * 4;
        var room = NativeMemory.Alloc((nuint)size);
        try
        {
            _read!(new Span<byte>(room, size));
            upload((nint)room);
        }
        finally { NativeMemory.Free(room); }
    }
}
