using static HollowLantern.ResultCode;

namespace HollowLantern;

// The miner: treasure is buried over a field, and a dig takes what lies within its circle.
public partial class UserEvent
{
    public partial class MinerData
    {
        private const int Apart = 50, Tries = 1000;

        /// <summary>Buries some more, apart from each other if there is room.</summary>
        public ResultCode Create(MinMaxFloat xRange, MinMaxFloat yRange, string gachaId, out List<RewardInfo>? created)
        {
            created = null;
            var setting = M.Data.MiniGameMinerSetting;
            if (_rewards.Count > 0 && _rewards.Count >= setting.RewardCountMax) return ReachedLimitation;
            created = [];
            // Unlike the chances of the other games, this one is a share, and a roll above it doubles.
            var count = setting.RewardCreationCount * (UserData.Rand.NextDouble() > setting.DoubleChance ? 2 : 1);
            for (var i = 0; i < count; i++)
            {
                var prize = Draw(gachaId, null);
                var place = Place(xRange, yRange);
                for (var tries = 0; tries < Tries && IsTaken(place); tries++) place = Place(xRange, yRange);
                var reward = new RewardInfo { Id = _rewardIdSequence++, Position = place, ElementId = prize.ToElementId(), Count = (int)prize.TotalCount.ToDouble() };
                _rewards.Add(reward);
                created.Add(reward);
            }
            return Success;
        }

        /// <summary>One dig more, if there is anything to dig for.</summary>
        public ResultCode Mine()
        {
            if (_rewards.Count == 0) return InvalidOperation;
            _play++;
            return Success;
        }

        /// <summary>Digs up the rewards with these ids.</summary>
        public ResultCode Select(List<int> removed, string? bonusRewardId, int bonusRewardStack, out RewardResultInfo? rewardResultInfo, out RewardResultInfo? bonusRewardResultInfo)
        {
            _play--;
            var prizes = new List<ElementInfo>();
            foreach (var id in removed)
            {
                var place = _rewards.FindIndex(reward => reward.Id == id);
                if (place < 0) continue;
                prizes.Add(_rewards[place].ElementId.ToElementInfo(0, _rewards[place].Count));
                _rewards.RemoveAt(place);
            }
            UserData.Data.AddRewards(prizes, out rewardResultInfo);
            return AddStack(ref _stack, removed.Count, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);
        }

        private static Point Place(MinMaxFloat xRange, MinMaxFloat yRange) =>
            new((int)MathF.Round(xRange.Rand(UserData.Rand)), (int)MathF.Round(yRange.Rand(UserData.Rand)));

        private bool IsTaken(Point place) => _rewards.Exists(reward =>
        {
            var way = reward.Position - place;
            return way.X * way.X + way.Y * way.Y < Apart * Apart;
        });
    }
}
