using Content.Simulation;
using Content.Tables;
using HollowLantern;
using MasterData;

namespace Content.Commands;

/// <summary>
/// "simulate dives": dives for records and trials, by players with few and with many dimension techs. "simulate dives 50"
/// tells of a single dive with so many techs, minute by minute.
/// </summary>
public static class DiveCommand
{
    /// <summary>The rank that opens the dive, and those of its later players, each with his dimension techs.</summary>
    private static readonly (int Rank, int Techs)[] _divers = [(45, 69), (46, 73), (47, 76), (48, 81), (50, 91), (53, 99), (56, 108), (60, 115), (66, 120)];

    private static readonly DimensionalDiveTargetType[] _kinds =
    [
        DimensionalDiveTargetType.Dmg, DimensionalDiveTargetType.Gold, DimensionalDiveTargetType.Power, DimensionalDiveTargetType.Soul,
        DimensionalDiveTargetType.SciencePoint, DimensionalDiveTargetType.DStone,
    ];

    public static int Run(string root, string? techs)
    {
        GameContent.Load(root);
        if (int.TryParse(techs, out var count))
        {
            Console.WriteLine("minute rank  the most so far of damage, gold, power, soul, science points, stones");
            Meet(root, 50, count, diver => diver.Dive(0, TellMinute));
            return 0;
        }
        Console.WriteLine("rank techs   dive damage gold power soul science stone   trials, with the seconds that each took");
        foreach (var (rank, owned) in _divers) Meet(root, rank, owned, diver => TellRecordsAndTrials(diver, rank, owned));
        return 0;
    }

    private static void Meet(string root, int rank, int techs, Action<Diver> act)
    {
        using var battle = ReckonedBattle.OfNewPlayer(root);
        act(new(battle, rank, techs));
    }

    private static void TellRecordsAndTrials(Diver diver, int rank, int techs)
    {
        diver.Dive(0);
        var dive = UserData.Data.ChallengeDive;
        Console.Write($"{rank,4} {techs,5} {dive.AchievedRank,6} {dive.DmgAchievedLevel,6} {dive.GoldAchievedLevel,4} {dive.PowerAchievedLevel,5} {dive.SoulAchievedLevel,4} {dive.SciencePointAchievedLevel,7} {dive.DStoneAchievedLevel,5}  ");
        for (var trial = 1; trial <= M.Data.DimensionDiveSpecialMissionList.Count; trial++)
            Console.Write($" {trial}:{(diver.Dive(trial) is { } seconds ? seconds : "-")}");
        Console.WriteLine();
    }

    private static void TellMinute(int minute, ChallengeDiveGame dive)
    {
        var data = dive.GameData;
        Console.WriteLine($"{minute,6} {data.Rank,4} {string.Join(' ', _kinds.Select(kind => $"{dive.MostOf(kind).Display(),10}"))}");
    }
}
