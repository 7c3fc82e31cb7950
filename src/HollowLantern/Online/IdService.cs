using Backend;

namespace HollowLantern;

/// <summary>Proves to the online service who the player is.</summary>
public interface IdService
{
    /// <summary>Ready to authenticate.</summary>
    bool IsInit { get; }

    void Init(Action? onEnd);
    void Authenticate(Action<ResultCode, string?>? onResult);

    /// <summary>From the last authentication; it may be used several times.</summary>
    Credential? Credential { get; }
}

/// <summary>The user of this machine vouches for the player.</summary>
public abstract class MachineIdService(IdProviderType type, IdentityProvider provider) : IdService
{
    public bool IsInit { get; private set; }
    public Credential? Credential { get; private set; }

    public void Init(Action? onEnd)
    {
        if (!IsInit) L.LogAlways(LogCategory.Service, $"[{this}] Initialization.");
        IsInit = true;
        onEnd.SafeInvoke();
    }

    public virtual void Authenticate(Action<ResultCode, string?>? onResult)
    {
        L.LogAlways(LogCategory.Service, $"[{this}] Authenticate.");
        if (!IsInit)
        {
            onResult.SafeInvoke(ResultCode.IdServiceAuthenticationError, null);
            return;
        }
        var identity = PlatformManager.Instance.MachineIdentity;
        Credential = identity.CredentialOf(provider);
        PlatformManager.Instance.CacheIdServiceUserName(type, identity.Name);
        onResult.SafeInvoke(ResultCode.Success, null);
    }

    public override string ToString() => GetType().Name;
}

public sealed class GooglePlayGamesIdService() : MachineIdService(IdProviderType.GooglePlayGames, IdentityProvider.GooglePlayGames);
public sealed class AppleIdService() : MachineIdService(IdProviderType.Apple, IdentityProvider.Apple);
public sealed class FacebookIdService() : MachineIdService(IdProviderType.Facebook, IdentityProvider.Facebook);

/// <summary>This build has no sign-in with it.</summary>
public sealed class AppleGameCenterIdService() : MachineIdService(IdProviderType.AppleGameCenter, IdentityProvider.AppleGameCenter)
{
    public override void Authenticate(Action<ResultCode, string?>? onResult)
    {
        L.LogAlways(LogCategory.Service, $"[{this}] Authenticate.");
        onResult.SafeInvoke(ResultCode.UnsupportedFeature, null);
    }
}
