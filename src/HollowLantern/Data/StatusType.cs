namespace HollowLantern;

/// <summary>What a bullet may have more or less of.</summary>
[Flags]
public enum StatusType
{
    None = 0,
    Count = 1,
    Atk = 2,
    AtkPerTick = 4,
    LifeTime = 8,
    WallBounce = 16,
    NoSpeedBonus = 32,
    NoDurationBonus = 64,
    Bounce = 128,
    Period = 256,
    NoSizeBonus = 512,
    All = -1,
}
