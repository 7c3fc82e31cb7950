using static HollowLantern.WriteLogType;

namespace HollowLantern;

/// <summary>The day's record of what the player and the services did.</summary>
public partial class L
{
    public static void Write_AppLaunch() => Write(AppLaunch);
    public static void Write_Enter() => Write(Enter);
    public static void Write_Login() => Write(Login);
    public static void Write_Logout() => Write(Logout);

    public static void Write_AppStatus_Background() => Write(AppStatus, WriteLogSubtype_AppStatus.Background);
    public static void Write_AppStatus_Foreground() => Write(AppStatus, WriteLogSubtype_AppStatus.Foreground);
    public static void Write_AppStatus_Network(bool isReachable) => Write(AppStatus, WriteLogSubtype_AppStatus.Internet, isReachable.ToString());

    public static void Write_CloudData_Load(UserData? latest, UserData? backup, UserData? transferred) =>
        Write(CloudData, WriteLogSubtype_CloudData.Load, $"latest: {latest}, backup: {backup}, transferred: {transferred}");

    public static void Write_CloudData_Save(UserData? latest, UserData? backup) => Write(CloudData, WriteLogSubtype_CloudData.Save, $"latest: {latest}, backup: {backup}");
    public static void Write_CloudData_DataTransferSend() => Write(CloudData, WriteLogSubtype_CloudData.DataTransferSend);
    public static void Write_CloudData_DataTransferReceive() => Write(CloudData, WriteLogSubtype_CloudData.DataTransferReceive);
    public static void Write_CloudData_Version(string? version) => Write(CloudData, WriteLogSubtype_CloudData.Version, version);
    public static void Write_CloudData_NewDevice() => Write(CloudData, WriteLogSubtype_CloudData.NewDevice);

    public static void Write_CloudData_UseCloudData(bool isCloudSequenceHigh) =>
        Write(CloudData, WriteLogSubtype_CloudData.UseCloudData, $"isCloudSequenceHigh: {isCloudSequenceHigh}");

    public static void Write_CloudData_UseLocalData() => Write(CloudData, WriteLogSubtype_CloudData.UseLocalData);
    public static void Write_CloudData_PrevVersionBackUp() => Write(CloudData, WriteLogSubtype_CloudData.PrevVersionBackUp);
    public static void Write_CloudData_Day1BackUp() => Write(CloudData, WriteLogSubtype_CloudData.Day1BackUp);

    public static void Write_Admin_ReceiveMessage(AdminMessageData message) => Write(Admin, WriteLogSubtype_Admin.ReceiveMessage, J.Encode(message));
    public static void Write_Admin_Coupon(string? key) => Write(Coupon, null, key);

    /// <summary>What was given, and what the player had of it before and after; small and large amounts are kept apart.</summary>
    public static void Write_Reward(ElementInfo element, long? before = null, LargeNumber? beforeLarge = null, long? after = null, LargeNumber? afterLarge = null) =>
        Write(Reward, null, J.Encode(element), $"Before: {before}{beforeLarge?.ToText(NumberNotation.Scientific)}, After: {after}{afterLarge?.ToText(NumberNotation.Scientific)}");

    private static void Write(WriteLogType type, Enum? subtype = null, string? value = null, string? extra = null) => Write(type.ToString(), subtype?.ToString(), value, extra);
}
