using System.Numerics;

namespace QuenAsset;

/// <summary>Some of the three axes; in templates "x, y".</summary>
[Flags]
public enum Axes { None = 0, X = 1, Y = 2, Z = 4 }

public static class AxesExtension
{
    /// <summary>The axis of a number: 0 is x.</summary>
    public static Axes Of(int axis) => (Axes)(1 << axis);

    public static bool Has(this Axes axes, int axis) => (axes & Of(axis)) != 0;

    /// <summary>Takes these axes from one vector and the others from a second one.</summary>
    public static Vector3 Pick(this Axes axes, Vector3 chosen, Vector3 other)
    {
        for (var axis = 0; axis < 3; axis++)
            if (axes.Has(axis)) other[axis] = chosen[axis];
        return other;
    }
}
