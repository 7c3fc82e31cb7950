namespace HollowLantern;

public partial class UserData
{
    // The dive's own science: points come by themselves, faster with each level of production, and buy what lasts for the dive.
    public partial class GameData
    {
        /// <summary>Counts whole seconds and leaves the rest for the next time.</summary>
        public ResultCode ProcessModeContent(UpgradeStatus upgradeStatus)
        {
            if (!_modeContentScienceProductionTimestamp.IsValid) _modeContentScienceProductionTimestamp = Timestamp.Now;
            var seconds = Math.Floor((Timestamp.Now - _modeContentScienceProductionTimestamp).TotalSeconds);
            if (seconds < 1.0) return ResultCode.Success;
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
                    return Upgrade(ref _modeContentScienceProductionGoldLevel, _gold, static (game, amount) => game.ModifyGold(amount));
                case MasterElementType.Power:
                    return Upgrade(ref _modeContentScienceProductionPowerLevel, _power, static (game, amount) => game.ModifyPower(amount));
                case MasterElementType.Soul:
                    return Upgrade(ref _modeContentScienceProductionSoulLevel, _soul, static (game, amount) => game.ModifySoul(amount));
                case MasterElementType.SciencePoint:
                    return Upgrade(ref _modeContentScienceProductionScienceLevel, _sciencePoint, static (game, amount) => game.ModifySciencePoint(amount));
                default:
                    return Answer(ResultCode.InvalidArgument, onResult);
            }

            ResultCode Upgrade(ref int level, LargeNumber held, Func<GameData, LargeNumber, ResultCode> modify)
            {
                var result = Expression.ModeContentSciencePointProductionUpgradeCost(type, level, upgradeStatus, held, upgradeCount, out var cost, out var levels);
                if (result == ResultCode.Success) result = modify(this, -cost);
                if (result != ResultCode.Success) return Answer(result, onResult);
                level += levels;
                Answer(ResultCode.Success, onResult);
                Data?.OnModeContentScienceProductionLevelChanged.SafeInvoke(this);
                return ResultCode.Success;
            }
        }

        public ResultCode ModeContentScienceUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null) =>
            BuyModeContent(ModeScience, id, upgradeStatus, upgradeCount, onResult);

        public ResultCode ModeContentDimensionUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null) =>
            BuyModeContent(ModeDimension, id, upgradeStatus, upgradeCount, onResult);

        // The ratio is the share of the currency that an assist may spend.
        public bool IsModeContentScienceUpgradeAssistAvailable(double ratio, UpgradeStatus? upgradeStatus) =>
            IsModeContentAssistAvailable(ModeScience, ratio, upgradeStatus);

        public bool IsModeContentDimensionUpgradeAssistAvailable(double ratio, UpgradeStatus? upgradeStatus) =>
            IsModeContentAssistAvailable(ModeDimension, ratio, upgradeStatus);

        public ResultCode ModeContentScienceUpgradeAssist(double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistModeContent(ModeScience, ratio, upgradeStatus, out count, onResult);

        public ResultCode ModeContentDimensionUpgradeAssist(double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistModeContent(ModeDimension, ratio, upgradeStatus, out count, onResult);
    }
}
