using System.Diagnostics;
using Content.Saves;
using HollowLantern;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using QuenAsset;

namespace Content.Tests.Saves;

/// <summary>A player's first days on the real tables, played by the program itself, which is killed on the way.</summary>
public sealed class LivedRunTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("hollow-lantern-days-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_killed_run_goes_on_from_its_last_save()
    {
        var days = Play([.. File.ReadLines(Path.Combine(Repository.Folder, "content/saves/first-days.txt")), "ModifyGold 1e99", "die"], out var isEnded);
        Assert.False(isEnded);
        Assert.DoesNotContain("\n{", days);
        AllSucceed(days);

        var after = Play(["Mining", "wait 1 day", "CheckDailyReset", "Refresh", "Attendance", "BuyWeaponAssist 0", "Mining", "GetMiningReward"], out isEnded);
        Assert.True(isEnded);
        var shown = after.IndexOf('{');
        AllSucceed(after[..shown]);

        var save = JToken.ReadFrom(new JsonTextReader(new StringReader(after[shown..])));
        Assert.Equal(4, (int)save.SelectToken("mi.m.10401.s")!);
        Assert.Equal(8, (int)save.SelectToken("g_m.rk_ac")!);
        // What was not saved is lost.
        Assert.True(J.Decode<LargeNumber>($"{save.SelectToken("g_m._g")}") < 1e90);
    }

    /// <summary>Every line that asked for something got it.</summary>
    private static void AllSucceed(string answers) => Assert.All(
        answers.Split('\n', StringSplitOptions.RemoveEmptyEntries),
        answer => Assert.True(answer[50..].Trim().Split(',')[0] is "Success" or "True" or "done", answer));

    private string Play(string[] script, out bool isEnded)
    {
        var (file, host) = (Path.Combine(_folder, "script.txt"), Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet");
        File.WriteAllLines(file, script);
        var start = new ProcessStartInfo(host, [typeof(SaveScript).Assembly.Location, "save", file, _folder])
        {
            RedirectStandardOutput = true, RedirectStandardError = true, WorkingDirectory = Repository.Folder,
        };
        using var program = Process.Start(start)!;
        var (output, errors) = (program.StandardOutput.ReadToEndAsync(), program.StandardError.ReadToEndAsync());
        program.WaitForExit();
        Assert.Equal("", errors.Result);
        isEnded = program.ExitCode == 0;
        return output.Result;
    }
}
