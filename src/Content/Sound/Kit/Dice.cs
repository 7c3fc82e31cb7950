namespace Content.Sound.Kit;

/// <summary>Chance that falls the same way each time, so that the same recipe gives the same bytes.</summary>
public sealed class Dice(int seed)
{
    private ulong _state = (ulong)(uint)seed * 0x9E3779B97F4A7C15 + 0x632BE59BD9B4E019;

    /// <summary>From −1 to 1.</summary>
    public float Noise() => (int)(Next() >> 32) * (1f / 2147483648f);

    public double Between(double from, double to) => from + (to - from) * (Next() >> 11) * (1.0 / (1UL << 53));

    private ulong Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 7;
        return _state ^= _state << 17;
    }
}
