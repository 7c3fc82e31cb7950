using System.Reflection;
using HollowLantern;
using QuenAsset;

namespace Content.Saves;

/// <summary>Calls operations of the save by their names, with words for arguments.</summary>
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
                if (SpokenArguments.Read(method, words) is not { } arguments) continue;
                var answer = method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);
                var told = method.GetParameters().Where(parameter => parameter.ParameterType.IsByRef).Select(parameter => $"{parameter.Name} {Describe(arguments[parameter.Position])}");
                return string.Join(", ", told.Prepend(method.ReturnType == typeof(void) ? "done" : Describe(answer)));
            }
        }
        throw new FormatException($"The save has no operation {name} for \"{string.Join(' ', words)}\".");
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
