namespace HollowLantern;

public partial class UserData
{
    // Ranks that are fed: as long as a key is held, a currency flows into the next one.
    public partial class GameData
    {
        private delegate ref T Place<T>(GameData game);
        private delegate void RankTarget(MasterElementType type, int rank, out LargeNumber result);

        /// <summary>A rank with the one currency that feeds it.</summary>
        private sealed record RankTrack(MasterElementType Type, Purse Purse, Place<int> Rank, Place<LargeNumber> Exp);

        /// <summary>The ranks of all tracks together make the rank, and may not pass the highest.</summary>
        private sealed record ChargedRank(
            MasterElementType Element, Func<int> MaxRank, RankTarget Target, Func<UserData, Action<IReadOnlyGameData>?> RankChanged,
            Func<UserData, Action<IReadOnlyGameData>?> ExpChanged, params RankTrack[] Tracks)
        {
            /// <summary>The share of a rank that flows in a second.</summary>
            public float Speed { get; init; } = M.ScienceRankUpSpeed;

            public RankTrack? Track(MasterElementType type)
            {
                foreach (var track in Tracks)
                {
                    if (track.Type == type) return track;
                }
                return null;
            }

            public int Total(GameData game)
            {
                var total = 0;
                foreach (var track in Tracks) total += track.Rank(game);
                return total;
            }
        }

        /// <summary>A frame of holding the key. Half of what a rank takes flows in a second; nothing is taken beyond it.</summary>
        private ResultCode Charge(ChargedRank lab, MasterElementType type, float deltaTime, out bool isRankUp, Action<ResultCode>? onResult)
        {
            isRankUp = false;
            if (lab.Total(this) >= lab.MaxRank()) return Answer(ResultCode.ReachedLimitation, onResult);
            if (lab.Track(type) is not { } track) return Answer(ResultCode.InvalidArgument, onResult);
            var held = track.Purse.Held(this);
            if (!(held > LargeNumber.Zero)) return Answer(track.Purse.NotEnough, onResult);

            ref var exp = ref track.Exp(this);
            lab.Target(type, track.Rank(this), out var target);
            var amount = target * (deltaTime * lab.Speed);
            if (amount > held) amount = held;
            isRankUp = exp + amount >= target;
            if (isRankUp) amount = exp < target ? target - exp : LargeNumber.Zero;
            // The rest may be a hair more than there is.
            track.Purse.Modify(this, -(amount > held ? held : amount));
            exp = isRankUp ? LargeNumber.Zero : exp + amount;
            if (isRankUp) SetRank(lab, type, track.Rank(this) + 1, null);

            if (Data is { } data) lab.ExpChanged(data).SafeInvoke(this);
            return Answer(ResultCode.Success, onResult);
        }

        private ResultCode SetRank(ChargedRank lab, MasterElementType type, int rank, Action<ResultCode>? onResult)
        {
            if (lab.Track(type) is { } track) track.Rank(this) = rank;
            if (Data is { } data) lab.RankChanged(data).SafeInvoke(this);
            RaiseValueChanged(lab.Element, level: lab.Total(this));
            return Answer(ResultCode.Success, onResult);
        }
    }
}
