using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The way of a bullet that flies from one point to another: how fast it goes when, and how far it strays.</summary>
public sealed partial class GameBulletData : DataAsset
{
    [Field] public Easing MainCurve = new(new Interpolation(InterpolationKind.Linear, 0.5f));

    /// <summary>What is added on the way. That of y also lifts the bullet above others.</summary>
    [Field] public ToggleValue<CoordinateData> X, Y;

    /// <summary>Rises evenly and changes sides in the middle of its flight.</summary>
    [Field] public bool IsVertical;

    /// <summary>From 0 to 1: the higher, the later and the quicker it changes sides.</summary>
    [Field] public float VerticalFactor = 0.4f;

    /// <summary>How far it strays: always, and for each unit of the way.</summary>
    [Field] public float AbsoluteFactor, DistanceFactor = 1f;

    /// <param name="ratio">0 at the start, 1 at the end.</param>
    /// <param name="z">How high it flies there.</param>
    public Vector2 Evaluate(Vector2 start, Vector2 end, float ratio, in FactorSet factorSet, out float z)
    {
        var reach = AbsoluteFactor + (DistanceFactor == 0f ? 0f : Vector2.Distance(start, end) * DistanceFactor);
        Vector2 place;
        var rise = 0f;
        if (IsVertical)
        {
            place = new(float.Lerp(start.X, end.X, Crossing(ratio)), float.Lerp(start.Y, end.Y, ratio));
            rise = Y.Value.Evaluate(ratio, factorSet, reach, isX: false);
        }
        else
        {
            place = start + (end - start) * MainCurve.Eval(ratio);
            if (X.IsEnabled) place.X += X.Value.Evaluate(ratio, factorSet, reach, isX: true);
            if (Y.IsEnabled) rise = Y.Value.Evaluate(ratio, factorSet, reach, isX: false);
        }
        z = Math.Clamp(rise * Game.BulletHeightZFactor, -Game.BulletHeightMax, Game.BulletHeightMax);
        return place with { Y = place.Y + rise };
    }

    /// <summary>The part of the way to the other side that a rising bullet has made.</summary>
    private float Crossing(float ratio)
    {
        var half = (1f - VerticalFactor) * 0.5f;
        if (half == 0f) return ratio < 0.5f ? 0f : 1f;
        var part = Math.Clamp((ratio - 0.5f + half) / (2f * half), 0f, 1f);
        return part < 0.5f ? 2f * part * part : 1f - 2f * (1f - part) * (1f - part);
    }
}
