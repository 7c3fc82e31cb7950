/*
 * Plays the game in a second process and steers it from a test. On the test's side, methods such
 * as Start and Earn send one line through Do, which waits for the report and updates Things,
 * GivenUp and Questions. On the other side, RunAsChild reads those lines in a loop, acts on a game
 * of its own and writes one report per act. Start has to come before the other acts; after End the
 * process lives on and can start a game again, after Kill a new one is needed.
 */
using System.Diagnostics;
using System.Globalization;
using Engine;

namespace HollowLantern.Desktop.Tests;

/// <summary>
/// A computer of the player's: a process with a data folder of its own, so that several can play at the same time. It earns
/// numbered things, and tells after each act what its game holds.
/// </summary>
internal sealed class Machine : IDisposable
{
    /// <summary>
    /// The first marks a command line as meant for RunAsChild; the second begins the state keys of
    /// earned things, so thing 7 is kept as "earned_7".
    /// </summary>
    private const string Word = "machine", Earned = "earned_";

    private readonly string _folder, _service;
    private Process? _process;

    public Machine(string folder, string service) => (_folder, _service) = (folder, service);

    public bool IsOn { get; private set; }

    /// <summary>The things that its game holds.</summary>
    public HashSet<int> Things { get; private set; } = [];

    /// <summary>What the player gave up here when he chose the other save.</summary>
    public HashSet<int> GivenUp { get; } = [];

    /// <summary>How often he had to choose.</summary>
    public int Questions { get; private set; }

    /// <summary>Starts the game and enters play.</summary>
    /// <param name="isReachable">Whether there is a way to the service.</param>
    public void Start(DateTime now, bool isReachable)
    {
        var host = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        // Reuses the process that End left running; after Kill there is none, and a new one begins
        // on the same folder.
        _process ??= Process.Start(new ProcessStartInfo(host, [typeof(Machine).Assembly.Location, Word, _folder, _service]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        Do(FormattableString.Invariant($"start {now.Ticks} {isReachable}"));
        IsOn = true;
    }

    public void Open(bool isReachable) => Do($"open {isReachable}");
    public void Earn(int thing) => Do($"earn {thing}");
    public void Play(int seconds) => Do($"play {seconds}");

    /// <param name="keepsOwn">Which save the player takes when he is asked.</param>
    public void Prefer(bool keepsOwn) => Do($"prefer {keepsOwn}");

    public void End()
    {
        Do("end");
        IsOn = false;
    }

    /// <summary>The power is gone.</summary>
    public void Kill()
    {
        // The game gets no chance to save or sign off, so just what is already on disk survives.
        // Waiting for the exit keeps a restart from meeting the old process on the folder.
        _process?.Kill();
        _process?.WaitForExit();
        _process?.Dispose();
        (_process, IsOn) = (null, false);
    }

    public void Dispose() => Kill();

    /// <summary>
    /// Sends an act and reads until a report comes; other lines of output are passed over. "|3
    /// 5|4|1" makes Things 3 and 5, adds 4 to GivenUp and 1 to Questions. The last two add up
    /// because the child counts afresh after each report. If the output ends first, the process is
    /// gone and this throws.
    /// </summary>
    private void Do(string act)
    {
        _process!.StandardInput.WriteLine(act);
        while (_process.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split('|') is not ["", var things, var givenUp, var questions]) continue;
            Things = Numbers(things);
            GivenUp.UnionWith(Numbers(givenUp));
            Questions += int.Parse(questions, CultureInfo.InvariantCulture);
            return;
        }
        throw new InvalidOperationException($"The game broke down at \"{act}\".");
    }

    private static HashSet<int> Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];

    /// <summary>The machine's whole life. False for a process that was started for anything else.</summary>
    public static bool RunAsChild(string[] args)
    {
        if (args is not [Word, var folder, var service]) return false;
        var (run, keepsOwn, questions, givenUp) = ((Driver?)null, true, 0, new List<string>());
        // Ends when the input is closed, so the child does not wait on after its parent.
        while (Console.ReadLine() is { } act)
        {
            switch (act.Split(' '))
            {
                case ["start", var now, var isReachable]:
                    // An earlier game of this process may have left its save in memory; the new
                    // one has to read the folder.
                    UserData.Data = new();
                    var start = new DateTimeOffset(long.Parse(now, CultureInfo.InvariantCulture), TimeSpan.Zero);
                    run = new(new DriverOptions { ContentFolder = Folders.Content, DataFolder = folder, Start = start, FrameLength = 1 / 20.0 });
                    run.App.Log.ConsoleLevel = LogLevel.Error + 1;
                    Main.Open(run.App, service);
                    Open(bool.Parse(isReachable));
                    var way = WayToPlay.Play();
                    // The single bar makes both sides run at each check, so a question is answered
                    // even while the way goes on. A question ends this wait too; Play then keeps
                    // answering until play is reached.
                    run.RunUntil(() => !way.MoveNext() | Answer(), 60);
                    Play(1);
                    break;
                case ["open", var isReachable]:
                    Open(bool.Parse(isReachable));
                    break;
                case ["earn", var thing]:
                    UserData.Data.SetState(Earned + thing, 1);
                    UserData.SaveToFile();
                    // Waits for the disk, so that an earned thing outlasts a Kill right after it.
                    UserData.Saving.Wait();
                    break;
                case ["play", var seconds]:
                    Play(int.Parse(seconds, CultureInfo.InvariantCulture));
                    break;
                case ["prefer", var own]:
                    keepsOwn = bool.Parse(own);
                    break;
                case ["end"]:
                    run!.Dispose();
                    break;
            }
            Console.WriteLine($"|{ThingsOf(UserData.Data)}|{string.Join(' ', givenUp)}|{questions}");
            (questions, givenUp) = (0, []);
        }
        return true;

        void Open(bool isReachable) => PlatformManager.Instance.OwnService!.Service.Tester.IsClosed = !isReachable;

        void Play(int seconds)
        {
            // Lasts the given seconds of game time, and longer if play has not been reached by
            // then.
            for (var end = run!.App.Clock.Time + seconds; run.App.Clock.Time < end || !WayToPlay.IsPlaying;)
            {
                run.Step();
                if (!Answer() && UIManager.Instance is { IsSafety: true, IsDimmedScreenOn: true }) run.Press(Key.Escape); // Greetings of the day.
            }
        }

        // False while nothing is asked.
        bool Answer()
        {
            if (UIManager.Instance.GetOpenedUI<UIDataResolve>() is not { } question) return false;
            if (UIManager.Instance.GetOpenedUI<UICommon>() is { IsInteractable: true } confirmation)
            {
                // Compared before the confirmation, while both saves can still be read from the
                // question. If 1 2 3 is left for 1 4, then 2 and 3 are given up.
                var (taken, left) = keepsOwn ? (question.First!, question.Second!) : (question.Second!, question.First!);
                givenUp.AddRange(ThingsOf(left).Split(' ').Except(ThingsOf(taken).Split(' ')));
                questions++;
                confirmation.OnClickConfirm();
            }
            else if (question.IsInteractable) question.OnClickData(keepsOwn);
            return true;
        }

        static string ThingsOf(UserData save) => string.Join(' ', save.States.Keys.Where(static key => key.StartsWith(Earned)).Select(static key => key[Earned.Length..]));
    }
}
