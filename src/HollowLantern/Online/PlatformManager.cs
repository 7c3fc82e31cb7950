using Backend;
using Engine;

namespace HollowLantern;

/// <summary>Where the game runs, who plays it, and the services that it reaches.</summary>
public partial class PlatformManager : Component
{
    private static PlatformManager? _instance;

    [Field] private PlatformType _platform = PlatformType.Android;
    [Field] private StoreType _store = StoreType.GooglePlayStore;
    [Field] private int _versionCode = 1;

    public static PlatformManager Instance => Fixture.Get(ref _instance, nameof(PlatformManager));

    public PlatformType Platform => _platform;

    /// <summary>The store whose offers this build shows.</summary>
    public StoreType Store => _store;

    /// <summary>Goes up with every build that is given out.</summary>
    public int VersionCode => _versionCode;

    /// <summary>The online service. It starts with the game; where no game has started there is none.</summary>
    public IOnlineService Service { get; private set; } = NoService.Instance;

    /// <summary>That service as it runs inside this game, for testers.</summary>
    public OwnService? OwnService { get; private set; }

    /// <summary>Who signs in here.</summary>
    public MachineIdentity MachineIdentity { get; } = new();

    public RemoteConfig RemoteConfig { get; } = new();

    /// <summary>Time counts and saves are written only while it is so: not on the title screen.</summary>
    public bool IsGamePlaying { get; private set; }

    /// <summary>Somebody is signed in, and the session is good.</summary>
    public bool IsGameServiceLogined => Service.Accounts is { IsSignedIn: true, IsAuthorized: true };

    /// <summary>With whom a player can sign in here.</summary>
    public IEnumerable<IdProviderType> ForEachAvailableIdProviders() => _platform switch
    {
        PlatformType.Android => [IdProviderType.GooglePlayGames, IdProviderType.Facebook],
        PlatformType.iOS => [IdProviderType.Apple, IdProviderType.AppleGameCenter, IdProviderType.Facebook],
        _ => [],
    };

    /// <summary>Begins the online service.</summary>
    /// <param name="folder">Where its file lies; none puts it beside the saves.</param>
    internal void OpenService(string? folder)
    {
        OwnService = new(App, folder);
        Service = OwnService.Service;
        Begin();
    }

    protected override void OnDestroy()
    {
        RemoteConfig.Dispose();
        OwnService?.Dispose();
    }

    public void SetGamePlayingState(bool isPlaying) => IsGamePlaying = isPlaying;
}
