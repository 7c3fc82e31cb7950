namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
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
