namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>The dimension that the stones reach, and what it costs to get there.</summary>
        int GetDimensionWarpTarget(out LargeNumber cost);

        ResultCode IsDimensionWarpAvailable(UpgradeStatus? upgradeStatus);
    }

    // Stones lead to further dimensions, and each dimension gives a point for its techs. Points are never spent: a tech holds one.
    public partial class GameData
    {
        public ResultCode SetDimensionRank(int rank, Action<ResultCode>? onResult = null)
        {
            _dimensionRank = rank;
            Answer(ResultCode.Success, onResult);
            Data?.OnDimensionRankChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.DimensionRank, level: rank);
            return ResultCode.Success;
        }

        public ResultCode IsDimensionWarpAvailable(UpgradeStatus? upgradeStatus)
        {
            if (_dimensionRank >= M.Data.DimensionWarpSetting.MaxRank) return ResultCode.ReachedLimitation;
            Expression.DimensionWarpCost(_dimensionRank, _dimensionRank + 1, out var cost);
            return _dStone < cost ? ResultCode.NotEnoughDStone : ResultCode.Success;
        }

        public int GetDimensionWarpTarget(out LargeNumber cost)
        {
            var rank = _dimensionRank;
            for (cost = LargeNumber.Zero; rank < M.Data.DimensionWarpSetting.MaxRank; rank++)
            {
                Expression.DimensionWarpCost(rank, rank + 1, out var next);
                if (_dStone < cost + next) break;
                cost += next;
            }
            return rank;
        }

        /// <summary>Goes as far as the stones reach, and begins a new run there.</summary>
        public ResultCode DimensionWarp(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            var result = IsDimensionWarpAvailable(upgradeStatus);
            if (result != ResultCode.Success) return Answer(result, onResult);
            var rank = GetDimensionWarpTarget(out var cost);
            result = ModifyDStone(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            SetDimensionRank(rank);
            OnDimensionWarp(upgradeStatus);
            Answer(ResultCode.Success, onResult);
            Data?.OnDimensionWarp.SafeInvoke(this);
            Progress(MasterMissionType.DimensionWarp, 1);
            return ResultCode.Success;
        }

        public bool IsDimensionResetAvailable() => _dimensionTechUpgrades.Count > 0;

        /// <summary>In gems.</summary>
        public int GetDimensionResetCost() =>
            M.Data.DimensionTechSetting.ResetCost + M.Data.DimensionTechSetting.ResetCostByTech * _dimensionTechUpgrades.Count;

        /// <summary>Gives all points back, for gems and the run.</summary>
        public ResultCode ResetDimension(UserData? userData, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (!IsDimensionResetAvailable()) return Answer(ResultCode.NoDimensionResetRequired, onResult);
            if (userData.SpendGem(GetDimensionResetCost()) != ResultCode.Success) return Answer(ResultCode.NotEnoughGem, onResult);
            OnDimensionWarp(upgradeStatus);
            _dimensionTechUpgrades.Clear();
            RefreshDimensionMilestonePoint();
            Answer(ResultCode.Success, onResult);
            TellAllTechsChanged();
            Data?.OnDimensionReset.SafeInvoke(this);
            return ResultCode.Success;
        }

        private void TellAllTechsChanged()
        {
            Data?.OnDTechPointChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.DTechPoint);
            Data?.OnDimensionTechUpgradeChanged.SafeInvoke(this, -1);
            RaiseValueChanged(MasterElementType.DimensionUpgrade, -1);
        }

        /// <param name="skipEvent">For many at once, which are told together.</param>
        public ResultCode DimensionTechUpgrade(int id, bool skipEvent, Action<ResultCode>? onResult = null)
        {
            if (id == M.DimensionTechCenterId) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            if (!M.Data.TryGetDimensionTech(id, out var row)) return Answer(ResultCode.NotFoundDimensionTech, onResult);
            if (row.IsExpansion && _dimensionTechUpgrades.Count < M.Data.DimensionTechSetting.ExpansionTechCount)
                return Answer(ResultCode.NeedMoreDTechForExtensionTech, onResult);
            if (GetDimensionTechUpgradeData(id).Level >= 1) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            if (DimensionTechPoint <= 0) return Answer(ResultCode.NotEnoughDTechPoint, onResult);

            _dimensionTechUpgrades[id] = new() { Id = id, Level = 1 };
            RefreshDimensionMilestonePoint();
            Answer(ResultCode.Success, onResult);
            if (skipEvent) return ResultCode.Success;
            Data?.OnDimensionTechUpgradeChanged.SafeInvoke(this, id);
            RaiseValueChanged(MasterElementType.DimensionUpgrade, id, level: 1);
            return ResultCode.Success;
        }
    }
}
