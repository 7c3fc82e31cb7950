namespace Engine;

/// <summary>
/// Something with a picture. Its mesh is built when it changed, not every frame: call <see cref="MarkMesh"/> in
/// every setter that shows.
/// </summary>
public abstract class Drawable : Component, IDrawn
{
    private Color _color = Color.White;
    private BlendMode _blend;
    private Material? _material;
    private int _materialVersion;

    /// <summary>Tints the picture; white leaves it as it is.</summary>
    public Color Color { get => _color; set => Set(ref _color, value); }

    /// <summary>Added, a picture over its like makes it light up.</summary>
    public BlendMode Blend { get => _blend; set => Set(ref _blend, value); }

    /// <summary>A look shared with others.</summary>
    public Material? Material { get => _material; set => Set(ref _material, value); }

    /// <summary>Whether the mesh has to be built again before the next drawing.</summary>
    internal bool IsMeshStale { get; private set; } = true;

    /// <summary>Goes up each time the mesh was built.</summary>
    internal int MeshVersion { get; private set; }

    /// <summary>The turn of the fonts for which the mesh was built.</summary>
    internal int LetterTurn { get; private set; }

    internal MeshBuilder Mesh { get; } = new();

    /// <summary>Has the mesh built again before the next drawing.</summary>
    public void MarkMesh() => IsMeshStale = true;

    /// <summary>For setters: stores the value and has the mesh built again when it is another one.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkMesh();
    }

    /// <summary>Whether the mesh is made for the pixels of one scale; then it is told when that may have changed.</summary>
    internal virtual bool IsRasterised => false;

    /// <summary>Whether the mesh has to lie on whole pixels.</summary>
    internal virtual bool IsOnPixels => false;

    /// <summary>Tells the pixels for one own unit, and for one unit of the canvas.</summary>
    internal virtual void Fit(float pixelsPerUnit, float canvasPixelsPerUnit) { }

    /// <summary>Follows a shared look that was written to.</summary>
    internal void CheckMaterial(double time)
    {
        if (!_material.Exists()) return;
        _material.Advance(time);
        if (_material.Version != _materialVersion) MarkMesh();
    }

    /// <summary>What a shared look's light covers.</summary>
    internal virtual Rect LitArea => Rect?.Area ?? default;

    /// <summary>Fills the empty mesh in the object's own space.</summary>
    protected abstract void Build(MeshBuilder mesh);

    internal void Rebuild()
    {
        IsMeshStale = false;
        MeshVersion++;
        LetterTurn = App.Fonts.Turn;
        Mesh.Clear();
        try
        {
            Build(Mesh);
            if (_blend != BlendMode.Normal) Mesh.SetBlend(_blend);
            if (_material.Exists())
            {
                _materialVersion = _material.Version;
                _material.Apply(Mesh, LitArea, _color.A);
            }
            var components = Object.ComponentList;
            for (var i = 0; i < components.Count; i++)
                if (components[i] is MeshEffect { IsLive: true } effect) effect.Apply(Mesh);
        }
        catch (Exception e)
        {
            Mesh.Clear();
            App.Log.Exception(e, $"{GetType().Name} on {Object.Path}");
        }
    }
}

/// <summary>Marks the components that the renderer looks for when it walks the scene.</summary>
internal interface IDrawn;
