/*
 * Holds the signed-in member and puts sign-in, sign-out, link and unlink on the line as calls: the
 * work runs against the members, then the answer handler changes the state here and raises the
 * events. Take is the one place that stores a member, and it writes the session token at the same
 * time, so the two stay in step. An expiry leaves the member in place but makes IsAuthorized false
 * until a sign-in succeeds.
 */
namespace Backend.Local;

/// <summary>What the game sees of the players. All but the calls' own work happens on the main thread.</summary>
internal sealed class LocalAccounts(ServiceOptions options, CallLine line, Members members, Action afterSignOut) : IAccounts
{
    /// <summary>What tokens are good for.</summary>
    public const string Session = "session", Access = "access";

    private static readonly TimeSpan AccessLength = TimeSpan.FromHours(12);

    private readonly Tokens _tokens = new(options.Key);
    private Member? _member;
    private bool _isExpired;

    public event Action? SignedIn;
    public event Action<Exception>? SignInFailed;
    public event Action? SignedOut;
    public event Action? Expired;

    public bool IsSignedIn => _member is not null;
    public bool IsAuthorized => IsSignedIn && !_isExpired;
    public string? PlayerId => _member?.Id;
    public string? PlayerName => _member?.Name;
    public IReadOnlyDictionary<IdentityProvider, string>? Identities => _member?.Identities;
    /// <summary>
    /// Made anew at each read. Its time is the end, twelve hours on, which SupportDesk compares
    /// with the clock; a session token carries the member's time of creation in that place.
    /// </summary>
    public string? AccessToken => _member is { } member ? _tokens.Make(Access, member.Id, options.Now + AccessLength.Ticks) : null;
    public string? LastNotice => _member?.LastNotice;
    public bool HasSessionToken => !string.IsNullOrEmpty(options.Session.Token);

    public void ClearSessionToken() => options.Session.Token = null;

    public Task SignIn()
    {
        // Read before the call begins: the session keeper belongs to the main thread, and the work
        // must not touch it.
        var token = options.Session.Token;
        return SignIn(() =>
        {
            if (string.IsNullOrEmpty(token)) return members.SignInNew();
            var (player, created) = _tokens.Read(Session, token) ?? throw new AccountException(AccountFault.InvalidToken, "The session is not of this service.");
            return members.SignIn(Member.FromWords(player, created));
        });
    }

    public Task SignIn(Credential credential) => SignIn(() => members.SignIn(credential));

    public Task SignOut(bool clearCredentials) => line.Call(
        () =>
        {
            members.SignOut();
            return true;
        },
        onAnswer: _ =>
        {
            // Cleared before the event, so listeners already find IsSignedIn false. Without
            // clearCredentials the token stays for a later SignIn().
            _member = null;
            if (clearCredentials) ClearSessionToken();
            Raise(SignedOut, handler => handler());
            afterSignOut();
        },
        isOwn: true);

    public Task Link(Credential credential, bool force) => line.Call(() => members.Link(credential, force), Take, Notice);
    public Task Unlink(IdentityProvider provider) => line.Call(() => members.Unlink(provider), Take, Notice);

    /// <summary>Looks whether a fault tells that the session is over.</summary>
    public void Notice(Exception fault)
    {
        // Several calls under way may all bring this fault. The first makes IsAuthorized false and
        // the rest stop here, so Expired is raised no more than once for each sign-in.
        if (fault is not AccountException { Fault: AccountFault.InvalidToken } || !IsAuthorized) return;
        _isExpired = true;
        ClearSessionToken();
        Raise(Expired, handler => handler());
    }

    private Task SignIn(Func<Member> work) => line.Call(
        work,
        onAnswer: member =>
        {
            // Has to be worked out before Take overwrites the member. B after A gives true; A
            // after A, or anybody after nobody, gives false.
            var isOther = _member is { } before && before.Id != member.Id;
            _isExpired = false;
            Take(member);
            Raise(SignedIn, handler => handler());
            if (isOther) afterSignOut();
        },
        onFault: fault =>
        {
            // The next attempt must not fail of it again.
            if (fault is AccountException { Fault: AccountFault.InvalidToken }) ClearSessionToken();
            Raise(SignInFailed, handler => handler(fault));
        });

    private void Take(Member member)
    {
        _member = member;
        // The token is built from the member's words, so a changed member needs a new one; Link
        // and Unlink come through here for that.
        options.Session.Token = _tokens.Make(Session, member.ToWords(), member.Created);
    }

    /// <summary>Whatever one listener does, the others and the call go on.</summary>
    private void Raise<T>(T? handlers, Action<T> call) where T : Delegate
    {
        // A null delegate is enumerated as an empty list, so an event without listeners needs no
        // check.
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { call(handler); }
            catch (Exception fault) { options.Log(fault.ToString(), true); }
        }
    }
}
