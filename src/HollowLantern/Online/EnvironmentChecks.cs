namespace HollowLantern;

/// <summary>Who tells the online service who the player is. None is a guest.</summary>
public enum IdProviderType { None = 0, GooglePlayGames = 10, Apple = 20, AppleGameCenter = 21, Facebook = 30 }

public static class PlatformTypeCheck
{
    public static bool Check(PlatformType type) => type == PlatformManager.Instance.Platform;
}

public static class StoreTypeCheck
{
    public static bool Check(StoreType type) => type == PlatformManager.Instance.Store;
}

public static class IdProviderTypeCheck
{
    public static bool Check(IdProviderType type) => PlatformManager.Instance.ForEachAvailableIdProviders().Contains(type);
}
