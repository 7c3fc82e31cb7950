using HollowLantern;
using MasterData;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>The player's round through the science labs: he holds the keys, builds and invests. What learns and fills by itself goes on while he is away.</summary>
internal sealed class Scholar(MainGame game)
{
    /// <summary>A rank takes two seconds.</summary>
    private const float Hold = 2.1f;

    /// <summary>At one visit nobody holds a key for longer.</summary>
    private const int MostRanks = 20;

    private static readonly DataIdType[] _innovations = [DataIdType.Innovation, DataIdType.Weapon, DataIdType.Block], _orders = [DataIdType.None, DataIdType.Block, DataIdType.DivineBeast];

    private delegate ResultCode Charge(MasterElementType money, float seconds, out bool isRankUp);

    private UserData.GameData Data => (UserData.GameData)game.GameData;

    public void Visit()
    {
        if (!IsOpen(ContentsType.Science)) return;
        var status = game.UpgradeStatus;
        while (Data.SciencePointProductionInnovationLabUpgrade(status) == Success) { }
        foreach (var kind in _innovations) Data.InnovationUpgradeAssist(kind, 0.4, status, out _);
        Raise(MasterElementType.SciencePoint, (MasterElementType _, float seconds, out bool isRankUp) => Data.ScienceRankUp(seconds, out isRankUp));
        if (IsOpen(ContentsType.DevilOrder))
        {
            while (Data.SciencePointProductionDevilOrderUpgrade(status) == Success) { }
            foreach (var kind in _orders)
                if (kind != DataIdType.DivineBeast || IsOpen(ContentsType.DevilOrderCurse)) Data.DevilOrderUpgradeAssist(kind, 0.2, status, out _);
            Raise(MasterElementType.SciencePoint, (MasterElementType money, float seconds, out bool isRankUp) => Data.DevilOrderRankUp(money, seconds, out isRankUp));
        }
        if (IsOpen(ContentsType.WarAI))
        {
            foreach (var lesson in M.Data.WarAILearningList)
                if (Data.GetWarAIUpgradeData(lesson.Id).Level == 0) Data.WarAITargetUpgrade(lesson.Id, status, 1);
            Raise(MasterElementType.SciencePoint, (MasterElementType money, float seconds, out bool isRankUp) => Data.WarAIRankUp(money, seconds, out isRankUp));
        }
        if (!IsOpen(ContentsType.GoldenCube)) return;
        foreach (var power in M.Data.GoldenCubePowerList)
        {
            if (Data.GetGoldenCubeUpgradeData(power.Id).Level == 0) Data.GoldenCubeGoldenPowerUnlock(power.Id, status);
            Data.AddGoldenCubeGoldenPowerSpeed(power.Id, 0.05, out _);
        }
    }

    private static bool IsOpen(ContentsType type) => UserData.Data.IsUnlockedContents(type);

    private static void Raise(MasterElementType money, Charge charge)
    {
        for (var i = 0; i < MostRanks && charge(money, Hold, out var isRankUp) == Success && isRankUp; i++) { }
    }
}
