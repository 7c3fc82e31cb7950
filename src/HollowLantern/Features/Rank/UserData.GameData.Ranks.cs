namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>Whether there is power enough for a higher rank.</summary>
        ResultCode IsRankUpAvailable(int rank, UpgradeStatus? upgradeStatus);
    }

    public partial class GameData
    {
        public ResultCode SetRank(int rank, Action<ResultCode>? onResult = null)
        {
            if (!IsRank(rank)) return Answer(ResultCode.OutOfRange, onResult);
            _rank = rank;
            if (_achievedRank < rank) SetAchievedRank(rank);

            Answer(ResultCode.Success, onResult);
            Data?.OnRankChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.Rank, rank);
            return ResultCode.Success;
        }

        public ResultCode SetAchievedRank(int rank, Action<ResultCode>? onResult = null)
        {
            if (!IsRank(rank)) return Answer(ResultCode.OutOfRange, onResult);
            if (_achievedRank == rank) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            _achievedRank = rank;

            Answer(ResultCode.Success, onResult);
            Data?.OnAchievedRankChanged.SafeInvoke(this);
            if (_gameMode != MasterGameModeType.Main) return ResultCode.Success;
            Data?.TellProfile(); // The rank is part of it.
            Progress(MasterMissionType.AchievedRank, rank);
            L.EventAchieveRank(_gameMode, rank, Timestamp.Now - _newRankTimestamp);
            _newRankTimestamp = Timestamp.Now;
            return ResultCode.Success;
        }

        private bool IsRank(int rank) => rank >= 1 && rank <= M.GetRankMax(_gameMode);

        public ResultCode IsRankUpAvailable(int rank, UpgradeStatus? upgradeStatus)
        {
            if (_rank >= rank) return ResultCode.AlreadyHaveOrSet;
            var result = Expression.RankUpPower(rank, upgradeStatus, out var power);
            if (result != ResultCode.Success) return result;
            return _power < power ? ResultCode.NotEnoughPower : ResultCode.Success;
        }

        /// <summary>Takes a new rank and, unless told otherwise, begins a new run. The power is asked for and not spent.</summary>
        public ResultCode RankUp(bool checkAvailable, int rank, bool withoutReset, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            var result = checkAvailable ? IsRankUpAvailable(rank, upgradeStatus) : ResultCode.Success;
            if (result == ResultCode.Success) result = SetRank(rank);
            if (result != ResultCode.Success) return Answer(result, onResult);
            if (!withoutReset) OnRankUp(upgradeStatus);

            Answer(ResultCode.Success, onResult);
            Data?.OnRankUp.SafeInvoke(this);
            Progress(MasterMissionType.RankUp, 1);
            MainManager.ReserveLocalSave();
            return ResultCode.Success;
        }

        /// <summary>A bonus that the run has earned, in a dive.</summary>
        public ResultCode AddRankSpecialBonus(RankSpecialBonusData data, Action<ResultCode>? onResult = null)
        {
            if (data.Type == 0) return Answer(ResultCode.InvalidArgument, onResult);
            _rankSpecialBonuses.Add(data);
            Answer(ResultCode.Success, onResult);
            Data?.OnRankSpecialBonusChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode ClearRankSpecialBonus()
        {
            _rankSpecialBonuses.Clear();
            return ResultCode.Success;
        }
    }
}
