using Content.Sound.Kit;

namespace Content.Sound.Score;

/// <summary>
/// A piece for the band of the evening square: thumb piano, clarinet, brushed drum and a few bells, while crickets sing.
/// It begins again where it ends.
/// </summary>
public sealed class Song
{
    private readonly int _bars;

    public Song(int bars)
    {
        _bars = bars;
        Kalimba = new(this, Plucked.Kalimba) { Gain = .62, Pan = .1, Room = .3 };
        Chords = new(this, Plucked.Kalimba) { Gain = .21, Pan = -.25, Room = .3 };
        Bass = new(this, Plucked.Bass) { IsBass = true, Gain = .45, Room = .08 };
        Clarinet = new(this, Blown.Clarinet) { Gain = .46, Pan = .22, Room = .45 };
        Second = new(this, Blown.Clarinet) { Gain = .3, Pan = -.35, Room = .5 };
        Drums = new(this, Brushes.Drummer) { Gain = .5, Room = .2 };
        Bells = new(this, Plucked.Bells) { Gain = .2, Pan = -.3, Room = .8 };
    }

    /// <summary>Its tempo.</summary>
    public double BeatsInMinute { get; init; } = 84;

    /// <summary>Beats in a bar.</summary>
    public int Beats { get; init; } = 4;

    /// <summary>Where the second half of a beat begins: 0.5 is straight, more swings.</summary>
    public double Swing { get; init; } = .5;

    /// <summary>How many crickets listen.</summary>
    public int Crickets { get; init; }

    /// <summary>The thumb piano's melodies.</summary>
    public Part Kalimba { get; }

    /// <summary>Its other thumb, which breaks chords.</summary>
    public Part Chords { get; }

    public Part Bass { get; }
    public Part Clarinet { get; }

    /// <summary>A second clarinet, behind the first.</summary>
    public Part Second { get; }

    public Part Drums { get; }
    public Part Bells { get; }

    /// <summary>Half tones by which all of it is played higher than written.</summary>
    public int Shift { get; init; }

    /// <summary>All parts together, and then those of other songs, before it begins again. The crickets are this one's.</summary>
    public Tape Play(params Song[] next)
    {
        Song[] songs = [this, .. next];
        Tape Blank() => new((int)Math.Round(songs.Sum(static song => song.Length) * Tape.Rate), isLoop: true);
        var (all, sent) = (Blank(), Blank());
        var start = 0.0;
        foreach (var song in songs)
        {
            foreach (var part in new[] { song.Kalimba, song.Chords, song.Bass, song.Clarinet, song.Second, song.Drums, song.Bells })
                part.Play(new(all, sent, part.Gain, part.Room, start));
            start += song.Length;
        }
        all.Add(Room.Square.Answer(sent));
        return Evening.Crickets(all, Crickets, new Dice(3));
    }

    /// <summary>Seconds until a beat, counted from 0.</summary>
    internal double TimeOf(double beat)
    {
        var (whole, part) = (Math.Floor(beat), beat - Math.Floor(beat));
        var swung = part < 0.5 ? part * 2 * Swing : Swing + (part - 0.5) * 2 * (1 - Swing);
        return (whole + swung) * 60 / BeatsInMinute;
    }

    /// <summary>In seconds.</summary>
    private double Length => TimeOf(_bars * Beats);
}
