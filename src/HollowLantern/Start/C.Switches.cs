namespace HollowLantern;

/// <summary>Switches of the whole game.</summary>
public static partial class C
{
    public const string Setting_ConnectionKey = "connection";

    /// <summary>There is no way to the online service. The one that runs inside the game needs no network.</summary>
    public static bool IsNetworkNotReachable => !PlatformManager.Instance.Service.Start.IsReachable;

    /// <summary>For developers: no badge shows.</summary>
    public static bool DisableRedDot { get; set; }

    /// <summary>Only tools for making the game play without its services; a player never does, whatever the preferences say.</summary>
    public static bool IsLocalMode() => false;

    /// <summary>Tells the player that something is still being made.</summary>
    public static void UnderDev() => UIManager.Instance.ShowToastTextKey("under_dev");

    /// <summary>Holds back taps while a screen opens.</summary>
    public class ObjectKey
    {
        /// <summary>The screen that it was taken for.</summary>
        public string? Tag;
        public bool IsUsing;

        public override string ToString() => "[ObjectKey] " + Tag;
    }
}
