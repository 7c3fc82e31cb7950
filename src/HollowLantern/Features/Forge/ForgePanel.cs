using Engine;

namespace HollowLantern;

/// <summary>How good the forge is, what the next level asks for, and the clock that shortens the work on a bench.</summary>
public sealed class ForgePanel : UIComponent
{
    [Field] private LocalizationText?[] _textLevel = [], _textLevelWithMax = [];
    [Field] private LocalizationText? _textBlessChance, _textProgress, _textCost;
    [Field] private ToggleComponent? _toggleMagicClockUseMode, _toggleMaxLevel, _toggleLevelUp;
    [Field] private Gauge? _gaugeProgress;
    [Field] private ValueLabel? _labelMagicClockTodayLimit;
    [Field] private WiredEvent<ForgePanel> _onLevelUp;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;

    /// <summary>The player holds a clock in his hand and chooses a bench for it.</summary>
    public static bool IsMagicClockUseMode { get; private set; }

    public static event Action? OnMagicClockUseModeChanged;

    public static long GetTodayMagicClockRemains() =>
        M.Data.TryGetForge(UserData.Data.ForgeLevel, out var row) ? row.MagicClock - UserData.Data.ForgeMagicClockUse : 0;

    public void OnClickMagicClockUse()
    {
        SetMagicClockUseMode(true);
        TellIfNoneHelps();
    }

    public void OnClickMagicClockUseCancel() => SetMagicClockUseMode(false);

    public void OnClickRecipe() => UIManager.Instance.OpenUI<UIForgeRecipe>(ui => ui?.SetSelectable(false));

    public void OnClickLevelUp()
    {
        var result = UserData.Data.LevelUpForge();
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        _onLevelUp.Invoke(this);
        Refresh();
    }

    public void Refresh()
    {
        var (data, level) = (UserData.Data, UserData.Data.ForgeLevel);
        E.SetToggle(_toggleMagicClockUseMode, IsMagicClockUseMode);
        E.SetText(_textLevel, $"{level}");
        E.SetText(_textLevelWithMax, $"{level}/{M.ForgeLevelMax}");
        E.SetToggle(_toggleMaxLevel, level >= M.ForgeLevelMax);
        E.SetToggle(_toggleLevelUp, data.IsLevelUpForgeAvailable() == ResultCode.Success);

        var isKnown = M.Data.TryGetForge(level, out var row);
        var made = data.Mission.GetMissionData(UserData.ForgedMission).Value;
        E.SetText(_textBlessChance, isKnown ? $"{row.LuckyChance:0.#}%" : "");
        E.SetText(_textProgress, isKnown ? $"{made}/{row.LevelUpForge}" : "");
        E.SetText(_textCost, isKnown ? $"{row.LevelUpGem:N0}" : "");
        E.SetGauge(_gaugeProgress, isKnown ? made : 0, 0, isKnown ? row.LevelUpForge : 1);
        if (!_labelMagicClockTodayLimit.Exists()) return;
        _labelMagicClockTodayLimit.SetValueFunc(GetTodayMagicClockRemains);
        _labelMagicClockTodayLimit.ComparingValue = isKnown ? row.MagicClock : 0;
        _labelMagicClockTodayLimit.Refresh(isImmediately: true);
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnForgeLevelChanged += Refresh;
        _save.OnForgeRewarded += OnForgeChanged;
        _save.OnUseMagicClockInForge += OnClockUsed;
        _save.OnGemChanged += Refresh;
        OnClickMagicClockUseCancel();
        Refresh();
    }

    protected override void OnDisable()
    {
        _save.OnForgeLevelChanged -= Refresh;
        _save.OnForgeRewarded -= OnForgeChanged;
        _save.OnUseMagicClockInForge -= OnClockUsed;
        _save.OnGemChanged -= Refresh;
    }

    private void OnForgeChanged(int id) => Refresh();

    private void OnClockUsed(int slotIndex)
    {
        Refresh();
        if (IsMagicClockUseMode) TellIfNoneHelps();
    }

    /// <summary>Else the player would wonder why all benches lie in the dark. More clocks are of no use once the day's last one was used.</summary>
    private static void TellIfNoneHelps()
    {
        if (GetTodayMagicClockRemains() < 1) UIManager.Instance.ShowToast(ResultCode.ForgeMagicClockExhausted);
        else if (UserData.Data.MagicClock < 1) UIManager.Instance.ShowToast(ResultCode.NotEnoughMagicClock);
    }

    private void SetMagicClockUseMode(bool isOn)
    {
        if (isOn == IsMagicClockUseMode) return;
        IsMagicClockUseMode = isOn;
        Refresh();
        OnMagicClockUseModeChanged.SafeInvoke();
    }
}
