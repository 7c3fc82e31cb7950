using Engine;

namespace HollowLantern;

/// <summary>How long until a shelf is filled again: at midnight, on Monday, on the first of the month.</summary>
public sealed class ResetClock : UIComponent
{
    [Field] private MasterProductResetType _reset;
    [Field] private LocalizationText _text = null!;

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;

    private void Refresh()
    {
        var now = C.DateTimeNow;
        var end = _reset switch
        {
            MasterProductResetType.Week => now.Date.AddDays(7 - ((int)now.DayOfWeek + 6) % 7),
            MasterProductResetType.Month => now.Date.AddDays(1 - now.Day).AddMonths(1),
            _ => now.Date.AddDays(1),
        };
        _text.SetText(C.GetTimeMessage(((Timestamp)end - Timestamp.Now).TotalSeconds));
    }
}
