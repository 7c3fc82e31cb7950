using System.Buffers.Binary;
using System.Numerics;

namespace Engine;

/// <summary>Writes numbers of any width, highest bit first.</summary>
internal sealed class BitWriter
{
    private readonly MemoryStream _bytes = new();
    private ulong _bits;
    private int _count;

    public void Write(int value, int width)
    {
        _bits = (_bits << width) | ((uint)value & ((1UL << width) - 1));
        for (_count += width; _count >= 8; _count -= 8) _bytes.WriteByte((byte)(_bits >> (_count - 8)));
    }

    /// <summary>All that was written, filled up to whole bytes.</summary>
    public byte[] ToArray()
    {
        if (_count > 0) Write(0, 8 - _count);
        return _bytes.ToArray();
    }
}

/// <summary>Reads what a <see cref="BitWriter"/> wrote. Behind the end there are only ones, so that nothing runs on for ever.</summary>
internal ref struct BitReader(ReadOnlySpan<byte> bytes)
{
    private readonly ReadOnlySpan<byte> _bytes = bytes;
    private ulong _bits; // The next bits, at the upper end.
    private int _count, _at;

    public uint Read(int width)
    {
        if (width == 0) return 0;
        if (_count < width) Fill();
        var value = (uint)(_bits >> (64 - width));
        Skip(width);
        return value;
    }

    public int ReadSigned(int width) => (int)(Read(width) << (32 - width)) >> (32 - width);

    /// <summary>The number of zeros before the next one, which is read too; at most 32.</summary>
    public int ReadZeros()
    {
        if (_count < 33) Fill();
        var zeros = Math.Min(BitOperations.LeadingZeroCount(_bits), 32);
        Skip(zeros + 1);
        return zeros;
    }

    private void Skip(int width)
    {
        _bits <<= width;
        _count -= width;
    }

    private void Fill()
    {
        if (_at + 8 <= _bytes.Length)
        {
            _bits |= BinaryPrimitives.ReadUInt64BigEndian(_bytes[_at..]) >> _count;
            var taken = (64 - _count) / 8;
            _at += taken;
            _count += taken * 8;
            // The part of a byte that came along is read again with the next fill.
            _bits &= _count == 64 ? ulong.MaxValue : ~(ulong.MaxValue >> _count);
            return;
        }
        for (; _count <= 56; _count += 8) _bits |= (ulong)(_at < _bytes.Length ? _bytes[_at++] : 0xFF) << (56 - _count);
    }
}
