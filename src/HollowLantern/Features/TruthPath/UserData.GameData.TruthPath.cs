namespace HollowLantern;

public partial class UserData
{
    // The player crosses a board from cell to cell. All that his way touches counts for ever once he reaches the other end.
    public partial class GameData
    {
        private static readonly RuneSkills TruthPathKinds = new(
            MasterUpgradeType.TruthPathCellLevel, static (id, level) => M.Data.GetTruthPath(id).GetCost(level), static game => game._truthPathUpgrades,
            static data => data.OnTruthPathUpgradeChanged, MasterElementType.TruthPathUpgrade);

        public ResultCode TruthPathUpgrade(UserData? userData, int id, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            return M.Data.TruthPathMap.ContainsKey(id) ? Learn(TruthPathKinds, userData, id, upgradeStatus, onResult) : Answer(ResultCode.NotFoundTruthPath, onResult);
        }

        public ResultCode SelectTruthPathGrid(int index)
        {
            if (_truthPathPlayData.IsPlaying) return ResultCode.InvalidOperation;
            if (index < 0 || index >= _truthPathGridDataList.Count) return ResultCode.InvalidArgument;
            _truthPathGridSelectedIndex = index;
            Data?.OnTruthPathGridSelectedIndexChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Begins a walk. The board stays among those that wait until the walk is over.</summary>
        public ResultCode PlayTruthPath(int index)
        {
            if (_truthPathPlayData.IsPlaying) return ResultCode.InvalidOperation;
            if (index < 0 || index >= _truthPathGridDataList.Count) return ResultCode.InvalidArgument;
            _truthPathGridSelectedIndex = index;
            var grid = _truthPathGridDataList[index].Copy();
            _truthPathPlayData = new() { IsPlaying = true, Cells = grid.Cells, Start = grid.Start, End = grid.End, Path = [grid.Start] };
            Data?.OnPlayTruthPath.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Whether a step to the cell is allowed. A way that was given up begins at the start again.</summary>
        public ResultCode CanTruthPathMove(int index)
        {
            var play = _truthPathPlayData;
            if (!play.IsPlaying) return ResultCode.InvalidOperation;
            if (play.Cells is not { } cells || index < 0 || index >= cells.Length) return ResultCode.InvalidArgument;
            var last = play.Path is [.., var end] ? end : play.Start;
            if (index == last || play.Path?.Contains(index) == true) return ResultCode.InvalidArgument;
            var (row, column) = (Math.Abs(index / TruthPathSide - last / TruthPathSide), Math.Abs(index % TruthPathSide - last % TruthPathSide));
            return row + column == 1 ? ResultCode.Success : ResultCode.InvalidPathCell;
        }

        /// <param name="onResult">Hears whether the walk is over.</param>
        public ResultCode MoveTruthPath(int index, UpgradeStatus? upgradeStatus, out bool isCompleted, Action<bool, ResultCode>? onResult = null)
        {
            isCompleted = false;
            var result = CanTruthPathMove(index);
            if (result != ResultCode.Success)
            {
                onResult.SafeInvoke(false, result);
                return result;
            }
            var path = _truthPathPlayData.Path ??= [];
            if (path.Count == 0) path.Add(_truthPathPlayData.Start);
            path.Add(index);
            isCompleted = index == _truthPathPlayData.End;
            if (isCompleted) CompleteTruthPath(upgradeStatus);
            onResult.SafeInvoke(isCompleted, ResultCode.Success);
            if (Data is { } data) (isCompleted ? data.OnTruthPathCompleted : data.OnTruthPathChanged).SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Cells and way stay for the player to look at.</summary>
        private void CompleteTruthPath(UpgradeStatus? upgradeStatus)
        {
            var mystic = upgradeStatus?.Get(MasterUpgradeType.TruthPathMysticGrade, 0) ?? 0;
            var isAscended = M.Data.TryGetAscension(_ascensionLevel, out var ascension);
            var stones = 0L;
            foreach (var index in _truthPathPlayData.Path!)
            {
                var cell = _truthPathPlayData.Cells![index];
                if (cell == 0) continue;
                var id = new GradeId(Math.Abs(cell));
                var grade = id.Grade.ToStandard();
                if (M.Data.TryGetTruthPath(id.ItemId, out var kind))
                {
                    var value = kind.GetValue(grade, kind.GetLevelBonus(GetTruthPathUpgradeData(id.ItemId).Level));
                    value = cell < 0 ? -value : value * MysticFactor(grade, mystic);
                    _truthPathBonuses[id.ItemId] = _truthPathBonuses.GetValueOrDefault(id.ItemId) + value;
                }
                if (isAscended) stones += ascension.GetTruthStone(grade);
            }
            _truthPathGridCompletedCount++;
            _truthPathGridDataList.Clear();
            _truthPathGridSelectedIndex = 0;
            _truthPathPlayData.IsPlaying = false;
            if (stones > 0) ModifyTruthStone(stones);
        }

        /// <summary>Begins the walk anew. There is nothing to pay for before its first step, nor once it is over.</summary>
        public ResultCode ResetTruthPathPlayPath(UserData? userData)
        {
            if (userData is null) return ResultCode.InstanceError;
            if (!_truthPathPlayData.IsPlaying || _truthPathPlayData.Path is not { Count: > 1 } path) return ResultCode.TruthPathEmptyPath;
            var payment = userData.SpendGem(M.Data.TruthPathSetting.PathResetCost);
            if (payment != ResultCode.Success) return payment;
            path.Clear();
            Data?.OnTruthPathChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Puts the board away, and all that waited with it.</summary>
        public ResultCode ClearTruthPathPlayData()
        {
            _truthPathPlayData = default;
            _truthPathGridDataList.Clear();
            _truthPathGridSelectedIndex = 0;
            Data?.OnTruthPathChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>For development.</summary>
        public ResultCode ClearTruthPathGridList()
        {
            _truthPathGridDataList.Clear();
            return ResultCode.Success;
        }
    }
}
