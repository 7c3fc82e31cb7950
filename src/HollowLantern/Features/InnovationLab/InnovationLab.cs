using DisplayCurrency = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern;

/// <summary>The science rank: science points come the faster, the higher it is.</summary>
public sealed class InnovationLab : Lab
{
    public override DisplayCurrency DisplayCurrency => DisplayCurrency.SciencePoint;
    public override int MaxRank => M.Data.ScienceSetting.MaxRank;
    public override int RankOf(UserData.IReadOnlyGameData data) => data.ScienceRank;
    public override LargeNumber BonusOf(int rank) => LargeNumber.One;

    /// <summary>Bonuses raise the rank that counts, but not the price of the next one.</summary>
    public override (int Rank, LargeNumber Exp, LargeNumber Target) ChargeOf(Game game, MasterElementType money)
    {
        var data = game.GameData;
        Expression.ScienceRankExpTarget(data.ScienceRank, out var target);
        return (data.GetScienceRank(game.UpgradeStatus), data.ScienceRankExp, target);
    }

    public override ResultCode RankUp(Game game, MasterElementType money, float deltaTime, out bool isRankUp) => game.ScienceRankUp(deltaTime, out isRankUp);
}
