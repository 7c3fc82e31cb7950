namespace HollowLantern;

public partial class UserData
{
    // Soul buys the altar, level by level, and for each weapon two lines of upgrades and two of enhancements.
    public partial class GameData
    {
        public ResultCode ActivateSoulAltar(int level, Action<ResultCode>? onResult = null)
        {
            if (_soulAltarLevel >= level) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            if (level != _soulAltarLevel + 1) return Answer(ResultCode.InvalidArgument, onResult);
            if (!M.Data.TryGetSoulAltar(level, out var row)) return Answer(ResultCode.NotFoundSoulAltar, onResult);
            var payment = ModifySoul(-C.ParseLargeNumberWithCache(row.Cost));
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            _soulAltarLevel = level;
            AtLeast(ref _achievedSoulAltarLevel, level);
            return TellSoulAltarChanged(level, onResult);
        }

        public bool IsSoulAltarAssistAvailable()
        {
            foreach (var row in M.Data.SoulAltarList)
            {
                if (row.Level > _soulAltarLevel && C.ParseLargeNumberWithCache(row.Cost) <= _soul) return true;
            }
            return false;
        }

        /// <summary>Buys every level that can be paid, also past one that can't.</summary>
        public ResultCode SoulAltarAssist(out int count, Action<ResultCode>? onResult = null)
        {
            count = 0;
            foreach (var row in M.Data.SoulAltarList)
            {
                if (row.Level <= _soulAltarLevel || ModifySoul(-C.ParseLargeNumberWithCache(row.Cost)) != ResultCode.Success) continue;
                count++;
                _soulAltarLevel = row.Level;
            }
            AtLeast(ref _achievedSoulAltarLevel, _soulAltarLevel);
            return TellSoulAltarChanged(-1, onResult);
        }

        private ResultCode TellSoulAltarChanged(int level, Action<ResultCode>? onResult)
        {
            Answer(ResultCode.Success, onResult);
            Data?.OnSoulAltarChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.SoulAltar, level: level);
            return ResultCode.Success;
        }

        public ResultCode SoulUpgrade(MasterSoulUpgradeType type, int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null) =>
            BuySoulLevels(SoulUpgradeLadder, type, id, upgradeStatus, upgradeCount, onResult);

        public ResultCode SoulEnhance(MasterSoulUpgradeType type, int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null) =>
            BuySoulLevels(SoulEnhanceLadder, type, id, upgradeStatus, upgradeCount, onResult);

        // The ratio is the share of the soul that an assist may spend.
        public bool IsSoulUpgradeAssistAvailable(double ratio, UpgradeStatus? upgradeStatus) => SoulUpgradeLadder.IsAssistAvailable(this, upgradeStatus, ratio);
        public bool IsSoulEnhanceAssistAvailable(double ratio, UpgradeStatus? upgradeStatus) => SoulEnhanceLadder.IsAssistAvailable(this, upgradeStatus, ratio);

        public ResultCode SoulUpgradeAssist(double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistSoul(SoulUpgradeLadder, ratio, upgradeStatus, out count, onResult);

        public ResultCode SoulEnhanceAssist(double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistSoul(SoulEnhanceLadder, ratio, upgradeStatus, out count, onResult);
    }
}
