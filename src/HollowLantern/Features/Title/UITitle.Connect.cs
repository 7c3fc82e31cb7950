using System.Collections;
using Engine;

namespace HollowLantern;

// The player and his save at the online service. Nothing here keeps him from playing.
public sealed partial class UITitle
{
    private const int Tries = 3;

    private static PlatformManager Platform => PlatformManager.Instance;
    private static bool IsOffline => C.IsLocalMode() || C.IsNetworkNotReachable;

    private IEnumerator Connect(bool isFirstTry)
    {
        _tweenConnect.OrNull()?.Show();
        while (!Platform.IsInitialized) yield return null;
        if (!IsOffline) yield return WaitFor(Platform.InitializeService());
        if (isFirstTry)
        {
            yield return WaitFor(Platform.CheckPolicy());
            yield return WaitFor(Platform.CheckForUpdate());
        }
        if (!C.IsLocalMode())
        {
            L.LogAlways(LogCategory.System, "Get service config...");
            yield return WaitFor(Platform.RemoteConfig.FetchRemoteConfig(false));
            L.LogAlways(LogCategory.System, "Get service config... Finished.");
        }
        if (IsOffline) yield break;
        L.LogAlways(LogCategory.System, "Login...");
        yield return SignIn();
        L.LogAlways(LogCategory.System, "Login... Finished.");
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
            yield return WaitFor(Platform.Login(provider, null));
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
            yield return WaitFor(UserData.LoadFromCloud((code, message, isHigh) =>
            {
                if (code == ResultCode.Success) (isLoaded, isNewerThere) = (true, isHigh);
                else if (!IsOffline)
                {
                    error = UICommon.OpenFailure(code, message);
                    if (message is not null) tries = 1;
                }
            }));
            yield return null;
            if (isNewerThere) UICommon.OpenButton1TextKey("cloud_data_sequence_high");
            yield return error;
        }
    }

    /// <summary>Whatever comes of it. A fault is told in the log.</summary>
    private static IEnumerator WaitFor(Task work)
    {
        while (!work.IsCompleted) yield return null;
        if (work.Exception is { } fault) L.LogError(LogCategory.Service, $"{fault.InnerException}");
    }
}
