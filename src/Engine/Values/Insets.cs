namespace Engine;

/// <summary>Room kept free along the four edges, in canvas units.</summary>
public readonly record struct Insets(float Left, float Right, float Top, float Bottom)
{
    public float Width => Left + Right;
    public float Height => Top + Bottom;
}
