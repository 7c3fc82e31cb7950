using Microsoft.Data.Sqlite;

namespace Backend.Local;

/// <summary>The online service as a part of the game. It begins at once, on a thread of its own, and needs no network.</summary>
public sealed partial class LocalService : IOnlineService
{
    private readonly ServiceOptions _options;
    private readonly CallLine _line;
    private readonly Members _members;
    private readonly LocalAccounts _accounts;
    private readonly SupportDesk _desk;

    public LocalService(ServiceOptions options)
    {
        _options = options;
        Tester = new();
        _line = new(options, Tester);
        var file = new ServiceFile(options);
        _members = new(options, file);
        var content = new KeptContent(options);
        _accounts = new(options, _line, _members, () => _line.Post(() => file.Copy(isWanted: true)));
        _desk = new(options, content);
        Start = new LocalStart(options, _line, file, Tester, _desk);
        Store = new LocalStore(this, () => _line.Post(() => file.Copy(isWanted: false)));
        var board = new Board(options, content);
        Functions = new LocalFunctions(options, content, board, this, () => _line.Post(() => file.Copy(isWanted: false)));
        Ranks = new LocalRanks(this, board);
        Settings = new LocalSettings(options, content, _line, Tester);
        Notices = new LocalNotices(this, _accounts);
        // The first use of the file takes its time, which nobody has to wait for yet.
        _line.Post(() => file.Use(static _ => { }));
        _line.Post(() => _ = content.Value);
    }

    /// <summary>For tests of the game.</summary>
    public ServiceTester Tester { get; }

    public IServiceStart Start { get; }
    public IAccounts Accounts => _accounts;
    public IPlayerStore Store { get; }
    public IServerFunctions Functions { get; }
    public IRanks Ranks { get; }
    public IRemoteSettings Settings { get; }
    public INotices Notices { get; }

    public void Dispose()
    {
        _desk.Dispose();
        _line.Dispose();
    }

    /// <summary>A call for the player who is signed in.</summary>
    internal Task<T> Call<T>(Func<SqliteConnection, string, T> work) => _line.Call(() => _members.Use(work), onFault: _accounts.Notice);

    /// <summary>A call that needs no player, and is told of one.</summary>
    internal Task<T> CallForAny<T>(Func<SqliteConnection, string?, T> work) => _line.Call(() => _members.UseAny(work), onFault: _accounts.Notice);
}
