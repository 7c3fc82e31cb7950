using Content.Sound.Kit;

namespace Content.Sound.Score;

/// <summary>Where a player stands: what is heard of him directly, what the room gets to answer, and when his song begins.</summary>
public readonly record struct Stage(Tape Near, Tape Room, double Gain, double Share, double Start)
{
    /// <summary>Adds one track, at some seconds from the song's start.</summary>
    public void Add(float[] track, double at, double pan)
    {
        Near.Add(track, Start + at, Gain, pan);
        Room.Add(track, Start + at, Gain * Share, pan);
    }
}

/// <summary>Turns tones into sound.</summary>
public abstract record Instrument(string Name)
{
    /// <summary>Seconds by which a player misses the beat.</summary>
    public double Looseness { get; init; } = 0.005;

    /// <summary>The number of a word in its lines.</summary>
    public virtual double PitchOf(string name) => Pitch.Of(name) ?? throw new FormatException($"\"{name}\" is no tone.");

    /// <summary>Whether its words are tones, which can be moved up and down.</summary>
    public virtual bool HasTones => true;

    /// <summary>How much more force a high tone gets.</summary>
    public virtual double Climb(double pitch) => 1 + (pitch - 72) * 0.008;

    public abstract void Play(IReadOnlyList<Tone> tones, Stage stage, double pan, Dice dice);
}

/// <summary>An instrument whose tones ring by themselves.</summary>
public sealed record Plucked(string Name, Func<Tone, Dice, float[]> Pluck) : Instrument(Name)
{
    /// <summary>How far low tones lie to the left and high ones to the right, as on the board of a thumb piano.</summary>
    public double Width { get; init; }

    public static readonly Plucked Kalimba = new("kalimba", static (tone, dice) => Tines.Pluck(tone.Pitch, tone.Force, dice)) { Width = 0.35 };
    public static readonly Plucked Bass = new("bass", static (tone, dice) => Tines.Bass(tone.Pitch, tone.Force, dice));
    public static readonly Plucked Bells = new("bells", static (tone, dice) => Kit.Bells.Small(tone.Pitch, tone.Force)) { Width = 0.5 };

    public override void Play(IReadOnlyList<Tone> tones, Stage stage, double pan, Dice dice)
    {
        var tracks = tones.Select(static (tone, i) => (Tone: tone, Number: i)).AsParallel().AsOrdered().Select(work => (work.Tone, Track: Pluck(work.Tone, new Dice(work.Number))));
        foreach (var (tone, track) in tracks) stage.Add(track, tone.Start, Math.Clamp(pan + (tone.Pitch - 72) / 24 * Width, -1, 1));
    }
}

/// <summary>An instrument that is blown: one tone at a time, many on a breath.</summary>
public sealed record Blown(string Name) : Instrument(Name)
{
    public static readonly Blown Clarinet = new("clarinet") { Looseness = 0 };

    public override void Play(IReadOnlyList<Tone> tones, Stage stage, double pan, Dice dice)
    {
        for (var (from, to) = (0, 1); from < tones.Count; from = to++)
        {
            // A phrase ends where there is time to breathe.
            while (to < tones.Count && tones[to].Start - tones[to - 1].Start - tones[to - 1].Length < 0.2) to++;
            Tone[] phrase = [.. tones.Skip(from).Take(to - from)];
            stage.Add(Kit.Clarinet.Play(phrase, dice), phrase[0].Start, pan);
        }
    }
}

/// <summary>The drummer: "f" foot, "t" tap, "s" a sweep as long as it is held, "r" rim, "w" and "W" wooden blocks.</summary>
public sealed record Brushes() : Instrument("brushes")
{
    private const string Strokes = "ftsrwW";

    public static readonly Brushes Drummer = new();

    public override double PitchOf(string name) =>
        name.Length == 1 && Strokes.IndexOf(name[0]) is >= 0 and var stroke ? stroke : throw new FormatException($"\"{name}\" is no stroke of the drummer, only {string.Join(", ", Strokes.AsEnumerable())}.");

    public override bool HasTones => false;

    public override double Climb(double pitch) => 1;

    public override void Play(IReadOnlyList<Tone> tones, Stage stage, double pan, Dice dice)
    {
        foreach (var tone in tones)
        {
            var (track, place) = Strokes[(int)tone.Pitch] switch
            {
                'f' => (Drums.Foot(tone.Force, dice), 0.0),
                't' => (Drums.Tap(tone.Force, dice), 0.12),
                's' => (Drums.Sweep(tone.Length, tone.Force * 0.5, dice), -0.18),
                'r' => (Drums.Rim(tone.Force, dice), 0.2),
                'w' => (Woods.Block(560, tone.Force, dice), -0.35),
                _ => (Woods.Block(760, tone.Force, dice), 0.35),
            };
            stage.Add(track, tone.Start, pan + place);
        }
    }
}
