using Engine;

namespace HollowLantern;

/// <summary>The way into a festival. One that is still to come counts down to its beginning.</summary>
public sealed class MainEventIcon : UIComponent
{
    public enum StateType { Invalid = 0, Scheduled = 1, Activated = 2, Closed = 3 }

    [Field] private ToggleGroupComponent? _toggleState;
    [Field] private IconLoader? _icon;
    [Field] private ToggleComponent? _togglePassActivated;
    [Field] private LocalizationText[] _textDate = [];
    [Field] private RedDot? _redDot;

    public MainEventData? Data { get; private set; }

    private StateType State => Data is null ? StateType.Invalid : Data.Start.IsNotOver ? StateType.Scheduled : Data.End.IsNotOver ? StateType.Activated : StateType.Closed;

    public void Set(MainEventData? data)
    {
        Data = data;
        Refresh();
    }

    public void Refresh()
    {
        E.LoadIcon(_icon, Data is null ? default : new ElementId { Type = MasterElementType.Event, Tag = Data.Id });
        E.SetToggle(_togglePassActivated, UserData.Data.IsMainEventPassActivated(Data));
        if (State is StateType.Invalid) E.SetText(_textDate, "");
        else if (State is StateType.Scheduled) E.SetText(_textDate, C.GetTimeMessage(Data!.Start.RemainSecondsInt));
        else if (State is StateType.Activated) E.SetText(_textDate, C.GetTimeMessage(Data!.End.RemainSecondsInt));
        E.SetToggle(_toggleState, State.ToString().ToLowerInvariant());
        if (_redDot.Exists()) _redDot.Id = Data?.Id ?? "";
    }

    public void OnClickButton()
    {
        if (Data is not { } data) return;
        if (State is StateType.Scheduled) UICommon.OpenError(Localization.Format("date_scheduled", C.GetFullTimeString((DateTime)data.Start)), Localization.Get(Localization.GetNameKey(data.Id)));
        else if (!data.IsVersionValid) UICommon.OpenError(Localization.Format("version_under", data.VersionText, Main.Version), null);
        else if (M.Data.TryGetMainEvent(data.Id, out _)) UIMainEvent.Open(data);
    }
}
