namespace Engine;

/// <summary>
/// Something with a picture. Its mesh is built when it changed, not every frame: call <see cref="MarkMesh"/> in
/// every setter that shows.
/// </summary>
public abstract class Drawable : Component
{
    private Color _color = Color.White;

    public Color Color
    {
        get => _color;
        set
        {
            if (_color == value) return;
            _color = value;
            MarkMesh();
        }
    }

    /// <summary>Whether the mesh has to be built again before the next drawing.</summary>
    internal bool IsMeshStale { get; set; } = true;

    internal MeshBuilder Mesh { get; } = new();

    public void MarkMesh() => IsMeshStale = true;

    internal void Rebuild()
    {
        IsMeshStale = false;
        Mesh.Clear();
        Build(Mesh);
    }

    /// <summary>Fills the empty mesh in the object's own space.</summary>
    protected abstract void Build(MeshBuilder mesh);
}
