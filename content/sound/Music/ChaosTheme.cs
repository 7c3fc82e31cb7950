using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>The temple of chaos: a low drum as slow as steps on stone, single bells, and something that breathes in the dark.</summary>
public static class ChaosTheme
{
    private const string Steps = "f! . . . f? . f . | f! . . . . . f? f?";
    private const string Ground = "Dm | Dm | Eb/D | Dm | Gm/D | Dm | Eb | A7b9";

    public static Song Write()
    {
        var song = new Song(28) { BeatsInMinute = 66, Crickets = 1 };

        song.Drums.Play(1, $"{Steps}|".Times(14), .7);
        song.Bells.Play(1, "d5 - - - - - - - | . . . . . . . . | eb5 - - - - - - - | . . . . a5? - - -", .5);

        song.Bass.Break(5, Ground, "0 - - - - - - -", .6);
        song.Second.Play(5, "d3 - - - - - - - | - - - - - - - . | eb3 - - - - - - - | d3 - - - - - - . | g3 - - - - - - - | f3 - - - - - - . | eb3 - - - - - - - | e3 - - - c#4 - - .", .5);
        song.Bells.Play(5, "a5 - - - - - - - | . . . . d5? - - - | g5 - - - - - - - | . . . . . . . . | bb5 - - - - - - - | . . . . a5? - - - | g5 - - - - - - - | . . c#6 - - - - -", .5);

        // The beasts set out: the thumb piano counts the blows.
        song.Chords.Break(13, Ground, "0 . 2 . 1 . 3 .", .42);
        song.Bass.Break(13, Ground, "0 - - 0? - - 0 -", .62);
        song.Kalimba.Play(13, "d5 - - f5 - - e5 - | d5 - - a4 - - - . | g5 - - bb5 - - a5 - | f5 - - - - - - . | bb5 - - a5 - - g5 - | a5 - - f5 - - d5 - | eb5 - - g5 - - f5 - | e5 - - c#5 - - - .", .55);
        song.Drums.Play(13, ". . w . . . w . |".Times(8), .35);

        song.Second.Play(21, "d3 - - - - - - - | - - - - - - - . | bb3 - - - - - - - | a3 - - - - - - .", .45);
        song.Bells.Play(21, "d6 - - - - - - - | . . . . a5? - - - | eb5 - - - - - - - | . . . . . . . . | d5 - - - - - - - | . . . . . . . . | a5 - - - - - - - | . . . . . . . .", .5);
        return song;
    }
}
