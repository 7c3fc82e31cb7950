namespace HollowLantern;

public partial class UserData
{
    // A golden power is unlocked once. Then the gold put into it is its speed: so much it fills in each second, level after level.
    // Among the upgrades stands only that it is unlocked; its level is in GoldenCubeGoldenPowerLevel.
    public partial class GameData
    {
        /// <summary>How full a power is towards its next level, at this moment.</summary>
        public LargeNumber GetGoldenPowerProgress(int id)
        {
            var progress = _goldenCubeGoldenPowerProgress.GetValueOrDefault(id);
            var stamp = _goldenCubeGoldenPowerTimestamp.GetValueOrDefault(id);
            // A clock that was set back takes nothing away.
            var seconds = stamp.IsValid ? Math.Max((Timestamp.Now - stamp).TotalSeconds, 0.0) : 0.0;
            return progress + _goldenCubeGoldenPowerSpeed.GetValueOrDefault(id) * seconds;
        }

        /// <summary>Raises each full power by one level. The rest stays for the next time.</summary>
        public ResultCode ProcessGoldenCube(UpgradeStatus upgradeStatus)
        {
            foreach (var row in M.Data.GoldenCubePowerList)
            {
                var id = row.Id;
                if (GetGoldenCubeUpgradeData(id).Level == 0 || !(_goldenCubeGoldenPowerSpeed.GetValueOrDefault(id) > LargeNumber.Zero)) continue;
                var level = _goldenCubeGoldenPowerLevel.GetValueOrDefault(id);
                if (level >= M.Data.GoldenCubeSetting.MaxGoldenPowerLevel) continue;
                if (!_goldenCubeGoldenPowerTimestamp.GetValueOrDefault(id).IsValid)
                {
                    _goldenCubeGoldenPowerTimestamp[id] = Timestamp.Now;
                    continue;
                }
                var filled = GetGoldenPowerProgress(id);
                var result = Expression.GoldenCubeGoldenPowerUpgradeCost(id, level, upgradeStatus, _gold, 1, out var price, out var count);
                if (result != ResultCode.Success || count < 1 || filled < price) continue;
                _goldenCubeGoldenPowerLevel[id] = level + 1;
                _goldenCubeGoldenPowerProgress[id] = filled - price;
                _goldenCubeGoldenPowerTimestamp[id] = Timestamp.Now;
                Data?.OnGoldenCubeGoldenPowerUpgradeChanged.SafeInvoke(this, id);
            }
            return ResultCode.Success;
        }

        /// <summary>Puts a share of the gold into the speed of a power.</summary>
        /// <param name="accel">So much gold, also when it was refused.</param>
        public ResultCode AddGoldenCubeGoldenPowerSpeed(int id, double ratio, out LargeNumber accel, Action<ResultCode>? onResult = null)
        {
            accel = _gold * ratio;
            if (!(accel >= LargeNumber.One)) return Answer(ResultCode.NotEnoughGold, onResult);
            if (!M.Data.GoldenCubePowerMap.ContainsKey(id)) return Answer(ResultCode.NotFoundGoldenCube, onResult);
            if (GetGoldenCubeUpgradeData(id).Level == 0) return Answer(ResultCode.NotUnlocked, onResult);
            if (_goldenCubeGoldenPowerLevel.GetValueOrDefault(id) >= M.Data.GoldenCubeSetting.MaxGoldenPowerLevel)
                return Answer(ResultCode.ReachedLimitation, onResult);
            var payment = ModifyGold(-accel);
            if (payment != ResultCode.Success) return Answer(payment, onResult);

            _goldenCubeGoldenPowerProgress[id] = GetGoldenPowerProgress(id);
            _goldenCubeGoldenPowerSpeed[id] = _goldenCubeGoldenPowerSpeed.GetValueOrDefault(id) + accel;
            _goldenCubeGoldenPowerTimestamp[id] = Timestamp.Now;
            Data?.OnGoldenCubeGoldenPowerUpgradeChanged.SafeInvoke(this, id);
            return Answer(ResultCode.Success, onResult);
        }

        public ResultCode GoldenCubeGoldenPowerUnlock(int id, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.GoldenCubePowerMap.ContainsKey(id)) return Answer(ResultCode.NotFoundGoldenCube, onResult);
            if (GetGoldenCubeUpgradeData(id).Level > 0) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            var result = Expression.GoldenCubeGoldenPowerUnlockCost(id, upgradeStatus, _gold, out var price);
            if (result == ResultCode.Success) result = ModifyGold(-price);
            if (result != ResultCode.Success) return Answer(result, onResult);
            GoldenPowers.Raise(this, id, 1);
            return TellLevels(GoldenPowers, id, 1, onResult);
        }

        /// <summary>Buys levels of the record that says whether a power is unlocked.</summary>
        public ResultCode GoldenCubeGoldenPowerUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null) =>
            M.Data.GoldenCubePowerMap.ContainsKey(id)
                ? BuyLevels(GoldenPowers, id, upgradeStatus, upgradeCount, onResult)
                : Answer(ResultCode.NotFoundGoldenCube, onResult);
    }
}
