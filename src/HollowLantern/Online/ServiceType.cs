namespace HollowLantern;

/// <summary>What only some devices offer.</summary>
public enum ServiceType
{
    None = 0,
    Notification = 10,
    WebView = 11,
}

public static class ServiceTypeCheck
{
    /// <summary>Whether the running device offers it.</summary>
    public static bool Check(ServiceType type) =>
        type is ServiceType.Notification or ServiceType.WebView && PlatformManager.Instance.Platform is PlatformType.Android or PlatformType.iOS;
}
