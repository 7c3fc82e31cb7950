using Engine;

namespace HollowLantern;

/// <summary>What is raised today and how long; a tap says by how much and until when.</summary>
public sealed class BuffEventIcon : UIComponent
{
    [Field] private LocalizationText? _textRemainTime;
    [Field] private IconLoader? _icon;

    private EventBasicData? _data;

    public void Set(EventBasicData data)
    {
        _data = data;
        Refresh();
    }

    public void OnClickTooltip()
    {
        if (_data is not { } data) return;
        M.Data.TryGetBuffEvent(data.Id, out var row);
        string?[] lines = [Localization.Get("buff_event_active"), data.Title.Get(), Localization.GetDesc(row)];
        UIManager.Instance.ShowTooltip(rectTransform, DirectionType.Down, new HelpBubble.ViewData
        {
            Message = string.Join('\n', lines.Where(static line => !string.IsNullOrEmpty(line))),
            SubMessage = Localization.Format("end_date", C.GetFullTimeString((DateTime)data.End)),
        });
    }

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;

    private void Refresh()
    {
        if (_data is null || !UserData.Data.IsUnlockedContents(ContentsType.GameEvent) || !M.Data.TryGetBuffEvent(_data.Id, out var row))
        {
            Object.SetActive(false);
            return;
        }
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)row.UpgradeType });
        E.SetText(_textRemainTime, C.GetTimeMessage(_data.End.RemainSecondsInt));
    }
}
