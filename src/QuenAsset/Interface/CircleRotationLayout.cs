using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Turns the children like the spokes of a wheel.</summary>
public sealed class CircleRotationLayout : Component
{
    /// <summary>Which child, or which place between two, points along the offset.</summary>
    [Field] private float _center;

    /// <summary>In degrees, counter-clockwise.</summary>
    [Field] private float _angleOffset;

    /// <summary>Call it after children came or went.</summary>
    public void Refresh()
    {
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
            children[i].Transform.LocalEuler = children.Count == 1 ? Vector3.Zero : new(0f, 0f, _angleOffset + (_center - i) * 360f / children.Count);
    }
}
