using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The quantum rank: quantum points come the faster, the higher it is.</summary>
public sealed class QuantumCoreLab : Lab
{
    public override DisplayCurrency DisplayCurrency => DisplayCurrency.QuantumPoint;
    public override int MaxRank => M.Data.NexusSetting.MaxRank;
    public override int RankOf(UserData.IReadOnlyGameData data) => data.QuantumRank;
    public override LargeNumber BonusOf(int rank) => LargeNumber.One;

    public override (int Rank, LargeNumber Exp, LargeNumber Target) ChargeOf(Game game, MasterElementType money)
    {
        var rank = game.GameData.GetQuantumRank(game.UpgradeStatus);
        Expression.QuantumRankExp(rank, out var target);
        return (rank, game.GameData.QuantumRankExp, target);
    }

    public override ResultCode RankUp(Game game, MasterElementType money, float deltaTime, out bool isRankUp) => game.QuantumRankUp(deltaTime, out isRankUp);
}
