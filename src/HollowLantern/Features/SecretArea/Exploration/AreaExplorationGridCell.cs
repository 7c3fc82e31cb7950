using Engine;

namespace HollowLantern;

/// <summary>A square of a sea chart: covered, rising out of the dark, or seen.</summary>
public sealed class AreaExplorationGridCell : UIComponent
{
    [Field] private ToggleComponent? _toggleLocked;
    [Field] private Gauge? _gauge;
    [Field] private SceneObject? _shine;
    [Field] private Image? _image;
    [Field] private Color _lockedColor, _normalColor, _fullColor;

    /// <summary>It was finished while nobody looked.</summary>
    public bool IsNew { set => E.SetActive(_shine, value); }

    public void SetLocked()
    {
        E.SetToggle(_toggleLocked, true);
        E.SetColor(_image, _lockedColor);
    }

    /// <param name="progress">How much of it is known, from 0 to 1.</param>
    public void Set(float progress)
    {
        E.SetToggle(_toggleLocked, false);
        E.SetGauge(_gauge, Math.Min(progress, 1f));
        E.SetColor(_image, progress >= 1f ? _fullColor : _normalColor);
    }
}
