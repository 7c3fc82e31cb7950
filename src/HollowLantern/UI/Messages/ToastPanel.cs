using Engine;

namespace HollowLantern;

/// <summary>A short message that goes by itself.</summary>
public sealed class ToastPanel : UIPanel, IPoolable
{
    [Field] private LocalizationText? _textMessage;

    /// <summary>Seconds that it stands.</summary>
    [Field] private float _duration = 2f;

    private float _time;

    public bool IsUsing { get; private set; }

    public void Show(string message)
    {
        if (_textMessage.Exists()) _textMessage.SetText(message);
        _time = 0f;
        Show();
    }

    protected override void OnBeginShow()
    {
        base.OnBeginShow();
        (_time, IsUsing) = (0f, true);
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        IsUsing = false;
    }

    protected override void OnUpdate()
    {
        if (State != StateType.Shown) return;
        _time += App.Clock.UnscaledDelta;
        if (_time >= _duration) Hide();
    }
}
