using Engine;

namespace HollowLantern;

/// <summary>A toggle that also makes something pale while it is on.</summary>
public sealed class FadeToggle : ToggleComponent
{
    [Field] private CanvasGroup _faded = null!;
    [Field] private float _alpha = 0.4f;

    protected override void Refresh()
    {
        base.Refresh();
        _faded.Alpha = IsOn ? _alpha : 1f;
    }
}
