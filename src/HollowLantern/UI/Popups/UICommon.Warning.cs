/*
 * Runs the hold that confirms a warning. Touching down starts the time at 0, OnUpdate adds to it
 * in each frame, and letting go sets it back. Once the duration is reached, the popup is confirmed
 * just as by a click.
 */
namespace HollowLantern;

/// <summary>What can't be undone is confirmed by holding the button.</summary>
public sealed partial class UICommon
{
    private bool _isWarning, _isWarningConfirm;
    private float _warningConfirmDuration;
    private float _warningConfirmTime;

    /// <summary>Without a message there is no warning.</summary>
    public void SetWarning(string? message, float confirmDuration)
    {
        _isWarning = !string.IsNullOrEmpty(message);
        E.SetText(_textWarning, message ?? "");
        E.SetToggle(_toggleWarning, _isWarning);
        if (_isWarning)
        {
            E.SetTextArgument(_textWarningConfirmDuration, confirmDuration);
            _warningConfirmDuration = confirmDuration;
        }
        // A new warning starts with an empty gauge; the duration must be set before, as the gauge
        // is drawn against it.
        Hold(0f);
    }

    public void OnTouchDownWarningConfirm()
    {
        _isWarningConfirm = true;
        Hold(0f);
    }

    public void OnTouchUpWarningConfirm()
    {
        _isWarningConfirm = false;
        Hold(0f);
    }

    protected override void OnUpdate()
    {
        if (!_isWarningConfirm) return;
        // Unscaled, so holding takes as long when the game's time is slowed or stopped.
        Hold(_warningConfirmTime + App.Clock.UnscaledDelta);
        if (_warningConfirmTime < _warningConfirmDuration) return;
        // Ended before confirming, so that a later frame can't confirm again.
        _isWarningConfirm = false;
        OnClickConfirm();
    }

    private void Hold(float time)
    {
        _warningConfirmTime = time;
        E.SetGauge(_gaugeWarningConfirm, time, 0f, _warningConfirmDuration);
    }
}
