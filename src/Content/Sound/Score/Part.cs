using Content.Sound.Kit;

namespace Content.Sound.Score;

/// <summary>What one player of a piece has to play, and how it is heard.</summary>
public sealed class Part(Song song, Instrument instrument)
{
    /// <summary>Where broken chords begin: the lowest tongue for the thumb, and for the bass.</summary>
    private const int LowestThumb = 55, LowestBass = 40;

    private readonly List<Tone> _tones = [];
    private readonly Dice _dice = new(instrument.Name.Length * 7 + 1);

    /// <summary>Loudness beside the others.</summary>
    public double Gain { get; init; } = 1;

    /// <summary>−1 is left, 1 right.</summary>
    public double Pan { get; init; }

    /// <summary>How much of the room is heard with it.</summary>
    public double Room { get; init; }

    /// <summary>Breaks chords from their bass on instead of from the lowest thumb.</summary>
    public bool IsBass { get; init; }

    /// <summary>Plays a line of <see cref="Notes"/> from a bar on; the first bar is 1.</summary>
    /// <param name="force">0 to 1.</param>
    /// <param name="steps">Words in a beat.</param>
    public void Play(int bar, string line, double force = .6, int steps = 2)
    {
        foreach (var mark in Notes.Read(line, song.Beats, steps))
            Add(bar, mark, instrument.PitchOf(mark.Name), mark.Grace is null ? null : instrument.PitchOf(mark.Grace), force);
    }

    /// <summary>
    /// Breaks chords: "C | Am7 G" has one for the first bar and two for the second. The pattern is a line of notes
    /// whose tones are numbers: 0 is the bass, 1 the chord's lowest tone after it, 2 the next one. It is repeated to the last chord.
    /// </summary>
    public void Break(int bar, string chords, string pattern, double force = .5, int steps = 2)
    {
        var bars = Notes.Bars(chords).Select(static names => names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(static name => new Chord(name)).ToArray()).ToArray();
        var marks = Notes.Read(pattern, song.Beats, steps);
        var (length, end) = (Notes.Bars(pattern).Length * song.Beats, bars.Length * song.Beats);
        for (var start = 0; start < end; start += length)
        {
            foreach (var mark in marks)
            {
                var beat = start + mark.Beat;
                if (beat >= end) break;
                var names = bars[(int)(beat / song.Beats)];
                var chord = names[(int)(beat % song.Beats * names.Length / song.Beats)];
                if (!int.TryParse(mark.Name, out var number)) throw new FormatException($"\"{mark.Name}\" is no number of a chord's tone.");
                var bass = chord.Bass(LowestBass);
                Add(bar, mark with { Beat = beat }, number == 0 ? bass : chord.Tone(number, IsBass ? bass + 1 : LowestThumb), null, force);
            }
        }
    }

    internal void Play(Stage stage)
    {
        _tones.Sort(static (a, b) => a.Start.CompareTo(b.Start) is var order and not 0 ? order : a.Pitch.CompareTo(b.Pitch));
        if (_tones.Count > 0) instrument.Play(_tones, stage, Pan, new Dice(instrument.Name.Length));
    }

    private void Add(int bar, Mark mark, double pitch, double? grace, double force)
    {
        if (instrument.HasTones) (pitch, grace) = (pitch + song.Shift, grace + song.Shift);
        var beat = (bar - 1) * song.Beats + mark.Beat;
        var start = Math.Max(0, song.TimeOf(beat) + _dice.Between(-1, 1) * instrument.Looseness);
        var length = song.TimeOf(beat + mark.Length) - start;
        // The first beat of a bar leans forward, what falls between beats back; a melody grows as it climbs.
        var lean = mark.Beat % song.Beats == 0 ? 1.06 : mark.Beat % 1 == 0 ? 1 : 0.92;
        force = Math.Min(1, force * mark.Force * lean * instrument.Climb(pitch) * _dice.Between(0.94, 1.06));
        var isBound = _tones.Count > 0 && _tones[^1] is var last && Math.Abs(last.Start + last.Length - start) < 0.03 && last.Pitch != pitch;
        if (grace is { } touched)
        {
            const double touch = 0.07;
            _tones.Add(new(start, touch, touched, force * 0.8, isBound));
            (start, length, isBound) = (start + touch, length - touch, true);
        }
        _tones.Add(new(start, length, pitch, force, isBound));
    }
}
