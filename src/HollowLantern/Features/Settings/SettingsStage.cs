using Engine;

namespace HollowLantern;

/// <summary>A little theatre that plays what the settings do: a brick under fire, and the spirit with its music.</summary>
public sealed class SettingsStage : UIComponent
{
    private static readonly LargeNumber Damage = 1.23e15;

    [Field] private LocalizationText? _textDamage;
    [Field] private SceneObject? _music;

    /// <summary>What is only seen with all effects on.</summary>
    [Field] private SceneObject? _effects;

    /// <summary>What stands still with fewer effects.</summary>
    [Field] private Animator[] _swaying = [];

    [Field] private SkeletonGraphic? _spirit;

    public void Laugh()
    {
        if (_spirit.Exists()) _spirit.State.SetAnimation(1, "laugh", false);
    }

    public void Show(UserConfig.Data config)
    {
        var isFancy = config.SpecSetting == UserConfig.SpecSettingType.Normal;
        E.SetActive(_music, !config.IsBgmMuted);
        E.SetActive(_effects, isFancy);
        E.SetEnabled(_swaying, isFancy);
        E.SetActive(_textDamage, !config.IsDisplayDamageDisabled);
        E.SetText(_textDamage, Damage.Display());
    }
}
