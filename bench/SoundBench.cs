using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>What sound costs: a piece of music alone, and with twenty voices of a battle that begin again and again.</summary>
public static class SoundBench
{
    public static void Run()
    {
        using var app = Measure.Application();
        var heard = 0L;
        app.Audio.Heard += frames => heard += frames.Length;
        var random = new Random(1);
        var music = app.Scene.Create("Music").Add<AudioSource>();
        (music.Clip, music.Loop) = (AudioClip.FromSamples([.. Enumerable.Range(0, 2 * 480000).Select(i => 0.3f * MathF.Sin(i * 0.02f) + 0.01f * random.NextSingle())], 2), true);
        music.Play();
        Time("a piece of music", app, static _ => { });

        var knock = AudioClip.FromSamples([.. Enumerable.Range(0, 12000).Select(i => MathF.Exp(-i / 2000f) * MathF.Sin(i * 0.06f))]);
        var voices = Enumerable.Range(0, 20).Select(_ =>
        {
            var source = app.Scene.Create("Voice").Add<AudioSource>();
            (source.Clip, source.PlayOnAwake) = (knock, false);
            return source;
        }).ToArray();
        Time("and 80 hits a second", app, frame =>
        {
            voices[frame % 20].Play();
            if (frame % 3 == 0) voices[(frame + 10) % 20].Play();
        });
    }

    /// <summary>The quickest of many seconds, since other programs run here too.</summary>
    private static void Time(string what, Application app, Action<int> act)
    {
        for (var i = 0; i < 1200; i++) Step(i);
        var least = double.MaxValue;
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var second = 0; second < 100; second++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < 60; i++) Step(i);
            least = Math.Min(least, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Console.WriteLine($"{what,-40} {least / 10:F2} % of a core, {allocated} bytes");

        void Step(int frame)
        {
            act(frame);
            app.Audio.Run(1 / 60.0);
        }
    }
}
