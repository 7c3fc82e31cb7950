namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>In how many dimensions all zones of the area are finished. Each allows its civilisation a level.</summary>
        int CountCompletedDimensions(int areaId);
    }

    public partial record struct ExplorationDimensionData
    {
        /// <summary>By what it is bought with: ruin shards or science points.</summary>
        public readonly int GetCivilChargeLevel(MasterElementType type) => type switch
        {
            MasterElementType.RuinShard => CivilChargeRuinLevel,
            MasterElementType.SciencePoint => CivilChargeScienceLevel,
            _ => 0,
        };

        public void AddCivilChargeLevel(MasterElementType type, int amount)
        {
            if (type == MasterElementType.RuinShard) CivilChargeRuinLevel += amount;
            else if (type == MasterElementType.SciencePoint) CivilChargeScienceLevel += amount;
        }
    }

    // A civilisation rises when both of its charges are full, and begins them anew.
    public partial class GameData
    {
        public int CountCompletedDimensions(int areaId)
        {
            var count = 0;
            for (var dimension = 0; dimension < M.Data.ExplorationSetting.DimensionCount; dimension++)
            {
                // A chart that isn't there has nothing finished.
                if (_explorationAreas.TryGetValue(new ExplorationAreaId(areaId, dimension), out var chart) && chart.IsCompleted) count++;
            }
            return count;
        }

        public ResultCode ExplorationCivilChargeUpgrade(UserData? userData, int areaId, MasterElementType type, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (type is not (MasterElementType.RuinShard or MasterElementType.SciencePoint)) return Answer(ResultCode.InvalidArgument, onResult);
            var result = CheckCivilisation(areaId, out var area, out var row);
            if (result != ResultCode.Success) return Answer(result, onResult);
            var cost = row.GetCivilChargeUpgradeCost(type, area.GetCivilChargeLevel(type), area.CivilLevel);
            result = type == MasterElementType.RuinShard ? userData.ModifyRuinShard(-cost.ToLong()) : ModifySciencePoint(-cost);
            area.AddCivilChargeLevel(type, 1);
            return Pay(result, area, onResult);
        }

        public ResultCode CanExplorationCivilLevelUpgrade(int areaId) => CheckCivilLevel(areaId, out _, out _);

        private ResultCode CheckCivilLevel(int areaId, out ExplorationDimensionData area, out MasterExploration row)
        {
            var result = CheckCivilisation(areaId, out area, out row);
            if (result != ResultCode.Success) return result;
            var target = row.GetCivilChargeTarget(area.CivilLevel);
            return area.CivilChargeScience < target || area.CivilChargeRuin < target ? ResultCode.ExplorationCivilCharging : ResultCode.Success;
        }

        private ResultCode CheckCivilisation(int areaId, out ExplorationDimensionData area, out MasterExploration row)
        {
            area = GetExplorationDimensionData(areaId);
            var isKnown = M.Data.TryGetExploration(areaId, out row);
            return !area.IsUnlocked ? ResultCode.NotUnlocked
                : area.CivilLevel >= CountCompletedDimensions(areaId) ? ResultCode.ReachedLimitation
                : !isKnown ? ResultCode.NotFoundExploration
                : ResultCode.Success;
        }

        public ResultCode ExplorationCivilLevelUpgrade(UserData? userData, int areaId, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            var result = CheckCivilLevel(areaId, out var area, out var row);
            if (result == ResultCode.Success) result = userData.ModifyRuinStone(-row.GetCivilLevelUpgradeCost(area.CivilLevel));
            var raised = area with
            {
                CivilLevel = area.CivilLevel + 1, CivilChargeScience = 0.0, CivilChargeScienceLevel = 0, CivilChargeRuin = 0.0, CivilChargeRuinLevel = 0,
            };
            return Pay(result, raised, onResult);
        }

        /// <summary>For tests: fills both charges.</summary>
        public ResultCode ChargeExplorationCivilLevelUpgrade(int areaId, Action<ResultCode>? onResult = null)
        {
            var result = CheckCivilisation(areaId, out var area, out var row);
            if (result != ResultCode.Success) return Answer(result, onResult);
            area.CivilChargeScience = area.CivilChargeRuin = row.GetCivilChargeTarget(area.CivilLevel);
            return SetExplorationDimension(area, onResult);
        }

        /// <summary>Fills the charges of all civilisations. One stands still until its first level is bought.</summary>
        public ResultCode ProcessRuler()
        {
            var seconds = SecondsSince(ref _rulerTimestamp);
            if (seconds <= 0.0 || _explorationDimensions.Count == 0) return ResultCode.Success;
            foreach (var row in M.Data.ExplorationList)
            {
                if (!_explorationDimensions.TryGetValue(row.Id, out var area) || !area.IsUnlocked) continue;
                var target = row.GetCivilChargeTarget(area.CivilLevel);
                var isScience = Charge(ref area.CivilChargeScience, area.CivilChargeScienceLevel, target, seconds);
                if (Charge(ref area.CivilChargeRuin, area.CivilChargeRuinLevel, target, seconds) || isScience) _explorationDimensions[row.Id] = area;
            }
            return ResultCode.Success;
        }

        private static bool Charge(ref double charge, int level, long target, double seconds)
        {
            if (level < 1 || charge >= target) return false;
            charge += seconds * Expression.ExplorationCivilChargeSpeed(level);
            return true;
        }
    }
}
