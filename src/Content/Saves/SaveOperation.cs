using System.Globalization;
using System.Reflection;
using HollowLantern;
using QuenAsset;

namespace Content.Saves;

/// <summary>Calls operations of the save by their names, with words for arguments. "8001.Rare" is an item of a grade.</summary>
public static class SaveOperation
{
    /// <summary>Where operations are looked for, in this order.</summary>
    private static object[] Owners => [UserData.Data.MainGame, UserData.Data, UserData.Data.Shop, UserData.Data.Mission, UserData.Data.Event, UserData.Data.Preset];

    /// <returns>How it ended, and what it gave.</returns>
    /// <exception cref="FormatException">Nothing in the save is called so, or takes such words.</exception>
    public static string Call(string name, string[] words)
    {
        foreach (var owner in Owners)
        {
            foreach (var method in owner.GetType().GetMethods().Where(method => method.Name == name))
            {
                if (Arguments(method, words) is not { } arguments) continue;
                var answer = method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);
                var told = method.GetParameters().Where(parameter => parameter.ParameterType.IsByRef).Select(parameter => $"{parameter.Name} {Describe(arguments[parameter.Position])}");
                return string.Join(", ", told.Prepend(method.ReturnType == typeof(void) ? "done" : Describe(answer)));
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
            else if (parameter.ParameterType == typeof(UpgradeStatus)) arguments.Add(GameManager.Instance.Game!.UpgradeStatus);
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
                _ => ReadPackedId(word, type),
            };
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException or PayloadException)
        {
            return false;
        }
        return value is not null;
    }

    private static object? ReadPackedId(string word, Type type)
    {
        var parts = word.Split('.');
        var constructor = type.GetConstructors().FirstOrDefault(constructor => constructor.GetParameters().Length == parts.Length && parts.Length == 2);
        if (constructor is null) return null;
        var values = constructor.GetParameters().Select((parameter, i) => TryRead(parts[i], parameter.ParameterType, out var value) ? value : null).ToArray();
        return values.Contains(null) ? null : constructor.Invoke(values);
    }

    private static string Describe(object? value) => value switch
    {
        null => "nothing",
        RewardResultInfo rewards => string.Join(" + ", LinesOf(rewards).DefaultIfEmpty("nothing")),
        GachaResultInfo draw => $"{Describe(draw.Reward)}{(draw.BonusReward is null ? "" : $" + {Describe(draw.BonusReward)}")}",
        _ => $"{value}",
    };

    private static IEnumerable<string> LinesOf(RewardResultInfo rewards) =>
    [
        .. (rewards.Rewards ?? []).Select(line => $"{line.TotalCount} {line.Type}{(line.Id == 0 ? "" : $" {line.Id}")}"),
        .. (rewards.BoxRewards ?? []).Values.SelectMany(boxes => boxes).SelectMany(LinesOf),
        .. (rewards.GachaRewards ?? []).Values.SelectMany(draws => draws).Select(Describe),
        .. (rewards.GachaSelections ?? []).Select(gacha => $"a choice of {gacha.Id}"),
    ];
}
