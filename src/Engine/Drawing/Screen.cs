using System.Numerics;

namespace Engine;

/// <summary>
/// The render target that the game draws into. Pointer positions use the same pixels, measured from the lower
/// left corner. The window may be larger: the picture is stretched over it.
/// </summary>
public sealed class Screen
{
    public int Width { get; private set; } = 750;
    public int Height { get; private set; } = 1626;
    public Vector2 Size => new(Width, Height);

    /// <summary>The part that nothing covers, in pixels; on a desktop the whole screen.</summary>
    public Rect SafeArea => new(0f, 0f, Width, Height);

    /// <summary>Raised after the size changed.</summary>
    public event Action? Resized;

    /// <summary>Called by the window. A minimised window (0 × 0) keeps the last size, so that nothing divides by 0.</summary>
    public void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height)) return;
        (Width, Height) = (width, height);
        Resized?.Invoke();
    }
}
