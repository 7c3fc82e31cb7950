using SDL;

namespace Engine.Tests;

[Collection("System")]
public class LifetimeTests
{
    [Fact]
    public unsafe void Minimising_is_a_pause_that_stops_nothing_and_closing_ends_the_run()
    {
        var app = TestApplication.Create(new WindowOptions { Width = 300, Height = 400, Driver = "offscreen" });
        var heard = new List<string>();
        app.Lifetime.PauseChanged += isPaused => heard.Add(isPaused ? "pause" : "resume");
        app.Lifetime.Quitting += () => heard.Add("quit");
        var rates = new List<int>();
        app.FrameLimiter.TargetRate = 120;

        void Tell(SDL_EventType type)
        {
            var happened = new SDL_Event { window = new() { type = type } };
            SDL3.SDL_PushEvent(&happened);
            app.Step(0.01);
            rates.Add(app.FrameLimiter.Rate);
        }
        Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        Assert.Empty(heard);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Assert.Equal(["pause"], heard);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
        Assert.Equal([120, 30, 30, 30, 120], rates);
        Assert.False(app.Lifetime.IsQuitting);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        Assert.True(app.Lifetime.IsQuitting);
        app.Dispose();
        Assert.Equal(["pause", "resume", "quit"], heard);
    }

    [Fact]
    public void The_end_waits_for_what_is_being_written()
    {
        var app = TestApplication.Create();
        var isWritten = false;
        async Task Save()
        {
            await Task.Run(() => Thread.Sleep(50));
            isWritten = true; // On the main thread again.
        }
        app.Lifetime.Quitting += () => app.Lifetime.Await(Save());
        app.Dispose();
        Assert.True(isWritten);
    }
}
