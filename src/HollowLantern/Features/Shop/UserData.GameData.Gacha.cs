namespace HollowLantern;

public partial class UserData
{
    // Draws, and choices out of the same tables. Nobody pays here: rewards bring them.
    public partial class GameData
    {
        public ResultCode Gacha(string gachaId, out GachaResultInfo? gachaResultInfo)
        {
            gachaResultInfo = null;
            if (!M.Data.TryGetGacha(row => row.Mode == _gameMode && row.Id == gachaId, out var gacha)) return ResultCode.NotFoundGacha;
            if (gacha.IsSelection) return ResultCode.InvalidOperation;
            if (C.GetGachaElements(this, gachaId) is not { Count: > 0 } elements) return ResultCode.DataError;

            gachaResultInfo = new();
            var result = Data.AddRewards([DecWeightUtility.SelectElement(elements, Rand).Value], out gachaResultInfo.Reward);
            // A draw that gave nothing doesn't count, and the bonus is not lost with it.
            if (result == ResultCode.Success && TakeBonus(gacha, gachaId) is { } bonus) result = Data.AddRewards(bonus.Elements, out gachaResultInfo.BonusReward);
            if (result == ResultCode.Success) MainManager.ReserveLocalSave();
            return result;
        }

        /// <summary>Counts the draw; every so many of them bring a bonus.</summary>
        private RewardData? TakeBonus(MasterGacha gacha, string gachaId)
        {
            if (gacha.BonusRewardStack < 1 || !MonetizationManager.TryGetRewardData(gacha.BonusRewardId, out var bonus)) return null;
            var stack = _shopData.GetGachaStack(gachaId) + 1;
            var isFull = stack >= gacha.BonusRewardStack;
            _shopData.SetGachaStack(gachaId, isFull ? 0 : stack);
            return isFull ? bonus : null;
        }

        /// <summary>Grants a choice for later.</summary>
        internal ResultCode AddGachaSelection(string gachaId) => _shopData.SetGachaSelection(gachaId, _shopData.GetGachaSelection(gachaId) + 1);

        /// <summary>Takes what the player chose: an entry of the gacha's table, as it stands there.</summary>
        public ResultCode SelectionGacha(string gachaId, ElementInfo elementInfo, out RewardResultInfo? rewardResultInfo)
        {
            rewardResultInfo = null;
            var count = _shopData.GetGachaSelection(gachaId);
            if (count < 1) return ResultCode.NotEnoughGachaSelection;
            if (C.GetGachaElements(this, gachaId) is not { Count: > 0 } elements) return ResultCode.DataError;
            if (!elements.Exists(entry => entry.Value == elementInfo)) return ResultCode.InvalidArgument;

            var result = _shopData.SetGachaSelection(gachaId, count - 1);
            if (result != ResultCode.Success) return result;
            result = Data.AddRewards([elementInfo], out rewardResultInfo);
            // The player got nothing for the choice, so it is still there.
            if (result != ResultCode.Success) _shopData.SetGachaSelection(gachaId, count);
            MainManager.ReserveLocalSave();
            return result;
        }
    }
}
