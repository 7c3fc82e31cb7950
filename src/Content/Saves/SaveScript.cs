using System.Diagnostics;
using System.Globalization;
using Engine;
using HollowLantern;
using Newtonsoft.Json.Linq;
using static HollowLantern.UpgradeStatus;

namespace Content.Saves;

/// <summary>
/// Plays on a save, a line at a time: "Research 3101 10" calls the operation of that name, wherever the save has it;
/// "wait 3 days" lets time pass; "show g_m.up" prints a part of the save by its keys, "show" all; "save" writes it, and
/// "die" ends the program as if it was killed.
/// </summary>
public sealed class SaveScript(SteppedTime time, Action<string> print)
{
    /// <exception cref="FormatException">The line says nothing that the game can do.</exception>
    public void Run(string line)
    {
        if (line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, .. var words]) return;
        switch (name, words)
        {
            case ("wait", [var count, var unit]):
                time.Advance(double.Parse(count, CultureInfo.InvariantCulture) * SecondsOf(unit));
                break;
            case ("show", _):
                print(Show(words is [var path] ? path : ""));
                break;
            case ("save", []):
                UserData.SaveToFile();
                UserData.Saving.Wait();
                break;
            case ("die", []):
                Process.GetCurrentProcess().Kill();
                break;
            default:
                PlayMainGame();
                print($"{line.Trim(),-50} {SaveOperation.Call(name, words)}");
                break;
        }
    }

    /// <summary>Some operations ask the running game, and all of them the bonuses of this moment.</summary>
    private static void PlayMainGame()
    {
        var game = (UserData.GameData)UserData.Data.MainGame;
        UserData.Data.SetGameMode(game.GameMode);
        GameManager.Instance.Game = new MainGame().On(game, Status(TemporaryType.All), Status(TemporaryType.None));

        UpgradeStatus Status(TemporaryType temporary) => new(game.GameMode, ContentType.All, temporary, isInfoIncluded: false);
    }

    /// <summary>A part of the save as it is written, without what is empty.</summary>
    public static string Show(string path)
    {
        var save = JObject.Parse(J.Encode(UserData.Data));
        foreach (var empty in save.Descendants().OfType<JProperty>().Where(member => member.Value is JContainer { HasValues: false }).ToList()) empty.Remove();
        return save.SelectToken(path)?.ToString() ?? "nothing";
    }

    private static double SecondsOf(string unit) => unit.TrimEnd('s') switch
    {
        "second" => 1,
        "minute" => 60,
        "hour" => 3600,
        "day" => 86400,
        _ => throw new FormatException($"{unit} is no time: second, minute, hour, day."),
    };
}
