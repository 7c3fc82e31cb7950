using System.Numerics;

namespace QuenAsset;

internal static class Scroll
{
    /// <summary>How far a texture has gone, within one round.</summary>
    public static Vector2 At(Vector2 speed, double time)
    {
        double x = speed.X * time, y = speed.Y * time;
        return new((float)(x - Math.Floor(x)), (float)(y - Math.Floor(y)));
    }
}
