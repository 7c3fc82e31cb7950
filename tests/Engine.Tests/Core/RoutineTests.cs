using System.Collections;

namespace Engine.Tests;

public class RoutineTests
{
    private class Host : Component;

    [Fact]
    public void A_routine_runs_its_first_step_at_once_and_then_one_a_frame()
    {
        using var app = TestApplication.Create();
        var host = app.Scene.Create("host").Add<Host>();
        var log = new List<int>();
        IEnumerator Inner() { log.Add(10); yield return null; log.Add(11); }
        IEnumerator Outer() { log.Add(1); yield return null; log.Add(2); yield return Inner(); log.Add(3); }
        var routine = host.StartRoutine(Outer());
        Assert.Equal([1], log);
        app.Steps(1);
        Assert.Equal([1, 2, 10], log);
        app.Steps(1);
        Assert.Equal([1, 2, 10, 11, 3], log);
        Assert.True(routine.IsFinished);
    }

    [Fact]
    public void One_timed_wait_serves_many_routines()
    {
        using var app = TestApplication.Create();
        var host = app.Scene.Create("host").Add<Host>();
        var wait = new WaitForSeconds(1f);
        var ends = new List<(string, long)>();
        IEnumerator Waiter(string name) { yield return wait; ends.Add((name, app.Clock.Frame)); }
        host.StartRoutine(Waiter("a"));
        app.Steps(5, 0.1);
        host.StartRoutine(Waiter("b"));
        app.Clock.TimeScale = 0.5f;
        app.Steps(30, 0.1);
        Assert.Equal([("a", 15L), ("b", 25L)], ends);
    }

    [Fact]
    public void Whoever_waits_is_released_however_the_routine_ends()
    {
        using var app = TestApplication.Create();
        app.Log.ConsoleLevel = LogLevel.Error + 1;
        var main = app.Scene.Create("main").Add<Host>();
        IEnumerator Endless() { while (true) yield return null; }
        IEnumerator Failing() { yield return null; throw new InvalidOperationException(); }
        var hidden = app.Scene.Create("hidden").Add<Host>();
        var doomed = app.Scene.Create("doomed").Add<Host>();
        Routine[] inner =
        [
            hidden.StartRoutine(Endless()), doomed.StartRoutine(Endless()), main.StartRoutine(Failing()), main.StartRoutine(Endless()),
        ];
        IEnumerator Wait(Routine on) { yield return on; }
        var outer = inner.Select(on => main.StartRoutine(Wait(on))).ToArray();
        app.Steps(1);
        Assert.All([outer[0], outer[1], outer[3]], o => Assert.False(o.IsFinished));
        hidden.Object.SetActive(false);
        app.Scene.Destroy(doomed.Object);
        inner[3].Stop();
        app.Steps(2);
        Assert.All(outer, o => Assert.True(o.IsFinished));
        Assert.NotNull(inner[2].Fault);
        hidden.Object.SetActive(true);
        Assert.False(inner[0].IsWaiting);
        Assert.True(main.StartRoutine(Wait(inner[0])).IsFinished);
    }

    private sealed class Caller : Component
    {
        public long CalledIn, CameIn;

        protected override void OnUpdate()
        {
            if (CalledIn > 0) return;
            CalledIn = App.Clock.Frame;
            App.MainThread.After(0f, () => CameIn = App.Clock.Frame);
        }
    }

    [Fact]
    public void A_call_that_is_due_at_once_comes_in_the_next_frame()
    {
        using var app = TestApplication.Create();
        var caller = app.Scene.Create("caller").Add<Caller>();
        app.Steps(3);
        Assert.Equal(caller.CalledIn + 1, caller.CameIn);
    }

    [Fact]
    public async Task Tasks_come_back_to_the_frame()
    {
        using var app = TestApplication.Create();
        var frames = new List<long>();
        async Task Work()
        {
            await app.MainThread.NextFrame();
            frames.Add(app.Clock.Frame);
            await Task.Run(() => { });
            frames.Add(app.Clock.Frame);
        }
        Task? work = null;
        app.MainThread.Post(() => work = Work());
        while (work is not { IsCompleted: true }) { app.Step(0.01); Thread.Sleep(1); } // A busy machine takes its time.
        await work!;
        Assert.Equal(2, frames[0]);
        Assert.True(frames[1] >= 2);
    }
}
