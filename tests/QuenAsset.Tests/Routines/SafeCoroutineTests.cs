/*
 * Tests SafeCoroutine, a routine that can be waited for, stopped and asked for its fault. It runs
 * to its first yield as soon as it starts and then goes on with the steps of its host. IsWaiting
 * turns false when it ends, is stopped, fails or loses its host, so that whatever waits on it
 * isn't stuck. Sets, tasks and cached waits are tested as further things to yield.
 */
using System.Collections;

namespace QuenAsset.Tests.Routines;

public class SafeCoroutineTests : Stage
{
    private int _steps;

    /// <summary>
    /// Raises _steps once per yield and once more at its end: Count(3) adds 1 on starting and 4 in
    /// all.
    /// </summary>
    private IEnumerator Count(int yields)
    {
        for (var i = 0; i < yields; i++)
        {
            _steps++;
            yield return null;
        }
        _steps++;
    }

    [Fact]
    public void Runs_at_once_and_waits_until_its_end()
    {
        var run = Host.StartSafeCoroutine(Count(3));
        Assert.Equal(1, _steps);
        Steps(2);
        Assert.True(run.IsWaiting && run.IsExecuted);
        Steps(1);
        Assert.False(run.IsWaiting);
        Assert.False(Host.StartSafeCoroutine(Count(0)).IsWaiting);
    }

    [Fact]
    public void Never_runs_on_a_host_that_is_hidden_or_missing()
    {
        Host.Object.SetActive(false);
        // A missing host is treated like a hidden one: the routine doesn't begin, counts as over
        // at once, and can still be stopped.
        foreach (var run in new[] { Host.StartSafeCoroutine(Count(3)), new SafeCoroutine(null, Count(3)) })
        {
            Assert.False(run.IsExecuted || run.IsWaiting);
            run.Stop();
        }
        Assert.Equal(0, _steps);
        Assert.Throws<ArgumentNullException>("routine", () => new SafeCoroutine(Host, null!));
    }

    [Fact]
    public void Hiding_the_host_ends_it_for_good()
    {
        var run = Host.StartSafeCoroutine(Count(9));
        Host.Object.SetActive(false);
        Assert.False(run.IsWaiting);
        // Showing the host again must not revive the routine.
        Host.Object.SetActive(true);
        Steps(2);
        Assert.False(run.IsWaiting);
        Assert.Equal(1, _steps);
    }

    [Fact]
    public void An_exception_ends_it_and_all_that_wait_for_it()
    {
        static IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("no such mode");
        }
        // The 100 is reached only if the wait ends without a fault; the finally block must run
        // whether the routine fails or is stopped.
        IEnumerator Hold(object on)
        {
            try
            {
                yield return on;
                _steps = 100;
            }
            finally
            {
                _steps++;
            }
        }
        var run = Host.StartSafeCoroutine(Fail());
        // The fault travels from run through the routine waiting on it and the set to this one.
        // The null entry is skipped.
        var last = Host.StartSafeCoroutine(Hold(new SafeCoroutineSet(null, Host.StartSafeCoroutine(Wait(run)), Host.StartSafeCoroutine(Count(3)))));
        // AnyEnd waits for the end, good or bad, and doesn't pass the fault on.
        var any = Host.StartSafeCoroutine(Wait(run.AnyEnd));
        Steps(5);
        Assert.All([run, last], failed => Assert.Equal("no such mode", failed.Fault!.Message));
        // Count(3) adds 4 and the finally block 1.
        Assert.Equal((5, null, false), (_steps, any.Fault, any.IsWaiting)); // It waited for all, and put back what it held.

        var stopped = Host.StartSafeCoroutine(Hold(Host.StartSafeCoroutine(Count(9))));
        stopped.Stop();
        stopped.Stop();
        // From 5, the start of Count(9) adds one and the finally block another. The second Stop
        // adds nothing.
        Assert.Equal(7, _steps);
    }

    [Fact]
    public void The_lasting_host_is_there_when_needed()
    {
        // Reading the host creates it when there is none; setting it replaces the one used by the
        // whole process.
        var host = Surroundings.Host;
        Assert.True(host.StartSafeCoroutine(Count(2)).IsWaiting);
        Assert.Same(host, Surroundings.Host);
        Surroundings.Host = Host;
        Assert.Same(Host, Surroundings.Host);
    }

    [Fact]
    public void Can_stop_itself()
    {
        SafeCoroutine? run = null;
        IEnumerator Quit()
        {
            // This yield is needed: the first part runs inside StartSafeCoroutine, before run has
            // been assigned.
            yield return null;
            run!.Stop();
            yield return null;
            _steps++;
        }
        run = Host.StartSafeCoroutine(Quit());
        Steps(4);
        Assert.False(run.IsWaiting);
        Assert.Equal(0, _steps);
    }

    [Fact]
    public void Waits_for_all_of_a_set_and_for_tasks()
    {
        var last = Host.StartSafeCoroutine(Count(4));
        // One ended entry, one null and one running: the last alone keeps the set waiting.
        var set = new SafeCoroutineSet(Host.StartSafeCoroutine(Count(0)), null, last);
        Assert.True(set.IsWaiting);
        last.Stop();
        Assert.False(set.IsWaiting || new SafeCoroutineSet().IsWaiting);

        var source = new TaskCompletionSource();
        var task = new WaitForTask(source.Task);
        Assert.True(task.IsWaiting);
        // A cancelled task counts as finished and doesn't throw into the waiting routine.
        source.SetCanceled();
        Assert.False(task.IsWaiting);
    }

    [Fact]
    public void Shared_waits_serve_routines_that_began_at_different_times()
    {
        IEnumerator Wait()
        {
            yield return YieldInstructionCache.WaitForSeconds(0.5f);
            _steps++;
        }
        // 0 and -0 are equal but differ in their bits, so a cache keyed by bits would hold two
        // entries.
        Assert.Same(YieldInstructionCache.WaitForSeconds(0f), YieldInstructionCache.WaitForSeconds(-0f));
        Host.StartRoutine(Wait());
        App.Step(0.3);
        // Both routines yield the same cached object, so it can't hold a start time of its own.
        // The first is due at 0.5 seconds, the second at 0.8: after 0.6 one is through, after 0.9
        // both are.
        Host.StartRoutine(Wait());
        App.Step(0.3);
        Assert.Equal(1, _steps);
        App.Step(0.3);
        Assert.Equal(2, _steps);
    }

    private static IEnumerator Wait(object on)
    {
        yield return on;
    }
}
