/*
 * Runs a LocalService for a test and plays the game's part towards it: clock, session, log,
 * packing and the queue that answers come back through. The service puts its answers into that
 * queue, and they are run only while a test is inside Wait, on the test's own thread. A test
 * therefore creates a run, signs in, and passes each task to Wait or Fails. Several runs may share
 * one folder, but the run that created it deletes it, so that one must be disposed last.
 */
using System.Collections.Concurrent;
using Newtonsoft.Json.Linq;

/// <summary>A game's end of the service: a clock that stands until it is told, and a main thread that is this one.</summary>
internal sealed class ServiceRun : TimeProvider, ICallKeeper, ISessionKeeper, IDisposable
{
    private readonly ConcurrentQueue<Action> _answers = new();
    private readonly string? _ownFolder;

    /// <param name="isPatient">On a busy machine another run may hold the same file for longer than a player would wait.</param>
    public ServiceRun(
        string? folder = null, ServiceContent? content = null, string? token = null, DateTimeOffset? start = null, TimeZoneInfo? zone = null, TimeSpan? longestCall = null, bool isPatient = true)
    {
        (Now, LocalTimeZone, Token) = (start ?? new(2026, 3, 2, 9, 0, 0, TimeSpan.Zero), zone ?? TimeZoneInfo.Utc, token);
        // Set only for a folder made here, which tells Dispose what it may delete.
        if (folder is null) _ownFolder = Directory.CreateTempSubdirectory("service-").FullName;
        Folder = folder ?? _ownFolder!;
        var options = new ServiceOptions
        {
            Folder = Folder, Calls = this, Session = this, Key = () => "0123456789abcdef"u8.ToArray(), Pack = Pack, Content = () => content ?? new(), LongestCall = longestCall ?? TimeSpan.FromMinutes(1),
            Time = this, Version = new(1, 2, 3), IsLasting = false, Log = (line, _) => Log.Enqueue(line),
        };
        Service = new LocalService(isPatient ? options with { LongestHold = TimeSpan.FromSeconds(30) } : options);
    }

    public string Folder { get; }
    public string File => Path.Combine(Folder, "service.db");
    public LocalService Service { get; }
    public DateTimeOffset Now { get; set; }
    /// <summary>
    /// The service keeps its session here. A second run on the same folder that is given this token
    /// signs in as the same player.
    /// </summary>
    public string? Token { get; set; }

    /// <summary>The service stands still where it packs something, until this is released.</summary>
    public SemaphoreSlim? Held { get; set; }

    public ConcurrentQueue<string> Log { get; } = new();

    public override TimeZoneInfo LocalTimeZone { get; }
    /// <summary>
    /// Only the date and the zone are replaced; timers and timestamps of TimeProvider still go by
    /// the machine's clock.
    /// </summary>
    public override DateTimeOffset GetUtcNow() => Now;

    private string Pack(string json)
    {
        // Each packing uses up one release while Held is set, so a single Release lets a single
        // packing through.
        Held?.Wait();
        return "packed " + json;
    }

    Action<Action> ICallKeeper.Begin() => _answers.Enqueue;

    /// <summary>Gives out the answers until a call has ended.</summary>
    public T Wait<T>(Task<T> call)
    {
        // The cast picks the overload below; without it this method would call itself for ever.
        Wait((Task)call);
        return call.Result;
    }

    public void Wait(Task call)
    {
        // Answers run only inside Wait, so a task that has ended by now was answered too early. A
        // task whose answer an earlier Wait already ran fails here too.
        Assert.False(call.IsCompleted, "The answer came inside the call.");
        for (var i = 0; !call.IsCompleted; i++)
        {
            if (_answers.TryDequeue(out var answer)) answer();
            else Thread.Sleep(1);
            Assert.True(i < 60_000, "The call has no answer.");
        }
        // Throws the call's own exception and not an AggregateException. Fails needs that, as
        // Assert.Throws accepts exactly T and no derived type.
        call.GetAwaiter().GetResult();
    }

    public T Fails<T>(Func<Task> call) where T : Exception => Assert.Throws<T>(() => Wait(call()));

    public string Call(string name, string? key = null, object? value = null) =>
        Wait(Service.Functions.Call(name, key is null ? null : new Dictionary<string, object> { [key] = value! }));

    public JToken Json(string name, string? key = null, object? value = null) => JToken.Parse(Call(name, key, value));

    public static Credential Google(string name) => new(IdentityProvider.GooglePlayGames, name);

    public void Save(string key, StoredValue value) => Wait(Service.Store.Save(new Dictionary<string, StoredValue> { [key] = value }));
    public string? Load(string key) => Wait(Service.Store.Load([key]))!.GetValueOrDefault(key)?.AsText();

    public void Dispose()
    {
        // The service has to let go of its file before the folder can be deleted. Some tests have
        // disposed the service already, so a second time must do no harm.
        Service.Dispose();
        if (_ownFolder is not null) Directory.Delete(_ownFolder, true);
    }
}
