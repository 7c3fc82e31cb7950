using static Engine.SoundPacking;

namespace Engine;

/// <summary>Unpacks blocks of sound without allocating. Belongs to one thread at a time.</summary>
internal sealed unsafe class SoundUnpacker
{
    /// <summary>Room before the samples for coefficients that are 0, so that four are always taken at once.</summary>
    private const int Room = MostOrder + 3;

    private readonly int[] _coefficients = new int[Room], _middle = new int[Room + Block], _side = new int[Room + Block];

    /// <summary>Unpacks a block into frames of two samples, left and right.</summary>
    public void Unpack(ReadOnlySpan<byte> packed, int channels, Span<float> frames)
    {
        var bits = new BitReader(packed);
        var step = FinestStep * (1 << (int)bits.Read(StepBits));
        var middle = _middle.AsSpan(Room, frames.Length / 2);
        UnpackChannel(ref bits, _middle, middle.Length);
        if (channels == 1)
        {
            for (var i = 0; i < middle.Length; i++) frames[2 * i] = frames[2 * i + 1] = middle[i] * step;
            return;
        }
        var side = _side.AsSpan(Room, middle.Length);
        UnpackChannel(ref bits, _side, side.Length);
        for (var i = 0; i < middle.Length; i++)
        {
            frames[2 * i] = (middle[i] + side[i]) * step;
            frames[2 * i + 1] = (middle[i] - side[i]) * step;
        }
    }

    /// <summary>Fills an array behind its free room.</summary>
    private void UnpackChannel(ref BitReader bits, int[] values, int count)
    {
        var order = Math.Min((int)bits.Read(OrderBits), Math.Min(MostOrder, count));
        var shift = (int)bits.Read(ShiftBits);
        // Last first, so that they run alongside the samples; those before them are 0.
        var length = (order + 3) / 4 * 4;
        Array.Clear(_coefficients, 0, length);
        for (var i = length - 1; i >= length - order; i--) _coefficients[i] = bits.ReadSigned(CoefficientBits);
        for (var i = 0; i < order; i++) values[Room + i] = bits.ReadSigned(FirstBits);
        for (var from = order; from < count;)
        {
            var to = Math.Min((from / Part + 1) * Part, count);
            var width = (int)bits.Read(WidthBits);
            fixed (int* coefficient = _coefficients, value = values)
            {
                for (var i = Room + from; i < Room + to; i++)
                {
                    int* before = value + i - length;
                    int first = 0, second = 0;
                    for (var j = 0; j < length; j += 4)
                    {
                        first += coefficient[j] * before[j] + coefficient[j + 1] * before[j + 1];
                        second += coefficient[j + 2] * before[j + 2] + coefficient[j + 3] * before[j + 3];
                    }
                    value[i] = ((first + second) >> shift) + ReadDifference(ref bits, width);
                }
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
