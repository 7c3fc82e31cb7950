using System.Collections;
using Backend;

namespace HollowLantern;

/// <summary>How the online service becomes ready. The game goes on meanwhile.</summary>
public partial class PlatformManager
{
    private const string ServiceEnvironment = "production";

    private readonly GooglePlayGamesIdService _googlePlayGamesIdService = new();
    private readonly AppleIdService _appleIdService = new();
    private readonly AppleGameCenterIdService _appleGameCenterIdService = new();
    private readonly FacebookIdService _facebookIdService = new();
    private SafeCoroutine? _start;

    /// <summary>The service was asked for its readiness, and sign-in can be tried. It may have failed.</summary>
    public bool IsInitialized { get; private set; }

    /// <summary>Whose remote settings are fetched; null where the service has only one environment.</summary>
    public static string? GetEnvironmentId(string name)
    {
        try
        {
            return ShippedSettings.Read().Environments.GetValueOrDefault(name);
        }
        catch (Exception fault) // Without the file no save can be read either, and the title says so.
        {
            L.LogError(LogCategory.Service, $"No environment is known: {fault.Message}");
            return null;
        }
    }

    public IdService? GetIdService(IdProviderType idProvider) => idProvider switch
    {
        IdProviderType.GooglePlayGames => _googlePlayGamesIdService,
        IdProviderType.Apple => _appleIdService,
        IdProviderType.AppleGameCenter => _appleGameCenterIdService,
        IdProviderType.Facebook => _facebookIdService,
        _ => null,
    };

    /// <summary>Without it no call works. What failed at the start, as without a way there, is made up for.</summary>
    public async Task InitializeService()
    {
        if (Service.Start.IsInitialized) return;
        try
        {
            await Service.Start.Initialize(ServiceEnvironment);
        }
        catch (ServiceException fault)
        {
            L.LogError(LogCategory.Service, fault);
        }
    }

    /// <summary>Begins it, and again after a fault. Whoever needs it waits for what this returns, and so hears of a fault too.</summary>
    public SafeCoroutine Begin() => _start is { Fault: null } ? _start : _start = Main.StartSafeCoroutine(InitRoutine());

    private IEnumerator InitRoutine()
    {
        while (!Main.IsInitialized) yield return null;
        L.LogAlways(LogCategory.Service, $"<Environment> Application Version : {Main.VersionString}");
        L.LogAlways(LogCategory.Service, $"<Environment> Application Platform : {App.Device.OperatingSystem}");
        L.LogAlways(LogCategory.Service, $"<Environment> System Language : {App.Device.Culture.EnglishName}");
        L.LogAlways(LogCategory.Service, $"<Environment> Build Platform : {_platform}");
        L.LogAlways(LogCategory.Service, $"<Environment> Build Store : {_store}");
        L.LogAlways(LogCategory.Service, $"<Environment> Build Version Code : {_versionCode}");

        L.LogAlways(LogCategory.Service, $"Under GDPR : {IsUnderGDPR}");
        L.LogAlways(LogCategory.Service, "Initialize Firebase.");
        L.InitFirebase(true); // It writes on this machine, so nothing can be missing.
        Service.Start.ExternalUserId = UserData.Data.UserId;
        var start = InitializeService();
        while (!start.IsCompleted) yield return null;
        foreach (var service in (IdService[])[_googlePlayGamesIdService, _appleIdService, _appleGameCenterIdService, _facebookIdService]) service.Init(null);

        RemoteConfig.Init(GetEnvironmentId(ServiceEnvironment));

        var accounts = Service.Accounts;
        accounts.SignedIn += OnSignedIn;
        accounts.SignInFailed += OnSignInFailed;
        accounts.SignedOut += OnSignedOut;
        accounts.Expired += OnExpired;
        L.LogAlways(LogCategory.Service, "[PlatformManager] Initialization finished.");
        IsInitialized = true;
    }
}
