using Content.Sound.Score;

namespace Content.Sound.Music;

/// <summary>A beast hunt: hand drums alone. It is over in a minute.</summary>
public static class HuntTheme
{
    private const string Creep = "f . t? t? f? . t . f . t? f? . t? t t?";
    private const string Run = "f! t? t t? f t? t! t? f t? f t? t! t? t t";
    private const string Leap = "f! . t! t? . t? f . f! . t! . f t t t!";

    public static Song Write()
    {
        var song = new Song(32) { BeatsInMinute = 124, Crickets = 0 };
        song.Drums.Play(1, $"{Creep}|".Times(8), .5, steps: 4);
        song.Drums.Play(9, $"{Run}|{Run}|{Run}|{Leap}|".Times(3), .55, steps: 4);
        song.Drums.Play(21, $"{Leap}|{Creep}|".Times(3) + $"{Leap}|{Leap}", .55, steps: 4);
        song.Drums.Play(29, $"{Run}|".Times(3) + "f! . . . f . . . f t f t t t! t! t!", .58, steps: 4);
        song.Drums.Play(5, "w . . . . . W . |".Times(4) + "w . . w . . W . |".Times(24), .4);
        return song;
    }
}
