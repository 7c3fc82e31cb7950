namespace HollowLantern;

/// <summary>How broken a brick looks.</summary>
internal static class CrackStage
{
    public const int None = -1;

    /// <summary>A brick that is healed goes back to the lightest cracks, but never to none.</summary>
    /// <param name="shown">What it looks like now.</param>
    public static int Of(float hpRatio, int shown) => hpRatio switch
    {
        <= 0.1f => 3,
        <= 0.3f => 2,
        <= 0.5f => 1,
        <= 0.7f => 0,
        _ => shown,
    };
}
