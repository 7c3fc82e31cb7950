using Content.Sound;
using Engine;
using HollowLantern;

namespace Content.Simulation;

/// <summary>How a battle sounds: the sum of all that is played, as a player's loudspeakers get it.</summary>
/// <param name="Loudness">In decibels below full scale, as the ear weighs them.</param>
/// <param name="Starts">Sounds that begin in a second.</param>
/// <param name="Most">The one that begins most often in a second.</param>
public readonly record struct HeardBattle(double Loudness, double Starts, (string Name, double Starts) Most)
{
    /// <summary>Goes on with a save for some seconds and listens.</summary>
    /// <param name="data">The player's data folder.</param>
    /// <param name="prepare">What he does before one listens.</param>
    public static HeardBattle Of(string content, string data, int seconds, Action<Driver>? prepare = null)
    {
        using var run = new Driver(new() { ContentFolder = content, DataFolder = data, Seed = 1 });
        run.App.Log.ConsoleLevel = LogLevel.Error;
        Main.Open(run.App);
        run.GoToPlay(limit: 30);
        run.Run(10);
        for (var second = 0; second < 10; second++) Listen();
        prepare?.Invoke(run);

        var tape = new Tape(seconds * Tape.Rate, isLoop: true);
        var (at, starts) = (0, new Dictionary<AudioClip, int>());
        run.App.Audio.Heard += frames =>
        {
            for (var i = 0; i + 1 < frames.Length && at < tape.Frames; i += 2, at++) (tape.Left[at], tape.Right[at]) = (frames[i], frames[i + 1]);
        };
        run.App.Audio.Started += clip => starts[clip] = starts.GetValueOrDefault(clip) + 1;
        for (var second = 0; second < seconds; second++) Listen();
        var (most, count) = starts.MaxBy(static start => start.Value);
        return new(Hearing.LoudnessOf(tape), starts.Values.Sum() / (double)seconds, (most.Name, count / (double)seconds));

        // Greetings and messages come when the service has them, and the board is softer behind them.
        void Listen()
        {
            if (UIManager.Instance.IsDimmedScreenOn) UIManager.Instance.CloseUIImmediately();
            run.Run(1);
        }
    }
}
