using static HollowLantern.ResultCode;

namespace HollowLantern;

// The pond. A fish is the name of the gacha that pays for it.
public partial class UserEvent
{
    public partial class FishingData
    {
        private static readonly string[] _rarest = ["legend", "epic", "rare"];

        public bool IsEmpty => _fishes.TrueForAll(string.IsNullOrEmpty);

        /// <summary>Fills the pond: the rarest fish come first, and each swims at a spot of its own.</summary>
        public void CreateFishes(string gachaId, int count)
        {
            var pool = C.GetGachaElements(MasterGameModeType.Main, gachaId);
            var fishes = new string?[count];
            for (var i = 0; i < count; i++) fishes[i] = Draw(pool, UserData.Rand).Tag;
            _fishes = [.. fishes.OrderBy(RarityOf)];
            _positions = [.. Enumerable.Range(0, count)];
            _positions.SimpleShuffle(UserData.Rand);
            _timestamp = Timestamp.Now;
        }

        public ResultCode CatchFish(int index, out RewardResultInfo? rewardResultInfo)
        {
            rewardResultInfo = null;
            if (_fishes.Count == 0) return InvalidOperation;
            if (index < 0 || index >= _fishes.Count) return OutOfRange;
            if (_fishes[index] is not { Length: > 0 } fish) return AlreadyHaveOrSet;
            var prize = Draw(fish, UserData.Rand);
            _fishes[index] = null;
            UserData.Data.AddRewards([prize], out rewardResultInfo);
            return Success;
        }

        /// <summary>The pond stood still for so long, and swims on from there.</summary>
        public void Rest(TimeSpan time) => _timestamp += time;

        /// <summary>Counts a cast towards the bonus.</summary>
        public ResultCode AddStack(string? bonusRewardId, int bonusRewardStack, out RewardResultInfo? bonusRewardResultInfo) =>
            UserEvent.AddStack(ref _stack, 1, bonusRewardId, bonusRewardStack, out bonusRewardResultInfo);

        private static int RarityOf(string? fish)
        {
            var place = Array.FindIndex(_rarest, word => fish?.Contains(word, StringComparison.Ordinal) == true);
            return place < 0 ? _rarest.Length : place;
        }
    }
}
