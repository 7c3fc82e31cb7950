using Engine;

namespace HollowLantern;

/// <summary>The screen of a game against the clock. In the last ten seconds the clock is red and knocks.</summary>
public abstract class UITimedGame : UIGame
{
    private const int LastSeconds = 10;

    [Field] private LocalizationText? _textTime;
    [Field] private Gauge? _gaugeTime;
    [Field] private ToggleComponent? _toggleLastSeconds;

    private TimedGame? _timedGame;
    private int _time = -1;

    public override void Init(Game game)
    {
        base.Init(game);
        (_timedGame, _time) = (game as TimedGame, -1);
    }

    public override void PostReady()
    {
        base.PostReady();
        ShowTime();
    }

    public override void Process()
    {
        base.Process();
        ShowTime();
    }

    private void ShowTime()
    {
        if (_timedGame is not { } game) return;
        E.SetGauge(_gaugeTime, game.RemainedPlayTime, new MinMaxFloat(0f, game.PlayTime));
        var time = Math.Max(0, (int)MathF.Ceiling(game.RemainedPlayTime));
        if (time == _time) return;
        _time = time;
        E.SetText(_textTime, C.GetTimeDigit(time, C.TimeUnit.Minutes, C.TimeUnit.Seconds, C.TimeUnit.Seconds));
        E.SetToggle(_toggleLastSeconds, time <= LastSeconds);
        if (time is > 0 and <= LastSeconds && game.IsActive) SoundManager.Instance.Play("ui/sfx_last_seconds", false);
    }
}
