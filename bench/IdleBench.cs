/*
 * Plays a real battle in an offscreen window on a temporary data folder and prints the processor
 * time it takes, as a share of one core. Run queues the work on the main thread before app.Run
 * blocks: after 15 seconds Measure takes the first figure, then Tell reports a minimized window,
 * and a second Measure ends by quitting the application, which lets Run return and delete the
 * folder.
 */
using System.Diagnostics;
using Engine;
using HollowLantern;
using SDL;

namespace Bench;

/// <summary>What a battle with all weapons takes of a processor core in real time, seen and put away.</summary>
public static class IdleBench
{
    private const int Seconds = 20;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        using (var app = new Application(new ApplicationOptions
        {
            ContentFolder = "build/content", DataFolder = folder, Seed = 1, Window = new() { Width = 462, Height = 1002, Driver = "offscreen" },
        }))
        {
            app.Log.ConsoleLevel = LogLevel.Error;
            Main.Open(app);
            CommandRunner.Instance.Run("play; wait 6; game AddGold 1e6; " +
                string.Join("; ", Enumerable.Range(0, 5).Select(slot => $"game BuyWeapon {5002 + slot}; game SetWeapon {slot} {5002 + slot}")));
            app.MainThread.After(15, () => Measure("seen", () =>
            {
                Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
                app.MainThread.After(2, () => Measure("put away", app.Lifetime.Quit));
            }));
            app.Run();

            void Measure(string what, Action next)
            {
                using var process = Process.GetCurrentProcess();
                var (time, start) = (process.TotalProcessorTime, Stopwatch.GetTimestamp());
                app.MainThread.After(Seconds, () =>
                {
                    // Without this the second reading could be one the Process object has kept.
                    // One second of processor time in 20 gives 5 %, and several busy threads can
                    // push it over 100.
                    process.Refresh();
                    Console.WriteLine($"a battle {what,-9} {(process.TotalProcessorTime - time) / Stopwatch.GetElapsedTime(start) * 100:F1} % of a core");
                    next();
                });
            }
        }
        Directory.Delete(folder, recursive: true);
    }

    private static unsafe void Tell(SDL_EventType type)
    {
        var happened = new SDL_Event { window = new() { type = type } };
        SDL3.SDL_PushEvent(&happened);
    }
}
