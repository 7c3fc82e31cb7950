/*
 * Sells levels of a mode's science for science points and of its dimension for DStone. Two static
 * LevelList objects hold what differs, such as purse, rows and price, so the same buying code
 * serves both. A direct purchase checks the row and its top level here and then calls BuyLevels;
 * an assist goes straight to AssistLevels. Both lists keep their levels in _modeContentUpgrades
 * and report through the same event.
 */
namespace HollowLantern;

public partial class UserData
{
    // Science and dimension of a mode are bought alike, each from its own list and with its own currency.
    public partial class GameData
    {
        /// <summary>
        /// The master data is read inside lambdas, when they are called, so these fields can be
        /// built before it is loaded. With one dictionary for both lists, a science and a dimension
        /// of the same id would share a level.
        /// </summary>
        private static readonly LevelList
            ModeScience = new(
                Purse.SciencePoint, static () => M.Data.ModeScienceList.Count, static index => M.Data.ModeScienceList[index].Id,
                Expression.ModeContentScienceUpgradeCost, static game => game._modeContentUpgrades, static data => data.OnModeContentUpgradeChanged),
            ModeDimension = new(
                Purse.DStone, static () => M.Data.ModeDimensionList.Count, static index => M.Data.ModeDimensionList[index].Id,
                Expression.ModeContentDimensionUpgradeCost, static game => game._modeContentUpgrades, static data => data.OnModeContentUpgradeChanged);

        public ResultCode ModeContentScienceUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetModeScience(id, out var row)) return Answer(ResultCode.NotFoundModeScience, onResult);
            // With a MaxLevel of 10, level 9 goes on and level 10 is refused before a price is
            // asked.
            if (GetModeContentUpgradeData(id).Level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            // onResult goes along, so from here on the answer is left to BuyLevels.
            return BuyLevels(ModeScience, id, upgradeStatus, upgradeCount, onResult);
        }

        public ResultCode ModeContentDimensionUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetModeDimension(id, out var row)) return Answer(ResultCode.NotFoundModeDimension, onResult);
            if (GetModeContentUpgradeData(id).Level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            return BuyLevels(ModeDimension, id, upgradeStatus, upgradeCount, onResult);
        }

        // The ratio is the share of the currency that an assist may spend.
        public bool IsModeContentScienceUpgradeAssistAvailable(double ratio, UpgradeStatus? upgradeStatus) =>
            ModeScience.IsAssistAvailable(this, upgradeStatus, ratio);

        public bool IsModeContentDimensionUpgradeAssistAvailable(double ratio, UpgradeStatus? upgradeStatus) =>
            ModeDimension.IsAssistAvailable(this, upgradeStatus, ratio);

        public ResultCode ModeContentScienceUpgradeAssist(double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistLevels(ModeScience, ratio, upgradeStatus, out count, onResult);

        public ResultCode ModeContentDimensionUpgradeAssist(double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistLevels(ModeDimension, ratio, upgradeStatus, out count, onResult);
    }
}
