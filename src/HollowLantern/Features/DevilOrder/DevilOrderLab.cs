using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>Science and soul make all that weakens bricks and beasts stronger.</summary>
public sealed class DevilOrderLab : Lab
{
    public override DisplayCurrency DisplayCurrency => DisplayCurrency.Soul;
    public override int MaxRank => M.Data.DevilOrderSetting.MaxRank;
    public override int RankOf(UserData.IReadOnlyGameData data) => data.DevilOrderRank;
    public override LargeNumber BonusOf(int rank) => Expression.DevilOrderRankBonus(rank);

    public override (int Rank, LargeNumber Exp, LargeNumber Target) ChargeOf(Game game, MasterElementType money)
    {
        var data = game.GameData;
        var (rank, exp) = money == MasterElementType.Soul
            ? (data.DevilOrderSoulRank, data.DevilOrderRankExpSoul)
            : (data.DevilOrderSciencePointRank, data.DevilOrderRankExpSciencePoint);
        Expression.DevilOrderRankExpTarget(money, rank, out var target);
        return (rank, exp, target);
    }

    public override ResultCode RankUp(Game game, MasterElementType money, float deltaTime, out bool isRankUp) =>
        game.DevilOrderRankUp(money, deltaTime, out isRankUp);
}
