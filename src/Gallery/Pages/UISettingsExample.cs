/*
 * Shows the current settings in its controls and writes each change straight to the running game,
 * with no step to confirm or undo. OnOpen first copies the state into the controls and then
 * subscribes the frame rate group and the volume slider. The switches and the language go through
 * the public methods instead.
 */
using System.Globalization;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>Switches, a choice, a slider. They are filled first and listened to after that, or opening the page would set everything.</summary>
[UIResourcePath("Gallery", "SettingsScreen"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UISettingsExample : UIPopup
{
    [Field] private ToggleComponent _toggleBgm = null!, _toggleSfx = null!, _toggleScientific = null!;
    [Field] private ToggleGroupComponent _toggleFrame = null!;
    [Field] private TextSlider _volume = null!;

    /// <summary>
    /// The switch says "on" while the manager stores "muted", so the value is negated here and
    /// again in OnOpen.
    /// </summary>
    public void SetMusic(bool isOn) => SoundManager.Instance.IsBgmMuted = !isOn;
    public void SetEffects(bool isOn) => SoundManager.Instance.IsSfxMuted = !isOn;
    public void SetScientific(bool isOn) => C.UseScientificNotation = isOn;
    /// <summary>
    /// Steps through the values 1 to ChineseTraditional: the remainder turns that last one into 0,
    /// and adding 1 starts again at 1.
    /// </summary>
    public void NextLanguage() => Localization.SetLanguage((LanguageType)((int)Localization.Language % (int)LanguageType.ChineseTraditional + 1));

    protected override void OnOpen()
    {
        var sound = SoundManager.Instance;
        E.SetToggle(_toggleBgm, !sound.IsBgmMuted);
        E.SetToggle(_toggleSfx, !sound.IsSfxMuted);
        E.SetToggle(_toggleScientific, C.UseScientificNotation);
        // The choice is matched by text, so the names in the group must be whole numbers that
        // int.Parse can read back.
        E.SetToggle(_toggleFrame, App.FrameLimiter.TargetRate.ToString(CultureInfo.InvariantCulture));
        _volume.Value = sound.MasterVolume * 100f;
        _toggleFrame.OnValueChanged += rate => App.FrameLimiter.TargetRate = int.Parse(rate!, CultureInfo.InvariantCulture);
        _volume.OnValueChanged += percent => sound.MasterVolume = percent / 100f;
    }
}
