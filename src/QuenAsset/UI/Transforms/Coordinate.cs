using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>A range for each axis that is left to chance.</summary>
public sealed class Coordinate
{
    public ToggleValue<MinMaxFloat> X, Y, Z;

    /// <summary>Draws the axes that are on; the others stay as they are.</summary>
    internal Vector3 Draw(RandomSource random, Vector3 current)
    {
        if (X.IsEnabled) current.X = random.Range(X.Value.Min, X.Value.Max);
        if (Y.IsEnabled) current.Y = random.Range(Y.Value.Min, Y.Value.Max);
        if (Z.IsEnabled) current.Z = random.Range(Z.Value.Min, Z.Value.Max);
        return current;
    }
}
