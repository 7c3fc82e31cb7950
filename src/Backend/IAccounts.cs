namespace Backend;

/// <summary>The numbers stand in files.</summary>
public enum IdentityProvider { GooglePlayGames = 0, Apple = 1, AppleGameCenter = 2, Facebook = 3 }

/// <summary>What a provider hands over to prove who somebody is. It may be used several times.</summary>
/// <param name="Proof">The code, token or signature.</param>
/// <param name="Details">What else belongs to it, by name; most have nothing.</param>
public sealed record Credential(IdentityProvider Provider, string Proof, IReadOnlyDictionary<string, string>? Details = null)
{
    /// <summary>The proof stays out of every log.</summary>
    public override string ToString() => $"Credential of {Provider}";
}

/// <summary>
/// Who plays. What is told here is up to date before an event is raised or a call ends, and events are raised before the end
/// of the call that brought them.
/// </summary>
public interface IAccounts
{
    /// <summary>The player has signed in, or is signed in anew.</summary>
    event Action? SignedIn;

    event Action<Exception>? SignInFailed;
    event Action? SignedOut;

    /// <summary>The session is over without the player's wish; what is told here stays as it was.</summary>
    event Action? Expired;

    bool IsSignedIn { get; }

    /// <summary>The session is still good for calls.</summary>
    bool IsAuthorized { get; }

    /// <summary>Null while nobody is signed in.</summary>
    string? PlayerId { get; }

    string? PlayerName { get; }

    /// <summary>The ids of the linked identities by provider; none for a guest. Null while nobody is signed in.</summary>
    IReadOnlyDictionary<IdentityProvider, string>? Identities { get; }

    /// <summary>Proves for some hours to other services who is signed in. Never log it.</summary>
    string? AccessToken { get; }

    /// <summary>This data folder remembers a player, who comes back with <see cref="SignIn()"/>.</summary>
    bool HasSessionToken { get; }

    /// <summary>Forgets that player here.</summary>
    void ClearSessionToken();

    /// <summary>Signs in whom this folder remembers, else a new guest.</summary>
    /// <exception cref="AccountException"/>
    Task SignIn();

    /// <summary>Signs in whom the identity belongs to, else a new player with it.</summary>
    /// <exception cref="AccountException"/>
    Task SignIn(Credential credential);

    /// <summary>Always works: it asks nobody. <see cref="SignedOut"/> is raised in a later frame.</summary>
    /// <param name="clearCredentials">Forgets the player here too.</param>
    Task SignOut(bool clearCredentials);

    /// <param name="force">Takes the identity away from another player.</param>
    /// <exception cref="AccountException"/>
    Task Link(Credential credential, bool force);

    /// <exception cref="AccountException"/>
    Task Unlink(IdentityProvider provider);
}
