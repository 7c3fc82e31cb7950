using Engine;

namespace HollowLantern;

/// <summary>What lies over a brick as it breaks, from light to heavy.</summary>
public sealed class GameBlockCrackData : DataAsset
{
    [Field] public Sprite? Sprite1, Sprite2, Sprite3, Sprite4;

    public Sprite? Get(int index) => index switch { 0 => Sprite1, 1 => Sprite2, 2 => Sprite3, 3 => Sprite4, _ => null };
}
