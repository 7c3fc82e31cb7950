using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>Science and gold make the golden powers stronger.</summary>
public sealed class GoldenCubeLab : Lab
{
    public override DisplayCurrency DisplayCurrency => DisplayCurrency.Gold;
    public override int MaxRank => M.Data.GoldenCubeSetting.MaxRank;
    public override int RankOf(UserData.IReadOnlyGameData data) => data.GoldenCubeRank;
    public override LargeNumber BonusOf(int rank) => Expression.GoldenCubeRankBonus(rank);

    public override (int Rank, LargeNumber Exp, LargeNumber Target) ChargeOf(Game game, MasterElementType money)
    {
        var data = game.GameData;
        var (rank, exp) = money == MasterElementType.Gold
            ? (data.GoldenCubeGoldRank, data.GoldenCubeRankExpGold)
            : (data.GoldenCubeSciencePointRank, data.GoldenCubeRankExpSciencePoint);
        Expression.GoldenCubeRankExpTarget(money, rank, out var target);
        return (rank, exp, target);
    }

    public override ResultCode RankUp(Game game, MasterElementType money, float deltaTime, out bool isRankUp) =>
        game.GoldenCubeRankUp(money, deltaTime, out isRankUp);
}
