namespace Content.Sound.Kit;

/// <summary>The room around the instruments: eight walls that throw the sound back and forth, each time fainter and duller.</summary>
/// <param name="Size">1 is a hall, 0.2 a wooden box.</param>
/// <param name="Decay">Seconds until the sound is gone.</param>
/// <param name="Dullness">0 to 1: how much of the high tones the walls swallow.</param>
public sealed record Room(double Size, double Decay, double Dullness = 0.4)
{
    private static readonly int[] Ways = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    private static readonly int[] Grains = [142, 277, 379, 107];

    /// <summary>The toy theatre in which everything small is heard.</summary>
    public static readonly Room Box = new(0.22, 0.28, 0.55);

    /// <summary>The square in which the music plays.</summary>
    public static readonly Room Square = new(1, 1.7, 0.5);

    /// <summary>Turns a tape into what the room answers to it: only the echo.</summary>
    public Tape Answer(Tape tape)
    {
        var walls = new Walls(this);
        // A loop's end is still in the air when it begins.
        var before = tape.IsLoop ? Math.Min(tape.Frames, (int)(Decay * 1.5 * Tape.Rate)) : 0;
        for (var i = tape.Frames - before; i < tape.Frames; i++) walls.Pass(tape.Left[i], tape.Right[i]);
        for (var i = 0; i < tape.Frames; i++) (tape.Left[i], tape.Right[i]) = walls.Pass(tape.Left[i], tape.Right[i]);
        return tape;
    }

    /// <summary>Plays tracks, each at its second, and how the room answers them.</summary>
    /// <param name="share">Loudness of the answer.</param>
    public Tape Play(double share, params (double At, float[] Track)[] tracks)
    {
        var length = tracks.Max(static track => track.At + (double)track.Track.Length / Tape.Rate) + Decay;
        var (near, answer) = (new Tape(length), new Tape(length));
        foreach (var (at, track) in tracks)
        {
            near.Add(track, at);
            answer.Add(track, at);
        }
        return near.Add(Answer(answer), gain: share);
    }

    private sealed class Walls
    {
        private readonly float[][] _ways, _grains;
        private readonly int[] _wayAt = new int[Ways.Length], _grainAt = new int[Grains.Length];
        private readonly float[] _gains, _dull = new float[Ways.Length], _back = new float[Ways.Length];
        private readonly float _dullness;

        public Walls(Room room)
        {
            _ways = [.. Ways.Select(way => new float[(int)(way * room.Size)])];
            _grains = [.. Grains.Select(grain => new float[grain])];
            _gains = [.. _ways.Select(way => (float)Math.Pow(0.001, way.Length / (room.Decay * Tape.Rate)))];
            _dullness = (float)room.Dullness;
        }

        public (float Left, float Right) Pass(float left, float right)
        {
            // Two small rooms on each side first, so that no single echo is heard.
            left = Scatter(0, Scatter(1, left));
            right = Scatter(2, Scatter(3, right));
            var sum = 0f;
            for (var i = 0; i < _ways.Length; i++)
            {
                _dull[i] += (_ways[i][_wayAt[i]] - _dull[i]) * (1 - _dullness);
                _back[i] = _dull[i] * _gains[i];
                sum += _back[i];
            }
            sum *= 2f / _ways.Length;
            var (outLeft, outRight) = (0f, 0f);
            for (var i = 0; i < _ways.Length; i++)
            {
                _ways[i][_wayAt[i]] = (i % 2 == 0 ? left : right) + _back[i] - sum;
                if (++_wayAt[i] == _ways[i].Length) _wayAt[i] = 0;
                var heard = (i & 2) == 0 ? _back[i] : -_back[i];
                if (i % 2 == 0) outLeft += heard;
                else outRight += heard;
            }
            return (outLeft * 0.5f, outRight * 0.5f);
        }

        private float Scatter(int grain, float sample)
        {
            const float share = 0.6f;
            var ring = _grains[grain];
            var old = ring[_grainAt[grain]];
            var fresh = sample + old * share;
            ring[_grainAt[grain]] = fresh;
            if (++_grainAt[grain] == ring.Length) _grainAt[grain] = 0;
            return old - fresh * share;
        }
    }
}
