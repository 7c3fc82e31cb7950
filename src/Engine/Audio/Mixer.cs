namespace Engine;

/// <summary>
/// Adds up all voices. Mixing may run on a thread of its own; the main thread only ever hands voices over, and neither
/// waits for the other.
/// </summary>
internal sealed class Mixer
{
    private const float Knee = 0.8f;

    private readonly SoundUnpacker _unpacker = new();
    private Voice? _arrivals; // From the main thread; taken all at once.
    private Voice? _playing;  // Known to the mixing thread only.
    private Glide _gain;
    private volatile float _volume = 1f;
    private volatile bool _isPaused;

    public Mixer() => _gain.Set(_volume);

    public float Volume { get => _volume; set => _volume = value; }
    public bool IsPaused { get => _isPaused; set => _isPaused = value; }

    /// <summary>From the main thread: a prepared voice begins with the next frame that is mixed.</summary>
    public void Start(Voice voice)
    {
        do voice.Next = Volatile.Read(ref _arrivals);
        while (Interlocked.CompareExchange(ref _arrivals, voice, voice.Next) != voice.Next);
    }

    /// <summary>Fills frames of two samples.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        _gain.Aim(_volume);
        if (_gain.IsSilent)
        {
            Skip(output.Length / 2);
            return;
        }
        TakeArrivals();
        for (Voice? voice = _playing, before = null; voice is not null;)
            voice = GoOn(voice, ref before, voice.Mix(output, _unpacker, _isPaused));
        Finish(output);
    }

    /// <summary>Lets time pass where nobody hears it.</summary>
    public void Skip(int frames)
    {
        TakeArrivals();
        for (Voice? voice = _playing, before = null; voice is not null;)
            voice = GoOn(voice, ref before, voice.Skip(frames, _isPaused));
    }

    /// <summary>The voice after this one, which is given back when it has ended.</summary>
    private Voice? GoOn(Voice voice, ref Voice? before, bool isPlaying)
    {
        var next = voice.Next;
        if (isPlaying) before = voice;
        else
        {
            if (before is null) _playing = next;
            else before.Next = next;
            voice.Next = null;
            voice.GiveBack();
        }
        return next;
    }

    private void TakeArrivals()
    {
        for (var voice = Interlocked.Exchange(ref _arrivals, null); voice is not null;)
        {
            var next = voice.Next;
            voice.Next = _playing;
            _playing = voice;
            voice = next;
        }
    }

    /// <summary>The volume of all, and a soft ceiling for the rare moment when too much sounds at once.</summary>
    private void Finish(Span<float> output)
    {
        for (var i = 0; i < output.Length; i += 2)
        {
            var gain = _gain.IsMoving ? _gain.Next() : _gain.Value;
            output[i] = Soften(output[i] * gain);
            output[i + 1] = Soften(output[i + 1] * gain);
        }
    }

    private static float Soften(float sample)
    {
        var size = Math.Abs(sample);
        return size <= Knee ? sample : MathF.CopySign(Knee + (1f - Knee) * MathF.Tanh((size - Knee) / (1f - Knee)), sample);
    }
}
