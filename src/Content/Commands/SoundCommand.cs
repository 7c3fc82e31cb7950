using System.Diagnostics;
using Content.Sound;

namespace Content.Commands;

/// <summary>
/// "sound": makes what changed. "sound listen FOLDER [NAME]": also writes all sounds, or those whose name holds a word, as
/// files to be played, and says how loud and long they are.
/// </summary>
public static class SoundCommand
{
    public static int Run(string root, string[] arguments)
    {
        var watch = Stopwatch.StartNew();
        var (made, errors) = new SoundBuild(root, SoundList.All).Run();
        foreach (var error in errors) Console.Error.WriteLine(error);
        if (errors.Length > 0) return 1;
        if (made.Length > 0) Console.WriteLine($"Recorded {string.Join(", ", made)} in {watch.Elapsed.TotalSeconds:F1} s.");
        if (arguments is ["listen", var folder, .. var words]) Listen(folder, words);
        return 0;
    }

    private static void Listen(string folder, string[] words)
    {
        var chosen = SoundList.All.SelectMany(static shelf => shelf.Recordings()).Where(recording => words.Length == 0 || words.Any(recording.Name.Contains)).ToArray();
        foreach (var (name, tape) in chosen.AsParallel().AsOrdered().Select(static recording => (recording.Name, recording.Finish())))
        {
            WaveFile.Save(tape, Path.Combine(folder, name + ".wav"));
            Console.WriteLine($"{name,-32} {(double)tape.Frames / Tape.Rate,7:F2} s {Hearing.LoudnessOf(tape),7:F1} dB, peak {20 * Math.Log10(Hearing.PeakOf(tape)),5:F1} dB");
        }
    }
}
