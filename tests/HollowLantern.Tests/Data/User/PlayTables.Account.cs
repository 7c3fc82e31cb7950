using MasterData.Tests;

namespace HollowLantern.Tests.Data.User;

// What the account has in every mode: missions, shops, gachas, beasts, items, the forge.
internal static partial class PlayTables
{
    private const MasterGameModeType Main = MasterGameModeType.Main;

    private static void AddAccount(MasterTables tables)
    {
        AddMissions(tables);
        AddRewards(tables);
    }

    // A stage of a mission gives a rune unless it says otherwise.
    private static void AddMissions(MasterTables tables)
    {
        tables.Mission.Clear();
        tables.MissionStage.Clear();
        Mission(10101, "daily", MasterMissionType.Research, 0, 2, target: 5, increase: 5);
        Mission(10102, "ach", MasterMissionType.GetGold, 0, 0, target: 1000);
        Mission(10103, "ach", MasterMissionType.AchievedRank, 0, 0, target: 5);
        Mission(10104, "ach", MasterMissionType.GetMissionPoint, 0, 0, target: 1, subtype: "day");
        Mission(10105, "ach", MasterMissionType.RankUp, 0, 2, target: 1, increase: 1, isSequential: true);
        Mission(10106, "ach", MasterMissionType.Prestige, 0, -1, target: 1, isSequential: true);
        Mission(10107, "ach", MasterMissionType.GetPrismCristal, 60, 130, target: 1);
        Mission(M.MissionId_Attendance, "attendance", MasterMissionType.Login, 0, 6, target: 1, increase: 1, isSequential: true);
        Mission(10501, "harvest", MasterMissionType.GetEventPoint, 0, 0, target: 100, subtype: "harvest");
        Mission(10502, "harvest", MasterMissionType.EventLogin, 0, 6, target: 1, increase: 1, isSequential: true, subtype: "harvest");
        Mission(10503, "harvest_pass", MasterMissionType.Research, 0, 0, target: 1);
        Mission(10504, "harvest_mission", MasterMissionType.Research, 0, 0, target: 1);
        Mission(10601, "weekend", MasterMissionType.Research, 0, 0, target: 1);
        tables.MainEvent[0].AttendanceMissionId = 10502;

        void Mission(int id, string group, MasterMissionType type, int first, int last, long target, int increase = 0, bool isSequential = false, string? subtype = null)
        {
            tables.Mission.Add(new() { Id = id, GroupId = group, Type = type, Subtype = subtype, IsSequential = isSequential });
            tables.MissionStage.Add(new() { Id = id, Stage = first, StageMax = last, Target = target, TargetIncrease = increase, TargetIncreaseUpExponential = 1, RewardId = "rune" });
        }
    }

    private static void AddRewards(MasterTables tables)
    {
        Reward("rune", MasterElementType.Rune, 1);

        void Reward(string id, MasterElementType type, long count, MasterGameModeType mode = MasterGameModeType.None, string? tag = null) =>
            tables.Reward.Add(new() { RewardId = id, ItemType = type, ItemGameMode = mode, ItemTag = tag, FreeAmount = count });
    }
}
