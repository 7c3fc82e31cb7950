using System.Globalization;
using Content.Simulation;
using Content.Tables;
using MasterData;

namespace Content.Commands;

/// <summary>
/// "firsts [DAYS [daily | without MACHINE]]": the first times of a year alone, which takes half as long as all that "simulate" tells.
/// For comparison the player looks in once a day, or leaves out the oracle, the nexus or Ragnarok.
/// </summary>
public static class FirstsCommand
{
    public static int Run(string root, string days, params string[] habit)
    {
        var shunned = ContentsType.None;
        var isKnown = habit is [] or ["daily"]
            || habit is ["without", var name] && Enum.TryParse(name, ignoreCase: true, out shunned) && shunned is ContentsType.Oracle or ContentsType.Nexus or ContentsType.Ragnarok;
        if (!isKnown || !double.TryParse(days, CultureInfo.InvariantCulture, out var count) || count <= 0)
        {
            Console.Error.WriteLine("firsts [DAYS [daily | without Oracle | without Nexus | without Ragnarok]]");
            return 1;
        }
        GameContent.Load(root);
        using var battle = ReckonedBattle.OfNewPlayer(root);
        var life = new Life(battle, shunned: shunned);
        if (habit is ["daily"]) Habits.LookIn(life, count);
        else Habits.Live(life, count);
        foreach (var step in life.Steps.Where(static step => step.Kind == StepKind.Rank)) Console.WriteLine($"day {step.Time / 86400,5:0.0}: rank {step.Number}");
        foreach (var line in life.Labs.Concat(life.Workshop).Concat(life.Firsts)) Console.WriteLine(line);
        return 0;
    }
}
