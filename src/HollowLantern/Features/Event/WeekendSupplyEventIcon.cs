using Engine;

namespace HollowLantern;

/// <summary>The way to the weekend's tasks, as long as they can be done or claimed.</summary>
public sealed class WeekendSupplyEventIcon : UIComponent
{
    /// <summary>What is seen of it. It must be a part of it: the icon itself goes on looking at the calendar.</summary>
    [Field] private RectTransform _pivot = null!;

    [Field] private LocalizationText? _textRemainTime;
    [Field] private ToggleComponent? _toggleClosed;
    [Field] private RedDot? _redDot;

    private WeekendEventData? _data;

    public void OnClickButton()
    {
        var data = _data;
        UIManager.Instance.OpenUI<UIWeekendSupplyEvent>(onStart: popup => popup?.Set(data));
    }

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += RefreshTime;
        RefreshTime();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= RefreshTime;

    private void RefreshTime()
    {
        _data = null;
        var remote = PlatformManager.Instance.RemoteConfig;
        foreach (var weekend in remote.WeekendEventDataSet?.Elements ?? [])
        {
            if (weekend is null) continue;
            if (remote.IsAllContentsUnlocked || (weekend.IsVersionValid && weekend.Start.IsOver && weekend.Delete.IsNotOver && !string.IsNullOrWhiteSpace(weekend.Id))) _data = weekend;
        }
        if (_data is not null && _redDot.Exists()) _redDot.Id = _data.Id ?? "";
        E.SetText(_textRemainTime, _data is null ? "" : C.GetTimeMessage(_data.End.RemainSecondsInt));
        E.SetToggle(_toggleClosed, _data?.End.IsOver != false);
        if (_pivot.Object.IsActiveSelf != _data is not null) _pivot.Object.SetActive(_data is not null);
    }
}
