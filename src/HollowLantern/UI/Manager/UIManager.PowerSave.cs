using Engine;

namespace HollowLantern;

/// <summary>While the player is away the game plays on, silent and unseen, at next to no cost.</summary>
public partial class UIManager
{
    private const int PowerSaveRate = 12;

    /// <summary>What is seen instead of the game.</summary>
    [Field] private ToggleComponent? _togglePowerSaveMode;

    /// <summary>Shows whether the display stays on meanwhile.</summary>
    [Field] private ToggleComponent? _toggleScreenSaver;

    private bool _isPowerSaving;

    public void SetPowerSaveMode(bool isEnabled)
    {
        _isPowerSaving = isEnabled;
        var isScreenSaverOn = !UserConfig.Load().ScreenSaverDisabled;
        MainCamera.Instance.SetPowerSaveMode(isEnabled);
        E.SetToggle(_togglePowerSaveMode, isEnabled);
        E.SetToggle(_toggleScreenSaver, isScreenSaverOn);
        SoundManager.Instance.IsMasterMuted = isEnabled;
        App.Window?.KeepsAwake = isEnabled && isScreenSaverOn;
        if (isEnabled) (App.FrameLimiter.TargetRate, App.Renderer.Interval) = (PowerSaveRate, 2);
        else Main.ResetEngineSetting();
    }

    /// <summary>The player wants it the other way round.</summary>
    public void OnClickScreenSaverSetting()
    {
        var config = UserConfig.Load();
        var isOn = config.ScreenSaverDisabled;
        App.Window?.KeepsAwake = isOn;
        E.SetToggle(_toggleScreenSaver, isOn);
        config.ScreenSaverDisabled = !isOn;
        UserConfig.Save(config);
    }
}
