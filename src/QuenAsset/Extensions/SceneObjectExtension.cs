using System.Collections;
using System.Numerics;
using Engine;

namespace QuenAsset;

public static class SceneObjectExtension
{
    /// <summary>The names from the top down to the object, joined by "/"; empty without an object.</summary>
    public static string GetHierarchyPath(this SceneObject? target) => target.Exists() ? target.Path : "";
    public static string GetHierarchyPath(this Component? component) => component.Exists() ? component.Object.Path : "";

    /// <summary>Shows or hides an object if there is one.</summary>
    public static void SetActiveSafe(this SceneObject? target, bool active)
    {
        if (target.Exists()) target.SetActive(active);
    }

    /// <summary>Adds every match on the object and on what is switched on below it, whether the object itself is shown or not.</summary>
    public static void GetAllShownBelow<T>(this SceneObject root, List<T> into) where T : Component
    {
        foreach (var component in root.Components)
            if (component is T found && found.Exists()) into.Add(found);
        foreach (var child in root.Children)
            if (child.Exists() && child.IsActiveSelf) child.GetAllShownBelow(into);
    }

    /// <summary>Starts a routine if the host can run it; the handle can be waited for and stopped at any time.</summary>
    public static SafeCoroutine StartSafeCoroutine(this Component? host, IEnumerator routine) => new(host, routine);

    /// <summary>A point of the screen in canvas units, measured from the middle.</summary>
    public static Vector2 ConvertTouchPosition(this Canvas canvas, Vector2 position) =>
        (position - canvas.App.Screen.Size * 0.5f) / canvas.ScaleFactor;
}
