namespace HollowLantern;

/// <summary>How a line of the console came about.</summary>
public enum LogType { Error, Assert, Warning, Log, Exception }

/// <summary>One thing that the player or a service did.</summary>
public readonly record struct LogData(int LogVersion, Timestamp Timestamp, string? Type, string? Subtype, string? Value, string? Extra, string? Version, string? UserId);

// The records hold the names.
public enum WriteLogType { AppLaunch, Enter, Login, Logout, AppStatus, CloudData, Admin, Ads, Purchase, Reward, Coupon }
public enum WriteLogSubtype_AppStatus { Background, Foreground, Internet }
public enum WriteLogSubtype_CloudData { Load, Save, DataTransferSend, DataTransferReceive, NewDevice, Version, UseCloudData, UseLocalData, PrevVersionBackUp, Day1BackUp }
public enum WriteLogSubtype_Admin { ReceiveMessage }
public enum WriteLogSubtype_Ads { Start, Error, Completed }
public enum WriteLogSubtype_Purchase { Start, Error, Completed }
