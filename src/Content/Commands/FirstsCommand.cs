using System.Globalization;
using Content.Simulation;
using Content.Tables;
using MasterData;

namespace Content.Commands;

/// <summary>
/// "firsts [DAYS [daily | nights | without MACHINE] [seed NUMBER]]": the first times of a year alone, which takes half as long as
/// all that "simulate" tells. For comparison the player looks in once a day, lets the game run at night, leaves out the oracle,
/// the nexus or Ragnarok, or has other luck.
/// </summary>
public static class FirstsCommand
{
    public static int Run(string root, string days, params string[] habit)
    {
        var (shunned, seed) = (ContentsType.None, 1);
        if (habit is [.., "seed", var number] && int.TryParse(number, CultureInfo.InvariantCulture, out seed)) habit = habit[..^2];
        var isKnown = habit is [] or ["daily"] or ["nights"]
            || habit is ["without", var name] && Enum.TryParse(name, ignoreCase: true, out shunned) && shunned is ContentsType.Oracle or ContentsType.Nexus or ContentsType.Ragnarok;
        if (!isKnown || !double.TryParse(days, CultureInfo.InvariantCulture, out var count) || count <= 0)
        {
            Console.Error.WriteLine("firsts [DAYS [daily | nights | without Oracle | without Nexus | without Ragnarok] [seed NUMBER]]");
            return 1;
        }
        GameContent.Load(root);
        using var battle = ReckonedBattle.OfNewPlayer(root, seed);
        var life = new Life(battle, shunned: shunned);
        if (habit is ["daily"]) Habits.LookIn(life, count);
        else Habits.Live(life, count, isOpenAtNight: habit is ["nights"]);
        foreach (var step in life.Steps.Where(static step => step.Kind == StepKind.Rank)) Console.WriteLine($"day {step.Time / 86400,5:0.0}: rank {step.Number}");
        foreach (var line in life.Labs.Concat(life.Workshop).Concat(life.Firsts).Concat(life.Festivals)) Console.WriteLine(line);
        return 0;
    }
}
