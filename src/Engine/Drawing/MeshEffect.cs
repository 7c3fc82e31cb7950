using System.Numerics;

namespace Engine;

/// <summary>Changes the mesh of the drawables on its object each time it was built. Several work in component order.</summary>
public abstract class MeshEffect : Component
{
    /// <summary>Rewrites the mesh as it likes; more quads may be added.</summary>
    protected abstract void Modify(MeshBuilder mesh);

    /// <summary>Has the mesh built again: call it in every setter that shows.</summary>
    protected void MarkMesh()
    {
        if (Object is null) return;
        var components = Object.ComponentList;
        for (var i = 0; i < components.Count; i++) (components[i] as Drawable)?.MarkMesh();
    }

    protected override void OnEnable() => MarkMesh();
    protected override void OnDisable() => MarkMesh();

    internal void Apply(MeshBuilder mesh) => Modify(mesh);
}

/// <summary>Draws the picture once more behind itself, moved and in one colour.</summary>
public class ShadowEffect : MeshEffect
{
    private Color _effectColor = new(0f, 0f, 0f, 0.5f);
    private Vector2 _effectDistance = new(1f, -1f);
    private bool _useGraphicAlpha = true;

    /// <summary>The copy's colour.</summary>
    public Color EffectColor { get => _effectColor; set { _effectColor = value; MarkMesh(); } }

    /// <summary>How far the copy is moved.</summary>
    public Vector2 EffectDistance { get => _effectDistance; set { _effectDistance = value; MarkMesh(); } }

    /// <summary>Where the picture itself is faint, so is its shadow.</summary>
    public bool UseGraphicAlpha { get => _useGraphicAlpha; set { _useGraphicAlpha = value; MarkMesh(); } }

    protected override void Modify(MeshBuilder mesh) => mesh.AddBehind(mesh.Count, _effectColor, _effectDistance, _useGraphicAlpha);
}
