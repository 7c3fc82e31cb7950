using Engine;

namespace HollowLantern;

// A tap on an open field leads there after a while. With the lock on, the key must be held.
public sealed partial class FieldView
{
    private const float LongPressTime = 0.7f;

    [Field] private ToggleComponent? _toggleSelecting, _toggleWait;
    [Field] private Gauge? _gaugeSelecting, _gaugeWait;
    [Field] private LocalizationText? _textWait;
    [Field] private CommonButton? _buttonSelect;

    private bool _isWait;
    private int _waitTimeDisplay = -1;

    /// <summary>Seconds that the key must still be held; 0 while it isn't.</summary>
    private float _selectTimer;

    private static bool IsLockOn => UserData.Data.GetNumberStateValue(UserState.UI_Field_Locked) > 0;

    /// <summary>Picks the field; once more means to stay. A double click is one click.</summary>
    public void OnClickButton()
    {
        if (!IsLockOn && !App.Pointer.IsDoubleClick) Pick();
    }

    public void OnTouchDownButton()
    {
        if (!IsLockOn || State != StateType.Unlocked || GameManager.Instance.Game is null) return;
        _selectTimer = LongPressTime;
        Refresh();
    }

    public void OnTouchUpButton()
    {
        if (_selectTimer <= 0f) return;
        ForgetTouch();
        // The finger is still down when a scrolling list has taken the press, or when it has left the key.
        if (!App.Pointer.IsHeld) UIManager.Instance.ShowToast(Localization.SafeFormat("hold_seconds", LongPressTime));
    }

    protected override void OnUpdate()
    {
        if (_selectTimer > 0f) Hold();
        if (_isWait && GameManager.Instance.GameData is { } gameData) ShowWait(gameData.FieldChangeTimer);
    }

    private void Hold()
    {
        _selectTimer -= App.Clock.UnscaledDelta;
        E.SetGauge(_gaugeSelecting, LongPressTime - _selectTimer, 0f, LongPressTime);
        if (_selectTimer > 0f) return;
        E.SetEnabled(_buttonSelect, false); // Drops the press.
        E.SetEnabled(_buttonSelect, true);
        Pick();
    }

    private void Pick()
    {
        ForgetTouch();
        if (State != StateType.Unlocked || GameManager.Instance.Game is not { } game) return;
        var result = game.SelectField(Level);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Refresh();
        _onSelect.Invoke(this);
        OnSelect?.Invoke(this);
    }

    private void ForgetTouch()
    {
        _selectTimer = 0f;
        E.SetToggle(_toggleSelecting, false);
    }

    private void SetWait(bool isWait)
    {
        _isWait = isWait;
        E.SetToggle(_toggleWait, isWait);
    }

    private void ShowWait(float time)
    {
        var (seconds, whole) = ((int)MathF.Ceiling(time), M.Data.GameSetting.BoardChangeTime);
        if (seconds != _waitTimeDisplay)
        {
            _waitTimeDisplay = seconds;
            E.SetTextArgument(_textWait, seconds);
        }
        E.SetGauge(_gaugeWait, whole - time, 0f, whole);
    }
}
