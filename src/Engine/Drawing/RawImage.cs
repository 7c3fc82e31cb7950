namespace Engine;

/// <summary>A whole texture over the object's rectangle; beyond its edges the texture repeats.</summary>
public sealed class RawImage : Graphic
{
    private Texture? _texture;
    private Rect _uvArea = new(0f, 0f, 1f, 1f);

    /// <summary>None draws a box of plain colour.</summary>
    public Texture? Texture { get => _texture; set => Set(ref _texture, value); }

    /// <summary>The part that shows, 0 to 1 from the lower left corner. Moving it scrolls, a larger one repeats.</summary>
    public Rect UvArea { get => _uvArea; set => Set(ref _uvArea, value); }

    protected override void Build(MeshBuilder mesh)
    {
        if (Rect is not { } rect) return;
        var isWhole = _uvArea is { XMin: >= 0f, YMin: >= 0f, XMax: <= 1f, YMax: <= 1f };
        mesh.AddRect(_texture.OrNull(), rect.Area, _uvArea with { Y = 1f - _uvArea.YMax }, Color, isRepeated: !isWhole);
    }
}
