/*
 * Runs a game of rising risk over a list of banked prizes. Start rolls whether the brick is golden
 * and draws the prize for the first blow, so it must come before Enhance. Each blow that succeeds
 * banks the waiting prize and draws the next; a failed blow or GetReward pays out and goes through
 * End, which spends a play and clears the attempt.
 */
using static HollowLantern.ResultCode;

namespace HollowLantern;

// The smith: each blow that succeeds banks a prize, one that fails costs half of them.
public partial class UserEvent
{
    public partial class BrickSmithData
    {
        /// <summary>Begins an attempt. What is banked stays.</summary>
        public ResultCode Start(string gachaId)
        {
            _level = 0;
            _isGolden = Succeeds(M.Data.MiniGameSetting.BrickSmithGoldChance);
            _nextReward = Draw(gachaId, UserData.Rand);
            return Success;
        }

        /// <summary>The first blow never fails.</summary>
        public ResultCode Enhance(string gachaId, string? bonusRewardId, int bonusRewardStack, out bool isSucceeded, out RewardResultInfo? rewardResultInfo, out RewardResultInfo? bonusRewardResultInfo)
        {
            rewardResultInfo = null;
            var setting = M.Data.MiniGameSetting;
            // At level 0 nothing is rolled; later blows use the percentage that belongs to the
            // golden or plain brick.
            isSucceeded = _level == 0 || Succeeds(_isGolden ? setting.BrickSmithGoldEnhanceChance : setting.BrickSmithEnhanceChance);
            if (isSucceeded)
            {
                _level++;
                _rewards.Add(_nextReward);
                _nextReward = Draw(gachaId, UserData.Rand);
            }
            else
            {
                _rewards.SimpleShuffle(UserData.Rand);
                // The shuffle makes the surviving half random. The half rounds down: 5 banked pay
                // 2, and a single one pays nothing and leaves the result null.
                if (_rewards.Count > 1) UserData.Data.AddRewards(_rewards.Take(_rewards.Count / 2), out rewardResultInfo);
                End();
            }
            return AddStack(ref _stack, isSucceeded ? 1 : 0, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);
        }

        /// <summary>Takes what is banked and ends the attempt.</summary>
        public ResultCode GetReward(out RewardResultInfo? rewardResultInfo)
        {
            rewardResultInfo = null;
            // With nothing banked, no play is spent.
            if (_rewards.Count == 0) return InvalidOperation;
            // Granted before End, which empties this same list.
            UserData.Data.AddRewards(_rewards, out rewardResultInfo);
            End();
            return Success;
        }

        /// <summary>Clears the attempt; the play stays.</summary>
        public ResultCode Reset()
        {
            (_level, _isGolden, _nextReward) = (0, false, default);
            _rewards.Clear();
            return Success;
        }

        private void End()
        {
            _play--;
            Reset();
        }
    }
}
