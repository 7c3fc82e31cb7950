/*
 * Writes four popups with the same rows, registers them as resources and measures how long they
 * take to open. They differ in when they are first opened and in whether they are cached: one
 * right after the title, one cold after another has warmed the code, one made anew each time, one
 * kept. Open and Close drive the game frame by frame, and Report repeats them for a median. At the
 * end the kept one stays open and its plain frames are timed.
 */
using System.Diagnostics;
using System.Text;
using Engine;
using HollowLantern;

namespace Bench;

/// <summary>Popups of 300 objects, made of the game's own pieces: opened cold and warm, and standing open.</summary>
public static class ScreenBench
{
    private const int Rows = 37;

    public static void Run()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content" });
        var app = run.App;
        Main.Open(app);
        // The screens are classes of this assembly, and the markup names them by type, so the game
        // has to know it before one is opened.
        app.Types.AddAssembly(typeof(ScreenBench).Assembly);
        app.Log.ConsoleLevel = LogLevel.Error;
        // The path "Bench/" plus the name must match the UIResourcePath of the class, and the name
        // plus "Screen" its type.
        foreach (var name in (string[])["First", "Cold", "Fresh", "Kept"]) app.Resources.Replace("Bench/" + name, Templates.ObjectKind, Encoding.UTF8.GetBytes(Write(name)));
        run.Run(2); // Up to the title.

        // The parts are evaluated from left to right: the popup is open by the time its objects
        // are counted.
        Console.WriteLine($"{"the first popup after the title",-58} {Open<FirstScreen>(run):F1} ms, of {Count(UIManager.Instance.GetOpenedUI<FirstScreen>()!.Object)} objects");
        Close(run);
        // Sixty rounds with another popup warm up the shared code, so that for ColdScreen only its
        // own markup and objects are new.
        for (var i = 0; i < 60; i++)
        {
            Open<FreshScreen>(run);
            Close(run);
        }
        Thread.Sleep(500);
        Console.WriteLine($"{"another one, read and opened for the first time",-58} {Open<ColdScreen>(run):F1} ms");
        Close(run);
        Report<FreshScreen>(run, "the same again, made anew");
        Report<KeptScreen>(run, "the same again, kept");

        // Stays open from here on and gets a second to settle.
        Open<KeptScreen>(run);
        run.Run(1);
        MainManager.Instance.Enabled = false; // What the game does each second is no cost of the screen.
        Measure.Frames("standing open", () => app.Step(1 / 60.0));
    }

    /// <summary>The longest frame until the screen is there, in milliseconds.</summary>
    private static double Open<T>(Driver run) where T : UIBase
    {
        var longest = 0.0;
        var isOpen = false;
        while (!isOpen)
        {
            var start = Stopwatch.GetTimestamp();
            // Asked within the measured time, and again in a later frame if the popup is neither
            // open nor loading. The loop ends only through the callback, which may come some
            // frames later.
            if (UIManager.Instance.GetOpenedUI<T>() is null && !UIManager.Instance.IsResourceLoading) UIManager.Instance.OpenUI<T>(onEnd: _ => isOpen = true);
            run.Step();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return longest;
    }

    private static void Close(Driver run)
    {
        UIManager.Instance.CloseUI();
        // Gives the closing 0.3 seconds of play, so that the next opening starts without it.
        run.Run(0.3);
    }

    private static void Report<T>(Driver run, string what) where T : UIBase
    {
        var times = new double[40];
        for (var i = 0; i < times.Length; i++)
        {
            times[i] = Open<T>(run);
            Close(run);
        }
        // Sorted, so that places 20 and 36 of the 40 are the median and the 90 % mark.
        Array.Sort(times);
        Console.WriteLine($"{what,-58} median {times[times.Length / 2]:F1} ms, 90 % {times[times.Length * 9 / 10]:F1} ms");
    }

    /// <summary>
    /// Counts the object itself and all below it, active or not.
    /// </summary>
    private static int Count(SceneObject top) => 1 + top.Children.Sum(Count);

    private static string Write(string name)
    {
        // The same body for each name; only the type and the title change, which keeps the popups
        // comparable.
        var text = new StringBuilder($"<Popup is='{name}Screen' title='{name}' height='1200'><VerticalLayout at='left 20 right 20 top 60' size='1100' spacing='6' controlsWidth='true' expandsWidth='true'>");
        for (var i = 0; i < Rows; i++)
            text.Append($"""
                <Group size="640 96">
                  <Image at="left 4" size="88" sprite="Icon/atlas_icon/bg_gr_rare"><Image margin="14" sprite="Toy/fire"/></Image>
                  <Label at="left 110 top 10" size="300 34" fontSize="28" text="Comet wand {i}"/>
                  <Label at="left 110 top 48" size="300 30" color="note" text="+{i * 7}.5 % power"/>
                  <SmallKey at="right 10" size="180 66" text="{i}.4ac"/>
                </Group>
                """);
        return text.Append("</VerticalLayout></Popup>").ToString();
    }
}

/// <summary>
/// NonCaching, like the next two; each class has a resource of its own, so opening one doesn't read
/// another's.
/// </summary>
[UIResourcePath("Bench", "First"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class FirstScreen : UIPopup;

[UIResourcePath("Bench", "Cold"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class ColdScreen : UIPopup;

[UIResourcePath("Bench", "Fresh"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class FreshScreen : UIPopup;

/// <summary>
/// Differs from FreshScreen only in caching, so the gap between their two reports is what keeping a
/// popup saves.
/// </summary>
[UIResourcePath("Bench", "Kept"), UIManage(UIInstanceType.Single, UICachingType.Caching)]
public sealed class KeptScreen : UIPopup;
