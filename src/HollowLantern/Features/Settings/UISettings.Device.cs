using Engine;

namespace HollowLantern;

/// <summary>What is kept with this machine. Each change loads all settings, changes one and saves them, since others write there too.</summary>
public sealed partial class UISettings
{
    /// <summary>Seconds that a volume must rest before it is written: the disk has no use for every step of a drag.</summary>
    private const float VolumeRest = 0.3f;

    private float _volumeRest;

    public void OnAutoSaveChanged(bool isOn) => Change((ref UserConfig.Data config) => config.IsAutoSaveDisabled = !isOn);
    public void OnNotificationChanged(bool isOn) => Change((ref UserConfig.Data config) => config.IsNotificationDisabled = !isOn);

    public void OnBgmChanged(bool isOn)
    {
        Change((ref UserConfig.Data config) => config.IsBgmMuted = !isOn);
        SoundManager.Instance.IsBgmMuted = !isOn;
        ShowOnStage();
    }

    public void OnSfxChanged(bool isOn)
    {
        Change((ref UserConfig.Data config) => config.IsSfxMuted = !isOn);
        SoundManager.Instance.IsSfxMuted = !isOn;
    }

    public void OnFrameChanged(string? value)
    {
        Change((ref UserConfig.Data config) => config.FrameSetting = Parse(value, UserConfig.FrameSettingType.High));
        Main.ResetEngineSetting();
    }

    public void OnHighResolutionModeChanged(bool isOn)
    {
        Change((ref UserConfig.Data config) => config.IsHighResolutionEnabled = isOn);
        Main.ResetEngineSetting();
    }

    public void OnSpecChanged(string? value)
    {
        Change((ref UserConfig.Data config) => config.SpecSetting = Parse(value, UserConfig.SpecSettingType.Normal));
        MainManager.Instance.Invoke_OnSpecSettingChanged();
        ShowOnStage();
    }

    public void OnScientificNotationChanged(bool isOn)
    {
        Change((ref UserConfig.Data config) => config.UseScientificNotation = isOn);
        ShowOnStage();
    }

    public void OnDisplayDamageChanged(bool isOn)
    {
        Change((ref UserConfig.Data config) => config.IsDisplayDamageDisabled = !isOn);
        if (GameManager.Instance.Game is { } game && game.Exists()) game.IsDisplayDamage = isOn;
        ShowOnStage();
    }

    protected override void OnUpdate()
    {
        if (_volumeRest <= 0f || (_volumeRest -= App.Clock.UnscaledDelta) > 0f) return;
        StoreVolumes();
        SoundManager.Instance.Play("ui/sfx_toggle_on", false); // So loud are effects now.
    }

    private void RefreshDevice()
    {
        var (config, sound) = (UserConfig.Load(), SoundManager.Instance);
        E.SetToggle(_toggleAutoSave, !config.IsAutoSaveDisabled);
        E.SetToggle(_toggleNotification, !config.IsNotificationDisabled);
        E.SetToggle(_toggleBgm, !sound.IsBgmMuted);
        E.SetToggle(_toggleSfx, !sound.IsSfxMuted);
        if (_sliderBgm.Exists()) _sliderBgm.Value = sound.BgmVolume * 100f;
        if (_sliderSfx.Exists()) _sliderSfx.Value = sound.SfxVolume * 100f;
        E.SetToggle(_toggleFrame, config.FrameSetting.ToSnakeCase());
        E.SetToggle(_toggleHighResolutionMode, config.IsHighResolutionEnabled);
        E.SetToggle(_toggleSpec, config.SpecSetting.ToSnakeCase());
        E.SetToggle(_toggleScientificNotation, config.UseScientificNotation);
        E.SetToggle(_toggleDisplayDamage, !config.IsDisplayDamageDisabled);
        ShowOnStage();
    }

    private void OnBgmVolumeChanged(float percent)
    {
        SoundManager.Instance.BgmVolume = percent / 100f;
        _volumeRest = VolumeRest;
    }

    private void OnSfxVolumeChanged(float percent)
    {
        SoundManager.Instance.SfxVolume = percent / 100f;
        _volumeRest = VolumeRest;
    }

    private void StoreVolumes()
    {
        if (_volumeRest == 0f) return;
        _volumeRest = 0f;
        var sound = SoundManager.Instance;
        Change((ref UserConfig.Data config) => (config.BgmVolume, config.SfxVolume) = (sound.BgmVolume, sound.SfxVolume));
    }

    private void ShowOnStage()
    {
        if (_stage.Exists()) _stage.Show(UserConfig.Load());
    }

    private void Listen()
    {
        StopListening();
        foreach (var (toggle, handler) in Toggles)
            if (toggle.Exists()) toggle.OnValueChanged += handler;
        if (_toggleFrame.Exists()) _toggleFrame.OnValueChanged += OnFrameChanged;
        if (_toggleSpec.Exists()) _toggleSpec.OnValueChanged += OnSpecChanged;
        if (_sliderBgm.Exists()) _sliderBgm.OnValueChanged += OnBgmVolumeChanged;
        if (_sliderSfx.Exists()) _sliderSfx.OnValueChanged += OnSfxVolumeChanged;
    }

    private void StopListening()
    {
        foreach (var (toggle, handler) in Toggles)
            if (toggle.Exists()) toggle.OnValueChanged -= handler;
        if (_toggleFrame.Exists()) _toggleFrame.OnValueChanged -= OnFrameChanged;
        if (_toggleSpec.Exists()) _toggleSpec.OnValueChanged -= OnSpecChanged;
        if (_sliderBgm.Exists()) _sliderBgm.OnValueChanged -= OnBgmVolumeChanged;
        if (_sliderSfx.Exists()) _sliderSfx.OnValueChanged -= OnSfxVolumeChanged;
    }

    private (ToggleComponent? Toggle, Action<bool> Handler)[] Toggles =>
    [
        (_toggleAutoSave, OnAutoSaveChanged), (_toggleNotification, OnNotificationChanged), (_toggleBgm, OnBgmChanged), (_toggleSfx, OnSfxChanged),
        (_toggleHighResolutionMode, OnHighResolutionModeChanged), (_toggleScientificNotation, OnScientificNotationChanged), (_toggleDisplayDamage, OnDisplayDamageChanged),
    ];

    private delegate void Changing(ref UserConfig.Data config);

    private static void Change(Changing change)
    {
        var config = UserConfig.Load();
        change(ref config);
        UserConfig.Save(config);
    }

    /// <summary>By name alone: a number would pass for any of them.</summary>
    private static T Parse<T>(string? value, T otherwise) where T : struct, Enum =>
        Enum.GetNames<T>().FirstOrDefault(name => name.Equals(value, StringComparison.OrdinalIgnoreCase)) is { } name ? Enum.Parse<T>(name) : otherwise;
}
