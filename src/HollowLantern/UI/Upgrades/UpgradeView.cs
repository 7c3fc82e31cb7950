using Engine;

namespace HollowLantern;

/// <summary>The parts of a row that shows something to upgrade. Its screen fills them; level and cost are written here.</summary>
public sealed class UpgradeView : UIComponent
{
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textName;
    [Field] private LocalizationText? _textDesc;

    /// <summary>The colour of the values in the description.</summary>
    [Field] private string _descColorCode = "";
    [Field] private LocalizationText? _textValue;
    [Field] private LocalizationText? _textLevel;
    [Field] private Gauge? _gaugeLevel;
    [Field] private IconLoader? _costIcon;
    [Field] private LocalizationText? _textCost;
    [Field] private ValueLabel? _labelCost;
    [Field] private LocalizationText? _textUpgradeCount;
    [Field] private ToggleComponent? _toggleUpgradable;
    [Field] private ToggleComponent? _toggleLocked;
    [Field] private LocalizationText? _textLocked;
    [Field] private ToggleComponent? _toggleMax;

    public IconLoader? Icon => _icon;
    public LocalizationText? TextName => _textName;
    public LocalizationText? TextDesc => _textDesc;
    public string DescColorCode => _descColorCode;
    public LocalizationText? TextValue => _textValue;
    public IconLoader? CostIcon => _costIcon;
    public LocalizationText? TextCost => _textCost;
    public ValueLabel? LabelCost => _labelCost;
    public LocalizationText? TextUpgradeCount => _textUpgradeCount;
    public ToggleComponent? ToggleUpgradable => _toggleUpgradable;
    public ToggleComponent? ToggleLocked => _toggleLocked;
    public LocalizationText? TextLocked => _textLocked;
    public ToggleComponent? ToggleMax => _toggleMax;

    private Func<string>? _costWords;
    private bool _isPriced, _isCounted;

    public int Level { get; private set; }
    public int MaxLevel { get; private set; }
    public LargeNumber Cost { get; private set; }
    public int UpgradeCount { get; private set; }

    /// <param name="levelKey">A text that takes the level as its {0}; without one it stands alone.</param>
    public void SetLevel(int level, string? levelKey) => SetLevel(level, 0, levelKey, isShowMaxLevel: false);

    /// <param name="isShowMaxLevel">"7/10" in place of "7".</param>
    public void SetLevel(int level, int maxLevel, string? levelKey, bool isShowMaxLevel)
    {
        (Level, MaxLevel) = (level, maxLevel);
        var text = isShowMaxLevel ? $"{level}/{maxLevel}" : $"{level}";
        if (string.IsNullOrEmpty(levelKey)) E.SetText(_textLevel, text);
        else E.SetTextKey(_textLevel, levelKey, isShowMaxLevel ? text : level);
        E.SetGauge(_gaugeLevel, level, 0f, maxLevel);
    }

    /// <summary>The price of the next levels, and how many they are. What hasn't changed isn't written again.</summary>
    /// <param name="isCounted">It is paid in whole pieces: "3,300", not "3.30K".</param>
    public void SetCost(LargeNumber cost, int upgradeCount, bool isCounted = false)
    {
        _isCounted = isCounted;
        if (cost != Cost || !_isPriced)
        {
            Cost = cost;
            E.SetLocalizeFunction(_textCost, _costWords ??= () => _isCounted ? C.GetShortNumberString(Cost.ToLong()) : Cost.Display());
        }
        if (upgradeCount != UpgradeCount || !_isPriced) E.SetText(_textUpgradeCount, $"x{UpgradeCount = upgradeCount}");
        _isPriced = true;
    }

    /// <summary>The key tells whether the player can pay.</summary>
    /// <param name="money">What he has of it.</param>
    public bool SetMoney(LargeNumber money)
    {
        var isPayable = UpgradeCount > 0 && Cost <= money;
        E.SetToggle(_toggleUpgradable, isPayable);
        return isPayable;
    }
}
