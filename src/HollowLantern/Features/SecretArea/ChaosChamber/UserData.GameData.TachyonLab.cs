namespace HollowLantern;

public partial class UserData
{
    // Once a minute the tachyon lab turns a batch of ether into tachyons.
    public partial class GameData
    {
        public ResultCode SetTachyonProductionOff(bool value)
        {
            _isTachyonProductionOff = value;
            return ResultCode.Success;
        }

        /// <param name="value">The ether of a batch.</param>
        public ResultCode SetTachyonProductionEther(long value)
        {
            _tachyonProductionEther = Math.Clamp(value, 0, M.Data.TachyonSetting.ProduceUnitMax);
            return ResultCode.Success;
        }

        /// <param name="value">The step by which the player changes the batch.</param>
        public ResultCode SetTachyonProductionUnit(long value)
        {
            _tachyonProductionUnit = Math.Clamp(value, 1, M.Data.TachyonSetting.ProduceUnitMax);
            return ResultCode.Success;
        }

        public ResultCode TachyonProductionUpgrade(UserData? userData, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            var isExpansion = userData.IsUnlockedContents(ContentsType.SecretAreaExpansion);
            if (_tachyonProductionLevel >= M.GetTachyonProductionUpgradeLevelMax(isExpansion)) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = Expression.TachyonProductionUpgradeCost(_tachyonProductionLevel, out var price);
            if (result == ResultCode.Success) result = userData.ModifyRune(-price);
            if (result != ResultCode.Success) return Answer(result, onResult);
            _tachyonProductionLevel++;
            Answer(ResultCode.Success, onResult);
            Data?.OnTachyonProductionLevelChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Works off all minutes that have passed. Those in which the lab was off or short of ether are gone.</summary>
        public ResultCode ProcessTachyonLab(UpgradeStatus? upgradeStatus)
        {
            var now = Timestamp.Now;
            if (!_tachyonProductionTimestamp.IsValid) _tachyonProductionTimestamp = now + TimeSpan.FromSeconds(-C.DateTimeNow.Second);
            var minutes = (long)(now - _tachyonProductionTimestamp).TotalMinutes;
            if (minutes < 1) return ResultCode.Success;
            _tachyonProductionTimestamp += TimeSpan.FromMinutes(minutes);

            var batch = _tachyonProductionEther;
            if (_isTachyonProductionOff || batch < 1 || _ether < batch) return ResultCode.Success;
            Expression.TachyonProduction(batch, GetScienceRank(upgradeStatus), upgradeStatus, out var tachyons);
            var count = Math.Min(_ether / batch, minutes);
            ModifyEther(-batch * count);
            ModifyTachyon(tachyons * count);
            return ResultCode.Success;
        }
    }
}
