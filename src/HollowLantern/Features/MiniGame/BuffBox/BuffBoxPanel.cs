using Engine;

namespace HollowLantern;

/// <summary>Buffs of a festival that burn down hour by hour. Points prolong them and raise their levels, as long as the festival is on.</summary>
public sealed class BuffBoxPanel : UIComponent
{
    /// <summary>The festival that keeps them.</summary>
    [Field] private string _eventId = null!;

    [Field] private BuffBoxView[] _view = [];

    /// <summary>On while one is chosen: then it can be bought for.</summary>
    [Field] private ToggleComponent? _toggleSelected;
    [Field] private ToggleComponent? _toggleMaxLevel;

    /// <summary>On when the festival is over. What was bought doesn't count any more.</summary>
    [Field] private ToggleComponent? _toggleClosed;

    [Field] private ValueLabel? _labelTimeAddCost, _labelLevelUpCost;
    [Field] private LocalizationText? _textTimeAdd;

    private BuffBoxView? _selected;

    private UserEvent.BuffBoxData Box => UserData.Data.Event.GetOrCreateMainEvent(_eventId) is var festival && festival.BuffBox is { } box ? box : festival.CreateBuffBoxData();

    private MainEventData? Live
    {
        get
        {
            foreach (var live in MainManager.Instance.LiveMainEvents)
                if (live.Id == _eventId) return live;
            return null;
        }
    }

    public void Refresh()
    {
        var (box, setting) = (Box, M.Data.BuffBoxSetting);
        foreach (var view in _view)
        {
            view.Set(box.GetInfo(view.Id));
            view.IsSelected = view == _selected;
        }
        E.SetToggle(_toggleSelected, _selected is not null);
        E.SetToggle(_toggleMaxLevel, _selected?.Data.Level >= setting.LevelMax);
        E.SetToggle(_toggleClosed, Live is null);
        SetPrice(_labelTimeAddCost, setting.PointTime);
        SetPrice(_labelLevelUpCost, setting.PointLevelUp);
        E.SetText(_textTimeAdd, $"+{setting.TimeAdd / 3600}h");
    }

    public void OnClickTimeAdd()
    {
        if (!TryGetChosen(out var view, out var live)) return;
        if (view.Data.ExpiredTimestamp is { IsValid: true } end && end >= live.End) UIManager.Instance.ShowToast(Localization.Get("time_enough"));
        else if (Pay(view, M.Data.BuffBoxSetting.PointTime) && IsDone(Box.AddTime(view.Id))) view.InvokeOnTimeAdd();
    }

    public void OnClickLevelUp()
    {
        if (!TryGetChosen(out var view, out _)) return;
        if (view.Data.Level >= M.Data.BuffBoxSetting.LevelMax) UIManager.Instance.ShowToast(Localization.Get("max_level_reached"));
        else if (Pay(view, M.Data.BuffBoxSetting.PointLevelUp) && IsDone(Box.LevelUp(view.Id))) view.InvokeOnLevelUp();
    }

    protected override void OnCreate()
    {
        foreach (var view in _view) view.OnSelect += Select;
    }

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        _selected = null;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;

    private void Select(BuffBoxView view)
    {
        _selected = view;
        Refresh();
    }

    private void SetPrice(ValueLabel? label, int price)
    {
        if (!label.Exists()) return;
        if (M.Data.TryGetMainEvent(_eventId, out var row)) label.ElementId = label.ElementId with { Id = row.EventId };
        label.ComparingValue = price;
    }

    /// <summary>Nothing is sold for a festival that is over, or still to come.</summary>
    private bool TryGetChosen(out BuffBoxView view, out MainEventData live)
    {
        (view, live) = (_selected!, Live!);
        if (_selected is null || !M.Data.TryGetMainEvent(_eventId, out _)) return false;
        Refresh(); // The festival may have begun anew since the last second.
        if (live is null) UIManager.Instance.ShowToast(Localization.Get("festival_closed"));
        return live is not null;
    }

    private bool Pay(BuffBoxView view, int points)
    {
        var result = M.Data.TryGetSpecialBuff(view.Id, out _) ? UserData.Data.ModifyEventPoint(M.Data.GetMainEvent(_eventId).EventId, -points) : ResultCode.NotFoundSpecialBuff;
        if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
        return result == ResultCode.Success;
    }

    private bool IsDone(ResultCode result)
    {
        MainManager.ReserveLocalSave();
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return false;
        }
        Refresh();
        GameManager.Instance.Game?.RefreshUpgradeStatus();
        return true;
    }
}
