namespace HollowLantern;

public partial class UserData
{
    // The mine digs while the game runs and while the player is away, until it is full.
    public partial class GameData
    {
        /// <summary>Counts the seconds since the last time, all at the rates of now.</summary>
        public ResultCode Mining(UpgradeStatus upgradeStatus)
        {
            if (!_miningData.StartTimestamp.IsValid) _miningData.StartTimestamp = ThisSecond;
            var elapsed = (int)Math.Min((Timestamp.Now - _miningData.StartTimestamp).TotalSeconds, upgradeStatus.Get(MasterUpgradeType.MiningTimeLimit, 0));
            var seconds = elapsed - _miningData.AccumulatedTimeSeconds;
            if (seconds <= 0) return ResultCode.Success;

            _miningData.AccumulatedTimeSeconds = elapsed;
            var (gold, power, rune) = MineYield(_maxClearedField, upgradeStatus);
            _miningData.Gold += gold * seconds;
            _miningData.Power += power * seconds;
            _miningData.Rune += rune * seconds;
            return ResultCode.Success;
        }

        /// <summary>What comes in a second.</summary>
        private (LargeNumber Gold, LargeNumber Power, LargeNumber Rune) MineYield(int field, UpgradeStatus? upgradeStatus)
        {
            Expression.MiningGold(field, upgradeStatus, out var gold);
            Expression.MiningPower(GetAllWeaponPower(upgradeStatus), upgradeStatus, out var power);
            Expression.MiningRune(field, upgradeStatus, out var rune);
            return (gold, power, rune);
        }

        /// <summary>What the mine would give in so many seconds.</summary>
        public List<ElementInfo> GetMiningRewards(int seconds, UpgradeStatus? upgradeStatus) => GetMiningRewards(_maxClearedField, seconds, upgradeStatus);

        /// <summary>The same, if it lay on another field.</summary>
        internal List<ElementInfo> GetMiningRewards(int field, int seconds, UpgradeStatus? upgradeStatus)
        {
            var (gold, power, rune) = MineYield(field, upgradeStatus);
            return MineRewards(gold * seconds, power * seconds, RoundedUp(rune * seconds));
        }

        private static Timestamp ThisSecond => Timestamp.Now.Value / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond;

        /// <summary>Lets the mine have begun earlier. The next <see cref="Mining"/> counts it.</summary>
        public ResultCode FastMining(int seconds)
        {
            var start = _miningData.StartTimestamp.IsValid ? _miningData.StartTimestamp : ThisSecond;
            _miningData.StartTimestamp = start - TimeSpan.FromSeconds(seconds);
            return ResultCode.Success;
        }

        /// <summary>Fills the mine, some times a day.</summary>
        public ResultCode FastMiningByMagicClock(UserData? userData)
        {
            if (userData is null) return ResultCode.InstanceError;
            var setting = M.Data.MiningSetting;
            var limit = setting.MagicClock + (userData.IsPrismPassEnabled ? setting.MagicClockPrismPass : 0);
            if (_miningMagicClockUse >= limit) return ResultCode.FastMiningTodayLimit;
            if (userData.MagicClock < 1) return ResultCode.NotEnoughMagicClock;
            if (_miningData.AccumulatedTimeSeconds >= setting.TimeMin) return ResultCode.FastMiningMineRewardAvailable;
            _miningMagicClockUse++;
            userData.ModifyMagicClock(false, -1);
            Progress(MasterMissionType.UseMagicClock, 1);

            const int longEnough = 100 * 24 * 3600;
            return FastMining(longEnough);
        }

        /// <summary>Takes everything out of the mine, which begins again.</summary>
        public ResultCode GetMiningReward(UserData? userData, out RewardResultInfo? rewardResultInfo)
        {
            rewardResultInfo = null;
            if (userData is null) return ResultCode.InstanceError;
            if (_miningData.AccumulatedTimeSeconds <= 0) return ResultCode.EmptyMiningReward;
            var (gold, power, rune) = (_miningData.Gold, _miningData.Power, RoundedUp(_miningData.Rune));
            rewardResultInfo = new() { Rewards = MineRewards(gold, power, rune) };
            ModifyGold(gold);
            ModifyPower(power);
            userData.ModifyRune(rune.ToLong());
            _miningData = default;

            Progress(MasterMissionType.GetMiningReward, 1);
            Data?.OnGetMiningReward.SafeInvoke();
            MainManager.ReserveLocalSave();
            return ResultCode.Success;
        }

        private static LargeNumber RoundedUp(LargeNumber rune) => Math.Ceiling(rune.ToDouble());

        private List<ElementInfo> MineRewards(LargeNumber gold, LargeNumber power, LargeNumber rune)
        {
            List<ElementInfo> rewards = [];
            if (gold > LargeNumber.Zero) rewards.Add(new() { GameMode = _gameMode, Type = MasterElementType.Gold, FreeCount = gold });
            if (power > LargeNumber.Zero) rewards.Add(new() { GameMode = _gameMode, Type = MasterElementType.Power, FreeCount = power });
            if (rune > LargeNumber.Zero) rewards.Add(new() { Type = MasterElementType.Rune, FreeCount = rune });
            return rewards;
        }
    }
}
