using System.Numerics;

namespace Engine;

/// <summary>
/// The picture that the game draws into. Pointer positions use the same pixels, measured from the lower left corner. The
/// window may have more pixels: the picture is stretched over it.
/// </summary>
public sealed class Screen(Log log)
{
    /// <summary>Canvas units that the game is laid out for.</summary>
    internal static readonly Vector2 Canvas = new(750f, 1626f);

    private int _windowWidth = (int)Canvas.X, _windowHeight = (int)Canvas.Y, _canvasPixels;
    private Rect _freePart = new(0f, 0f, 1f, 1f);

    /// <summary>In pixels of the picture.</summary>
    public int Width { get; private set; } = (int)Canvas.X;

    /// <summary>In pixels of the picture.</summary>
    public int Height { get; private set; } = (int)Canvas.Y;

    /// <summary>Width and height.</summary>
    public Vector2 Size => new(Width, Height);

    /// <summary>The part that nothing covers, in pixels of the picture: all but where a notch or a round corner is.</summary>
    public Rect SafeArea => new(_freePart.X * Width, _freePart.Y * Height, _freePart.Width * Width, _freePart.Height * Height);

    /// <summary>
    /// The most pixels across the width of the canvas; 0 takes all that the window has. Never changes the window itself.
    /// </summary>
    public int CanvasPixels
    {
        get => _canvasPixels;
        set
        {
            _canvasPixels = Math.Max(0, value);
            Fit();
        }
    }

    /// <summary>Raised after the size changed.</summary>
    public event Action? Resized;

    /// <summary>Called by the window with its pixels. A minimised one (0 × 0) keeps the last size, so that nothing divides by 0.</summary>
    public void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0) return;
        (_windowWidth, _windowHeight) = (width, height);
        Fit();
    }

    /// <summary>Called by the window with what nothing covers, as a part of its width and height from the lower left corner.</summary>
    public void SetFreePart(Rect part) => _freePart = part;

    private void Fit()
    {
        // The canvas is as large as fits, so in a wide window it is narrower than the window.
        var canvasWidth = Math.Min(_windowWidth, _windowHeight * Canvas.X / Canvas.Y);
        var scale = _canvasPixels > 0 ? Math.Min(1f, _canvasPixels / canvasWidth) : 1f;
        int width = Math.Max(1, (int)MathF.Round(_windowWidth * scale)), height = Math.Max(1, (int)MathF.Round(_windowHeight * scale));
        if (width == Width && height == Height) return;
        (Width, Height) = (width, height);
        Resized.Raise(log);
    }
}
