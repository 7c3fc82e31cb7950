using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>
/// The lobby and the long battles: a workshop in the evening. It goes on for hours, so it leaves much room: short
/// questions of the thumb piano, answers of the clarinet, and a walk through other keys before it comes home.
/// </summary>
public static class LobbyTheme
{
    private const string Ground = "Fadd9 | Dm7 | Gm7 | C9sus | Fadd9 | Dm7 | Gm7 C7 | F6";
    private const string SongGround = "Bbmaj7 | Am7 | Gm7 | Fmaj7 | Bbmaj7 | Am7 D7 | Gm7 | C9sus C7";
    private const string WalkGround = "Dm9 | G7 | Cmaj7 | Am7 | Bm7b5 | E7 | Am7 | Gm7 C7";
    private const string HomeGround = "Bbmaj7 | Am7 | Gm7 | C9sus | Bbmaj7 | Bbm6 | F/A | C9sus";

    private const string Question = """
        . c5 f5 g5 a5 - - g5 | f5 - d5 - . . . . | . d5 f5 g5 bb5 - - a5 | g5 - - - . . . . |
        . c5 f5 g5 a5 - - c6 | d6 - c6 a5 - - f5 - | g5 - - a5 g5 - e5 - | f5 - - - . . . .
        """;

    /// <summary>Asked once more, it wants to know a little more.</summary>
    private const string QuestionAgain = """
        . c5 f5 g5 a5 - - g5 | f5 - d5 - . . . . | . d5 f5 g5 bb5 - - c6 | d6 - c6 - . . . . |
        . f5 a5 c6 d6 - - c6 | a5 - g5 f5 - - d5 - | g5 - - bb5 a5 - g5 e5 | f5 - - - . . . .
        """;

    private const string Melody = """
        d5 - - - f5 - a5 - | g5 - - - e5 - c5 - | bb4 - - - d5 - f5 - | e5 - - - c5 - - . |
        d5 - - - f5 - a5 - | c6 - - a5 f#5 - a5 - | bb5 - - a5 g5 - f5 - | g5 - - - e5 - - .
        """;

    private const string Walk = """
        a5 - f5 e5 d5 - a4 - | b4 - d5 f5 - - e5 d5 | e5 - - g5 b5 - - g5 | a5 - - - . . c6 b5 |
        a5 - f5 d5 b4 - d5 - | g#4 - b4 d5 - - c5 b4 | c5 - - e5 a5 - - - | bb5 - a5 g5 e5 - g5 bb5
        """;

    private const string Groove = "f - s t? t - s t? | f - s - t - s t?";

    public static Song Write()
    {
        var song = new Song(68) { Swing = .57, Crickets = 5 };

        song.Chords.Break(1, "Fadd9 | Bbadd9/F | Fadd9 | C9sus", "0 2 4 3 - 2 3 -", .45);
        song.Bass.Break(3, "Fadd9 | C9sus", "0 - - 2? - - 0? -", .5);
        song.Drums.Play(1, "s? - - - s? - - - | s? - - - s? - - t? | f? - s - t? - s - | f? - s - t? - t? t?", .45);

        // The question, first alone, then with an answer.
        song.Chords.Break(5, Ground, "0 2 3 2 4 - 3 2", .42);
        song.Kalimba.Play(5, Question, .6);
        song.Bass.Break(5, Ground, "0 - - 2? - - 0? -", .56);
        song.Drums.Play(5, $"{Groove}|".Times(4), .46);

        song.Chords.Break(13, Ground, "0 . 2+4 . 3 2 3+5? -", .42);
        song.Kalimba.Play(13, QuestionAgain, .64);
        song.Clarinet.Play(14, ". . . . . f4 a4 c5 | d5 - - - - - . . | . . . . . g4 bb4 d5 | c5 - - - - - . .", .5);
        song.Clarinet.Play(20, ". . . . . a4 c5 -", .55);
        song.Bass.Break(13, Ground, "0 - - 2? - - 0? 1?", .58);
        song.Drums.Play(13, $"{Groove}|".Times(3) + "f - s t? t - s t? | f - s - t t? t t?", .5);

        // The clarinet's song, falling from chord to chord.
        song.Chords.Break(21, SongGround, "0 1 2 3 4 3 2 1", .42);
        song.Clarinet.Play(21, Melody, .64);
        song.Kalimba.Play(24, ". . . . . . g5 a5", .45);
        song.Kalimba.Play(28, ". . . . . . bb5 g5", .45);
        song.Bass.Break(21, SongGround, "0 - - - 2? - 0? -", .6);
        song.Drums.Play(21, "f - s - t - s - | f - s - t - s t? |".Times(4), .48);

        // The question goes to the clarinet, and the thumb piano plays around it.
        song.Chords.Break(29, Ground, "0 2+3? . 4 . 2+3 . 4?", .42);
        song.Clarinet.Play(29, Question, .6);
        song.Kalimba.Play(30, ". . . . a5 c6 - a5 | f5 - - - . . . . | . . . . bb5 d6 - bb5 | g5 - - - . . . .", .46);
        song.Kalimba.Play(36, ". . . . c6 a5 f5 a5", .48);
        song.Bass.Break(29, Ground, "0 - - 0? 2 - 0? -", .6);
        song.Drums.Play(29, $"{Groove}|".Times(4), .5);

        // A walk through the alley: other keys, only the rim keeps the time.
        song.Chords.Break(37, WalkGround, "0 - 2 - 3 - 2 -", .4);
        song.Kalimba.Play(37, Walk, .58);
        song.Second.Play(37, "f4 - - - - - - - | f4 - - - - - - . | e4 - - - - - - - | e4 - - - - - - . | f4 - - - - - - - | e4 - - - - - - . | e4 - - - - - - - | d4 - - - e4 - - .", .5);
        song.Bass.Break(37, WalkGround, "0 - - - 2? - - 0?", .56);
        song.Drums.Play(37, "s? - - - r? - - - |".Times(7) + "s? - - - t? - t? t", .5);

        // The song again: the thumb piano has it, the clarinets step down behind it.
        song.Chords.Break(45, SongGround, "0 1 2 3 4 3 2 1", .42);
        song.Kalimba.Play(45, Melody, .64);
        song.Clarinet.Play(45, "a4 - - - - - - - | g4 - - - - - - . | f4 - - - - - - - | a4 - - - - - - . | f4 - - - - - - - | e4 - - - f#4 - - . | g4 - - - - - - - | f4 - - - e4 - - .", .48);
        song.Bells.Play(45, "a6 - - - - - - - | . . . . . . . . | f6 - - - - - - - | . . . . . . . . | a6 - - - - - - - | . . . . . . . . | g6 - - - - - - - | . . . . . . . .", .4);
        song.Bass.Break(45, SongGround, "0 - - 2? 0 - 2? -", .62);
        song.Drums.Play(45, $"{Groove}|".Times(4), .54);

        // Nobody plays a tune: the crickets have the square, and somebody's thumb wanders over the chords.
        song.Chords.Break(53, "Fadd9 | Dm7 | Bbadd9/F | C9sus | Fadd9 | Dm7 | Gm7 | C9sus", "0 - - 2 - - 4 - | - - 3 - - - - -", .46);

        // Home, slowly.
        song.Chords.Break(61, HomeGround, "0 2 3 2 4 - 3 2", .4);
        song.Clarinet.Play(61, "d5 - - - f5 - a5 - | g5 - - - e5 - - . | d5 - - - f5 - - - | g5 - - - - - . . | f5 - - - d5 - - - | db5 - - - f5 - - . | c5 - - - - - - - | . . . . . . . .", .54);
        song.Kalimba.Play(64, ". . . . . g5 bb5 d6 | c6 - - - . . . . | . . . . . f5 g5 bb5 | a5 - - - . . . . | . d5 f5 g5 - - - .", .46);
        song.Bass.Break(61, HomeGround, "0 - - 2? - - 0? -", .54);
        song.Drums.Play(61, "f? - s - t? - s t? |".Times(6) + "f? - s - t? - - - | s? - - - - - - -", .46);
        return song;
    }
}
