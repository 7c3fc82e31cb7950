/*
 * Simulates a player who only collects, and reports at regular intervals. Run checks the number of
 * days, loads the content and lets CollectorsLife go on page by page. After each page it prints
 * the firsts that are new, the day and rank, a summary of both item kinds from Describe, and the
 * crystals.
 */
using System.Globalization;
using Content.Simulation;
using Content.Tables;
using HollowLantern;

namespace Content.Commands;

/// <summary>
/// "relics [DAYS]": what a player brings home from chaos and Lagrange and makes of it, with ranks that come when they should. It leaves
/// out all else that he does, and so takes seconds.
/// </summary>
public static class RelicsCommand
{
    /// <summary>
    /// Days between two reports.
    /// </summary>
    private const int Page = 30;

    public static int Run(string root, string days)
    {
        if (!double.TryParse(days, CultureInfo.InvariantCulture, out var end) || end <= 0)
        {
            Console.Error.WriteLine($"{days} is no number of days.");
            return 1;
        }
        GameContent.Load(root);
        using var battle = ReckonedBattle.OfNewPlayer(root);
        var life = new CollectorsLife(battle);
        for (var told = 0; life.Day < end;)
        {
            // The last page is cut short to stop at the end: from day 0, 70 days are lived as 30,
            // 30 and 10.
            life.Live(Math.Min(Page, end - life.Day));
            // Describe tells all firsts again each time, so those already printed are skipped.
            // This needs one line for each entry of Firsts, in a steady order.
            foreach (var first in life.Chronicle.Describe().Skip(told)) Console.WriteLine(first);
            told = life.Chronicle.Firsts.Count;
            Console.WriteLine($"day {life.Day}, rank {life.Rank}");
            foreach (var kind in (ItemKind[])[ItemKind.Artifact, ItemKind.DimensionalGear]) Console.WriteLine($"    {kind.Words}: {Describe(life.Data, kind)}");
            foreach (var line in life.Crystals) Console.WriteLine($"    {line}");
        }
        return 0;
    }

    private static string Describe(UserData.IReadOnlyGameData data, ItemKind kind)
    {
        List<ItemStack> stacks = [];
        data.GetItems(kind, stacks);
        var grades = stacks.GroupBy(static stack => stack.Id.Grade).OrderBy(static grade => grade.Key).Select(static grade => $"{grade.Sum(static stack => stack.Count)} {grade.Key}");
        var places = kind.Ids().Average(id => data.CountUnlockedPlaces(kind, id));
        // Only the first bonus of an item counts. An item without one enters the average as 0 and
        // so lowers it.
        var bonus = kind.Ids().Average(id => kind.Bonuses(data, id) is [var main, ..] ? main.Value : 0);
        return $"{places:0.0} places each, {bonus:0} % each; {string.Join(", ", grades)}";
    }
}
