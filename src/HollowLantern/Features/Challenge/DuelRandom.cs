namespace HollowLantern;

/// <summary>The chance of a duel: the same seed meets the same monsters, on every machine and in every version.</summary>
public sealed class DuelRandom
{
    private uint _state;

    public DuelRandom(int seed)
    {
        _state = (uint)seed;
        Step();
    }

    /// <summary>From 0 up to the number before the maximum.</summary>
    public int NextInt(int max) => NextInt(0, max);

    public int NextInt(int min, int max) => min + (int)(Draw() * (ulong)(uint)(max - min) >> 32);

    /// <summary>From 0 up to, but not, 1.</summary>
    public double NextDouble()
    {
        var (high, low) = ((ulong)Draw(), (ulong)Draw());
        return BitConverter.UInt64BitsToDouble(1023UL << 52 | ((high << 20 ^ low) & (1UL << 52) - 1)) - 1.0;
    }

    private uint Draw()
    {
        var drawn = _state;
        Step();
        return drawn;
    }

    private void Step()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
    }
}
