namespace HollowLantern;

public partial class UserData
{
    // The wheel turns time into soul and dimension stones, faster as long as there is time for that.
    public partial class GameData
    {
        private const int SecondsPerHour = 3600;

        public ResultCode ChangeWheelOfLifeAccelLevel(int add, Action<ResultCode>? onResult = null)
        {
            if (!(_wheelOfLifeAccelTimeSeconds > 0.0)) return Answer(ResultCode.NotEnoughWheelOfLifeAccelTime, onResult);
            _wheelOfLifeAccelLevel = (int)Math.Clamp((long)_wheelOfLifeAccelLevel + add, 0, M.Data.WheelOfLifeSetting.AccelMax);
            Answer(ResultCode.Success, onResult);
            Data?.OnWheelOfLifeAccelLevelChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode UseMagicClockToWheelOfLifeAccel(UserData? userData, bool isGold, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            var payment = userData.ModifyMagicClock(isGold, -1);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            var s = M.Data.WheelOfLifeSetting;
            AddWheelOfLifeAccelTime((isGold ? s.MagicClockGoldTimeHour : s.MagicClockTimeHour) * SecondsPerHour, onResult);
            Progress(MasterMissionType.UseMagicClock, 1);
            return ResultCode.Success;
        }

        /// <summary>Works off the time that has passed once it is worth a second at the wheel's speed.</summary>
        /// <param name="isModeContent">Whether stones come as they do in a dive.</param>
        public ResultCode ProcessWheelOfLife(bool isModeContent, UpgradeStatus? upgradeStatus)
        {
            var now = Timestamp.Now;
            if (!_wheelOfLifeProductionTimestamp.IsValid) _wheelOfLifeProductionTimestamp = now;
            if (now <= _wheelOfLifeProductionTimestamp) return ResultCode.Success;
            var seconds = (now - _wheelOfLifeProductionTimestamp).TotalSeconds;
            var speed = _wheelOfLifeAccelLevel < 1 ? 1 : Math.Max(M.Data.WheelOfLifeSetting.ClampedAccelTimeSpeed(_wheelOfLifeAccelLevel), 1);
            if (seconds * speed < 1.0) return ResultCode.Success;

            var worth = AccelerateWheel(seconds, speed);
            _wheelOfLifeProductionTimestamp += TimeSpan.FromMilliseconds(Math.Round(seconds * 1000.0));
            _wheelOfLifeMissionSeconds += seconds;

            Expression.WheelOfLifeSoul(_powerTotalDimension, upgradeStatus, out var soul);
            Expression.WheelOfLifeDStone(isModeContent, _soulTotalDimension, upgradeStatus, out var stones);
            if (soul > LargeNumber.Zero) ModifySoul(soul * worth);
            if (stones > LargeNumber.Zero) ModifyDStone(stones * worth);
            Data?.OnWheelOfLifeProcessed.SafeInvoke(this);

            // An hour of the wheel stands for a prestige.
            if (_gameMode != MasterGameModeType.Main || !(_wheelOfLifeMissionSeconds > SecondsPerHour)) return ResultCode.Success;
            var hours = (long)(_wheelOfLifeMissionSeconds / SecondsPerHour);
            _wheelOfLifeMissionSeconds -= hours * SecondsPerHour;
            Progress(MasterMissionType.Prestige, hours);
            return ResultCode.Success;
        }

        /// <summary>Takes the time that the wheel's speed uses up. When it ends on the way, the rest goes at the usual speed.</summary>
        /// <returns>The seconds that it would have taken without.</returns>
        private double AccelerateWheel(double seconds, int speed)
        {
            if (_wheelOfLifeAccelLevel < 1) return seconds;
            if (!(_wheelOfLifeAccelTimeSeconds > 0.0))
            {
                _wheelOfLifeAccelLevel = 0;
                Data?.OnWheelOfLifeAccelLevelChanged.SafeInvoke(this);
                return seconds;
            }
            var used = Math.Min(seconds * speed, _wheelOfLifeAccelTimeSeconds);
            _wheelOfLifeAccelTimeSeconds -= used;
            Data?.OnWheelOfLifeAccelTimeSecondsChanged.SafeInvoke(this, -used);
            return seconds + used / speed * M.Data.WheelOfLifeSetting.ClampedAccelBonus(_wheelOfLifeAccelLevel) * 0.01;
        }
    }
}
