using System.Collections.Concurrent;
using System.Diagnostics;

namespace Backend.Local;

/// <summary>Carries calls out one after the other, on a thread of its own, and answers each exactly once.</summary>
internal sealed class CallLine : IDisposable
{
    /// <summary>So long the end of the game may wait for the call that is under way.</summary>
    private static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(0.3);

    private readonly ServiceOptions _options;
    private readonly ServiceTester _tester;
    private readonly BlockingCollection<Action> _calls = [];
    private readonly Thread _thread;
    private volatile bool _isClosed;

    /// <summary>When the call that is under way began; 0 between calls.</summary>
    private long _busySince;

    public CallLine(ServiceOptions options, ServiceTester tester)
    {
        (_options, _tester) = (options, tester);
        _thread = new Thread(Run) { Name = "Online service", IsBackground = true };
        _thread.Start();
    }

    /// <summary>Work that nobody waits for.</summary>
    public void Post(Action work) => TryAdd(() => Guard(work));

    /// <param name="work">Runs on the service's thread.</param>
    /// <param name="onAnswer">Runs on the main thread before the call ends, with the answer.</param>
    /// <param name="onFault">The same for a call that fails.</param>
    /// <param name="isOwn">Nothing is asked of the service, so it works without a way there.</param>
    public Task<T> Call<T>(Func<T> work, Action<T>? onAnswer = null, Action<Exception>? onFault = null, bool isOwn = false)
    {
        var source = new TaskCompletionSource<T>();
        var giveBack = _options.Calls.Begin();
        var fault = isOwn ? null : _tester.TakeFault();
        var isAnswered = 0;
        Timer deadline = null!;
        deadline = new(_ => Answer(Fail(new("The online service doesn't answer."))));
        if (IsStuck) Answer(Fail(new("The online service still doesn't answer.")));
        else if (!TryAdd(() => Answer(Carry(work)))) Answer(Fail(new("The online service is closed.")));
        else if (isAnswered == 0) StartDeadline();
        return source.Task;

        // What comes too late is dropped: the game has gone on without it.
        void Answer(Action answer)
        {
            if (Interlocked.Exchange(ref isAnswered, 1) != 0) return;
            deadline.Dispose();
            giveBack(answer);
        }

        void StartDeadline()
        {
            try { deadline.Change(_options.LongestCall, Timeout.InfiniteTimeSpan); }
            catch (ObjectDisposedException) { /* The answer has just come. */ }
        }

        Action Carry(Func<T> work)
        {
            try
            {
                var result = fault is null ? work() : throw fault;
                return () =>
                {
                    Guard(() => onAnswer?.Invoke(result));
                    source.SetResult(result);
                };
            }
            catch (ServiceException e)
            {
                return Fail(e);
            }
            catch (Exception e)
            {
                _options.Log(e.ToString(), true); // A fault of the service itself.
                return Fail(new(e.Message, e));
            }
        }

        Action Fail(ServiceException e) => () =>
        {
            Guard(() => onFault?.Invoke(e));
            source.SetException(e);
        };
    }

    /// <summary>
    /// Finishes the call that is under way, if that doesn't take long. Those behind it are given up: nobody is there any more to take
    /// what they would give out.
    /// </summary>
    public void Dispose()
    {
        _isClosed = true;
        _calls.CompleteAdding();
        // Whoever cleans up after a test needs the folder to be quiet.
        _thread.Join(_options.IsLasting ? LongestEnd : TimeSpan.FromSeconds(10));
    }

    /// <summary>A call has been under way for about as long as anybody waits, so who comes now needn't wait at all.</summary>
    private bool IsStuck => Volatile.Read(ref _busySince) is not 0 and var since && Stopwatch.GetElapsedTime(since) > _options.LongestCall * 0.9;

    private void Run()
    {
        foreach (var call in _calls.GetConsumingEnumerable())
        {
            Volatile.Write(ref _busySince, Stopwatch.GetTimestamp());
            if (!_isClosed) call();
            Volatile.Write(ref _busySince, 0);
        }
    }

    private bool TryAdd(Action call)
    {
        if (_calls.IsAddingCompleted) return false;
        _calls.Add(call);
        return true;
    }

    private void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (StoreException e)
        {
            // The next call tries again, and tells the game if it fails.
            _options.Log($"The online service's file can't be used ({e.Reason}): {e.Message}", false);
        }
        catch (Exception e)
        {
            _options.Log(e.ToString(), true);
        }
    }
}
