using System.Numerics;
using Engine;

namespace QuenAsset;

public enum Space { World = 0, Self = 1 }

public static class TransformExtension
{
    /// <summary>Puts the transform at the origin, unturned and at scale 1, of its parent or of the world.</summary>
    public static void Reset(this Transform? transform, Space space)
    {
        if (!transform.Exists()) return;
        if (space == Space.Self)
        {
            transform.LocalPosition = Vector3.Zero;
            transform.LocalRotation = Quaternion.Identity;
            transform.LocalScale = Vector3.One;
        }
        else if (space == Space.World)
        {
            transform.Position = Vector3.Zero;
            transform.Rotation = Quaternion.Identity;
            var above = transform.Parent?.WorldScale ?? Vector3.One;
            transform.LocalScale = new(Undo(above.X), Undo(above.Y), Undo(above.Z));
        }

        // What is flattened above can't be undone.
        static float Undo(float scale) => scale == 0f ? 1f : 1f / scale;
    }

    /// <summary>Destroys all children at the end of the frame.</summary>
    public static void DestroyAllChildren(this Transform? transform)
    {
        if (!transform.Exists()) return;
        foreach (var child in transform.Object.Children) transform.Scene.Destroy(child);
    }

    /// <summary>Destroys all children at once, from the last to the first.</summary>
    public static void DestroyImmediateAllChildren(this Transform? transform)
    {
        if (!transform.Exists()) return;
        for (var i = transform.Object.Children.Count - 1; i >= 0; i--) transform.Scene.DestroyNow(transform.Object.Children[i]);
    }

    /// <summary>Gives the object and all below it a layer, except for what is inactive.</summary>
    public static void SetLayerAllChildren(this Transform? transform, int layer)
    {
        if (transform.Exists()) SetLayer(transform.Object, layer);
    }

    private static void SetLayer(SceneObject target, int layer)
    {
        if (!target.IsActive) return;
        target.Layer = layer;
        for (var i = 0; i < target.Children.Count; i++) SetLayer(target.Children[i], layer);
    }
}
