using Content.Simulation;

namespace Bench;

/// <summary>"heard FOLDER …": how the battles of these players sound. A minute of battle takes some seconds.</summary>
public static class HeardBench
{
    public static void Run(string[] saves)
    {
        foreach (var save in saves)
        {
            // What is played on here is nobody's game.
            var copy = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
            foreach (var file in Directory.GetFiles(save, "*", SearchOption.AllDirectories))
            {
                var to = Path.Combine(copy, Path.GetRelativePath(save, file));
                Directory.CreateDirectory(Path.GetDirectoryName(to)!);
                File.Copy(file, to);
            }
            var heard = HeardBattle.Of(Path.Combine(Environment.CurrentDirectory, "build", "content"), copy, seconds: 60);
            Console.WriteLine($"{Path.GetFileName(save),-12} {heard.Loudness:0.0} dB, {heard.Starts:0.0} sounds a second, most often {heard.Most.Name} ({heard.Most.Starts:0.0})");
            Directory.Delete(copy, recursive: true);
        }
    }
}
