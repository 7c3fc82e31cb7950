using Engine;

namespace HollowLantern;

/// <summary>The years that the oracle's candle still burns, and how fast.</summary>
public sealed class OracleBlessingPanel : MachineUI
{
    private const double Year = 365.0 * 86400.0;

    /// <summary>Where the levels of the blessing begin, in years.</summary>
    private static readonly int[] _levels = [0, 10, 100, 1000];

    [Field] private ToggleComponent? _toggleBlessingActivated;
    [Field] private LocalizationText[] _textBlessingCreation = [];
    [Field] private LocalizationText? _textTime, _textRealTime;

    // One for each level of the blessing.
    [Field] private ToggleComponent[] _toggleTimeLevel = [];
    [Field] private Gauge[] _gaugeTime = [];
    [Field] private LocalizationText? _textTimeLevelPrev, _textTimeLevelNext, _textTimeLevelBonus;

    [Field] private ToggleComponent? _toggleAccelAvailable, _toggleAccel, _toggleAccelLevelOver1, _toggleAccelLevelMax;
    [Field] private LocalizationText? _textAccelLevel, _textAccelBonus, _textAccelTimeSpeed;

    /// <summary>One for each speed from 0 up.</summary>
    [Field] private ToggleComponent[] _toggleAccelLevel = [];
    [Field] private LocalizationText? _textMagicClockBonus, _textMagicClockBonus10, _textMagicClockGoldBonus;
    [Field] private WiredEvent _onAccelTimeAdded, _onAccelUp, _onAccelDown, _onDecadeBlessing, _onCenturyBlessing, _onMillenniumBlessing;

    /// <summary>A level that was celebrated before is greeted more quietly.</summary>
    [Field] private WiredEvent _onKnownBlessing;

    /// <summary>The level that was drawn last; a higher one is a feast. What the player finds when he first comes is none.</summary>
    private int _timeLevel = int.MaxValue;

    public void OnClickAddTime(bool isGold) => Do(game => game.UseMagicClockToBlessing(1, isGold));
    public void OnClickAddTime10() => Do(static game => game.UseMagicClockToBlessing(10, false));

    public void OnClickChangeAccelLevel(int add)
    {
        if (Do(game => game.ChangeBlessingAccelLevel(add))) (add >= 1 ? _onAccelUp : _onAccelDown).Invoke();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _timeLevel = 0;
    }

    protected override void Init()
    {
        var setting = M.Data.OracleSetting;
        E.SetTextArgument(_textMagicClockBonus, $"+{setting.MagicClockTimeYear}");
        E.SetTextArgument(_textMagicClockBonus10, $"+{setting.MagicClockTimeYear * 10}");
        E.SetTextArgument(_textMagicClockGoldBonus, $"+{setting.MagicClockGoldTimeYear}");
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnBlessingTimeLevelChanged -= MarkChanged;
        save.OnBlessingAccelLevelChanged -= MarkChanged;
        save.OnBlessingTimeSecondsChanged -= OnTimeChanged;
        if (!isOn) return;
        save.OnBlessingTimeLevelChanged += MarkChanged;
        save.OnBlessingAccelLevelChanged += MarkChanged;
        save.OnBlessingTimeSecondsChanged += OnTimeChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        var (setting, seconds, level, speed) = (M.Data.OracleSetting, data.BlessingTimeSeconds, data.BlessingTimeLevel, data.BlessingAccelLevel);
        var accel = setting.ClampedAccel(speed);
        E.SetToggle(_toggleBlessingActivated, seconds > 0.0);
        var energy = seconds > 0.0 ? "+" + (game.UpgradeStatus.Get(MasterUpgradeType.BlessingEnergy) * accel).Display(true) : "+0";
        E.SetTextKey(_textBlessingCreation, "per_second_str", energy);
        E.SetText(_textTime, C.GetTimeDigit(seconds, C.TimeUnit.Seconds));
        E.SetText(_textRealTime, $"({C.GetTimeDigit(speed > 0 && accel > 0 ? seconds / accel : seconds, C.TimeUnit.Seconds)})");

        for (var i = 0; i < _toggleTimeLevel.Length; i++) E.SetToggle(_toggleTimeLevel[i], i == level);
        if (level < _gaugeTime.Length)
        {
            if (level + 1 < _levels.Length) E.SetGauge(_gaugeTime[level], (float)(seconds / Year), _levels[level], _levels[level + 1]);
            else E.SetGauge(_gaugeTime[level], 1f, 0f, 1f);
        }
        ShowYears(_textTimeLevelPrev, level);
        ShowYears(_textTimeLevelNext, level + 1);
        E.SetTextArgument(_textTimeLevelBonus, $"+{setting.ClampedRuneBonus(level)}");

        var speedMax = game.UpgradeStatus.Get(MasterUpgradeType.BlessingAccelLevel, 0);
        E.SetToggle(_toggleAccelAvailable, speedMax > 0);
        E.SetTextArgument(_textAccelLevel, speed);
        E.SetTextArgument(_textAccelBonus, accel);
        E.SetTextArgument(_textAccelTimeSpeed, accel);
        for (var i = 0; i < _toggleAccelLevel.Length; i++) E.SetToggle(_toggleAccelLevel[i], speed >= i);
        E.SetToggle(_toggleAccel, speed > 0);
        E.SetToggle(_toggleAccelLevelOver1, speed > 1);
        E.SetToggle(_toggleAccelLevelMax, speed >= speedMax);
        Celebrate(level);
    }

    private static void ShowYears(LocalizationText? text, int level)
    {
        if (level > 0 && level < _levels.Length) E.SetTextKey(text, "years", _levels[level]);
        else E.SetText(text, "");
    }

    private void Celebrate(int level)
    {
        var isHigher = _timeLevel < level;
        _timeLevel = level;
        if (!isHigher) return;
        if (UserData.Data.GetStateValue(UserState.Feast_Blessing) >= level)
        {
            _onKnownBlessing.Invoke();
            return;
        }
        UserData.Data.SetState(new() { Id = UserState.Feast_Blessing, Value = level });
        (level switch { 1 => _onDecadeBlessing, 2 => _onCenturyBlessing, _ => _onMillenniumBlessing }).Invoke();
    }

    private void OnTimeChanged(UserData.IReadOnlyGameData data, double seconds)
    {
        if (data != GameData) return;
        if (seconds > 0.0) _onAccelTimeAdded.Invoke();
        MarkChanged();
    }
}
