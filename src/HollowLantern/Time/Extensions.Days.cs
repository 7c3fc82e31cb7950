namespace HollowLantern;

public static partial class Extensions
{
    public static DayTypeFlag ToFlag(this MasterDayType day) => day switch
    {
        MasterDayType.Sun => DayTypeFlag.Sun,
        >= MasterDayType.Mon and <= MasterDayType.Sat => (DayTypeFlag)(1 << (int)day),
        _ => DayTypeFlag.None,
    };
}
