using System.Numerics;

namespace Engine;

/// <summary>One of nine places in a rectangle: where a text or the children of a layout gather.</summary>
public enum TextAnchor { UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight }

public static class TextAnchors
{
    /// <summary>The place as a fraction of the rectangle from its lower left corner; the middle for an unknown value.</summary>
    public static Vector2 ToFraction(this TextAnchor anchor) => anchor is >= TextAnchor.UpperLeft and <= TextAnchor.LowerRight
        ? new((int)anchor % 3 * 0.5f, 1f - (int)anchor / 3 * 0.5f)
        : new(0.5f, 0.5f);
}
