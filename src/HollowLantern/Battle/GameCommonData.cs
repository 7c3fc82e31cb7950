using Engine;

namespace HollowLantern;

/// <summary>Measures that all battles share.</summary>
public sealed partial class GameCommonData : DataAsset
{
    /// <summary>How far below the field its shots begin, in parts of its width.</summary>
    [Field] public float FirePositionOffsetFactor = 0.2f;

    /// <summary>The shots of weapons whose own row has none.</summary>
    [Field] public GameCommonWeaponData? WeaponData;

    /// <summary>How far marks stray from their place.</summary>
    [Field] public float DamageMarkNoise = 0.1f, CurrencyMarkNoise = 0.1f;

    /// <summary>How a brick shows that it was hit: its light from 0 to 1, and how far it shakes; both fade.</summary>
    [Field] public float HitHighlight = 0.8f, HitHighlightDuration = 0.2f, HitShakeDuration = 0.24f, HitShake = 0.25f;

    internal GameEntity.HitSettingData HitSetting => new()
    {
        HitHighlight = HitHighlight, HitHighlightDuration = HitHighlightDuration, HitShakeDuration = HitShakeDuration, HitShake = HitShake,
    };
}
