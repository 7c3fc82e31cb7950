using static Engine.SoundPacking;

namespace Engine;

/// <summary>Unpacks blocks of sound without allocating. Belongs to one thread at a time.</summary>
internal sealed class SoundUnpacker
{
    private readonly int[] _coefficients = new int[MostOrder], _middle = new int[Block], _side = new int[Block];

    /// <summary>Unpacks a block into frames of two samples, left and right.</summary>
    public void Unpack(ReadOnlySpan<byte> packed, int channels, Span<float> frames)
    {
        var bits = new BitReader(packed);
        var step = FinestStep * (1 << (int)bits.Read(StepBits));
        var middle = _middle.AsSpan(0, frames.Length / 2);
        UnpackChannel(ref bits, middle);
        if (channels == 1)
        {
            for (var i = 0; i < middle.Length; i++) frames[2 * i] = frames[2 * i + 1] = middle[i] * step;
            return;
        }
        var side = _side.AsSpan(0, middle.Length);
        UnpackChannel(ref bits, side);
        for (var i = 0; i < middle.Length; i++)
        {
            frames[2 * i] = (middle[i] + side[i]) * step;
            frames[2 * i + 1] = (middle[i] - side[i]) * step;
        }
    }

    private void UnpackChannel(ref BitReader bits, Span<int> values)
    {
        var order = Math.Min((int)bits.Read(OrderBits), Math.Min(MostOrder, values.Length));
        var shift = (int)bits.Read(ShiftBits);
        // Last first, so that they run alongside the samples.
        var coefficients = _coefficients.AsSpan(0, order);
        for (var i = order - 1; i >= 0; i--) coefficients[i] = bits.ReadSigned(CoefficientBits);
        for (var i = 0; i < order; i++) values[i] = bits.ReadSigned(FirstBits);
        for (var from = order; from < values.Length;)
        {
            var to = Math.Min((from / Part + 1) * Part, values.Length);
            var width = (int)bits.Read(WidthBits);
            for (var i = from; i < to; i++)
            {
                long foretold = 0;
                var before = values.Slice(i - order, order);
                for (var j = 0; j < before.Length; j++) foretold += (long)coefficients[j] * before[j];
                values[i] = (int)(foretold >> shift) + ReadDifference(ref bits, width);
            }
            from = to;
        }
    }

    private static int ReadDifference(ref BitReader bits, int width)
    {
        if (width == (1 << WidthBits) - 1) return 0;
        var zeros = bits.ReadZeros();
        var value = zeros >= MostZeros ? bits.Read(32) : ((uint)zeros << width) | bits.Read(width);
        return (int)(value >> 1) ^ -(int)(value & 1);
    }
}
