using Engine;

namespace Content.Sound;

/// <summary>What is being recorded: a left and a right track at <see cref="AudioClip.Rate"/>. On a loop, what rings on after the end is heard at the start.</summary>
public sealed class Tape(int frames, bool isLoop = false)
{
    public const int Rate = AudioClip.Rate;

    /// <summary>A tape of some seconds.</summary>
    public Tape(double seconds) : this((int)(seconds * Rate)) { }

    public float[] Left { get; } = new float[frames];
    public float[] Right { get; } = new float[frames];
    public int Frames => Left.Length;
    public bool IsLoop => isLoop;

    /// <summary>1 when both sides are alike.</summary>
    public int Channels => Left.AsSpan().SequenceEqual(Right) ? 1 : 2;

    /// <summary>All samples, frame by frame.</summary>
    public float[] ToSamples()
    {
        if (Channels == 1) return Left;
        var samples = new float[2 * frames];
        for (var i = 0; i < frames; i++) (samples[2 * i], samples[2 * i + 1]) = (Left[i], Right[i]);
        return samples;
    }

    /// <summary>Adds one track.</summary>
    /// <param name="at">Seconds from the start.</param>
    /// <param name="pan">−1 is left, 1 right.</param>
    public Tape Add(float[] track, double at = 0, double gain = 1, double pan = 0)
    {
        var angle = (pan + 1) * Math.PI / 4;
        // In the middle both sides get the whole gain.
        Add(Left, track, at, gain * Math.Cos(angle) * Math.Sqrt(2));
        Add(Right, track, at, gain * Math.Sin(angle) * Math.Sqrt(2));
        return this;
    }

    public Tape Add(Tape other, double at = 0, double gain = 1)
    {
        Add(Left, other.Left, at, gain);
        Add(Right, other.Right, at, gain);
        return this;
    }

    /// <summary>Makes all of it louder or softer.</summary>
    public Tape Scale(double gain)
    {
        foreach (var side in new[] { Left, Right })
            for (var i = 0; i < frames; i++) side[i] *= (float)gain;
        return this;
    }

    private void Add(float[] side, float[] track, double at, double gain)
    {
        var start = (int)Math.Round(at * Rate);
        if (isLoop) start = (start % frames + frames) % frames;
        var factor = (float)gain;
        for (var from = Math.Max(0, -start); from < track.Length;)
        {
            // On a loop the rest goes on at the start.
            var to = isLoop ? (start + from) % frames : start + from;
            var count = Math.Min(track.Length - from, frames - to);
            if (count <= 0) return;
            var source = track.AsSpan(from, count);
            var target = side.AsSpan(to, count);
            for (var i = 0; i < source.Length; i++) target[i] += source[i] * factor;
            from += count;
        }
    }
}
