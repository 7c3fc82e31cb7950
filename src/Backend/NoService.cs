namespace Backend;

/// <summary>Stands for the service where there is none, as in tools and in the gallery: nobody is signed in, and every call fails.</summary>
public sealed class NoService : IOnlineService, IServiceStart, IAccounts, IPlayerStore, IServerFunctions, IRanks, IRemoteSettings, INotices
{
    public static readonly NoService Instance = new();

    private NoService() { }

    public event Action? SignedIn { add { } remove { } }
    public event Action<Exception>? SignInFailed { add { } remove { } }
    public event Action? SignedOut { add { } remove { } }
    public event Action? Expired { add { } remove { } }
    public event Action<SettingsAnswer>? Completed { add { } remove { } }

    public IServiceStart Start => this;
    public IAccounts Accounts => this;
    public IPlayerStore Store => this;
    public IServerFunctions Functions => this;
    public IRanks Ranks => this;
    public IRemoteSettings Settings => this;
    public INotices Notices => this;

    public bool IsReachable => false;
    public bool IsInitialized => false;
    public string? ExternalUserId { get; set; }
    public bool IsSignedIn => false;
    public bool IsAuthorized => false;
    public string? PlayerId => null;
    public string? PlayerName => null;
    public IReadOnlyDictionary<IdentityProvider, string>? Identities => null;
    public string? AccessToken => null;
    public bool HasSessionToken => false;
    public string? LastDate => null;

    public Task Initialize(string environment) => Refuse<bool>();
    public Task<Uri> GetAddress(string path) => Refuse<Uri>();
    public void ClearSessionToken() { }
    public Task SignIn() => Refuse<bool>();
    public Task SignIn(Credential credential) => Refuse<bool>();
    public Task SignOut(bool clearCredentials) => Task.CompletedTask;
    public Task Link(Credential credential, bool force) => Refuse<bool>();
    public Task Unlink(IdentityProvider provider) => Refuse<bool>();
    public Task Save(IReadOnlyDictionary<string, StoredValue> values, ExpectedNumber? expected = null) => Refuse<bool>();
    public Task<IReadOnlyDictionary<string, StoredValue>?> Load(IEnumerable<string> keys) => Refuse<IReadOnlyDictionary<string, StoredValue>?>();
    public Task Delete(string key) => Refuse<bool>();
    public Task<string> Call(string name, IReadOnlyDictionary<string, object>? arguments = null) => Refuse<string>();
    public Task<RankEntry?> LoadOwn(string board) => Refuse<RankEntry?>();
    public Task<IReadOnlyList<RankEntry>> LoadAround(string board, int range) => Refuse<IReadOnlyList<RankEntry>>();
    public Task<IReadOnlyList<RankEntry>> LoadPage(string board, int offset, int limit) => Refuse<IReadOnlyList<RankEntry>>();
    public void SetEnvironment(string id) { }
    public Task Fetch() => Task.CompletedTask;
    public Task<IReadOnlyList<Notice>> Load() => Refuse<IReadOnlyList<Notice>>();
    public void Dispose() { }

    private static Task<T> Refuse<T>() => Task.FromException<T>(new ServiceException("There is no online service here."));
}
