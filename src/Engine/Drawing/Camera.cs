using System.Numerics;

namespace Engine;

/// <summary>An eye on the world: what stands within its height is drawn over the whole screen.</summary>
public sealed class Camera : Component
{
    /// <summary>What a scene without a camera is seen with, from the origin.</summary>
    internal const float DefaultHalfHeight = 5f;

    private float _halfHeight = DefaultHalfHeight;
    private int _order;

    /// <summary>World units from the middle of the picture to its upper edge.</summary>
    public float HalfHeight
    {
        get => _halfHeight;
        set => _halfHeight = float.IsFinite(value) && value > 0f ? value : _halfHeight;
    }

    /// <summary>One bit for each layer that this camera draws.</summary>
    public uint LayerMask { get; set; } = uint.MaxValue;

    /// <summary>Fills the picture before anything is drawn.</summary>
    public Color Background { get; set; } = Color.Black;

    /// <summary>Cameras draw in rising order.</summary>
    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            if (Object is not null) App.Renderer.MarkOrder();
        }
    }

    /// <summary>Screen pixels for one world unit.</summary>
    public float PixelsPerUnit => App.Screen.Height / (2f * _halfHeight);

    /// <summary>The pixel that a point of the world is seen at.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var eye = Transform.Position;
        return new Vector2(world.X - eye.X, world.Y - eye.Y) * PixelsPerUnit + App.Screen.Size * 0.5f;
    }

    /// <summary>The point of the world, at depth 0, that is seen at a pixel.</summary>
    public Vector3 ToWorld(Vector2 screen)
    {
        var eye = Transform.Position;
        var offset = (screen - App.Screen.Size * 0.5f) / PixelsPerUnit;
        return new(eye.X + offset.X, eye.Y + offset.Y, 0f);
    }

    protected override void OnEnable() => App.Renderer.Add(this);
    protected override void OnDisable() => App.Renderer.Remove(this);
}
