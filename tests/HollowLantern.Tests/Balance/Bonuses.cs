namespace HollowLantern.Tests.Balance;

/// <summary>The bonuses that a test tells, and no others.</summary>
internal static class Bonuses
{
    public static UpgradeStatus Of(params (MasterUpgradeType Type, LargeNumber Value)[] stats)
    {
        var status = new UpgradeStatus(MasterGameModeType.None, UpgradeStatus.ContentType.None, UpgradeStatus.TemporaryType.None, isInfoIncluded: false);
        foreach (var (type, value) in stats) status.AddUpgradeValue(type, MasterUpgradeValueType.Multiply, value);
        return status;
    }
}
