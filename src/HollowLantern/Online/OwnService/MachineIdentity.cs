using Backend;

namespace HollowLantern;

/// <summary>Who the player is for each identity provider: the user of this machine, always the same one.</summary>
public sealed class MachineIdentity
{
    /// <summary>Testers may choose somebody else.</summary>
    public string Name { get; set; } = Environment.UserName;

    public Credential CredentialOf(IdentityProvider provider) => new(provider, Name);
}
