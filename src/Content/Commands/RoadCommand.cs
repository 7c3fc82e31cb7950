using System.Globalization;
using System.Text;
using Content.Simulation;
using Content.Tables;
using HollowLantern;

namespace Content.Commands;

/// <summary>"road": has the simulated player live for eleven months, and writes the road of the invented players from it.</summary>
public static class RoadCommand
{
    /// <summary>Each of the first month, or players who keep to it would be passed on the days on which he hardly gets on.</summary>
    private static readonly double[] Days = [0.5, 1, 1.5, .. Enumerable.Range(2, 33), 38, 44, 50, 60, 70, 80, 95, 110, 125, 140, 155, 170, 185, 200, 220, 240, 260, 280, 300, 320, 340];

    public static int Run(string root)
    {
        GameContent.Load(root);
        using var battle = ReckonedBattle.OfNewPlayer(root);
        var life = new Life(battle);
        var diary = new Diary(life);
        Habits.Live(life, Days[^1], () => diary.Write(Expression.ToLeaderboardScore(battle.Dps)));

        var file = Path.Combine(root, "content", "service", "Road.cs");
        File.WriteAllText(file, Write(Days.Select(day => diary.Entries.MinBy(entry => Math.Abs(entry.Day - day))).Distinct()));
        Console.WriteLine($"{file} is new. The next build takes it up.");
        return 0;
    }

    private static string Write(IEnumerable<Diary.Entry> marks)
    {
        var text = new StringBuilder("""
            namespace Giving;

            /// <summary>How the simulated player gets on in eleven months. The command "road" of the content tool writes this file.</summary>
            public static class Road
            {
                /// <summary>Power and damage are leaderboard scores, the statistics are JSON.</summary>
                public static readonly (double Day, int Rank, double Power, double Damage, string Statistics)[] Marks =
                [

            """);
        foreach (var mark in marks)
            text.Append(CultureInfo.InvariantCulture, $"        ({mark.Day:0.##}, {mark.Rank}, {mark.Power:0.###}, {mark.Damage:0.###}, \"\"\"{mark.Statistics}\"\"\"),\n");
        return text.Append("    ];\n}\n").ToString();
    }
}
