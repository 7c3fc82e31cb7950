using System.Numerics;

namespace Engine;

/// <summary>Shows what lies below its object only where the object's graphic is, in the strength of its alpha.</summary>
public sealed class Mask : Component, IDrawn
{
    private bool _isGraphicShown;

    /// <summary>Whether the graphic itself is drawn too, behind the rest.</summary>
    public bool IsGraphicShown
    {
        get => _isGraphicShown;
        set
        {
            _isGraphicShown = value;
            if (Object is not null) Scene.MarkStructure(Object);
        }
    }

    protected override void OnEnable() => Scene.MarkStructure(Object);
    protected override void OnDisable() => Scene.MarkStructure(Object);
}

/// <summary>
/// Shows the world drawables below its object only where its sprite is. Like a <see cref="SortingGroup"/> it draws them as
/// one sheet with its own layer and order.
/// </summary>
public sealed class SpriteMask : WorldDrawable
{
    private Sprite? _sprite;
    private Vector2 _size;

    /// <summary>Its alpha is what shows; without one nothing does.</summary>
    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }

    /// <summary>In the object's units; 0 is the sprite's own.</summary>
    public Vector2 Size { get => _size; set => Set(ref _size, value); }

    protected override void Build(MeshBuilder mesh)
    {
        if (_sprite.Exists()) SpriteShape.Add(mesh, _sprite, SpriteShape.AreaAtPivot(_sprite, _size), Color);
    }

    protected override void OnEnable() => Scene.MarkStructure(Object);
    protected override void OnDisable() => Scene.MarkStructure(Object);
}
