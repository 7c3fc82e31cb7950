using Engine;

namespace HollowLantern;

/// <summary>The menu that the top bar lets down: everything that isn't needed every minute.</summary>
public sealed class ExtraMenuPanel : TweenController
{
    [Field] private ToggleComponent? _toggleChallengeMode;

    protected override void OnCreate()
    {
        base.OnCreate();
        var keys = new List<Button>();
        Object.GetAllBelow(keys, includeInactive: true);
        foreach (var key in keys) key.Clicked += Hide; // Whatever was chosen, or a tap beside.
    }

    public void OnClickPowerSaveMode() => UIManager.Instance.SetPowerSaveMode(true);

    protected override void OnEnable()
    {
        base.OnEnable();
        E.SetToggle(_toggleChallengeMode, GameManager.Instance.GameMode.IsChallengeMode());
    }
}
