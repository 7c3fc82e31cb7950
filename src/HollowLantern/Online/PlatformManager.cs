namespace HollowLantern;

/// <summary>What the game knows about where it runs.</summary>
public partial class PlatformManager
{
    public static PlatformManager Instance { get; } = new();

    /// <summary>The store whose offers this build shows.</summary>
    public StoreType Store { get; } = StoreType.GooglePlayStore;

    public RemoteConfig RemoteConfig { get; } = new();
}
