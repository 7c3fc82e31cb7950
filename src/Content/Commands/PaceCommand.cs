using System.Globalization;
using Content.Simulation;
using Content.Tables;

namespace Content.Commands;

/// <summary>"pace [DAYS]": lets the ranks come on the days on which they should, and prints what the player has then.</summary>
public static class PaceCommand
{
    public static int Run(string root, string days)
    {
        GameContent.Load(root);
        using var battle = ReckonedBattle.OfNewPlayer(root);
        var life = new Life(battle) { Calendar = new() };
        Habits.Live(life, double.Parse(days, CultureInfo.InvariantCulture));
        foreach (var line in life.Calendar.Describe().Concat(life.Labs).Concat(life.Firsts)) Console.WriteLine(line);
        return 0;
    }
}
