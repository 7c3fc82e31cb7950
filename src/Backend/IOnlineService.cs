namespace Backend;

/// <summary>
/// The online service, as the game sees it: seven parts, and nothing else. Calls are made on the main thread and carried out one
/// after the other, in the order in which they were made. Each is answered exactly once, there too, in a later frame. What fails
/// throws a <see cref="ServiceException"/>.
/// </summary>
public interface IOnlineService : IDisposable
{
    IServiceStart Start { get; }
    IAccounts Accounts { get; }
    IPlayerStore Store { get; }
    IServerFunctions Functions { get; }
    IRanks Ranks { get; }
    IRemoteSettings Settings { get; }
    INotices Notices { get; }
}

/// <summary>Whether there is a service, and how it begins.</summary>
public interface IServiceStart
{
    /// <summary>There is a way to it now. Without one all calls fail.</summary>
    bool IsReachable { get; }

    /// <summary>It is ready for calls of the other parts, which fail before.</summary>
    bool IsInitialized { get; }

    /// <summary>Who the player was in the save, for those who run the service.</summary>
    string? ExternalUserId { get; set; }

    /// <summary>Comes first, and may be tried again after a failure.</summary>
    Task Initialize(string environment);

    /// <summary>The address of a page or an answer that the service gives to a browser, by its path, as "/portals/finder". It is open for some minutes.</summary>
    Task<Uri> GetAddress(string path);
}

/// <summary>What the operators' messages for one player say. All are texts as the service wrote them.</summary>
/// <param name="CreatedAt">A whole number that grows with time.</param>
public sealed record Notice(string? Id, string? CaseId, string? Message, string? PlayerId, string? ProjectId, string? Type, string? CreatedAt);

/// <summary>Notices to one player, such as why he is banned.</summary>
public interface INotices
{
    /// <summary>The newest <see cref="Notice.CreatedAt"/> as of the last sign-in; null when there never was a notice.</summary>
    string? LastDate { get; }

    /// <summary>Those of the signed-in player, the oldest first.</summary>
    Task<IReadOnlyList<Notice>> Load();
}
