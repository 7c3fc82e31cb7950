using System.Globalization;
using System.Reflection;
using Engine;
using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;
using QuenAsset;

namespace Content.Saves;

/// <summary>
/// Plays on a save, a line at a time: "Research 3101 10" calls the operation of that name, wherever the save has it;
/// "wait 3 days" lets time pass; "show g_m.up" prints a part of the save by its keys, "show" all.
/// </summary>
public sealed class SaveScript(SteppedTime time, Action<string> print)
{
    /// <summary>Where operations are looked for, in this order.</summary>
    private static object[] Owners => [UserData.Data.MainGame, UserData.Data, UserData.Data.Shop, UserData.Data.Mission, UserData.Data.Event, UserData.Data.Preset];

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
            default:
                print($"{line.Trim(),-50} {Call(name, words)}");
                break;
        }
    }

    /// <summary>A part of the save as it is written, without what is empty.</summary>
    public static string Show(string path)
    {
        var save = JObject.Parse(J.Encode(UserData.Data));
        foreach (var empty in save.Descendants().OfType<JProperty>().Where(member => member.Value is JContainer { HasValues: false }).ToList()) empty.Remove();
        return save.SelectToken(path)?.ToString() ?? "nothing";
    }

    private static string Call(string name, string[] words)
    {
        foreach (var owner in Owners)
        {
            foreach (var method in owner.GetType().GetMethods().Where(method => method.Name == name))
            {
                if (Arguments(method, words) is not { } arguments) continue;
                var answer = method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);
                var told = method.GetParameters().Where(parameter => parameter.ParameterType.IsByRef).Select(parameter => $"{parameter.Name} {arguments[parameter.Position]}");
                return string.Join(", ", told.Prepend($"{answer}"));
            }
        }
        throw new FormatException($"The save has no operation {name} for \"{string.Join(' ', words)}\".");
    }

    /// <summary>The words as what the operation wants; it gets by itself what no script can give.</summary>
    private static object?[]? Arguments(MethodInfo method, string[] words)
    {
        var (given, arguments) = (new Queue<string>(words), new List<object?>());
        foreach (var parameter in method.GetParameters())
        {
            if (parameter.ParameterType.IsByRef) arguments.Add(null);
            else if (parameter.ParameterType == typeof(UserData)) arguments.Add(UserData.Data);
            else if (parameter.ParameterType == typeof(UpgradeStatus)) arguments.Add(new UpgradeStatus(UserData.Data.MainGame.GameMode, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.All, isInfoIncluded: false));
            else if (parameter.ParameterType == typeof(RewardResultInfo)) arguments.Add(new RewardResultInfo());
            else if (given.TryDequeue(out var word))
            {
                if (!TryRead(word, parameter.ParameterType, out var value)) return null;
                arguments.Add(value);
            }
            else if (parameter.HasDefaultValue) arguments.Add(parameter.DefaultValue);
            else return null;
        }
        return given.Count == 0 ? [.. arguments] : null;
    }

    private static bool TryRead(string word, Type type, out object? value)
    {
        value = null;
        try
        {
            value = type switch
            {
                { IsEnum: true } => Enum.Parse(type, word, ignoreCase: true),
                _ when type == typeof(LargeNumber) => LargeNumber.Parse(word),
                _ when type == typeof(ElementInfo) => J.Decode<ElementInfo>(word),
                _ when typeof(IConvertible).IsAssignableFrom(type) => Convert.ChangeType(word, type, CultureInfo.InvariantCulture),
                _ => null,
            };
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException or PayloadException)
        {
            return false;
        }
        return value is not null;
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
