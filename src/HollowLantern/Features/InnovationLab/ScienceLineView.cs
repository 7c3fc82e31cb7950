/*
 * Joins a currency to the level, step, price formula and purchase of the science production line
 * that it pays for. Soul, Power and Gold each have a line; any other currency gets the innovation
 * lab's.
 */
namespace HollowLantern;

/// <summary>Each lab has a line that raises the production of science points, paid with what the lab lives on.</summary>
public sealed class ScienceLineView : ProductionLineView
{
    protected override Line LineOf(Game game, MasterElementType money)
    {
        var (data, s) = (game.GameData, M.Data.ScienceSetting);
        // A new currency needs its own branch, or it silently shows and buys the innovation lab's
        // line. The formulas and purchases are handed over as methods and run only when the Line's
        // user calls them.
        return money switch
        {
            MasterElementType.Soul => new(data.SciencePointProductionDevilOrderLevel, s.PointUpgradeDevilOrder,
                Expression.SciencePointProductionDevilOrderUpgradeCost, game.SciencePointProductionDevilOrderUpgrade),
            MasterElementType.Power => new(data.SciencePointProductionWarAILevel, s.PointUpgradeWarAI,
                Expression.SciencePointProductionWarAIUpgradeCost, game.SciencePointProductionWarAIUpgrade),
            MasterElementType.Gold => new(data.SciencePointProductionGoldenCubeLevel, s.PointUpgradeGoldenCube,
                Expression.SciencePointProductionGoldenCubeUpgradeCost, game.SciencePointProductionGoldenCubeUpgrade),
            _ => new(data.SciencePointProductionInnovationLabLevel, s.PointUpgrade,
                Expression.SciencePointProductionInnovationLabUpgradeCost, game.SciencePointProductionInnovationLabUpgrade),
        };
    }
}
