using Engine;

namespace HollowLantern;

/// <summary>A clock without seconds, in the machine's own way to write the time.</summary>
public sealed class TimeLabel : UIComponent
{
    [Field] private LocalizationText? _text;

    private int _minute = -1;

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += OnTimeSeconds;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= OnTimeSeconds;

    private void OnTimeSeconds()
    {
        if (C.DateTimeNow.Minute != _minute) Refresh();
    }

    private void Refresh()
    {
        var now = C.DateTimeNow;
        _minute = now.Minute;
        if (_text.Exists()) _text.SetText($"{now:tt hh:mm}");
    }
}
