/*
 * Spends a simulated player's science points, souls, power and gold in the science labs, one round
 * per visit. Visit goes through the labs that are open and leaves the general science rank for
 * last. Two helpers do the repeated buying: Produce for levels of a production line, Raise for
 * ranks gained by holding a key. Both compare each price with a share of what is held at that
 * moment, and stop at the first price or refusal that ends it.
 */
using HollowLantern;
using MasterData;
using QuenAsset;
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

    /// <summary>
    /// Func can't carry an out parameter, so the price formulas need a delegate of their own.
    /// </summary>
    private delegate void Target(MasterElementType money, int rank, out LargeNumber price);

    /// <summary>
    /// Success means that the hold was accepted; isRankUp tells apart whether it also completed a
    /// rank.
    /// </summary>
    private delegate ResultCode Charge(MasterElementType money, float seconds, out bool isRankUp);

    private UserData.GameData Data => (UserData.GameData)game.GameData;

    public void Visit()
    {
        if (!IsOpen(ContentsType.Science)) return;
        var status = game.UpgradeStatus;
        // No share is kept back here: levels are bought until the game refuses one.
        while (Data.SciencePointProductionInnovationLabUpgrade(status) == Success) { }
        if (IsOpen(ContentsType.DevilOrder)) FollowOrder(status);
        if (IsOpen(ContentsType.WarAI)) Teach(status);
        if (IsOpen(ContentsType.GoldenCube)) Gild(status);
        foreach (var kind in _innovations) Data.InnovationUpgradeAssist(kind, 0.4, status, out _);
        // This rank may take all science points, as its share is 1. It has to follow the labs,
        // which allow themselves only 0.3 per rank and could otherwise find nothing left. The
        // lambdas drop the currency argument, which this rank doesn't use.
        Raise(MasterElementType.SciencePoint, 1, () => Data.SciencePoint, () => Data.ScienceRank, static (MasterElementType _, int rank, out LargeNumber price) => Expression.ScienceRankExpTarget(rank, out price),
            (MasterElementType _, float seconds, out bool isRankUp) => Data.ScienceRankUp(seconds, out isRankUp));
    }

    private void FollowOrder(UpgradeStatus status)
    {
        while (Data.SciencePointProductionDevilOrderUpgrade(status) == Success) { }
        // The divine beast's order waits until the curse is open; the others are invested in at
        // every visit.
        foreach (var kind in _orders)
            if (kind != DataIdType.DivineBeast || IsOpen(ContentsType.DevilOrderCurse)) Data.DevilOrderUpgradeAssist(kind, 0.2, status, out _);
        // Both ranks follow the same price formula, but each has its own level and its own
        // currency, so the shares don't compete.
        Raise(MasterElementType.SciencePoint, 0.3, () => Data.SciencePoint, () => Data.DevilOrderSciencePointRank, Expression.DevilOrderRankExpTarget, game.DevilOrderRankUp);
        Raise(MasterElementType.Soul, 0.2, () => Data.Soul, () => Data.DevilOrderSoulRank, Expression.DevilOrderRankExpTarget, game.DevilOrderRankUp);
    }

    private void Teach(UpgradeStatus status)
    {
        // Only lessons still at level 0 get a target; those already learnt are left alone.
        foreach (var lesson in M.Data.WarAILearningList)
            if (Data.GetWarAIUpgradeData(lesson.Id).Level == 0) Data.WarAITargetUpgrade(lesson.Id, status, 1);
        // Power is the way to the next rank, too.
        Produce(0.02, () => Data.Power, () => Data.SciencePointProductionWarAILevel, Expression.SciencePointProductionWarAIUpgradeCost, () => Data.SciencePointProductionWarAIUpgrade(status), status);
        // Soul altar rows stay out of the choice until their own content is unlocked.
        Thrift.Invest(() => Data.Power, 0.002, M.Data.WarAIList.Where(static row => row.TargetType != MasterElementType.SoulAltar || IsOpen(ContentsType.WarAISoulAltar)).Select(static row => row.Id),
            status, id => Data.GetWarAIUpgradeData(id).Level, Expression.WarAIUpgradeCost, (id, count) => Data.WarAIUpgrade(id, status, count));
        Raise(MasterElementType.SciencePoint, 0.3, () => Data.SciencePoint, () => Data.WarAISciencePointRank, Expression.WarAIRankExpTarget, game.WarAIRankUp);
        Raise(MasterElementType.Power, 0.02, () => Data.Power, () => Data.WarAIPowerRank, Expression.WarAIRankExpTarget, game.WarAIRankUp);
    }

    private void Gild(UpgradeStatus status)
    {
        Produce(0.02, () => Data.Gold, () => Data.SciencePointProductionGoldenCubeLevel, Expression.SciencePointProductionGoldenCubeUpgradeCost, () => Data.SciencePointProductionGoldenCubeUpgrade(status), status);
        foreach (var power in M.Data.GoldenCubePowerList)
        {
            // A power at level 0 has to be unlocked before its speed is raised. Results are
            // ignored, so a refusal here just lets the loop go on to the next power.
            if (Data.GetGoldenCubeUpgradeData(power.Id).Level == 0) Data.GoldenCubeGoldenPowerUnlock(power.Id, status);
            Data.AddGoldenCubeGoldenPowerSpeed(power.Id, 0.05, out _);
        }
        // Rows of the innovation type join the choice only once that part of the cube is open.
        Thrift.Invest(() => Data.Gold, 0.02, M.Data.GoldenCubeList.Where(static row => C.GetDataIdType(row.Id) != DataIdType.Innovation || IsOpen(ContentsType.GoldenCubeInnovation)).Select(static row => row.Id),
            status, id => Data.GetGoldenCubeUpgradeData(id).Level, Expression.GoldenCubeUpgradeCost, (id, count) => Data.GoldenCubeUpgrade(id, status, count));
        Raise(MasterElementType.SciencePoint, 0.3, () => Data.SciencePoint, () => Data.GoldenCubeSciencePointRank, Expression.GoldenCubeRankExpTarget, game.GoldenCubeRankUp);
        Raise(MasterElementType.Gold, 0.1, () => Data.Gold, () => Data.GoldenCubeGoldRank, Expression.GoldenCubeRankExpTarget, game.GoldenCubeRankUp);
    }

    private delegate void LinePrice(int level, UpgradeStatus? status, out LargeNumber price);

    /// <summary>Raises a lab's line of the production as long as a level costs no more than a part of what he has.</summary>
    private static void Produce(double part, Func<LargeNumber> held, Func<int> level, LinePrice priceOf, Func<ResultCode> buy, UpgradeStatus status)
    {
        while (true)
        {
            // Price and limit are taken anew each turn, since a purchase changes both level and
            // holdings. With 1000 held and a part of 0.02, a level may cost up to 20.
            priceOf(level(), status, out var price);
            if (price > held() * part || buy() != Success) return;
        }
    }

    private static bool IsOpen(ContentsType type) => UserData.Data.IsUnlockedContents(type);

    /// <summary>Holds the key of a lab as long as a rank costs no more than a part of what he has.</summary>
    private static void Raise(MasterElementType money, double part, Func<LargeNumber> held, Func<int> rank, Target target, Charge charge)
    {
        // The bound also limits the time spent: 20 holds of 2.1 seconds make 42 at most for one
        // key.
        for (var i = 0; i < MostRanks; i++)
        {
            target(money, rank(), out var price);
            // The price is checked before the key is touched, so too dear a rank costs nothing:
            // with 100 held and a part of 0.3, a price of 31 ends it. A hold that brings no rank
            // ends it too, or the loop would go on paying for a rank it can't finish.
            if (price > held() * part || charge(money, Hold, out var isRankUp) != Success || !isRankUp) return;
        }
    }
}
