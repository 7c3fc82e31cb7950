using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>
/// The title: lanterns are lit one after the other. The theme sways like them, a leap up and a step back; each leap is
/// wider. The thumb piano tells it, then the clarinet sings it.
/// </summary>
public static class TitleTheme
{
    private const string Ground = "C | Am7 | F6 | G7sus | C/E | Am7 | Dm7 G7 | C6";
    private const string BridgeGround = "Fmaj7 | Em7 | Dm7 | G7 | Fmaj7 | Fm6 | Em7 A7 | Dm7 G7";

    private const string Theme = """
        g4 - e5 - d5 - c5 d5 | e5 - - - c5 - a4 - | a4 - f5 - e5 - d5 e5 | d5 - - - - - . . |
        g4 - g5 - e5 - d5 e5 | a5 - - g5 e5 - c5 - | f5 - e5 d5 e5 - d5 b4 | c5 - - - - - . .
        """;

    private const string Above = """
        e5 - g5 - f5 - e5 f5 | g5 - - - e5 - c5 - | c5 - a5 - g5 - f5 g5 | f5 - - g5 b5 - d6 - |
        e5 - e6 - c6 - b5 c6 | c6 - - b5 g5 - e5 - | a5 - g5 f5 g5 - f5 d5 | e5 - g5 - c6 - - -
        """;

    private const string Bridge = """
        a5 - - g5 a5 - c6 - | b5 - - - g5 - - . | f5 - - e5 f5 - a5 - | g5 - - - - - . . |
        a5 - - g5 a5 - c6 - | ab5 - - g5 f5 - d5 - | e5 - - g5 a5 - - g5 | f5 - e5 f5 d5 - - .
        """;

    public static Song Write()
    {
        var song = new Song(40) { Swing = .54, Crickets = 7 };

        // The first lanterns.
        song.Chords.Break(1, "C | Fmaj7/C | C | G7sus", "0 2 4 3 5 3 4 2", .42);
        song.Bells.Play(1, ". . . . g6 - - - | . . . . . . c7 - | . . . . e6 - - - | . . . . . . . .", .5);
        song.Kalimba.Play(3, ". . . . . . g5 - | e6 - d6 - . . . .", .4);

        // The thumb piano tells the theme.
        song.Chords.Break(5, Ground, "0 1 3 2 4 2 3 1", .42);
        song.Kalimba.Play(5, Theme, .66);
        song.Bass.Break(9, "C/E | Am7 | Dm7 G7 | C6", "0 - - - 2? - - -", .5);

        // The clarinet sings it, and the thumb piano answers where it breathes.
        song.Chords.Break(13, Ground, "0 1 3 2 4 2 3 1", .44);
        song.Clarinet.Play(13, Theme, .62);
        song.Kalimba.Play(14, ". . . . . . e5 g5", .5);
        song.Kalimba.Play(16, ". . g5 a5 b5 d6 b5 -", .5);
        song.Kalimba.Play(20, ". . e5 g5 c6 - g5 -", .5);
        song.Bass.Break(13, Ground, "0 - - 0? 2 - - -", .6);
        song.Drums.Play(13, "f?+s - - - t? - - - |".Times(3) + "f?+s - - - t? - t? t? |" + "f+s - - - t - - t? |".Times(3) + "f - - - t - t? t", .5);

        // They talk.
        song.Chords.Break(21, BridgeGround, "0 2 1 3 4 3 2 1", .44);
        song.Clarinet.Play(21, Bridge, .68);
        song.Kalimba.Play(22, ". . . . . d6 b5 g5", .5);
        song.Kalimba.Play(24, ". . d6 b5 g5 - d5 -", .5);
        song.Kalimba.Play(28, ". . . . . . b4 d5", .5);
        song.Bass.Break(21, BridgeGround, "0 - - 2? 0 - 2? -", .62);
        song.Drums.Play(21, "f - s - t - s t? |".Times(7) + "f - s - t - t t", .5);

        // All lanterns burn: one sings, the other plays a third above.
        song.Chords.Break(29, Ground, "0 1 3 2 4 2 3 1", .5);
        song.Clarinet.Play(29, Theme, .74);
        song.Kalimba.Play(29, Above, .58);
        song.Bass.Break(29, Ground, "0 - - 0? 2 - - 0?", .66);
        song.Drums.Play(29, "f - s t? t - s t? |".Times(3) + "f - s - t t? t t |" + "f - s t? t - s t? |".Times(3) + "f+s - - - t? - - -", .56);
        song.Bells.Play(29, "g6 - - - - - - - | . . . . . . . . | c7 - - - - - - - | . . . . d7 - - - | g6 - - - - - - - | . . . . . . . . | a6 - - - - - - - | e6 - g6 - c7 - - -", .5);

        // One by one they swing to rest.
        song.Chords.Break(37, "Fadd9/C | C | Fm6/C | C G7sus", "0 2 4 3 5 3 4 2", .4);
        song.Kalimba.Play(37, "a5 - - g5 c6 - - - | g5 - - - e5 - - - | ab5 - - g5 c6 - - - | g5 - - - . . . .", .5);
        song.Clarinet.Play(38, "c5 - - - - - - . | d5 - - - f5 - - - | e5 - - - d5 - - .", .4);
        song.Drums.Play(37, "s? - - - - - - - |".Times(4), .4);
        return song;
    }
}
