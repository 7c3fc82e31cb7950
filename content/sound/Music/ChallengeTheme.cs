using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>
/// Challenges: the same square, but now there is a race. Three steps, three steps and two, over a drummer in sixteenths;
/// in the middle everybody holds their breath.
/// </summary>
public static class ChallengeTheme
{
    private const string Ground = "Am | Am7 | Fadd9 | G | Am | Am7 | Dm7 | E7";
    private const string RiseGround = "C | G/B | Am | Em | F | C/E | Dm7 | E7sus E7";
    private const string HushGround = "Am | Am | F | F | Dm7 | Dm7 | E7sus | E7";

    private const string Race = """
        a4 - - e5 - - d5 - | c5 - - b4 - - a4 - | f5 - - e5 - - c5 - | d5 - - - - - b4 g4 |
        a4 - - e5 - - g5 - | a5 - - g5 - - e5 - | f5 - - e5 - - d5 - | e5 - - - g#4 - b4 -
        """;

    private const string Rise = """
        e5 - - g5 - - c6 - | b5 - - g5 - - d5 - | c5 - - e5 - - a5 - | g5 - - - - - e5 - |
        f5 - - a5 - - c6 - | g5 - - e5 - - c5 - | d5 - - f5 - - a5 - | b5 - a5 - g#5 - - .
        """;

    private const string Wheels = "0! 2 3 1! 2 3 4! 3 0 2 3 1! 2 3 4! 3";
    private const string Sixteenths = "f t? t? t f? t? t t? f t? t? t t? t? t t?";
    private const string Gallop = "f . t? t? t . t? t f f? t? . t! . t? t?";

    public static Tape Play()
    {
        var song = new Song(52) { Crickets = 2 };

        song.Chords.Break(1, "Am | Am | F | E7sus", Wheels, .42, steps: 4);
        song.Drums.Play(1, "w . . w . . W . |".Times(2) + "w+f . . w . . W+f . |" + "w+f . . w . t? t t", .45);

        song.Chords.Break(5, Ground, Wheels, .42, steps: 4);
        song.Kalimba.Play(5, Race, .68);
        song.Bass.Break(5, Ground, "0 - - 0 - - 2? -", .62);
        song.Drums.Play(5, $"{Sixteenths}|".Times(8), .44, steps: 4);

        song.Chords.Break(13, Ground, Wheels, .44, steps: 4);
        song.Clarinet.Play(13, Race, .68);
        song.Kalimba.Play(14, ". . . . . e5 g5 a5 | . . . . . . . . | . . b5 - d6 - b5 -", .55);
        song.Kalimba.Play(18, ". . . . . . . . | . . . . . a5 f5 d5 | . . e5 g#5 b5 - - -", .55);
        song.Bass.Break(13, Ground, "0 - - 2 - - 0 -", .64);
        song.Drums.Play(13, $"{Sixteenths}|".Times(7) + "f t? t? t t? t? t t? t t? t t t t t! t!", .48, steps: 4);

        // Into the light.
        song.Chords.Break(21, RiseGround, Wheels, .44, steps: 4);
        song.Clarinet.Play(21, Rise, .72);
        song.Kalimba.Play(24, ". . b5 - g5 - b5 -", .55);
        song.Bass.Break(21, RiseGround, "0 - - 2 - - 0 -", .66);
        song.Drums.Play(21, $"{Gallop}|".Times(8), .5, steps: 4);

        // Everybody holds their breath; the blocks go on.
        song.Second.Play(29, "a3 . . c4 . . d4 . | e4 . . d4 . . c4 . | a3 . . c4 . . f4 . | e4 . . c4 . . a3 . | d4 . . f4 . . a4 . | g4 . . f4 . . d4 . | e4 - - - - - - - | e4 - - - - - - .", .66);
        song.Drums.Play(29, "w . . w . . W . |".Times(4) + "w+f . . w . . W+f . |".Times(2) + "w+f . t? w t? t? W+f t? | t? t? t? t t t t! t!", .5);
        song.Chords.Break(33, "Dm7 | Dm7 | E7sus | E7", "0 . . 2 . . 3 . 0 . . 2 . . 3 .", .4, steps: 4);
        song.Bass.Break(29, HushGround, "0 - - - - - - -", .5);

        song.Chords.Break(37, Ground, Wheels, .46, steps: 4);
        song.Clarinet.Play(37, Race, .72);
        song.Kalimba.Play(37, """
            a5 - - e6 - - d6 - | c6 - - b5 - - a5 - | c6 - - a5 - - f5 - | b5 - - - - - d6 b5 |
            a5 - - c6 - - e6 - | e6 - - c6 - - a5 - | a5 - - g5 - - f5 - | g#5 - - - b5 - e6 -
            """, .52);
        song.Bass.Break(37, Ground, "0 - - 2 - - 0 -", .68);
        song.Drums.Play(37, $"{Sixteenths}|".Times(7) + "f t? t? t t? t? t t? t t? t t t t t! t!", .52, steps: 4);

        song.Chords.Break(45, RiseGround, Wheels, .46, steps: 4);
        song.Kalimba.Play(45, Rise, .68);
        song.Clarinet.Play(45, "g4 - - - - - - - | g4 - - - - - - . | a4 - - - - - - - | b4 - - - - - - . | a4 - - - - - - - | g4 - - - - - - . | a4 - - - - - - - | b4 - - - g#4 - - .", .6);
        song.Bells.Play(45, "g6 - - - - - - - | . . . . . . . . | e6 - - - - - - - | . . . . . . . . | a6 - - - - - - - | . . . . . . . . | f6 - - - - - - - | . . . . . . . .", .45);
        song.Bass.Break(45, RiseGround, "0 - - 2 - - 0 -", .66);
        song.Drums.Play(45, $"{Gallop}|".Times(7) + "f . . t . . t . f . . . . . . .", .5, steps: 4);
        return song.Play();
    }
}
