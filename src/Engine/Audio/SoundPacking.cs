namespace Engine;

/// <summary>
/// How sound lies in a pack: blocks that can be unpacked one by one while they play. Each sample is foretold from those
/// before it, and only the difference is stored, in few bits. What is lost is a faint noise that follows the loudness.
/// </summary>
internal static class SoundPacking
{
    /// <summary>Frames in a block: 43 ms.</summary>
    public const int Block = 2048;

    public const int MostOrder = 12, OrderBits = 5, CoefficientBits = 14, ShiftBits = 4, StepBits = 4, WidthBits = 5, FirstBits = 18;

    /// <summary>Samples that share the width of their differences.</summary>
    public const int Part = 128;

    /// <summary>A difference with more leading zeros than this is written out.</summary>
    public const int MostZeros = 24;

    /// <summary>Size of the finest step; a block may use one that is 2, 4, 8 … times as large.</summary>
    public const float FinestStep = 1f / 32768f;

    /// <summary>Packs samples, one after the other for each channel.</summary>
    /// <param name="noise">How loud the loss may be beside the sound: 0.003 is 50 dB below it. 0 keeps 16 bits.</param>
    public static byte[][] Pack(float[] samples, int channels, float noise)
    {
        var frames = samples.Length / channels;
        var blocks = new byte[(frames + Block - 1) / Block][];
        Parallel.For(0, blocks.Length, i =>
        {
            var from = i * Block;
            blocks[i] = PackBlock(samples.AsSpan(from * channels, Math.Min(Block, frames - from) * channels), channels, noise);
        });
        return blocks;
    }

    private static byte[] PackBlock(ReadOnlySpan<float> samples, int channels, float noise)
    {
        var bits = new BitWriter();
        var step = StepOf(samples, noise);
        bits.Write(step, StepBits);
        var scale = 1f / (FinestStep * (1 << step));
        var values = new int[samples.Length / channels];
        if (channels == 1)
        {
            for (var i = 0; i < values.Length; i++) values[i] = Round(samples[i] * scale);
            PackChannel(values, bits);
            return bits.ToArray();
        }
        // The middle and the difference of both sides: most music is nearly alike on both.
        for (var i = 0; i < values.Length; i++) values[i] = Round((samples[2 * i] + samples[2 * i + 1]) * 0.5f * scale);
        PackChannel(values, bits);
        for (var i = 0; i < values.Length; i++) values[i] = Round((samples[2 * i] - samples[2 * i + 1]) * 0.5f * scale);
        PackChannel(values, bits);
        return bits.ToArray();
    }

    private static int Round(float value) => (int)MathF.Round(Math.Clamp(value, -65536f, 65536f));

    /// <summary>Rounding to steps of s makes a noise of s ÷ √12.</summary>
    private static int StepOf(ReadOnlySpan<float> samples, float noise)
    {
        var power = 0.0;
        foreach (var sample in samples) power += sample * sample;
        var step = Math.Sqrt(power / samples.Length) * noise * Math.Sqrt(12) / FinestStep;
        return step <= 1 ? 0 : Math.Min((int)Math.Log2(step), (1 << StepBits) - 1);
    }

    private static void PackChannel(int[] values, BitWriter bits)
    {
        var (coefficients, shift) = LinearPrediction.Of(values);
        var order = coefficients.Length;
        bits.Write(order, OrderBits);
        bits.Write(shift, ShiftBits);
        foreach (var coefficient in coefficients) bits.Write(coefficient, CoefficientBits);
        for (var i = 0; i < order; i++) bits.Write(values[i], FirstBits);
        for (var from = order; from < values.Length;)
        {
            var to = Math.Min((from / Part + 1) * Part, values.Length);
            PackPart(values, coefficients, shift, from, to, bits);
            from = to;
        }
    }

    private static void PackPart(int[] values, int[] coefficients, int shift, int from, int to, BitWriter bits)
    {
        var differences = new uint[to - from];
        var sum = 0.0;
        for (var i = from; i < to; i++)
        {
            var foretold = 0; // May run over, here as in the unpacker.
            for (var j = 0; j < coefficients.Length; j++) foretold += coefficients[j] * values[i - 1 - j];
            var difference = values[i] - (foretold >> shift);
            differences[i - from] = (uint)((difference << 1) ^ (difference >> 31)); // 0, −1, 1, −2, 2 …
            sum += differences[i - from];
        }
        // The best width is near the logarithm of the mean; 0 with nothing to say has a word of its own.
        var width = sum == 0 ? (1 << WidthBits) - 1 : Math.Clamp((int)Math.Log2(sum / differences.Length * 0.7 + 1e-9), 0, 20);
        bits.Write(width, WidthBits);
        if (sum == 0) return;
        foreach (var difference in differences)
        {
            var zeros = difference >> width;
            if (zeros >= MostZeros)
            {
                bits.Write(1, MostZeros + 1);
                bits.Write((int)difference, 32);
                continue;
            }
            bits.Write(1, (int)zeros + 1);
            bits.Write((int)difference, width);
        }
    }
}
