using System.Diagnostics;
using System.Globalization;

namespace HollowLantern.Tests.Data.Payloads;

/// <summary>
/// Proves that a save survives the death of the game: a process writes one file again and again, is killed at any moment,
/// and the file must then hold everything of one write, no older than the last that was reported as done.
/// </summary>
public sealed class KilledWrites : IDisposable
{
    private const string Word = "write-until-killed";

    // Not packed: so the process spends its time with the file and not with its content.
    private static readonly DataUtil.Options Options = new(UseCompression: false, UseEncryption: true);
    private static readonly string Filling = new('x', 1_000_000);

    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-killed-").FullName;
    private readonly Random _random = new(1);

    public int Kills { get; private set; }
    /// <summary>How often the process died between opening a draft and putting it in place.</summary>
    public int KillsInMidWrite { get; private set; }
    public List<string> Faults { get; } = [];

    private string Save => Path.Combine(_folder, "save");

    /// <summary>The writing process's whole life. False for a process that was started for anything else.</summary>
    public static bool RunAsChild(string[] args)
    {
        if (args is not [Word, var file]) return false;
        for (var number = File.Exists(file) ? Read(file) + 1 : 0; ; number++)
        {
            DataUtil.Write(file, TextOf(number), Options);
            Console.WriteLine(number);
        }
    }

    public void Run(int kills, TimeSpan limit)
    {
        var watch = Stopwatch.StartNew();
        while (Kills < kills && Faults.Count == 0 && watch.Elapsed < limit) KillOne();
    }

    private void KillOne()
    {
        var host = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using var child = Process.Start(new ProcessStartInfo(host, [typeof(KilledWrites).Assembly.Location, Word, Save]) { RedirectStandardOutput = true, Environment = { ["DOTNET_EnableDiagnostics"] = "0" } })!;
        var reported = child.StandardOutput.ReadLine();
        Thread.Sleep(TimeSpan.FromMilliseconds(_random.NextDouble() * 40));
        child.Kill();
        foreach (var line in child.StandardOutput.ReadToEnd().Split('\n')) reported = line.Length > 0 ? line : reported;
        child.WaitForExit();
        Kills++;
        if (File.Exists(Save + "_tmp")) KillsInMidWrite++;
        Check(int.Parse(reported ?? "-1", CultureInfo.InvariantCulture));
    }

    private void Check(int reported)
    {
        try
        {
            var found = Read(Save);
            if (found < reported) Faults.Add($"Write {reported} was reported and {found} is there.");
        }
        catch (Exception e) when (e is PayloadException or IOException or FormatException or InvalidDataException)
        {
            Faults.Add(e.Message);
        }
    }

    private static string TextOf(int number) => $"{number} {Filling} {number}";

    private static int Read(string file)
    {
        var text = DataUtil.Read(file, Options) ?? "";
        var number = int.Parse(text.AsSpan(0, Math.Max(0, text.IndexOf(' '))), CultureInfo.InvariantCulture);
        return text == TextOf(number) ? number : throw new InvalidDataException("The file holds parts of two writes.");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
