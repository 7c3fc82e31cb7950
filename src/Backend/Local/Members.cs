using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Backend.Local;

/// <summary>What the game is told about the player who is signed in.</summary>
internal sealed record Member(string Id, long Created, string Name, IReadOnlyDictionary<IdentityProvider, string> Identities, string? LastNotice)
{
    /// <summary>What a session token says of the player: enough to bring him back into a file that has lost him.</summary>
    public string ToWords() => string.Join('-', Identities.Select(identity => $"{(int)identity.Key}{identity.Value}").Prepend(Id));

    public static Member FromWords(string words, long created) =>
        new(words.Split('-')[0], created, "", words.Split('-').Skip(1).ToDictionary(identity => (IdentityProvider)(identity[0] - '0'), identity => identity[1..]), null);
}

/// <summary>The players and their identities. Used on the service's thread only.</summary>
internal sealed class Members(ServiceOptions options, ServiceFile file)
{
    private const string IdLetters = "0123456789ABCDEFGHJKMNPQRSTVWXYZabcdefghjkmnpqrstvwxyz";
    private const int IdLength = 20;

    /// <summary>Who is signed in.</summary>
    private Member? _member;

    /// <summary>Brings a player back, also into a file that doesn't know him.</summary>
    public Member SignIn(Member known) => _member = file.Use(file =>
    {
        Welcome(file, known);
        return Read(file, known.Id);
    });

    public Member SignInNew() => _member = file.Use(file => Read(file, Add(file)));

    public Member SignIn(Credential credential) => _member = file.Use(file =>
    {
        var identity = IdOf(credential);
        if (Owner(file, credential.Provider, identity) is { } known) return Read(file, known);
        var player = Add(file);
        file.Run($"INSERT INTO identity VALUES ({(long)credential.Provider}, {identity}, {player})");
        return Read(file, player);
    });

    public void SignOut() => _member = null;

    public Member Link(Credential credential, bool force) => _member = Use((file, player) =>
    {
        var (provider, identity) = ((long)credential.Provider, IdOf(credential));
        var owner = Owner(file, credential.Provider, identity);
        if (owner == player) return Read(file, player);
        if (owner is not null && !force) throw new AccountException(AccountFault.AlreadyLinked, "The identity is linked to another player.");
        if (!force && file.One<string>($"SELECT id FROM identity WHERE player = {player} AND provider = {provider}") is not null)
            throw new AccountException(AccountFault.Other, $"The player has an identity of {credential.Provider} already.");
        file.Run($"DELETE FROM identity WHERE provider = {provider} AND (id = {identity} OR player = {player})");
        file.Run($"INSERT INTO identity VALUES ({provider}, {identity}, {player})");
        return Read(file, player);
    });

    public Member Unlink(IdentityProvider provider) => _member = Use((file, player) =>
        file.Run($"DELETE FROM identity WHERE player = {player} AND provider = {(long)provider}") > 0
            ? Read(file, player)
            : throw new AccountException(AccountFault.NotLinked, $"No identity of {provider} is linked."));

    /// <summary>Works on the file for the player who is signed in.</summary>
    public T Use<T>(Func<SqliteConnection, string, T> work) =>
        UseAny((file, player) => work(file, player ?? throw new AccountException(AccountFault.WrongState, "Nobody is signed in.")));

    /// <summary>The same for what needs no player.</summary>
    public T UseAny<T>(Func<SqliteConnection, string?, T> work)
    {
        var member = _member;
        return file.Use(file =>
        {
            // Another game may have deleted the player, or put an older copy of the file in its place.
            if (member is not null) Welcome(file, member);
            return work(file, member?.Id);
        });
    }

    private static void Welcome(SqliteConnection file, Member member)
    {
        if (file.One<string>($"SELECT id FROM player WHERE id = {member.Id}") is not null) return;
        if (file.One<string>($"SELECT id FROM gone WHERE id = {member.Id}") is not null) throw new AccountException(AccountFault.InvalidToken, "The player was deleted.");
        file.Run($"INSERT INTO player (id, name, created) VALUES ({member.Id}, {member.Name}, {member.Created})");
        foreach (var (provider, identity) in member.Identities) file.Run($"INSERT OR IGNORE INTO identity VALUES ({(long)provider}, {identity}, {member.Id})");
    }

    private static Member Read(SqliteConnection file, string id)
    {
        var (name, created) = file.All($"SELECT name, created FROM player WHERE id = {id}", row => (row.GetString(0), row.GetInt64(1)))[0];
        var identities = file.All($"SELECT provider, id FROM identity WHERE player = {id}", row => ((IdentityProvider)row.GetInt64(0), row.GetString(1)));
        return new(id, created, name, identities.ToDictionary(), file.One<long?>($"SELECT MAX(created) FROM notice WHERE player = {id}")?.ToString());
    }

    private string Add(SqliteConnection file)
    {
        // Never from the game's dice: two of them may fall alike.
        string id;
        do id = new string(RandomNumberGenerator.GetItems<char>(IdLetters, IdLength));
        while (file.One<string>($"SELECT id FROM player WHERE id = {id} UNION SELECT id FROM gone WHERE id = {id}") is not null);
        file.Run($"INSERT INTO player (id, created) VALUES ({id}, {options.Now})");
        return id;
    }

    private static string? Owner(SqliteConnection file, IdentityProvider provider, string identity) =>
        file.One<string>($"SELECT player FROM identity WHERE provider = {(long)provider} AND id = {identity}");

    /// <summary>The proof itself is never kept.</summary>
    private static string IdOf(Credential credential) => string.IsNullOrWhiteSpace(credential.Proof)
        ? throw new AccountException(AccountFault.InvalidCredential, "The credential is empty.")
        : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{credential.Provider}:{credential.Proof}")))[..32];
}
