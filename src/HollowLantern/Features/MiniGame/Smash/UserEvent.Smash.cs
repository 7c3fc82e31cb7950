namespace HollowLantern;

// One blow, and as many bricks as give way.
public partial class UserEvent
{
    public partial class SmashData
    {
        private const int Most = 10;

        /// <summary>Each broken brick pays its own bundle: "id_1" for the first one.</summary>
        public ResultCode Play(string rewardId, string? bonusRewardId, int bonusRewardStack, out int breakCount, out RewardResultInfo? rewardResultInfo, out RewardResultInfo? bonusRewardResultInfo)
        {
            for (breakCount = 1; breakCount < Most && Succeeds(M.Data.MiniGameSetting.SmashChance);) breakCount++;
            var prizes = new List<ElementInfo>();
            for (var i = 1; i <= breakCount; i++)
                if (MonetizationManager.TryGetRewardData($"{rewardId}_{i}", out var reward)) prizes.AddRange(reward.Elements);
            rewardResultInfo = null;
            if (prizes.Count > 0) UserData.Data.AddRewards(prizes, out rewardResultInfo);
            return AddStack(ref _stack, breakCount, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);
        }
    }
}
