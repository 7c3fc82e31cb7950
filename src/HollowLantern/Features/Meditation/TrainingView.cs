using Engine;

namespace HollowLantern;

/// <summary>One of the three trainings that a ladder's next level asks for.</summary>
public sealed class TrainingView : UIComponent
{
    [Field] private MagnifyingGauge _progress = null!;

    /// <summary>Its lantern on the stage fills with the whole way.</summary>
    [Field] private Gauge? _lantern;

    /// <summary>Closed until the training before it is full.</summary>
    [Field] private ToggleComponent? _toggleLocked;
    [Field] private ToggleComponent? _toggleFull;

    /// <summary>How long it takes is told while it can be trained.</summary>
    [Field] private ToggleComponent? _toggleRemainTime;
    [Field] private LocalizationText? _textName, _textSpeed, _textTarget, _textRemainTime;
    [Field] private ValueLabel _buy = null!;
    [Field] private WiredEvent _onUpgrade;

    private int _timedLevel = -1;

    /// <summary>The player wants its next level of speed.</summary>
    internal event Action<TrainingView>? OnBuy;

    public void OnClickUpgrade() => OnBuy?.Invoke(this);

    internal void OnBought() => _onUpgrade.Invoke();

    /// <summary>All but the progress, which is told with each frame.</summary>
    internal void Show(Training training, Func<int, LargeNumber> speedOf, UserData.IReadOnlyGameData data, MasterGameModeType gameMode, int next)
    {
        var level = training.Level(data);
        _timedLevel = -1;
        E.SetTextKey(_textName, training.NameKey);
        E.SetLocalizeFunction(_textSpeed, () => $"{PerSecond(speedOf(level))} → {PerSecond(speedOf(level + 1))}");
        E.SetText(_textTarget, $"/{training.Target(next):N0}");
        _buy.Set(new ElementId { GameMode = gameMode, Type = training.Money }, training.Cost(next, level));
    }

    /// <returns>Whether it is full.</returns>
    internal bool ShowProgress(Training training, Func<int, LargeNumber> speedOf, UserData.IReadOnlyGameData data, int next, bool isOpen)
    {
        LargeNumber progress = training.Progress(data), target = training.Target(next);
        var isFull = progress >= target;
        _progress.Set(progress, target);
        E.SetGauge(_lantern, isFull ? 1f : (float)(progress / target).ToDouble(), 0f, 1f);
        E.SetToggle(_toggleLocked, !isOpen);
        E.SetToggle(_toggleFull, isFull);
        E.SetToggle(_toggleRemainTime, isOpen && !isFull);
        var level = training.Level(data);
        if (level == _timedLevel) return isFull;
        _timedLevel = level;
        E.SetText(_textRemainTime, $"{TimeAt(level)} → {TimeAt(level + 1)}");
        return isFull;

        string TimeAt(int at) => C.GetExpectationTimesMessage(C.GetExpectationTimes(progress, target, speedOf(at)));
    }

    private static string PerSecond(LargeNumber speed) => Localization.Format("per_second_str", "+" + speed.Display(true));
}
