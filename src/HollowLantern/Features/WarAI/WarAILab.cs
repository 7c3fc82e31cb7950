using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>Science and power let the clockwork player learn more from each lesson.</summary>
public sealed class WarAILab : Lab
{
    public override DisplayCurrency DisplayCurrency => DisplayCurrency.Power;
    public override int MaxRank => M.Data.WarAISetting.MaxRank;
    public override int RankOf(UserData.IReadOnlyGameData data) => data.WarAIRank;
    public override LargeNumber BonusOf(int rank) => Expression.WarAIRankBonus(rank);

    public override (int Rank, LargeNumber Exp, LargeNumber Target) ChargeOf(Game game, MasterElementType money)
    {
        var data = game.GameData;
        var (rank, exp) = money == MasterElementType.Power
            ? (data.WarAIPowerRank, data.WarAIRankExpPower)
            : (data.WarAISciencePointRank, data.WarAIRankExpSciencePoint);
        Expression.WarAIRankExpTarget(money, rank, out var target);
        return (rank, exp, target);
    }

    public override ResultCode RankUp(Game game, MasterElementType money, float deltaTime, out bool isRankUp) =>
        game.WarAIRankUp(money, deltaTime, out isRankUp);
}
