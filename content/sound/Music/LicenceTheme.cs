using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>The licence challenge: a quick dance for somebody whose purse grows while he spends. Written in D and played in C, as the coins ring in C.</summary>
public static class LicenceTheme
{
    private const string Ground = "D | D | G | A7 | D | Bm | Em7 A7 | D";
    private const string Turn = "G | D/F# | Em7 | A7 | G | D/F# | E7 | A7";
    private const string Hop = "f t! f t! f t! f t! | f t! f t? f+r t! t? t!";

    private const string Dance = "f#5 a5 f#5 d5 f#5 - a5 - | d6 - a5 - f#5 - - . | g5 b5 g5 d5 g5 - b5 - | a5 - e5 - c#5 - - . | f#5 a5 f#5 d5 f#5 - a5 - | b5 - f#5 - d5 - - . | e5 g5 b5 g5 a5 g5 e5 c#5 | d5 - d5 - d5 - - .";
    private const string Twirl = "b5 - b5 a5 g5 - d5 - | a5 - a5 g5 f#5 - d5 - | g5 f#5 e5 g5 b5 - g5 - | a5 - e5 - a5 - - . | b5 - b5 a5 g5 - d5 - | a5 - d6 - a5 - f#5 - | g#5 - b5 - g#5 - e5 - | a5 g5 f#5 e5 c#5 - - .";

    public static Song Write()
    {
        var song = new Song(52) { BeatsInMinute = 138, Crickets = 1, Shift = -2 };
        // The drummer catches his breath twice, when the tune turns.
        song.Drums.Play(1, $"{Hop}|".Times(10), .42);
        song.Drums.Play(25, $"{Hop}|".Times(6), .42);
        song.Drums.Play(41, $"{Hop}|".Times(6), .42);
        song.Bass.Break(1, "D | D | A7 | A7", "0 . . . 0 . . .", .6);
        song.Chords.Break(1, "D | D | A7 | A7", ". 2 . 3 . 2 . 3", .42);

        Verse(5);
        song.Kalimba.Play(5, Dance, .64);
        Verse(13);
        song.Clarinet.Play(13, Dance, .66);
        Chorus(21);
        song.Kalimba.Play(21, Twirl, .66);
        song.Bells.Play(21, "d6 - - - - - - - | . . . . . . . . | . . . . . . . . | e6 - - - - - - -", .4);
        Verse(29);
        song.Clarinet.Play(29, Dance, .66);
        song.Second.Play(29, "a4 - - - - - - . | f#4 - - - - - - . | g4 - - - - - - . | g4 - - - - - - . | a4 - - - - - - . | f#4 - - - - - - . | g4 - - - e4 - - . | f#4 - - - - - - .", .42);
        Chorus(37);
        song.Clarinet.Play(37, Twirl, .66);
        Verse(45);
        song.Kalimba.Play(45, Dance, .66);
        return song;

        void Verse(int bar) => Accompany(bar, Ground);
        void Chorus(int bar) => Accompany(bar, Turn);

        void Accompany(int bar, string chords)
        {
            song.Bass.Break(bar, chords, "0 . 2 . 0 . 2 .", .62);
            song.Chords.Break(bar, chords, ". 2 . 3 . 2 . 3", .42);
        }
    }
}
