namespace HollowLantern;

/// <summary>Boosters for gold, damage and power: bought for a while with booster points, and raised for good.</summary>
public partial class UserData
{
    private static readonly MasterBoosterType[] BoosterTypes = [MasterBoosterType.Gold, MasterBoosterType.Damage, MasterBoosterType.Power];

    private bool IsBoosterFree => GetStateValue(UserState.Membership_Booster) > 0;

    public BoosterData GetBoosterData(MasterBoosterType type) => _boosters.TryGetValue(type, out var data) ? data : new() { Type = type, Level = 1 };

    public bool IsAnyBoosterActivated()
    {
        foreach (var booster in _boosters.Values)
        {
            if (booster.IsActive) return true;
        }
        return false;
    }

    /// <summary>Free for members.</summary>
    public ResultCode BuyBooster(MasterBoosterType type)
    {
        if (!BoosterTypes.Contains(type)) return ResultCode.InvalidArgument;
        var setting = M.Data.BoosterSetting;
        if (!IsBoosterFree && ModifyBoosterPoint(-setting.Cost) is not ResultCode.Success and var payment) return payment;
        // What was set back below zero doesn't shorten it.
        return SetBoosterTime(type, Math.Max(GetBoosterData(type).RemainTimeSeconds, 0L) + setting.Duration);
    }

    public ResultCode ModifyBooster(MasterBoosterType type, int seconds) =>
        BoosterTypes.Contains(type) ? SetBoosterTime(type, (long)GetBoosterData(type).RemainTimeSeconds + seconds) : ResultCode.InvalidArgument;

    private ResultCode SetBoosterTime(MasterBoosterType type, long seconds)
    {
        StoreBoosterTime(type, seconds);
        RaiseValueChanged(MasterElementType.Booster, (int)type, GetBoosterData(type).Level);
        return ResultCode.Success;
    }

    private void StoreBoosterTime(MasterBoosterType type, long seconds)
    {
        var before = GetBoosterData(type);
        var now = before with { RemainTimeSeconds = (int)Math.Clamp(seconds, int.MinValue, int.MaxValue) };
        _boosters[type] = now;
        if (before.IsActive != now.IsActive) OnBoosterStateChanged.SafeInvoke(type);
    }

    public ResultCode UpgradeBooster(MasterBoosterType type)
    {
        if (!BoosterTypes.Contains(type)) return ResultCode.InvalidArgument;
        var booster = GetBoosterData(type);
        Expression.BoosterUpgradeCost(booster.Level, out var cost);
        var payment = ModifyBoosterPoint(-cost);
        if (payment != ResultCode.Success) return payment;
        _boosters[type] = booster with { Level = booster.Level + 1 };
        OnBoosterStateChanged.SafeInvoke(type);
        RaiseValueChanged(MasterElementType.Booster, (int)type, booster.Level + 1);
        return ResultCode.Success;
    }

    /// <summary>Lets time pass. For members those that end begin again.</summary>
    public void RefreshBoosters(int seconds)
    {
        foreach (var type in BoosterTypes) RefreshBooster(type, seconds);
        if (!IsBoosterFree) return;
        foreach (var type in BoosterTypes)
        {
            if (!GetBoosterData(type).IsActive) BuyBooster(type);
        }
    }

    public void RefreshBooster(MasterBoosterType type, int seconds)
    {
        var booster = GetBoosterData(type);
        if (booster.IsActive) StoreBoosterTime(type, Math.Max(booster.RemainTimeSeconds - seconds, 0));
    }
}
