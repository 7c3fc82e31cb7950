/*
 * Pays science points for the time passed and sells the levels of their production.
 * ProcessModeContent turns the seconds since _modeContentScienceProductionTimestamp into points,
 * at the rate the given UpgradeStatus holds. ModeContentSciencePointProductionUpgrade picks a
 * level and a purse by element type, and its local function prices, pays and raises that level, in
 * this order.
 */
namespace HollowLantern;

public partial class UserData
{
    // The dive's own science: points come by themselves, faster with each level of production, and buy what lasts for the dive.
    public partial class GameData
    {
        /// <summary>Counts whole seconds and leaves the rest for the next time.</summary>
        public ResultCode ProcessModeContent(UpgradeStatus upgradeStatus)
        {
            // The first call starts the clock here and so pays nothing.
            if (!_modeContentScienceProductionTimestamp.IsValid) _modeContentScienceProductionTimestamp = Timestamp.Now;
            var seconds = Math.Floor((Timestamp.Now - _modeContentScienceProductionTimestamp).TotalSeconds);
            // A clock set back gives a negative number and ends here too, with the stamp left
            // where it is.
            if (seconds < 1.0) return ResultCode.Success;
            // Moves by the seconds paid, not to now: of 3.7 seconds, 3 are paid and 0.7 stay for
            // the next call.
            _modeContentScienceProductionTimestamp += TimeSpan.FromSeconds(seconds);
            ModifySciencePoint(upgradeStatus.Get(MasterUpgradeType.SciencePoint) * seconds);
            Data?.OnSciencePointProduced.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Buys levels of production with one of the four currencies.</summary>
        public ResultCode ModeContentSciencePointProductionUpgrade(
            MasterElementType type, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            switch (type)
            {
                case MasterElementType.Gold:
                    return Upgrade(ref _modeContentScienceProductionGoldLevel, Purse.Gold);
                case MasterElementType.Power:
                    return Upgrade(ref _modeContentScienceProductionPowerLevel, Purse.Power);
                case MasterElementType.Soul:
                    return Upgrade(ref _modeContentScienceProductionSoulLevel, Purse.Soul);
                case MasterElementType.SciencePoint:
                    return Upgrade(ref _modeContentScienceProductionScienceLevel, Purse.SciencePoint);
                default:
                    return Answer(ResultCode.InvalidArgument, onResult);
            }

            ResultCode Upgrade(ref int level, Purse purse)
            {
                // The formula gets the balance and the wanted count, and sets both the cost and
                // the levels that are added below.
                var result = Expression.ModeContentSciencePointProductionUpgradeCost(type, level, upgradeStatus, purse.Held(this), upgradeCount, out var cost, out var levels);
                if (result == ResultCode.Success) result = purse.Modify(this, -cost);
                if (result != ResultCode.Success) return Answer(result, onResult);
                // Reached only after payment, so a refusal leaves the level as it was.
                level += levels;
                Answer(ResultCode.Success, onResult);
                Data?.OnModeContentScienceProductionLevelChanged.SafeInvoke(this);
                return ResultCode.Success;
            }
        }
    }
}
