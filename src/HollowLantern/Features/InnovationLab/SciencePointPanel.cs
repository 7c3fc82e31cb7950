/*
 * Supplies the parts of a production panel that are particular to science points: the upgrade that
 * gives the amount, the period, the time passed and the further events that call for a new
 * drawing. Each Draw also renews the product that pays for some time at once.
 */
using Engine;

namespace HollowLantern;

/// <summary>The still that makes science points, and a play that pays for some time of it at once.</summary>
public sealed class SciencePointPanel : ProductionPanel
{
    [Field] private ProductView? _adsProduct;

    protected override MasterUpgradeType Points => MasterUpgradeType.SciencePoint;

    protected override double PeriodOf(Game game)
    {
        Expression.SciencePointProductionDuration(game.GameData.GetScienceRank(game.UpgradeStatus), out var seconds);
        return seconds;
    }

    protected override double PassedOf(UserData.IReadOnlyGameData data) => data.SciencePointProduction;

    /// <summary>
    /// Removes before it adds, so repeated calls with isOn never leave a handler attached twice;
    /// removing one that isn't there does nothing.
    /// </summary>
    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnScienceRankChanged -= MarkChanged;
        save.OnSciencePointProductionLevelChanged -= MarkChanged;
        MonetizationManager.OnPurchased -= MarkChanged;
        if (!isOn) return;
        save.OnScienceRankChanged += MarkChanged;
        save.OnSciencePointProductionLevelChanged += MarkChanged;
        MonetizationManager.OnPurchased += MarkChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        base.Draw(game, data);
        // What it pays is reckoned by today's production.
        UserData.Data.Shop.SetSciencePointCustomProduct(game);
        // Must follow the call above, which sets the product that is fetched here.
        if (_adsProduct.Exists()) _adsProduct.Set(M.ShopId_Science, 0, UserData.Data.Shop.GetCustomProduct(M.ShopId_Science, 0));
    }
}
