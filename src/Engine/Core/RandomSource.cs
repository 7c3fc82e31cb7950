using System.Numerics;

namespace Engine;

/// <summary>The one random source of a run. Seeded, so that a run can be repeated.</summary>
public sealed class RandomSource(int seed)
{
    // A seeded Random keeps its algorithm between versions of the platform; an unseeded one doesn't.
    private readonly Random _random = new(seed);

    /// <summary>A whole number in [min, max); min when the range is empty.</summary>
    public int Range(int min, int max) => max <= min ? min : _random.Next(min, max);

    /// <summary>A number between min and max, both possible.</summary>
    public float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>A number between 0 and 1, both possible.</summary>
    public float Value => (float)_random.NextDouble();

    /// <summary>A point inside the unit disc, evenly spread.</summary>
    public Vector2 InsideUnitCircle
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Value * MathF.Tau);
            return new Vector2(cos, sin) * MathF.Sqrt(Value);
        }
    }
}
