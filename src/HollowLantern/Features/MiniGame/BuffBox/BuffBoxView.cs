using Engine;

namespace HollowLantern;

/// <summary>A buff of the box as a lantern. Its flame shrinks with the time that is left.</summary>
public sealed class BuffBoxView : UIComponent
{
    /// <summary>With so much time left the flame stands as high as it can.</summary>
    private const double FullSeconds = 12 * 3600;
    private const float SmallestFlame = 0.34f;

    [Field] private int _id;
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textName, _textLevel, _textEffect, _textTime;

    /// <summary>The time that is left, and what it would be after one more purchase.</summary>
    [Field] private LocalizationText? _textNextTime;
    [Field] private RectTransform? _flame;
    [Field] private Gauge? _gaugeLevel;
    [Field] private ToggleComponent? _toggleActivated, _toggleSelected;
    [Field] private WiredEvent _onTimeAdd, _onLevelUp;

    public event Action<BuffBoxView>? OnSelect;

    public int Id => _id;
    public UserEvent.BuffBoxData.BuffInfo Data { get; private set; }
    public bool IsSelected { set => E.SetToggle(_toggleSelected, value); }

    public void Set(UserEvent.BuffBoxData.BuffInfo data)
    {
        Data = data;
        Refresh();
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);
    public void InvokeOnTimeAdd() => _onTimeAdd.Invoke();
    public void InvokeOnLevelUp() => _onLevelUp.Invoke();

    protected override void OnEnable() => Refresh();

    private void Refresh()
    {
        if (!M.Data.TryGetSpecialBuff(Data.Id, out var row))
        {
            E.LoadIcon(_icon, default(ElementId));
            foreach (var text in (ReadOnlySpan<LocalizationText?>)[_textName, _textLevel, _textEffect, _textTime, _textNextTime]) E.SetText(text, "");
            E.SetGauge(_gaugeLevel, 0f, 0f, 1f);
            E.SetToggle(_toggleActivated, false);
            return;
        }
        var (level, setting) = (Math.Max(Data.Level, 1), M.Data.BuffBoxSetting);
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)row.Type });
        E.SetText(_textName, new ElementId { Type = MasterElementType.SpecialBuff, Id = row.Id, Tag = row.Tag }.GetName());
        E.SetTextKey(_textLevel, "lv", $"{level}/{setting.LevelMax}");
        E.SetGauge(_gaugeLevel, level, 1f, setting.LevelMax);
        E.SetText(_textEffect, Localization.GetDesc(row, level, level < setting.LevelMax));

        var isBurning = Data.ExpiredTimestamp is { IsValid: true, IsNotOver: true };
        var seconds = isBurning ? Data.ExpiredTimestamp.RemainSeconds : 0.0;
        var time = isBurning ? C.GetTimeDigit(seconds) : "--:--";
        E.SetText(_textTime, time);
        E.SetText(_textNextTime, $"{time} → {C.GetTimeDigit(seconds + setting.TimeAdd)}");
        E.SetToggle(_toggleActivated, isBurning);
        if (_flame.Exists()) _flame.LocalScale = new(float.Lerp(SmallestFlame, 1f, (float)Math.Sqrt(Math.Min(seconds / FullSeconds, 1.0))));
    }
}
