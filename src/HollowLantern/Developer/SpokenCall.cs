using System.Reflection;

namespace HollowLantern;

/// <summary>Has an object do something by the name of its operation, and tells in words what came of it.</summary>
public static class SpokenCall
{
    /// <summary>How it ended and what it gave, or nothing when there is no such operation for these words.</summary>
    public static string? Try(object owner, string name, string[] words)
    {
        foreach (var method in owner.GetType().GetMethods().Where(method => method.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
        {
            if (SpokenArguments.Read(method, words) is not { } arguments) continue;
            var answer = method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            var given = method.GetParameters().Where(parameter => parameter.ParameterType.IsByRef).Select(parameter => $"{parameter.Name} {Describe(arguments[parameter.Position])}");
            return string.Join(", ", given.Prepend(method.ReturnType == typeof(void) ? "done" : Describe(answer)));
        }
        return null;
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
