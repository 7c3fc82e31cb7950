using Engine;

namespace HollowLantern;

/// <summary>A picture that is only there to shine: it stays away while the player wants fewer effects.</summary>
[Requires(typeof(Image))]
public sealed class ShowyPart : Component
{
    protected override void OnEnable() => Get<Image>()!.Enabled = UserConfig.Load() .SpecSetting == UserConfig.SpecSettingType.Normal;
}
