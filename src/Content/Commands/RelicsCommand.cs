using System.Globalization;
using Content.Tables;
using Content.Simulation;
using HollowLantern;
using MasterData;
using Calendar = Content.Simulation.Calendar;

namespace Content.Commands;

/// <summary>
/// "relics [DAYS]": what a player brings home from chaos and Lagrange and makes of it, with ranks that come when they should. It leaves
/// out all else that he does, and so takes seconds.
/// </summary>
public static class RelicsCommand
{
    private const double Visit = 0.25;
    private const int Page = 30;

    public static int Run(string root, string days)
    {
        if (!double.TryParse(days, CultureInfo.InvariantCulture, out var end) || end <= 0)
        {
            Console.Error.WriteLine($"{days} is no number of days.");
            return 1;
        }
        GameContent.Load(root);
        using var battle = new ReckonedBattle(Path.Combine(root, "build", "content"), seed: 1);
        var game = (MainGame)battle.Game;
        var chronicle = new Chronicle();
        var crystals = new CrystalPurse(game);
        var (mechanic, curator) = (new Mechanic(game, chronicle, crystals), new Curator(game, chronicle, crystals));
        var (rank, told) = (1, 0);
        for (var day = Visit; day <= end; day += Visit)
        {
            while (rank < M.Data.RankList.Count && Calendar.Aim(rank + 1) <= day) Life.Open(++rank);
            if (game.GameData.AchievedRank < rank) game.RankUp(checkAvailable: false, rank, withoutReset: true);
            mechanic.Visit(day * 86400);
            curator.Visit(day * 86400);
            game.RefreshUpgradeStatus();
            if (day % Page != 0 && day < end) continue;
            foreach (var first in chronicle.Describe().Skip(told)) Console.WriteLine(first);
            told = chronicle.Firsts.Count;
            Console.WriteLine($"day {day}, rank {rank}");
            foreach (var kind in (ItemKind[])[ItemKind.Artifact, ItemKind.DimensionalGear]) Console.WriteLine($"    {kind.Words}: {Describe(game.GameData, kind)}");
            foreach (var line in crystals.Describe()) Console.WriteLine($"    {line}");
        }
        return 0;
    }

    private static string Describe(UserData.IReadOnlyGameData data, ItemKind kind)
    {
        List<ItemStack> stacks = [];
        data.GetItems(kind, stacks);
        var grades = stacks.GroupBy(static stack => stack.Id.Grade).OrderBy(static grade => grade.Key).Select(static grade => $"{grade.Sum(static stack => stack.Count)} {grade.Key}");
        var places = kind.Ids().Average(id => data.CountUnlockedPlaces(kind, id));
        var bonus = kind.Ids().Average(id => kind.Bonuses(data, id) is [var main, ..] ? main.Value : 0);
        return $"{places:0.0} places each, {bonus:0} % each; {string.Join(", ", grades)}";
    }
}
