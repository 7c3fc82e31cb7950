namespace Engine;

/// <summary>
/// One playing sound. The main thread fills it and hands it to the <see cref="Mixer"/>; from then on it only says what
/// it wishes, and the mixer tells where the sound is, until it gives the voice back.
/// </summary>
internal sealed class Voice
{
    private readonly float[] _frames = new float[2 * SoundPacking.Block];
    private int _delay, _block;
    private Glide _gain;
    private volatile int _position;
    private volatile float _volume;
    private volatile bool _isLooping, _isPaused, _isStopped, _isOver = true;
    private bool _ignoresPause;

    /// <summary>The next voice in one of the mixer's lists.</summary>
    public Voice? Next;

    /// <summary>The mixer is done with it: it can play something else.</summary>
    public bool IsOver => _isOver;

    /// <summary>Counts what it has played, so that an old owner knows that it now plays for another one.</summary>
    public int Turn { get; private set; }

    /// <summary>Frames from the start of the clip.</summary>
    public int Position => _position;

    public AudioClip Clip { get; private set; } = null!;
    public float Volume { set => _volume = value; }
    public bool IsLooping { set => _isLooping = value; }
    public bool IsPaused { set => _isPaused = value; }

    /// <summary>Fades it out at once and for good.</summary>
    public void Stop() => _isStopped = true;

    public void Prepare(AudioClip clip, int position, int delay, float volume, bool isLooping, bool isPaused, bool ignoresPause)
    {
        Turn++;
        (Clip, _position, _delay, _volume, _isLooping, _isPaused) = (clip, position, delay, volume, isLooping, isPaused);
        (_block, _ignoresPause) = (-1, ignoresPause);
        _gain.Set(position == 0 ? volume : 0f); // A clip begins cleanly, a place in its midst doesn't.
        _isStopped = _isOver = false;
    }

    /// <summary>The last word of the mixing thread.</summary>
    public void GiveBack() => _isOver = true;

    /// <summary>Adds the sound to frames of two samples. False when it has ended.</summary>
    /// <param name="isHeld">All is held, but for voices that ignore it.</param>
    public bool Mix(Span<float> output, SoundUnpacker unpacker, bool isHeld)
    {
        var isPaused = _isPaused || isHeld && !_ignoresPause;
        while (output.Length > 0)
        {
            var isUnheard = _gain.Value == 0f || _delay > 0;
            if (isUnheard && _isStopped) return false;
            if ((isUnheard || _block < 0) && isPaused || !Clip.IsReady) return true; // What hasn't begun doesn't begin now.
            if (_delay > 0)
            {
                var wait = Math.Min(_delay, output.Length / 2);
                _delay -= wait;
                output = output[(2 * wait)..];
                continue;
            }
            _gain.Aim(isPaused || _isStopped ? 0f : _volume);
            if (_gain.IsSilent) return Advance(output.Length / 2);
            var (position, block) = (_position, _position / SoundPacking.Block);
            if (block != _block) Clip.Unpack(_block = block, unpacker, _frames);
            var start = position - block * SoundPacking.Block;
            var count = Math.Min(Math.Min(SoundPacking.Block - start, Clip.Frames - position), output.Length / 2);
            Add(_frames.AsSpan(2 * start, 2 * count), output);
            output = output[(2 * count)..];
            if (!Advance(count)) return false;
        }
        return true;
    }

    /// <summary>Lets time pass unheard. False when the sound has ended.</summary>
    public bool Skip(int frames, bool isHeld)
    {
        if (_isStopped) return false;
        if (_isPaused || isHeld && !_ignoresPause) return true;
        _gain.Set(_volume);
        var wait = Math.Min(_delay, frames);
        _delay -= wait;
        return Advance(frames - wait);
    }

    private bool Advance(int frames)
    {
        var position = (long)_position + frames;
        var isAtEnd = position >= Clip.Frames;
        if (isAtEnd && !_isLooping)
        {
            _position = 0;
            return false;
        }
        _position = (int)(isAtEnd ? position % Clip.Frames : position);
        return true;
    }

    private void Add(ReadOnlySpan<float> frames, Span<float> output)
    {
        var at = 0;
        for (; at < frames.Length && _gain.IsMoving; at += 2)
        {
            var gain = _gain.Next();
            output[at] += frames[at] * gain;
            output[at + 1] += frames[at + 1] * gain;
        }
        for (var gain = _gain.Value; at < frames.Length; at++) output[at] += frames[at] * gain;
    }
}
