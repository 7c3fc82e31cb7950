using static HollowLantern.ResultCode;

namespace HollowLantern;

// The field of snow: cells stand row after row, and each is entered from a neighbour.
public partial class UserEvent
{
    public partial class TreasureHuntData
    {
        /// <summary>Nothing is left to be found.</summary>
        public bool IsEmpty => _rewards.Length == 0 || Array.TrueForAll(_revealed, static cell => cell);

        /// <summary>What still lies under the snow.</summary>
        public IEnumerable<ElementInfo> Hidden => _rewards.Where((prize, cell) => !_revealed[cell] && prize.IsValidAndNotEmpty);

        public void Ready(Point size) => _size = size;

        /// <summary>Deals a new board from the bundles "id_0", "id_1" and on. The player starts where nothing lies.</summary>
        public void CreateRewards(string rewardId)
        {
            var count = Math.Max(_size.X * _size.Y, 0);
            (_rewards, _revealed) = (new ElementInfo[count], new bool[count]);
            for (var i = 0; i < count; i++)
                if (MonetizationManager.TryGetRewardData($"{rewardId}_{i}", out var reward)) _rewards[i] = reward.Element;
            _rewards.SimpleShuffle(UserData.Rand);
            if (count == 0) return;
            var start = Math.Max(Array.FindIndex(_rewards, static cell => !cell.IsValid), 0);
            _position = new(start % _size.X, start / _size.X);
            _revealed[start] = true;
        }

        /// <summary>Enters a cell. The move was taken by whoever asks.</summary>
        public ResultCode Play(Point position, string? bonusRewardId, int bonusRewardStack, out RewardResultInfo? rewardResultInfo, out RewardResultInfo? bonusRewardResultInfo)
        {
            rewardResultInfo = null;
            if (TryGetIndex(position, out var index) && !_revealed[index])
            {
                _revealed[index] = true;
                if (_rewards[index].IsValidAndNotEmpty) UserData.Data.AddRewards([_rewards[index]], out rewardResultInfo);
            }
            return AddStack(ref _stack, 1, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);
        }

        /// <summary>Uncovers all but one cell at the player's side, without granting anything.</summary>
        public ResultCode RevealAll()
        {
            var isKept = false;
            for (var i = 0; i < _revealed.Length; i++)
            {
                var way = (new Point(i % _size.X, i / _size.X) - _position).Abs;
                if (!isKept && way.X + way.Y <= 1) isKept = true;
                else _revealed[i] = true;
            }
            return Success;
        }

        public bool IsRevealed(Point position) => TryGetIndex(position, out var index) && _revealed[index];

        private bool TryGetIndex(Point position, out int index)
        {
            index = position.Y * _size.X + position.X;
            return position.X >= 0 && position.X < _size.X && index >= 0 && index < _revealed.Length;
        }
    }
}
