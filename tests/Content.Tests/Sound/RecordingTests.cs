using Content.Sound;
using Content.Sound.Score;

namespace Content.Tests.Sound;

public sealed class RecordingTests
{
    /// <summary>All effects of the game; pieces of music take too long to be played here.</summary>
    public static TheoryData<string> Effects => [.. SoundList.All.Where(static shelf => !shelf.Name.StartsWith("Music")).SelectMany(static shelf => shelf.Recordings()).Select(static recording => recording.Name)];

    [Theory]
    [MemberData(nameof(Effects))]
    public void An_effect_is_as_loud_as_meant_and_begins_and_ends_cleanly(string name)
    {
        var recording = SoundList.All.SelectMany(static shelf => shelf.Recordings()).Single(recording => recording.Name == name);
        var tape = recording.Finish();
        Assert.Equal(recording.Loudness, Hearing.LoudnessOf(tape), 0.1);
        var peak = Hearing.PeakOf(tape);
        Assert.InRange(peak, 0.01f, 0.9f);
        foreach (var side in new[] { tape.Left, tape.Right })
        {
            Assert.InRange(side[0], -0.02f * peak, 0.02f * peak);
            Assert.InRange(side[^1], -0.001f * peak, 0.001f * peak);
            Assert.InRange(side.Average(), -0.002f, 0.002f);
        }
        // Heard at once: nobody waits for a button.
        Assert.Contains(tape.Left.Take(Tape.Rate / 50), sample => Math.Abs(sample) > 0.05f * peak);
    }

    [Fact]
    public void A_piece_of_music_goes_round_without_a_seam()
    {
        var song = new Song(2) { Crickets = 2 };
        song.Kalimba.Play(1, "c5 - e5 - g5 - c6 - | a5 - - - - - g5 e5");
        song.Clarinet.Play(2, ". . . . c5 - - -");
        song.Drums.Play(1, "f+s - t - f - s - |".Times(2));
        var tape = new Recording("round", () => song.Play()).Finish();

        Assert.Equal(2 * 4 * 60 / 84.0, (double)tape.Frames / Tape.Rate, 0.001);
        // What rings on after the last bar is heard in the first, and the step from end to start is one like all others.
        var steps = tape.Left.Zip(tape.Left.Skip(1), static (a, b) => Math.Abs(b - a)).ToArray();
        Assert.InRange(Math.Abs(tape.Left[0] - tape.Left[^1]), 0f, steps.Order().ElementAt(steps.Length * 99 / 100));
        Assert.True(Math.Abs(tape.Left[0]) + Math.Abs(tape.Left[100]) > 0.001f);
    }
}
