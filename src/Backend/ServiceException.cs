namespace Backend;

/// <summary>A call failed: the service can't be reached, is closed, or couldn't do it.</summary>
public class ServiceException(string message, Exception? cause = null) : Exception(message, cause);

public enum AccountFault
{
    Other = 0,

    /// <summary>The stored session token is refused, and deleted by then: the next sign-in takes a credential.</summary>
    InvalidToken = 1,

    /// <summary>The credential is no credential of its provider.</summary>
    InvalidCredential = 2,

    /// <summary>The identity belongs to another player. The same credential, sent again with force, takes it away from him.</summary>
    AlreadyLinked = 3,

    /// <summary>There is nothing to unlink.</summary>
    NotLinked = 4,

    /// <summary>The call needs a signed-in player, or one who isn't.</summary>
    WrongState = 5,
}

/// <summary>The service refuses a sign-in, or a change of an account.</summary>
public sealed class AccountException(AccountFault fault, string message) : ServiceException(message)
{
    public AccountFault Fault { get; } = fault;

    /// <summary>What the player shall read about it; null when there is nothing.</summary>
    public IReadOnlyList<Notice>? Notices { get; init; }
}

public enum StoreFault
{
    Other = 0,

    /// <summary>A key or a value that the store doesn't take.</summary>
    Invalid = 1,

    /// <summary>Too many calls in a short time.</summary>
    RateLimited = 2,

    /// <summary>The store itself is in trouble; <see cref="StoreException.Reason"/> tells which.</summary>
    StoreError = 3,

    /// <summary>Another game has written since what was expected there was seen.</summary>
    Overtaken = 4,
}

/// <summary>The player's store couldn't be read or written. Nothing was changed.</summary>
/// <param name="reason">One word, as "Busy", "DiskFull" or "NoAccess".</param>
public sealed class StoreException(StoreFault fault, string reason, string message, Exception? cause = null) : ServiceException(message, cause)
{
    public StoreFault Fault { get; } = fault;
    public string Reason { get; } = reason;
}
