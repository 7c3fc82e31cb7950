using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The tasks of a weekend. They can be claimed for a day longer.</summary>
[UIResourcePath("UI/Event", "UIWeekendSupplyEvent"), UIManage(UIInstanceType.Multi, Caching)]
public sealed class UIWeekendSupplyEvent : UIPopup
{
    [Field] private LocalizationText? _textTitle, _textDate, _textRemain, _textDeleteDate, _textDeleteRemain;
    [Field] private ToggleComponent? _toggleClosed;
    [Field] private MissionPanel? _missionPanel;
    [Field] private BigMissionView? _bigMissionView;

    public WeekendEventData? Data { get; private set; }

    public void Set(WeekendEventData? data)
    {
        Data = data;
        Refresh();
    }

    protected override void OnLoad()
    {
        base.OnLoad();
        E.SetToggle(_toggleClosed, false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        base.OnDisable();
    }

    private void Refresh()
    {
        var id = Data?.Id;
        var isKnown = !string.IsNullOrWhiteSpace(id);
        E.SetActive(_textDeleteDate, isKnown);
        E.SetActive(_textDeleteRemain, isKnown);
        E.SetToggle(_toggleClosed, !isKnown || Data!.End.IsOver);
        if (isKnown) Show(Data!, id!);
        else
        {
            E.SetText(_textDate, "");
            E.SetText(_textRemain, "");
            if (_missionPanel.Exists() && _missionPanel.GroupId != "") _missionPanel.Set("");
        }
        // Nobody loses a reward that is just being shown.
        if (UIState == UIStateType.Opened && Data?.Delete.IsOver != false && UIManager.Instance.GetOpenedUI<UIReward>() is null) UIManager.Instance.CloseUI(this);
    }

    private void Show(WeekendEventData data, string id)
    {
        if (data.Title.Get() is { Length: > 0 } title) E.SetText(_textTitle, title);
        E.SetTextKey(_textDate, "end_date", C.GetFullTimeString((DateTime)data.End));
        E.SetText(_textRemain, C.GetTimeRemainMessage(data.End.RemainSecondsInt));
        E.SetTextArgument(_textDeleteDate, C.GetFullTimeString((DateTime)data.Delete));
        E.SetTextArgument(_textDeleteRemain, C.GetTimeMessage(data.Delete.RemainSecondsInt));
        if (!_missionPanel.Exists() || _missionPanel.GroupId == id) return;
        _missionPanel.Set(id);
        var goal = 0;
        foreach (var row in M.GroupMissions[id])
            if (row.Type == MasterMissionType.GetMissionPoint) goal = row.Id;
        if (_bigMissionView.Exists()) _bigMissionView.Set(goal);
    }
}
