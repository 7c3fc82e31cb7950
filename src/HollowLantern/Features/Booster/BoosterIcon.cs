using Engine;

namespace HollowLantern;

/// <summary>Tells from outside whether any booster burns.</summary>
public sealed partial class BoosterIcon : UIComponent
{
    [Field] private ToggleComponent? _toggleActivating;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;

    public void Refresh() => E.SetToggle(_toggleActivating, UserData.Data.IsAnyBoosterActivated());

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnBoosterStateChanged += OnBoosterStateChanged;
        Refresh();
    }

    protected override void OnDisable() => _save.OnBoosterStateChanged -= OnBoosterStateChanged;

    private void OnBoosterStateChanged(MasterBoosterType type) => Refresh();
}
