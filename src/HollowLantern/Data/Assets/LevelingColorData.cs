using Engine;

namespace HollowLantern;

/// <summary>The colours that a gauge goes through, one for each level, and then again from the first.</summary>
public sealed class LevelingColorData : DataAsset
{
    [Field] public Color[] Colors = [];
}
