using System.Runtime.InteropServices;

namespace HollowLantern;

public partial class UserData
{
    // What makes the searches of an area faster, shorter or more, and what makes its finds worth more.
    public partial class GameData
    {
        public ResultCode ExplorationSpeedUpgrade(int areaId, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetExploration(areaId, out var row)) return Answer(ResultCode.NotFoundExploration, onResult);
            var area = GetExplorationDimensionData(areaId);
            if (area.SpeedUpgradeLevel >= row.SpeedUpgradeLevelMax) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = Expression.ExplorationSpeedUpgradeCost(row, area.SpeedUpgradeLevel, _tachyon, upgradeCount, out var cost, out var levels);
            if (result == ResultCode.Success) result = ModifyTachyon(-cost);
            return Pay(result, area with { SpeedUpgradeLevel = area.SpeedUpgradeLevel + levels }, onResult);
        }

        public ResultCode ExplorationSpeedMapUpgrade(UserData? userData, int areaId, Action<ResultCode>? onResult = null)
        {
            var result = CheckUpgrade(userData, areaId, static area => area.SpeedMapUpgradeLevel, static row => row.SpeedUpgradeMapLevelMax, out var area, out var row);
            if (result == ResultCode.Success) result = userData!.ModifyMap(false, -row.SpeedUpgradeMapCost);
            return Pay(result, area with { SpeedMapUpgradeLevel = area.SpeedMapUpgradeLevel + 1 }, onResult);
        }

        public ResultCode ExplorationMultiUpgrade(UserData? userData, int areaId, Action<ResultCode>? onResult = null)
        {
            var result = CheckUpgrade(userData, areaId, static area => area.MultiUpgradeLevel, static row => row.MultiUpgradeLevelMax, out var area, out var row);
            if (result == ResultCode.Success) result = userData!.ModifyMap(true, -row.MultiUpgradeCost);
            return Pay(result, area with { MultiUpgradeLevel = area.MultiUpgradeLevel + 1 }, onResult);
        }

        /// <summary>Shortens what is being searched already as well, in all dimensions of the area.</summary>
        public ResultCode ExplorationCompressUpgrade(UserData? userData, int areaId, Action<ResultCode>? onResult = null)
        {
            var result = CheckUpgrade(userData, areaId, static area => area.CompressUpgradeLevel, static row => row.CompressUpgradeLevelMax, out var area, out var row);
            if (result == ResultCode.Success) result = userData!.ModifyMap(true, -row.CompressUpgradeCost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            area.CompressUpgradeLevel++;
            _explorationDimensions[areaId] = area;
            for (var dimension = 0; dimension < M.Data.ExplorationSetting.DimensionCount; dimension++)
            {
                foreach (ref var search in CollectionsMarshal.AsSpan(GetExplorationAreaData(new(areaId, dimension)).SearchList))
                    search.Target = GetSearchTarget(row, search.SearchIndex, dimension, area.CompressUpgradeLevel);
            }
            Answer(ResultCode.Success, onResult);
            Data?.OnExplorationAreaChanged.SafeInvoke(this, AllAreas);
            Data?.OnExplorationDimensionChanged.SafeInvoke(this, areaId);
            return ResultCode.Success;
        }

        public ResultCode ExplorationSimulationUpgrade(UserData? userData, int areaId, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            var area = GetExplorationDimensionData(areaId);
            if (area.SimulationUpgradeLevel >= M.Data.ExplorationSetting.SimulationUpgradeLevelMax) return Answer(ResultCode.ReachedLimitation, onResult);
            if (!M.Data.TryGetExploration(areaId, out var row)) return Answer(ResultCode.NotFoundExploration, onResult);
            return Pay(userData.ModifyMap(false, -row.SimulationCost), area with { SimulationUpgradeLevel = area.SimulationUpgradeLevel + 1 }, onResult);
        }

        /// <summary>The core serves all areas. Each area that is open allows it one level.</summary>
        public ResultCode ExplorationSimulationCoreUpgrade(UserData? userData, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (_explorationSimulationCoreLevel >= _explorationDimensions.Values.Count(static area => area.IsUnlocked)) return Answer(ResultCode.ReachedLimitation, onResult);
            if (!M.Data.TryGetExploration(_explorationSimulationCoreLevel + 1, out var row)) return Answer(ResultCode.DataError, onResult);
            var payment = userData.ModifyMap(true, -row.SimulationCoreCost);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            _explorationSimulationCoreLevel++;
            Answer(ResultCode.Success, onResult);
            Data?.OnExplorationDimensionChanged.SafeInvoke(this, -1);
            return ResultCode.Success;
        }

        private ResultCode CheckUpgrade(
            UserData? userData, int areaId, Func<ExplorationDimensionData, int> level, Func<MasterExploration, int> limit,
            out ExplorationDimensionData area, out MasterExploration row)
        {
            area = GetExplorationDimensionData(areaId);
            var isKnown = M.Data.TryGetExploration(areaId, out row);
            return userData is null ? ResultCode.InstanceError
                : !isKnown ? ResultCode.NotFoundExploration
                : level(area) >= limit(row) ? ResultCode.ReachedLimitation
                : ResultCode.Success;
        }
    }
}
