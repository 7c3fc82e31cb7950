using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>For quiet rooms: a slow waltz, as if somebody carried the last lantern home. Nobody drums.</summary>
public static class CalmTheme
{
    private const string Ground = """
        G | D/F# | Em7 | Cadd9 | G/B | Am7 | D7sus | D7 |
        G | D/F# | Em7 | Cadd9 | Cm6 | G/B | Am7 Am7 D7 | G6
        """;

    private const string NightGround = """
        Em | Em/D | Cmaj7 | G/B | Am7 | Em/G | F#m7b5 | B7 |
        Em | A7 | Cmaj7 | G/B | Am7 | Cm6 | G/D | D7sus D7sus D7
        """;

    private const string Theme = """
        d5 - - - b4 - | a4 - - - d5 - | g5 - - - f#5 - | e5 - - - - . | d5 - - - g5 - | c6 - - - b5 - | a5 - - g5 a5 - | f#5 - - - - . |
        d5 - - - b4 - | a4 - - - d5 - | g5 - - - b5 - | c6 - - - b5 a5 | g5 - - - eb5 - | d5 - - - g5 - | c5 - e5 - f#5 - | g5 - - - - .
        """;

    private const string Night = """
        b5 - - - g5 - | a5 - g5 - e5 - | g5 - - - e5 - | d5 - - - - - | c5 - e5 - a5 - | g5 - - - e5 - | a5 - - - c6 - | b5 - - - - - |
        b5 - - - g5 - | a5 - - g5 e5 - | g5 - - - b5 - | d6 - - - b5 - | c6 - - b5 a5 - | g5 - - - eb5 - | d5 - - - g5 - | a5 - - - f#5 -
        """;

    private const string Below = """
        b4 - - - g4 - | f#4 - - - a4 - | b4 - - - b4 - | g4 - - - - . | b4 - - - d5 - | e5 - - - d5 - | c5 - - - - - | a4 - - - - . |
        b4 - - - g4 - | f#4 - - - a4 - | b4 - - - d5 - | e5 - - - - - | eb5 - - - c5 - | b4 - - - d5 - | a4 - c5 - c5 - | b4 - - - - .
        """;

    public static Song Write()
    {
        var song = new Song(56) { Beats = 3, Crickets = 8 };

        song.Chords.Break(1, "G | Cadd9/G | G | D7sus", "0 2 3 4 3 2", .42);
        song.Bells.Play(2, ". . . . d6 - | . . . . . . | . . a6 - - -", .4);

        song.Chords.Break(5, Ground, "0 1 2 3 2 1", .4);
        song.Clarinet.Play(5, Theme, .58);
        song.Kalimba.Play(8, ". . g5 - c6 - | b5 - - - . .", .42);
        song.Kalimba.Play(12, ". . a5 - d6 - | b5 - - - . .", .42);
        song.Bass.Break(13, "G | D/F# | Em7 | Cadd9 | Cm6 | G/B | Am7 Am7 D7 | G6", "0 - - - - -", .45);

        // Night: the thumb piano remembers, the clarinets breathe behind it.
        song.Chords.Break(21, NightGround, "0 2 3 4 3 2", .4);
        song.Kalimba.Play(21, Night, .6);
        song.Second.Play(21, "g4 - - - - - | g4 - - - - . | e4 - - - - - | d4 - - - - . | e4 - - - - - | e4 - - - - . | e4 - - - - - | d#4 - - - - . |" +
            "e4 - - - - - | e4 - - - - . | e4 - - - - - | d4 - - - - . | e4 - - - - - | eb4 - - - - . | d4 - - - - - | d4 - - - - .", .48);
        song.Bass.Break(21, NightGround, "0 - - - 2? -", .5);

        // Home: both together.
        song.Chords.Break(37, Ground, "0 1 2 3 2 1", .42);
        song.Kalimba.Play(37, Theme, .58);
        song.Clarinet.Play(37, Below, .5);
        song.Bass.Break(37, Ground, "0 - - - 2? -", .52);
        song.Bells.Play(39, "b6 - - - - - | . . . . . .", .4);
        song.Bells.Play(47, "b6 - - - - - | g6 - - - - -", .4);

        song.Chords.Break(53, "Cadd9/G | G | Cm6/G | G", "0 2 3 4 3 2", .38);
        song.Clarinet.Play(53, "e5 - - - - - | d5 - - - - . | eb5 - - - - - | d5 - - - - .", .42);
        song.Kalimba.Play(54, ". . b5 - d6 - | g5 - - - - - | . . . . . .", .4);
        return song;
    }
}
