namespace HollowLantern;

public partial class L
{
    // Steps on the way up, with the time since the last one.
    public static void EventAchieveField(MasterGameModeType gameMode, int field, TimeSpan time) => Log(LogCategory.Event, $"AchieveField {gameMode} {field} {time}");
    public static void EventAchieveRank(MasterGameModeType gameMode, int rank, TimeSpan time) => Log(LogCategory.Event, $"AchieveRank {gameMode} {rank} {time}");

    public static void EventLinkAccount(IdProviderType idProvider) => Log(LogCategory.Event, $"LinkAccount {idProvider}");
    public static void EventDeleteAccount() => Log(LogCategory.Event, "DeleteAccount");
}
