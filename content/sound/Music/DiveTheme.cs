using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>The dive: one breath, long tones, and here and there a bubble. No drum follows down there.</summary>
public static class DiveTheme
{
    private const string Ground = "Dm7 | Dm7 | Bbmaj7 | Bbmaj7 | Gm7 | Gm7 | Am7 | Am7";
    private const string DeepGround = "Bbmaj7 | Bbmaj7 | F/A | F/A | Gm7 | Gm7 | A7sus | A7";

    private const string Breath = "a4 - - - - - - - | - - - - . . f4 - | g4 - - - - - - - | - - - - - - . . | d5 - - - - - c5 - | bb4 - - - - - - - | a4 - - - - - - - | - - - - - . . .";
    private const string Bubbles = ". . . . . a5 d6 . | . . . . . . . . | . . . f5 . . . . | . . . . . . bb5 d6 | . . . . . . . . | . g5 . . . . . . | . . . . e5 a5 . . | . . . . . . . .";

    public static Song Write()
    {
        var song = new Song(32) { BeatsInMinute = 58 };

        song.Second.Play(1, "d3 - - - - - - - | - - - - - - - . | f3 - - - - - - - | - - - - - - - . | g3 - - - - - - - | - - - - - - - . | e3 - - - - - - - | - - - - - - - .", .5);
        song.Bells.Play(1, Bubbles, .36);
        song.Bass.Break(1, Ground, "0 - - - - - - -", .46);

        song.Chords.Break(9, Ground, "0 . . 2 . . 3 .", .3);
        song.Clarinet.Play(9, Breath, .5);
        song.Bass.Break(9, Ground, "0 - - - - - - -", .5);
        song.Kalimba.Play(9, Bubbles, .34);

        // Where no light comes down any more.
        song.Second.Play(17, "bb3 - - - - - - - | - - - - - - - . | a3 - - - - - - - | - - - - - - - . | g3 - - - - - - - | - - - - - - - . | a3 - - - - - - - | - - - - - - - .", .54);
        song.Chords.Break(17, DeepGround, "0 . . . 2 . . .", .28);
        song.Bass.Break(17, DeepGround, "0 - - - - - - -", .52);
        song.Bells.Play(18, ". . d6 . . . . . | . . . . . . . . | . . . . c6 . . . | . . . . . . . . | . . . d6 . . . . | . . . . . . . . | . . . . . c#6 e6 .", .36);

        song.Chords.Break(25, Ground, "0 . . 2 . . 3 .", .3);
        song.Clarinet.Play(25, Breath, .44);
        song.Bass.Break(25, Ground, "0 - - - - - - -", .46);
        song.Bells.Play(25, Bubbles, .34);
        return song;
    }
}
