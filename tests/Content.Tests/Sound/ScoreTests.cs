using Content.Sound.Kit;
using Content.Sound.Score;

namespace Content.Tests.Sound;

public sealed class ScoreTests
{
    [Fact]
    public void A_line_of_notes_tells_tones_lengths_and_manners() => Assert.Equal(
        [new(0, 1, "c5", 1, null), new(1.5, .5, "e5", 1.25, null), new(2, .5, "e5", 1, "d5"), new(2.5, 1, "g4", 1, null), new(2.5, 1, "b4", .7, null)],
        Notes.Read("c5 - . e5! | d5~e5 g4+b4? - . |", 2, 2));

    [Theory]
    [InlineData("c5 d5 e5 | c5 d5", "Bar 1 of the line has 3 steps, not 2")]
    [InlineData("c5 d5 | c5", "Bar 2 of the line has 1 steps, not 2")]
    [InlineData("c5 d5 | h5 c5", "\"h5\" is no tone")]
    [InlineData("c5 d55", "\"d55\" is no tone")]
    public void A_mistake_in_a_line_is_named(string line, string fault)
    {
        var song = new Song(4) { Beats = 1 };
        Assert.Contains(fault, Assert.Throws<FormatException>(() => song.Kalimba.Play(1, line)).Message);
    }

    [Theory]
    [InlineData("C", "c3 g3 c4 e4")]
    [InlineData("Am7", "a2 g3 a3 c4")]
    [InlineData("F#m7b5", "f#2 a3 c4 e4")]
    [InlineData("Bbmaj7/D", "d3 a3 bb3 d4")]
    public void A_chord_has_its_bass_and_its_tones_from_below(string name, string tones)
    {
        var chord = new Chord(name);
        Assert.Equal(tones.Split(' ').Select(static tone => Pitch.Of(tone)!.Value), [chord.Bass(40), chord.Tone(1, 55), chord.Tone(2, 55), chord.Tone(3, 55)]);
    }

    [Fact]
    public void No_chord_of_another_name() => Assert.Throws<FormatException>(() => new Chord("Hm7"));
}
