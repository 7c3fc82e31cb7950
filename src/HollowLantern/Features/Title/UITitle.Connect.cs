using System.Collections;
using Engine;

namespace HollowLantern;

// The player and his save at the online service. Nothing here keeps him from playing.
public sealed partial class UITitle
{
    private const int Tries = 3;

    /// <summary>So many seconds slow services keep a player from the game that this machine has. He signs in during play then.</summary>
    private const float Patience = 5f;

    private float _waited;

    private static PlatformManager Platform => PlatformManager.Instance;

    /// <summary>Without a save here the player's game may lie there, and a new one must not begin beside it.</summary>
    private bool IsTired => _waited >= Patience && UserData.LastLoad.State == LocalSaveState.Loaded && UserData.Data.LiveTimestamp.IsValid;
    private bool IsOffline => C.IsLocalMode() || C.IsNetworkNotReachable || IsTired;

    private IEnumerator Connect(bool isFirstTry)
    {
        _tweenConnect.OrNull()?.Show();
        E.SetTextKey(_textConnect, "title_connecting");
        _waited = 0f;
        var start = Platform.Begin();
        yield return WaitForService(() => start.IsWaiting);
        if (!start.IsWaiting) yield return start; // Which brings its fault.
        if (!IsOffline) yield return WaitForService(Platform.InitializeService());
        if (isFirstTry)
        {
            yield return WaitFor(Platform.CheckPolicy());
            yield return WaitForService(Platform.CheckForUpdate());
        }
        if (!C.IsLocalMode())
        {
            L.LogAlways(LogCategory.System, "Get service config...");
            yield return WaitForService(Platform.RemoteConfig.FetchRemoteConfig(false));
            L.LogAlways(LogCategory.System, "Get service config... Finished.");
        }
        if (IsOffline) yield break;
        L.LogAlways(LogCategory.System, "Login...");
        yield return SignIn();
        L.LogAlways(LogCategory.System, "Login... Finished.");
        yield return WaitWhileClosed();
        if (IsOffline || !Platform.IsGameServiceLogined) yield break;
        L.LogAlways(LogCategory.System, "Load user data...");
        yield return LoadUserData();
        L.LogAlways(LogCategory.System, "Load user data... Finished.");
    }

    /// <summary>
    /// The player hears nothing of it, unless there is nobody to vouch for him. After three failures the game goes on with the save of
    /// this machine, and signs in as soon as it can.
    /// </summary>
    private IEnumerator SignIn()
    {
        for (var tries = Tries; !Platform.IsGameServiceLogined && tries > 0 && !IsOffline; tries--)
        {
            var provider = Platform.GetDefaultIdProvider();
            if (provider == IdProviderType.None && !Platform.IsAutoLoginAvailable())
            {
                _selectedIdProvider = null;
                _tweenPlatform.OrNull()?.Show();
                while (_selectedIdProvider is null && !IsOffline) yield return null;
                _tweenPlatform.OrNull()?.Hide();
                if (_selectedIdProvider is not { } selected) yield break;
                provider = selected;
            }
            yield return WaitForService(Platform.Login(provider, null));
        }
    }

    /// <summary>Operators may close a version for a while or for good. Who is on their list enters all the same, and so does everybody when nothing can be learnt of it.</summary>
    private static IEnumerator WaitWhileClosed()
    {
        while (Platform.RemoteConfig is { IsFetchCompleted: true, ServiceConfig: { } config } && !C.IsNetworkNotReachable && config.Get(Main.VersionString) is
            { Status: ServiceConfig.StatusType.Maintenance or ServiceConfig.StatusType.UpdateRequired } state)
        {
            var isListed = false;
            yield return WaitFor(Platform.CheckWhitelist((_, _, answer) => isListed = answer));
            if (isListed) yield break;
            var message = state.Message.Get() is { Length: > 0 } words ? words : Localization.Get("error_service_unavailable");
            yield return UICommon.OpenButton2(Localization.Get("notice"), message, Localization.Get("try_again"), Localization.Get("quit"), null, _ => Main.Quit(), null);
            if (Main.Instance.App.Lifetime.IsQuitting) yield break;
            yield return WaitFor(Platform.RemoteConfig.FetchRemoteConfig(false));
        }
    }

    /// <summary>After three failures the game goes on with the save of this machine.</summary>
    private IEnumerator LoadUserData()
    {
        var isLoaded = false;
        for (var tries = Tries; !isLoaded && tries > 0 && !IsOffline; tries--)
        {
            var isNewerThere = false;
            UIBase.StateHandle? error = null;
            using var isLeft = new CancellationTokenSource();
            yield return WaitForService(UserData.LoadFromCloud((code, message, isHigh) =>
            {
                if (code == ResultCode.Success) (isLoaded, isNewerThere) = (true, isHigh);
                else if (!IsOffline)
                {
                    var isDiskFull = code == ResultCode.DataSaveError;
                    error = UserData.IsGameChosen && message is null && !isDiskFull ? UICommon.OpenButton1TextKey("chosen_game_not_loaded") : UICommon.OpenFailure(code, message);
                    if (message is not null || isDiskFull) tries = 1; // The first upload looks whether there is room by then.
                }
            }, isLeft.Token));
            isLeft.Cancel();
            yield return null;
            if (isNewerThere) UICommon.OpenButton1TextKey("cloud_data_sequence_high");
            yield return error;
        }
    }

    private IEnumerator WaitForService(Task work)
    {
        yield return WaitForService(() => !work.IsCompleted);
        if (work.IsCompleted) yield return WaitFor(work);
    }

    /// <summary>Counts the time, except for what the player himself takes to answer.</summary>
    private IEnumerator WaitForService(Func<bool> isWaiting)
    {
        while (isWaiting() && !IsTired)
        {
            if (!UIManager.Instance.IsDimmedScreenOn) _waited += App.Clock.UnscaledDelta;
            if (_waited >= Patience) E.SetTextKey(_textConnect, "title_fetching");
            yield return null;
        }
    }

    /// <summary>Whatever comes of it. A fault is told in the log.</summary>
    private static IEnumerator WaitFor(Task work)
    {
        while (!work.IsCompleted) yield return null;
        if (work.Exception is { } fault) L.LogError(LogCategory.Service, $"{fault.InnerException}");
    }

    /// <summary>Waits for something that starts by itself. If that has broken down, so does this.</summary>
    private static IEnumerator WaitFor(SafeCoroutine? start, Func<bool> isReady)
    {
        while (!isReady() && start is { IsWaiting: true }) yield return null;
        if (!isReady()) yield return start;
    }
}
