using Engine;

namespace HollowLantern;

/// <summary>Measures that all battles share.</summary>
public sealed class GameCommonData : DataAsset
{
    [Field] public float FirePositionOffsetFactor = 0.2f;
}
