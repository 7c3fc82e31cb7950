namespace HollowLantern;

public partial class UserData
{
    // Truths are bought level by level with truth stones.
    public partial class GameData
    {
        public ResultCode TruthUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetTruthUpgrade(id, out var row)) return Answer(ResultCode.NotFoundTruthUpgrade, onResult);
            if (_achievedRank < row.UnlockRank) return Answer(ResultCode.NotEnoughRank, onResult);
            var level = GetTruthUpgradeData(id).Level;
            if (level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = Expression.TruthUpgradeCost(id, level, upgradeStatus, _truthStone, upgradeCount, out var cost, out var levels);
            if (result == ResultCode.Success) result = ModifyTruthStone(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            _truthUpgrades[id] = new() { Id = id, Level = level + levels };
            Answer(ResultCode.Success, onResult);
            Data?.OnTruthUpgradeChanged.SafeInvoke(this, id);
            RaiseValueChanged(MasterElementType.TruthUpgrade, id, level: level + levels);
            return ResultCode.Success;
        }
    }
}
