namespace HollowLantern;

// Counts of the event games, and their bonus for getting far.
public partial class UserEvent
{
    /// <summary>Adds to what counts towards a game's bonus, and grants at most one. A bonus that doesn't exist is waited for.</summary>
    private static ResultCode AddStack(ref int stack, int amount, string? bonusRewardId, int bonusRewardStack, out RewardResultInfo? bonusRewardResultInfo)
    {
        bonusRewardResultInfo = null;
        stack += amount;
        if (bonusRewardStack <= 0 || stack < bonusRewardStack || !MonetizationManager.TryGetRewardData(bonusRewardId, out var bonus)) return ResultCode.Success;
        stack -= bonusRewardStack;
        UserData.Data.AddRewards(bonus.Elements, out bonusRewardResultInfo);
        return ResultCode.Success;
    }

    private static ResultCode Store<T>(out T member, T value)
    {
        member = value;
        return ResultCode.Success;
    }

    private static ResultCode StoreCount(ref int member, int value)
    {
        if (value < 0) return ResultCode.InvalidArgument;
        member = value;
        return ResultCode.Success;
    }

    public partial class BoardGameData
    {
        public ResultCode SetPosition(int value) => StoreCount(ref _position, value);
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);
    }

    public partial class TreasureHuntData
    {
        public ResultCode SetPosition(Point value) => Store(out _position, value);
        public ResultCode SetMove(int value) => Store(out _move, value);
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);
    }

    public partial class FishingData
    {
        public ResultCode SetPlay(int value) => StoreCount(ref _play, value);
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);
    }

    public partial class SmashData
    {
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);
    }

    public partial class BrickSmithData
    {
        public ResultCode SetPlay(int value) => StoreCount(ref _play, value);
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);
    }

    public partial class MinerData
    {
        public ResultCode SetPlay(int value) => StoreCount(ref _play, value);
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);
    }

    public partial class TakePhotoData
    {
        public ResultCode SetPlay(int value) => StoreCount(ref _play, value);
        public ResultCode SetStack(int value) => StoreCount(ref _stack, value);

        /// <summary>Ends a play that was worth so much.</summary>
        public ResultCode Finish(int amount, string? bonusRewardId, int bonusRewardStack, out RewardResultInfo? bonusRewardResultInfo)
        {
            _play--;
            return AddStack(ref _stack, amount, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);
        }
    }

    public partial class BombFishingData
    {
        public ResultCode SetPlay(int value) => Store(out _play, value);
        public ResultCode SetStack(int value) => Store(out _stack, value);

        /// <summary>Ends a play that was worth so much.</summary>
        public ResultCode Finish(int amount, string? bonusRewardId, int bonusRewardStack, out RewardResultInfo? bonusRewardResultInfo)
        {
            _play--;
            return AddStack(ref _stack, amount, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);
        }
    }

    public partial class RewardSelectGameData
    {
        /// <summary>Whether the reward of a day was claimed, by the text of its date.</summary>
        public bool IsRewarded(string key) => _rewarded.Contains(key);
        public void SetRewarded(string key) => _rewarded.Add(key);

        /// <summary>Whether the result of a day was shown, by its number.</summary>
        public bool IsChecked(int key) => _checked.Contains(key);
        public void SetChecked(int key) => _checked.Add(key);
    }

    // Special buffs are bought with event points, which the screen pays.
    public partial class BuffBoxData
    {
        public BuffInfo GetInfo(int id) => _buffInfos.TryGetValue(id, out var info) ? info : new() { Id = id };

        /// <summary>Prolongs a buff, or begins it now.</summary>
        public ResultCode AddTime(int id)
        {
            if (!M.Data.TryGetSpecialBuff(id, out _)) return ResultCode.NotFoundSpecialBuff;
            var info = GetInfo(id);
            var start = info.ExpiredTimestamp is { IsValid: true, IsNotOver: true } ? info.ExpiredTimestamp : Timestamp.Now;
            _buffInfos[id] = info with { Level = Math.Max(info.Level, 1), ExpiredTimestamp = start + TimeSpan.FromSeconds(M.Data.BuffBoxSetting.TimeAdd) };
            return ResultCode.Success;
        }

        /// <summary>A buff that was never used counts as one of level 1.</summary>
        public ResultCode LevelUp(int id)
        {
            if (!M.Data.TryGetSpecialBuff(id, out _)) return ResultCode.NotFoundSpecialBuff;
            var info = GetInfo(id);
            if (info.Level >= M.Data.BuffBoxSetting.LevelMax) return ResultCode.ReachedLimitation;
            _buffInfos[id] = info with { Level = Math.Max(info.Level, 1) + 1 };
            return ResultCode.Success;
        }
    }
}
