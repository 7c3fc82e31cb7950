namespace Engine;

/// <summary>A recorded sound. Holds it packed; it is unpacked bit by bit while it plays.</summary>
public sealed class AudioClip : EngineObject
{
    /// <summary>Frames in a second, one sample for each ear, in all sounds and on the device.</summary>
    public const int Rate = 48000;

    private const int Large = 1 << 18;

    private readonly int[] _ends;
    private readonly int _channels;
    private readonly Task<ReadOnlyMemory<byte>> _data;

    /// <summary>Frames and channels, the length of each packed block, and how to read them all.</summary>
    internal AudioClip(int frames, int channels, ReadOnlySpan<ushort> lengths, Func<ReadOnlyMemory<byte>> read)
    {
        if (channels is not (1 or 2) || lengths.Length != (frames + SoundPacking.Block - 1) / SoundPacking.Block) throw new InvalidDataException("its blocks don't fit its length");
        (Frames, _channels) = (frames, channels);
        _ends = new int[lengths.Length];
        var end = 0;
        for (var i = 0; i < lengths.Length; i++) _ends[i] = end += lengths[i];
        // A piece of music is read beside the main thread.
        _data = end >= Large ? Aside.Read(read) : Task.FromResult(read());
    }

    /// <summary>Makes a sound from samples between −1 and 1: one for each frame, or two, left and right.</summary>
    public static AudioClip FromSamples(float[] samples, int channels = 1)
    {
        var blocks = SoundPacking.Pack(samples, channels, 0f);
        var data = blocks.SelectMany(static block => block).ToArray();
        return new AudioClip(samples.Length / channels, channels, [.. blocks.Select(static block => (ushort)block.Length)], () => data);
    }

    /// <summary>Seconds from start to end.</summary>
    public float Length => (float)Frames / Rate;

    internal int Frames { get; }

    /// <summary>Its bytes are there. Until then what plays it waits.</summary>
    internal bool IsReady => _data.IsCompleted;

    /// <summary>Waits for the bytes, where time can wait.</summary>
    internal void Await() => ((IAsyncResult)_data).AsyncWaitHandle.WaitOne();

    /// <summary>Unpacks a block into frames of two samples. A broken file is silent.</summary>
    internal void Unpack(int block, SoundUnpacker unpacker, Span<float> frames)
    {
        frames = frames[..(2 * Math.Min(SoundPacking.Block, Frames - block * SoundPacking.Block))];
        var (start, end) = (block == 0 ? 0 : _ends[block - 1], _ends[block]);
        if (_data.IsCompletedSuccessfully && _data.Result.Length >= end) unpacker.Unpack(_data.Result.Span[start..end], _channels, frames);
        else frames.Clear();
    }
}
