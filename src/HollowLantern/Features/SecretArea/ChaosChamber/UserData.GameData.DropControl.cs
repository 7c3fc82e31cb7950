namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        public ResultCode DropControlUpgrade(UserData? userData, int id, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (!M.Data.TryGetDropControl(id, out var row)) return Answer(ResultCode.NotFoundDropControl, onResult);
            var level = GetDropControlUpgradeData(id).Level;
            if (level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            var payment = row.CostType switch
            {
                MasterElementType.DShard => userData.ModifyDShard(-row.Cost),
                MasterElementType.RuinStone => userData.ModifyRuinStone(-row.Cost),
                MasterElementType.RuinShard => userData.ModifyRuinShard(-row.Cost),
                _ => ResultCode.InvalidCostType,
            };
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            _dropControlUpgrades[id] = new() { Id = id, Level = level + 1 };
            Answer(ResultCode.Success, onResult);
            Data?.OnDropControlUpgradeChanged.SafeInvoke(this, id);
            return ResultCode.Success;
        }

        /// <summary>Has a thing drop more or less often, as far as its upgrade allows.</summary>
        public ResultCode ModifyDropControlValue(int id, int amount)
        {
            var value = (long)_dropControlValues.GetValueOrDefault(id) + amount;
            _dropControlValues[id] = (int)Math.Clamp(value, 0, GetDropControlUpgradeData(id).Level);
            Data?.OnDropControlValueChanged.SafeInvoke(this, id);
            return ResultCode.Success;
        }
    }
}
