using Engine;

namespace QuenAsset;

/// <summary>Colours the picture beside it from its upper edge to its lower one.</summary>
public sealed class GradientEffect : MeshEffect
{
    [Field] private Gradient? _gradient;

    /// <summary>None leaves the picture as it is.</summary>
    public Gradient? Gradient
    {
        get => _gradient;
        set
        {
            if (_gradient == value) return;
            _gradient = value;
            MarkMesh();
        }
    }

    protected override void Modify(MeshBuilder mesh)
    {
        if (_gradient is null) return;
        float top = float.MinValue, bottom = float.MaxValue;
        foreach (var vertex in mesh.Vertices) (top, bottom) = (MathF.Max(top, vertex.Position.Y), MathF.Min(bottom, vertex.Position.Y));
        if (top <= bottom) return;
        foreach (ref var vertex in mesh.Vertices) vertex.Color *= _gradient.Evaluate((top - vertex.Position.Y) / (top - bottom));
    }
}
