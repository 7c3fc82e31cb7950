using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>The Lagrange point: a slow waltz, as wooden planets turn on their rails.</summary>
public static class LagrangeTheme
{
    private const string Ground = "Em | Bm/D | Cmaj7 | G/B | Am7 | Em/G | F#m7b5 | B7";
    private const string LightGround = "G | D/F# | Em7 | Bm7 | Cmaj7 | G/B | Am7 | B7";

    private const string Theme = "b4 - - - e5 - | d5 - - - f#5 - | e5 - - - - - | d5 - b4 - - . | c5 - - - e5 - | b4 - - - g5 - | a5 - g5 - e5 - | f#5 - - - - .";
    private const string Light = "d6 - - - b5 - | a5 - - - d5 - | g5 - - - b5 - | f#5 - - - - . | e5 - g5 - b5 - | d6 - - - b5 - | c6 - b5 - a5 - | b5 - - - - .";

    public static Song Write()
    {
        var song = new Song(36) { Beats = 3, BeatsInMinute = 76, Crickets = 2 };

        song.Chords.Break(1, "Em | Em | Cmaj7 | B7", "0 . 2 . 3 .", .42);
        song.Bells.Play(1, "b5 - - - - - | . . . . . . | g5 - - - - - | . . d#6 - - -", .45);

        song.Chords.Break(5, Ground, "0 . 2 . 3 .", .42);
        song.Bass.Break(5, Ground, "0 - - - - -", .55);
        song.Clarinet.Play(5, Theme, .6);

        song.Chords.Break(13, Ground, "0 1 2 3 2 1", .42);
        song.Bass.Break(13, Ground, "0 - - - 2? -", .58);
        song.Kalimba.Play(13, Theme, .62);
        song.Second.Play(13, "g4 - - - - - | f#4 - - - - - | g4 - - - - - | g4 - - - - . | e4 - - - - - | e4 - - - - - | e4 - - - - - | d#4 - - - - .", .45);
        song.Drums.Play(13, "f? . t? . t? . |".Times(16), .4);

        song.Chords.Break(21, LightGround, "0 1 2 3 2 1", .44);
        song.Bass.Break(21, LightGround, "0 - - - 2? -", .6);
        song.Clarinet.Play(21, Light, .64);
        song.Kalimba.Play(22, ". . f#5 - a5 - | . . . . . . | . . d5 - f#5 - | . . . . . . | . . g5 - d5 - | . . . . . . | . . d#5 - f#5 -", .5);

        song.Chords.Break(29, Ground, "0 . 2 . 3 .", .4);
        song.Bass.Break(29, Ground, "0 - - - - -", .5);
        song.Bells.Play(29, "e6 - - - - - | . . . . . . | b5 - - - - - | . . . . . . | c6 - - - - - | . . . . . . | a5 - - - - - | . . d#6 - - -", .45);
        song.Second.Play(29, "b3 - - - - - | d4 - - - - - | e4 - - - - - | d4 - - - - . | c4 - - - - - | b3 - - - - - | a3 - - - - - | b3 - - - - .", .45);
        return song;
    }
}
