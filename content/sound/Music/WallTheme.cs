/*
 * Lays parts onto one Song of 44 bars, each call giving the first bar and the notes for one
 * instrument. Eight-bar sections begin at bars 5, 13, 21 and 37 and share the chord and tune
 * constants, so each of those must stay eight bars long or its part slips against the others. From
 * bar 29 the drums play alone, the bass joins at 33, and the march returns at 37.
 */
using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>The endless wall: a march of wooden soldiers who never quite arrive.</summary>
public static class WallTheme
{
    private const string Ground = "C | C/E | F | G | Am | Em | F | G7";
    private const string HighGround = "F | C/E | Dm7 | Am | F | C/E | Dm7 | G7sus G7";
    private const string Feet = "f . t t f . t t? | f . t t f t t t";

    private const string March = "g4 - - c5 e5 - c5 - | g5 - - e5 c5 - - . | a5 - - f5 c5 - f5 - | d5 - - e5 d5 - - . | c5 - - e5 a5 - e5 - | g5 - - e5 b4 - - . | a4 - c5 - f5 - e5 - | d5 - - - g4 - - .";
    private const string High = "a5 - - c6 a5 - f5 - | g5 - - - e5 - - . | f5 - - a5 f5 - d5 - | e5 - - - c5 - - . | a5 - - c6 a5 - f5 - | g5 - - c6 g5 - e5 - | f5 - e5 - d5 - c5 - | d5 - - - g5 - - .";

    public static Song Write()
    {
        var song = new Song(44) { BeatsInMinute = 104, Crickets = 1 };
        // Feet has no closing bar line, so one is added to keep the copies apart; 22 copies of two
        // bars fill all 44.
        song.Drums.Play(1, $"{Feet}|".Times(22), .5);
        song.Bass.Break(3, "C | C", "0 . 2 . 0 . 2 .", .6);

        song.Bass.Break(5, Ground, "0 . 2 . 0 . 2 .", .62);
        song.Chords.Break(5, Ground, ". . 2 . . . 3 .", .42);
        song.Clarinet.Play(5, March, .64);

        song.Bass.Break(13, Ground, "0 . 2 . 0 . 2 .", .62);
        song.Chords.Break(13, Ground, ". . 2 3 . . 3 2", .42);
        song.Kalimba.Play(13, March, .64);
        // One long chord tone lies under each bar of the march, such as e4 over C; only the last
        // bar moves, from d4 to f4 over G7.
        song.Second.Play(13, "e4 - - - - - - . | g4 - - - - - - . | f4 - - - - - - . | g4 - - - - - - . | e4 - - - - - - . | e4 - - - - - - . | f4 - - - - - - . | d4 - - - f4 - - .", .42);

        song.Bass.Break(21, HighGround, "0 . 2 . 0 . 2 .", .64);
        song.Chords.Break(21, HighGround, ". 1 2 3 . 1 2 3", .42);
        song.Clarinet.Play(21, High, .66);
        // The f6 rings in bars 21 and 25, where HighGround has its F chords.
        song.Bells.Play(21, "f6 - - - - - - - | . . . . . . . . | . . . . . . . . | . . . . . . . . | f6 - - - - - - -", .4);

        // Before the next banner: the drummers alone, then all.
        song.Drums.Play(29, "r . r r? r . r . |".Times(8), .4);
        song.Bass.Break(33, "Am | Em | F | G7", "0 - - - 0 - 2 -", .6);
        song.Bass.Break(37, Ground, "0 . 2 . 0 . 2 .", .64);
        song.Chords.Break(37, Ground, ". . 2 3 . . 3 2", .44);
        song.Clarinet.Play(37, March, .66);
        // The answers come late in bars 38, 40 and 42, built from the chord of each: C/E, G and
        // Em.
        song.Kalimba.Play(38, ". . . . . e5 g5 c6 | . . . . . . . . | . . . . . g5 b5 d6 | . . . . . . . . | . . . . . b5 g5 e5", .5);
        return song;
    }
}
