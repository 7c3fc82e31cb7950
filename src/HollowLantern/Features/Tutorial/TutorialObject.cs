using Engine;

namespace HollowLantern;

/// <summary>
/// Marks a control, so that a tutorial can point at it: <c>&lt;TutorialObject key="fire"/&gt;</c> inside the control. In a
/// list it lies on a part that only one row shows.
/// </summary>
public sealed class TutorialObject : UIComponent
{
    [Field] private string _key = "";

    public string Key => _key;

    /// <summary>A tap on its middle would reach the control that it lies in: nothing covers or clips it.</summary>
    public bool IsInReach => Object.IsActive && App.Canvases.HitAt(App.Canvases.PlaceOf(Object)) is { } hit && ControlOf(Object) is { } control && control == ControlOf(hit);

    /// <summary>Tells the steps that it was used.</summary>
    public void OnEvent() => OnEvent(_key);
    public void OnEvent(string key) => TutorialManager.InvokeEvent(key);

    protected override void OnEnable() => TutorialManager.Register(this);
    protected override void OnDisable() => TutorialManager.Unregister(this);

    private static SceneObject? ControlOf(SceneObject? part)
    {
        while (part is not null && !part.Components.Any(static component => component is IPointerDown or IPointerClick)) part = part.Parent;
        return part;
    }
}
