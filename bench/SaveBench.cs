/*
 * Loads the full tables, makes one large save and times two things on it: the copy and the
 * encoding to text. Its size is printed first, to give the times a scale.
 */
using HollowLantern;
using HollowLantern.Tests.Data.User;
using MasterData;
using Newtonsoft.Json.Linq;

namespace Bench;

/// <summary>Copies and writes the save of a player who owns everything.</summary>
public static class SaveBench
{
    public static void Run()
    {
        M.UseSource(() => MasterBench.FullTables().ToBytes());
        M.Load(true);
        var save = FullSave.Make(entries: 11);
        var text = J.Encode(save);
        // Counts elements of arrays and values under numeric names: {"c":{"7":[5,6]}} has three,
        // the array under "7" and its two numbers.
        var entries = JToken.Parse(text).SelectTokens("$..*").Count(token => token.Parent is JArray || token.Parent is JProperty { Name: var name } && int.TryParse(name, out _));
        Console.WriteLine($"a save of {text.Length / 1024} KiB with {entries} entries");
        Measure.Frames("copying it, every five seconds of play", () => save.Copy(), 300, 100);
        Measure.Frames("turning it into text, on another thread", () => J.Encode(save), 50, 20);
    }
}
