using System.Collections;

namespace HollowLantern;

/// <summary>How the online service becomes ready. The game goes on meanwhile.</summary>
public partial class PlatformManager
{
    private readonly GooglePlayGamesIdService _googlePlayGamesIdService = new();
    private readonly AppleIdService _appleIdService = new();
    private readonly AppleGameCenterIdService _appleGameCenterIdService = new();
    private readonly FacebookIdService _facebookIdService = new();
    private bool _isInitializing;

    /// <summary>The service was asked for its readiness, and sign-in can be tried. It may have failed.</summary>
    public bool IsInitialized { get; private set; }

    public IdService? GetIdService(IdProviderType idProvider) => idProvider switch
    {
        IdProviderType.GooglePlayGames => _googlePlayGamesIdService,
        IdProviderType.Apple => _appleIdService,
        IdProviderType.AppleGameCenter => _appleGameCenterIdService,
        IdProviderType.Facebook => _facebookIdService,
        _ => null,
    };

    /// <summary>A second start does nothing.</summary>
    private IEnumerator InitRoutine()
    {
        if (_isInitializing) yield break;
        _isInitializing = true;
        while (!Main.IsInitialized) yield return null;
        L.LogAlways(LogCategory.Service, $"<Environment> Application Version : {Main.VersionString}");
        L.LogAlways(LogCategory.Service, $"<Environment> Build Platform : {_platform}");
        L.LogAlways(LogCategory.Service, $"<Environment> Build Store : {_store}");
        L.LogAlways(LogCategory.Service, $"<Environment> Build Version Code : {_versionCode}");

        L.InitFirebase(true); // It writes on this machine, so nothing can be missing.
        var start = Service.Start.Initialize("production");
        while (!start.IsCompleted) yield return null;
        if (start.Exception is { } fault) L.LogError(LogCategory.Service, fault.InnerException);
        foreach (var service in (IdService[])[_googlePlayGamesIdService, _appleIdService, _appleGameCenterIdService, _facebookIdService]) service.Init(null);

        RemoteConfig.Init("");

        var accounts = Service.Accounts;
        accounts.SignedIn += OnSignedIn;
        accounts.SignInFailed += OnSignInFailed;
        accounts.SignedOut += OnSignedOut;
        accounts.Expired += OnExpired;
        L.LogAlways(LogCategory.Service, "[PlatformManager] Initialization finished.");
        IsInitialized = true;
    }
}
