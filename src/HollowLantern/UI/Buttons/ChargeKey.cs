using Engine;

namespace HollowLantern;

/// <summary>
/// A key that works for as long as it is held. Letting go always arrives: beside the key, outside the window, when something
/// covers it or its page is hidden. A trembling hand doesn't end it, since it takes the drag itself.
/// </summary>
[Requires(typeof(Selectable))]
public sealed class ChargeKey : UIComponent, IPointerDown, IPointerUp, IDrag
{
    /// <summary>Seconds that it looks pressed in any case.</summary>
    private const float Patience = 1f;

    [Field] private ToggleComponent? _togglePressed;

    /// <summary>On while something flows.</summary>
    [Field] private ToggleComponent? _toggleFlow;

    private UIBase? _screen;
    private double _pressedAt;
    private bool _isHeld;

    public bool IsHeld
    {
        get
        {
            if (_isHeld && !MayGoOn) Release();
            return _isHeld;
        }
    }

    private bool MayGoOn =>
        Get<Selectable>() is { AcceptsInput: true } && (!(_screen ??= Object.GetAbove<UIBase>()).Exists() || UIManager.Instance.IsInputTarget(_screen));

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!MayGoOn) return;
        (_isHeld, _pressedAt) = (true, App.Clock.Time);
        E.SetToggle(_togglePressed, true);
    }

    public void OnPointerUp(PointerEvent pointer) => Release();
    void IDrag.OnDrag(PointerEvent pointer) { }

    /// <summary>Springs up. The player must press it again.</summary>
    public void Release()
    {
        _isHeld = false;
        E.SetToggle(_togglePressed, false);
        E.SetToggle(_toggleFlow, false);
    }

    /// <summary>To be told in each frame in which it is held: with nothing left that could flow it looks released, but goes on.</summary>
    public void ShowFlow(bool isFlowing)
    {
        if (!_isHeld) return;
        E.SetToggle(_toggleFlow, isFlowing);
        if (App.Clock.Time >= _pressedAt + Patience) E.SetToggle(_togglePressed, isFlowing);
    }

    protected override void OnDisable() => Release();
}
