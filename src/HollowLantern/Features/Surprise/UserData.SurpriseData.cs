namespace HollowLantern;

public partial class UserData
{
    // Boxes come by two countdowns, one for rewards and one for buffs. The newest box is the first one.
    public partial class SurpriseData
    {
        private const int BoxIds = 1000;

        /// <summary>Lets time pass. True when boxes came or went.</summary>
        public bool Process(int seconds)
        {
            var isChanged = CountToReward(seconds);
            isChanged |= CountToBuff(seconds);
            isChanged |= RunBuffs(seconds);
            return isChanged;
        }

        private bool CountToReward(int seconds)
        {
            var setting = M.Data.SurpriseSetting;
            if (_rewardRemainCount < 1 || _boxes.Count >= setting.BoxCountMax)
            {
                (_nextRewardTimeSeconds, _nextRewardTimeMillisCounter) = (0, 0);
                return false;
            }
            if (_nextRewardTimeSeconds == 0)
            {
                (_nextRewardTimeSeconds, _nextRewardTimeMillisCounter) = (new MinMaxInt(setting.RewardTimeMin, setting.RewardTimeMax).Rand(Rand), 0);
                var toBuff = _nextBuffTimeSeconds - _nextBuffTimeMillisCounter / 1000;
                if (_nextBuffTimeSeconds >= 1 && Math.Abs(toBuff - _nextRewardTimeSeconds) < setting.TimeGap)
                {
                    (_nextBuffTimeSeconds, _nextBuffTimeMillisCounter) = (_nextRewardTimeSeconds + setting.TimeGap, 0);
                }
            }
            _nextRewardTimeMillisCounter += Step(seconds, _boxes.Exists(static box => box.BoxType == MasterSurpriseBoxType.Buff));
            if (_nextRewardTimeMillisCounter < _nextRewardTimeSeconds * 1000L) return false;

            (_nextRewardTimeSeconds, _nextRewardTimeMillisCounter) = (0, 0);
            _rewardRemainCount--;
            var isGem = Rand.NextDouble() < setting.RewardGemChance * 0.01;
            _boxes.Insert(0, new() { Id = NextBoxId(), BoxType = MasterSurpriseBoxType.Reward, type = isGem ? 1 : 0 });
            return true;
        }

        private bool CountToBuff(int seconds)
        {
            var setting = M.Data.SurpriseSetting;
            if (_boxes.Count >= setting.BoxCountMax)
            {
                (_nextBuffTimeSeconds, _nextBuffTimeMillisCounter) = (0, 0);
                return false;
            }
            if (_nextBuffTimeSeconds == 0)
            {
                (_nextBuffTimeSeconds, _nextBuffTimeMillisCounter) = (new MinMaxInt(setting.BuffTimeMin, setting.BuffTimeMax).Rand(Rand), 0);
                var toReward = _nextRewardTimeSeconds - _nextRewardTimeMillisCounter / 1000;
                if (Math.Abs(toReward - _nextBuffTimeSeconds) < setting.TimeGap) _nextBuffTimeSeconds = toReward + setting.TimeGap;
            }
            _nextBuffTimeMillisCounter += Step(seconds, _boxes.Exists(static box => box is { BoxType: MasterSurpriseBoxType.Buff, IsActive: false }));
            if (_nextBuffTimeMillisCounter < _nextBuffTimeSeconds * 1000L) return false;

            (_nextBuffTimeSeconds, _nextBuffTimeMillisCounter) = (0, 0);
            var buff = Rand.NextDouble() switch
            {
                < 0.25 => MasterUpgradeType.Gold,
                < 0.5 => MasterUpgradeType.Power,
                < 0.75 => MasterUpgradeType.AllWeaponDmg,
                _ => MasterUpgradeType.AutoTap,
            };
            _boxes.Insert(0, new() { Id = NextBoxId(), BoxType = MasterSurpriseBoxType.Buff, type = (int)buff });
            return true;
        }

        /// <summary>Milliseconds that count. Beside another box they pass more slowly.</summary>
        private static int Step(int seconds, bool isSlowed) =>
            isSlowed ? (int)MathF.Round((float)(1000.0 / M.Data.SurpriseSetting.AnotherBoxTimeSpeed) * seconds) : seconds * 1000;

        private bool RunBuffs(int seconds)
        {
            var isChanged = false;
            for (var i = 0; i < _boxes.Count; i++)
            {
                var box = _boxes[i];
                if (box is not { BoxType: MasterSurpriseBoxType.Buff, IsActive: true }) continue;
                box.RemainTimeSeconds -= seconds;
                if (box.RemainTimeSeconds >= 1)
                {
                    _boxes[i] = box;
                    continue;
                }
                _boxes.RemoveAt(i--);
                isChanged = true;
            }
            return isChanged;
        }

        public int NextBoxId() => _boxId = (_boxId + 1) % BoxIds;

        /// <summary>A new day brings its reward boxes.</summary>
        public void Restore() => _rewardRemainCount = M.Data.SurpriseSetting.RewardCountMax;

        // For development: the next second brings a box.
        public void AddRewardBox() => (_nextRewardTimeSeconds, _nextRewardTimeMillisCounter) = (1, 1);
        public void AddBuffBox() => (_nextBuffTimeSeconds, _nextBuffTimeMillisCounter) = (1, 1);

        public ResultCode RemoveBox(int id)
        {
            var index = _boxes.FindIndex(box => box.Id == id);
            if (index < 0) return ResultCode.ItemNotOwned;
            _boxes.RemoveAt(index);
            return ResultCode.Success;
        }

        /// <summary>What a reward would give now. Nothing is granted.</summary>
        public ResultCode PreviewBoxRewards(SurpriseBoxData data, GameData? gameData, UpgradeStatus? upgradeStatus, out List<ElementInfo>? rewards)
        {
            rewards = null;
            if (data.BoxType != MasterSurpriseBoxType.Reward) return ResultCode.InvalidOperation;
            if (data.type == 0)
            {
                rewards = gameData?.GetMiningRewards(gameData.Field, M.Data.SurpriseSetting.RewardMiningTime, upgradeStatus);
                return rewards is null ? ResultCode.InstanceError : ResultCode.Success;
            }
            if (!MonetizationManager.TryGetRewardData($"rw_pr_sp_{data.type}", out var bundle)) return ResultCode.InvalidOperation;
            rewards = [.. bundle.Elements];
            return ResultCode.Success;
        }

        /// <summary>Opens a reward, which may be gone already, or lets a buff begin.</summary>
        public ResultCode TakeBox(SurpriseBoxData data)
        {
            switch (data.BoxType)
            {
                case MasterSurpriseBoxType.Reward:
                    RemoveBox(data.Id);
                    return ResultCode.Success;
                case MasterSurpriseBoxType.Buff:
                    for (var i = 0; i < _boxes.Count; i++)
                    {
                        if (_boxes[i].Id == data.Id) _boxes[i] = _boxes[i] with { IsActive = true, RemainTimeSeconds = M.Data.SurpriseSetting.BuffDuration };
                    }
                    return ResultCode.Success;
                default:
                    return ResultCode.InvalidArgument;
            }
        }
    }
}
