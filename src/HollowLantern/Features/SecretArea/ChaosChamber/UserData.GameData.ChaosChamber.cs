namespace HollowLantern;

public partial class UserData
{
    // The three parts of the chaos chamber open once and for good. Who opens them has paid before.
    public partial class GameData
    {
        public ResultCode UnlockChaosChamberMap() => UnlockChaosChamber(ref _chaosChamberMapUnlock);
        public ResultCode UnlockChaosChamberRuin() => UnlockChaosChamber(ref _chaosChamberRuinUnlock);
        public ResultCode UnlockChaosChamberLagrange() => UnlockChaosChamber(ref _chaosChamberLagrangeUnlock);

        private ResultCode UnlockChaosChamber(ref int part)
        {
            if (part > 0) return ResultCode.AlreadyHaveOrSet;
            part = 1;
            Data?.OnChaosChamberUnlockStateChanged.SafeInvoke(this);
            return ResultCode.Success;
        }
    }
}
