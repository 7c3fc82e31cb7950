/*
 * Shows, hides, enables and destroys objects and their parts. The declared type of the argument
 * decides how far an order reaches: given a Component, SetActive and Destroy act on the whole
 * object that holds it, while SetEnabled and DestroyComponent touch the part alone. Activate,
 * Deactivate, Enable and Disable only fix the flag and pass on to SetActive or SetEnabled. List
 * forms go through ForEach and so skip missing entries.
 */
using Engine;

namespace QuenAsset;

// Coming, going and being switched.
public static partial class E
{
    /// <summary>Switches the object itself; below a hidden one it stays out of sight.</summary>
    public static void SetActive(SceneObject? target, bool isActive) => target.SetActiveSafe(isActive);
    public static void SetActive(IEnumerable<SceneObject?>? targets, bool isActive) => ForEach(targets, isActive, SetActive);

    /// <summary>Switches the part's object.</summary>
    public static void SetActive(Component? target, bool isActive)
    {
        // The other parts on the same object are switched with it; SetEnabled is the order that
        // leaves them as they are.
        if (target.Exists()) target.Object.SetActive(isActive);
    }
    public static void SetActive(IEnumerable<Component?>? targets, bool isActive) => ForEach(targets, isActive, SetActive);

    public static void Activate(SceneObject? target) => SetActive(target, true);
    public static void Activate(IEnumerable<SceneObject?>? targets) => SetActive(targets, true);
    /// <summary>
    /// A variable typed as Component lands here and one typed as SceneObject in the overload above;
    /// both end by switching an object.
    /// </summary>
    public static void Activate(Component? target) => SetActive(target, true);
    public static void Activate(IEnumerable<Component?>? targets) => SetActive(targets, true);

    public static void Deactivate(SceneObject? target) => SetActive(target, false);
    public static void Deactivate(IEnumerable<SceneObject?>? targets) => SetActive(targets, false);
    public static void Deactivate(Component? target) => SetActive(target, false);
    public static void Deactivate(IEnumerable<Component?>? targets) => SetActive(targets, false);

    /// <summary>Switches the part alone.</summary>
    public static void SetEnabled(Component? target, bool isEnabled)
    {
        // The object's own active state is not changed, so a part enabled on a hidden object does
        // not bring that object into view.
        if (target.Exists()) target.Enabled = isEnabled;
    }
    public static void SetEnabled(IEnumerable<Component?>? targets, bool isEnabled) => ForEach(targets, isEnabled, SetEnabled);

    public static void Enable(Component? target) => SetEnabled(target, true);
    public static void Enable(IEnumerable<Component?>? targets) => SetEnabled(targets, true);
    public static void Disable(Component? target) => SetEnabled(target, false);
    public static void Disable(IEnumerable<Component?>? targets) => SetEnabled(targets, false);

    public static void SetInteractable(Selectable? target, bool isInteractable)
    {
        if (target.Exists()) target.IsInteractable = isInteractable;
    }
    public static void SetInteractable(IEnumerable<Selectable?>? targets, bool isInteractable) => ForEach(targets, isInteractable, SetInteractable);

    /// <summary>Destroys the part with its whole object.</summary>
    public static void Destroy(Component? target)
    {
        // The object is handed over, not the part: passing the target itself, as DestroyComponent
        // does, would leave the object and its other parts standing.
        if (target.Exists()) target.Scene.Destroy(target.Object);
    }
    public static void Destroy(IEnumerable<Component?>? targets) => ForEach(targets, Destroy);

    public static void Destroy(SceneObject? target)
    {
        if (target.Exists()) target.Scene.Destroy(target);
    }
    public static void Destroy(IEnumerable<SceneObject?>? targets) => ForEach(targets, Destroy);

    /// <summary>Destroys the part alone.</summary>
    public static void DestroyComponent(Component? target)
    {
        if (target.Exists()) target.Scene.Destroy(target);
    }
    public static void DestroyComponent(IEnumerable<Component?>? targets) => ForEach(targets, DestroyComponent);

    /// <summary>Destroys exactly this: an object, a part alone, or an asset.</summary>
    public static void DestroyObject(EngineObject? target)
    {
        // The scene comes from Surroundings and not from the target, since an EngineObject may
        // also be an asset. When there is no current scene, nothing is destroyed.
        if (target.Exists()) Surroundings.Scene?.Destroy(target);
    }
    public static void DestroyObject(IEnumerable<EngineObject?>? targets) => ForEach(targets, DestroyObject);
}
